import { StyleSheet } from 'react-native';
import { colors, font, size } from '@/ui/theme';

const line = (points: 12 | 14 | 16 | 18, face: keyof typeof font, color: string = colors.navyBlue) => ({
  color,
  ...font[face],
  fontSize: size[points],
});

/** The texts of most screens. A screen adds its own colour or margin in a list of styles. */
export const texts = StyleSheet.create({
  /** Names a page, a sheet or a card. */
  title: line(18, 'interSemiBold'),
  /** Names a group or a row. */
  heading: line(16, 'interSemiBold'),
  label: line(14, 'interMed'),
  body: line(14, 'interReg'),
  /** Says more of what stands above it. */
  detail: line(14, 'interReg', colors.text_color_grey),
  small: line(12, 'interReg', colors.text_color_grey),
  /** Does something, or leads somewhere. */
  link: line(14, 'interSemiBold', colors.primaryBlue),
  error: line(14, 'interMed', colors.warningRed),
});
