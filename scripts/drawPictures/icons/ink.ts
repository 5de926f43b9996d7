/*
 * Gives the drawings short colour names, taken from the app's theme where it has the shade and
 * written out here where not.
 */
import { colors } from '../../../src/ui/theme/colors';

export const ink = {
  navy: colors.navyBlue,
  blue: colors.primaryBlue,
  grey: colors.fadeGrey,
  pale: colors.disabledGrey,
  white: colors.white,
  orange: colors.primaryOrange,
  deepOrange: '#DB6400',
  yellow: colors.yellow100,
  amber: '#D98E04',
  green: '#0A9B73',
  red: colors.negativeDark500,
  purple: colors.purple,
  sky: '#3792D0',
  coral: '#F0564F',
  teal: '#1BA3AC',
  olive: '#7FA82B',
  barGrey: colors.topTabsTextInactive,
};

/**
 * Follows the keys of ink, so a colour added there can be used in the disc table at once.
 */
export type Ink = keyof typeof ink;
