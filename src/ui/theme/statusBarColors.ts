import { colors } from './colors';

/** Left-to-right gradients behind the status bar. No two start alike: a set is known by its first colour. */
export const STATUS_BAR_COLORS = {
  PRIMARY: [colors.primaryBlueSolid, colors.primaryBlueSolid],
  WHITE: [colors.white, colors.white],
  GRADIENT_PINK: [colors.almostWhite, colors.babyPink, colors.lightSkyBlue],
  LIGHT_GREEN: [colors.lightGreenTavrel, colors.lightGreenTavrel],
  LIGHT_RED: [colors.lightRedBg, colors.lightRedBg],
  LIGHT_GREY: [colors.white_grey, colors.white_grey],
  SKY_BLUE_FADED: [colors.skyBlueFaded, colors.skyBlueFaded],
} satisfies Record<string, readonly string[]>;
