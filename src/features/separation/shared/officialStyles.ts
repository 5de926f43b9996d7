import { StyleSheet } from 'react-native';
import { colors, font, normalize, normalScale, size, verticalScale } from '@/ui/theme';

/** What the separation pages have in common. */
export const officialStyles = StyleSheet.create({
  header: { paddingTop: size[16], paddingLeft: size[16], backgroundColor: colors.white },
  card: {
    borderRadius: normalize(12),
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px rgba(5, 15, 36, 0.15)',
  },
  /** Stays below a page, with its buttons. */
  bar: { padding: size[16], backgroundColor: colors.white, boxShadow: '0 -2px 8px rgba(5, 15, 36, 0.12)' },
  divider: { height: 0.5, backgroundColor: colors.disableGrey },
  bubble: {
    flexShrink: 1,
    borderRadius: normalize(16),
    overflow: 'hidden',
    paddingHorizontal: normalScale(12),
    paddingVertical: verticalScale(4),
    ...font.interMed,
    fontSize: size[12],
  },
  notice: { color: colors.redText, ...font.interReg, fontSize: size[12] },
});
