/*
 * Holds the styles that the help widgets share, so that titles, cards and buttons match between
 * pages. The text styles are built by one helper from a font face, a size with its line height,
 * and a colour. Styles that only one widget needs stay with that widget.
 */
import { StyleSheet } from 'react-native';
import { colors, font, letterSize, normalize, normalScale, verticalScale } from '@/ui/theme';

/**
 * Takes size and line height as unscaled numbers. Only the letters go through letterSize; the
 * space between lines is scaled by normalize and added. [15, 24] gives a fontSize of
 * letterSize(15) and a lineHeight of letterSize(15) + normalize(9), so the space stays the same
 * however much letterSize enlarges the text. The size is set after the font face is spread, so it
 * wins over one from there.
 */
const line = (face: keyof typeof font, [points, height]: readonly [number, number], color: string) => ({
  color,
  ...font[face],
  fontSize: letterSize(points),
  lineHeight: letterSize(points) + normalize(height - points),
});

/** What the help pages have in common. */
export const helpStyles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingBottom: verticalScale(24) },
  section: { marginHorizontal: normalScale(24) },
  sectionTitle: { ...line('poppinsBold', [15, 24], colors.navyBlue), marginTop: verticalScale(24), marginBottom: verticalScale(8) },
  itemTitle: line('poppinsMed', [15, 24], colors.navyBlue),
  question: line('poppinsSemBold', [15, 24], colors.navyBlue),
  text: line('poppinsMed', [13, 20], colors.navyBlue),
  greyText: line('poppinsMed', [13, 20], colors.neutral60),
  answer: { ...line('poppinsReg', [13, 20], colors.neutral300), marginBottom: verticalScale(8) },
  description: line('poppinsMed', [11, 16], colors.neutral60),
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalScale(12),
    marginBottom: verticalScale(16),
    paddingHorizontal: normalScale(12),
    paddingVertical: verticalScale(12),
    borderWidth: 1,
    borderColor: colors.borderGrey,
    borderRadius: normalize(8),
    backgroundColor: colors.white,
  },
  texts: { flex: 1, minWidth: 0 }, // else a long word would push the rest out of the row in a browser
  contactBox: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: normalScale(12),
    padding: normalScale(16),
    borderRadius: normalize(10),
    backgroundColor: colors.lightGreyFour,
  },
  outlined: {
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: verticalScale(8),
    paddingHorizontal: normalScale(8),
    borderWidth: 1,
    borderColor: colors.neutral60,
    borderRadius: normalize(6),
  },
  outlinedText: { ...line('poppinsMed', [13, 20], colors.navyBlue), textAlign: 'center' },
  centred: { textAlign: 'center' },
});
