import interRegular from '@/assets/fonts/Inter-Regular.woff2';
import interMedium from '@/assets/fonts/Inter-Medium.woff2';
import interSemiBold from '@/assets/fonts/Inter-SemiBold.woff2';
import interBold from '@/assets/fonts/Inter-Bold.woff2';
import poppinsRegular from '@/assets/fonts/Poppins-Regular.woff2';
import poppinsMedium from '@/assets/fonts/Poppins-Medium.woff2';
import poppinsSemiBold from '@/assets/fonts/Poppins-SemiBold.woff2';
import poppinsBold from '@/assets/fonts/Poppins-Bold.woff2';
import outfitRegular from '@/assets/fonts/Outfit-Regular.woff2';
import outfitMedium from '@/assets/fonts/Outfit-Medium.woff2';
import outfitBold from '@/assets/fonts/Outfit-Bold.woff2';
import { FontFamily } from '../fontFamily';

interface Typeface {
  /** A system font with the typeface's measures. It shows until the typeface is loaded, and then nothing moves. */
  standIn: string;
  faces: Partial<Record<keyof typeof FontFamily, string>>;
}

const standIn = (width: number, ascent: number, descent: number, gap: number) =>
  `src:local("Roboto"),local("Arial"),local("Liberation Sans"),local("Helvetica Neue");` +
  `size-adjust:${width}%;ascent-override:${ascent}%;descent-override:${descent}%;line-gap-override:${gap}%`;

const typefaces: Typeface[] = [
  {
    standIn: standIn(107, 90.5, 22.5, 0),
    faces: {
      inter: interRegular,
      interReg: interRegular,
      interMed: interMedium,
      interSemiBold: interSemiBold,
      interBold: interBold,
    },
  },
  {
    standIn: standIn(112, 93.7, 31.2, 8.9),
    faces: {
      poppinsReg: poppinsRegular,
      poppinsMed: poppinsMedium,
      poppinsSemBold: poppinsSemiBold,
      poppinsBold: poppinsBold,
    },
  },
  {
    standIn: standIn(101, 99, 25.7, 0),
    faces: {
      gilRoy: outfitRegular,
      gilRoyMed: outfitMedium,
      gilRoyBold: outfitBold,
    },
  },
];

// Each family name has one weight. The rule claims all weights, or a browser would thicken the letters where a style
// asks for bold.
const rule = (family: string, source: string) =>
  `@font-face{font-family:"${family}";font-weight:1 1000;font-display:swap;${source}}`;

/** Names the typefaces to the browser, which fetches each when a text first uses it. */
export function loadFonts() {
  const rules = typefaces.flatMap(({ standIn, faces }) =>
    Object.entries(faces).flatMap(([key, file]) => {
      const family = FontFamily[key as keyof typeof FontFamily];
      return [rule(family, standIn), rule(family, `src:url("${file}") format("woff2");unicode-range:U+20-FF,U+2010-2212`)];
    }),
  );
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('');
  document.head.append(sheet);
}
