/*
 * Lists a file and a weight for each key of `FontFamily`, and turns the list into Android settings
 * for `expo-font`, one definition a key.
 */
import { FontFamily } from '../fontFamily';

type Face = [file: string, weight: number];

/**
 * The `Record` type stops a new family without a face from compiling. Keys may share a file, as
 * `inter` and `interReg` do, and the Gilroy names are filled with Outfit files.
 */
const faces: Record<keyof typeof FontFamily, Face> = {
  inter: ['Inter-Regular', 400],
  interReg: ['Inter-Regular', 400],
  interMed: ['Inter-Medium', 500],
  interSemiBold: ['Inter-SemiBold', 600],
  interBold: ['Inter-Bold', 700],
  poppinsReg: ['Poppins-Regular', 400],
  poppinsMed: ['Poppins-Medium', 500],
  poppinsSemBold: ['Poppins-SemiBold', 600],
  poppinsBold: ['Poppins-Bold', 700],
  gilRoy: ['Outfit-Regular', 400],
  gilRoyMed: ['Outfit-Medium', 500],
  gilRoyBold: ['Outfit-Bold', 700],
};

/** For the app's configuration: puts the typefaces into the phone's package, so that no text waits for them. */
export const fontPlugin: [string, object] = [
  'expo-font',
  {
    android: {
      fonts: Object.entries(faces).map(([key, [file, weight]]) => ({
        fontFamily: FontFamily[key as keyof typeof FontFamily],
        fontDefinitions: [{ path: `./src/assets/fonts/${file}.ttf`, weight }],
      })),
    },
  },
];
