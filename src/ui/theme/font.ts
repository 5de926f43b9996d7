import { FontFamily } from './fontFamily';

const weights = { Regular: '400', Medium: '500', SemiBold: '600', Bold: '700' } as const;

const faceOf = (fontFamily: string) => ({
  fontFamily,
  fontWeight: weights[(fontFamily.split('-')[1] ?? 'Regular') as keyof typeof weights],
});

/**
 * A face with its weight, for a text's style: `...font.interBold`. Where a face lacks a script, such as Hindi's, the
 * system's own font stands in, and knows the weight from here alone.
 */
export const font = Object.fromEntries(
  Object.entries(FontFamily).map(([key, name]) => [key, faceOf(name)]),
) as Readonly<Record<keyof typeof FontFamily, ReturnType<typeof faceOf>>>;
