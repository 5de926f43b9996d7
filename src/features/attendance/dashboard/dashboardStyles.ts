/*
 * Builds one style sheet from the theme's fonts, sizes and colours. Components combine its entries
 * in style arrays, where a later entry wins. Entries such as `disabledHours` therefore set only a
 * colour and must follow the base style, as in Timer, where it comes after `shiftTime`.
 */
import { StyleSheet } from 'react-native';
import { colors, font, size } from '@/ui/theme';

/**
 * Spread into both buttons so that their size stays the same; the background is added there. `as
 * const` keeps 'center' a literal type, which the style types require.
 */
const button = { width: '100%', height: 46, borderRadius: size[8], justifyContent: 'center' } as const;

/** What the dashboard's cards and its sheet have in common. */
export const dashboardStyles = StyleSheet.create({
  shiftTime: {
    ...font.interBold,
    fontSize: size[24],
    fontVariant: ['tabular-nums'],
    color: colors.navyBlue,
  },
  disabledHours: { color: colors.blackFifty },
  shiftNotStartedText: { ...font.interBold, fontSize: size[20], color: colors.blackFifty },
  sectionHeader: { flexDirection: 'row', alignItems: 'center', gap: size[8] },
  sectionTitle: { flexShrink: 1, ...font.interBold, fontSize: size[14], color: colors.navyBlue },
  sectionIcon: { width: size[20], height: size[20] },

  buttonStyle: { ...button, backgroundColor: colors.primaryBlue },
  continueButton: { ...button, backgroundColor: colors.primaryBlue },
  disabledButton: { backgroundColor: colors.disabledGrey },

  selectedShiftView: { backgroundColor: colors.orangeTen },
  selectedShift: { ...font.interSemiBold, color: colors.navyBlue },
  disabledText: { color: colors.disabledGrey },
  blueText: { color: colors.primaryBlue },
  timerText: { color: colors.bloodRed, textAlign: 'center' },
  warningView: {
    padding: size[12],
    borderWidth: 1,
    borderRadius: size[8],
    borderColor: colors.yellow100,
    backgroundColor: colors.yellowLightTen,
  },
  greyTextView: { backgroundColor: colors.greenForty },
  viewAllText: { color: colors.orange, textDecorationLine: 'underline' },
  errorContainer: { minHeight: 400 },
});
