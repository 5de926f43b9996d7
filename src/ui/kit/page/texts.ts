import { StyleSheet } from 'react-native';
import { colors, FontFamily, size } from '@/ui/theme';

const line = (points: 12 | 14 | 16 | 18, fontFamily: string, color: string = colors.navyBlue) => ({
  color,
  fontFamily,
  fontSize: size[points],
});

/** The texts of most screens. A screen adds its own colour or margin in a list of styles. */
export const texts = StyleSheet.create({
  /** Names a page, a sheet or a card. */
  title: line(18, FontFamily.interSemiBold),
  /** Names a group or a row. */
  heading: line(16, FontFamily.interSemiBold),
  label: line(14, FontFamily.interMed),
  body: line(14, FontFamily.interReg),
  /** Says more of what stands above it. */
  detail: line(14, FontFamily.interReg, colors.text_color_grey),
  small: line(12, FontFamily.interReg, colors.text_color_grey),
  error: line(14, FontFamily.interMed, colors.warningRed),
});
