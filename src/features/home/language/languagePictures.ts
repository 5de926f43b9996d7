/*
 * Maps language codes to pictures; a code without an entry, such as hi_IN, and a missing code both
 * get the Hindi picture.
 */
import type { ImageSourcePropType } from 'react-native';
import { icons } from '@/ui/pictures';

const pictures: ReadonlyMap<string | undefined, ImageSourcePropType> = new Map([
  ['id_ID', icons.iconBahasa],
  ['en_IN', icons.iconEnglish],
  ['ar_AE', icons.iconArabic],
  ['ms_MY', icons.iconMalay],
  ['zh_Hans_CN', icons.iconChinese],
  ['zh_Hant_TW', icons.iconTaiwan],
]);

/** The languages of India share one. */
export const languagePicture = (code?: string) => pictures.get(code) ?? icons.iconHindi;
