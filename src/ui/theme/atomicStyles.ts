/*
 * Builds one flat sheet of small styles that are meant to be combined in a list. `steps` makes the
 * numbered families, which are spread between the entries written by hand. All names share one
 * object, so a spread that repeats a name replaces the earlier entry. A number in a name isn't
 * always a length: `width180` is 180 units, but `width100`, `width85` and the heights are
 * percentages.
 */
import { StyleSheet } from 'react-native';
import { colors } from './colors';

/** `steps('padL', 'paddingLeft', 5, 10)` gives `padL5` and `padL10`. */
function steps<Prefix extends string, Property extends string, Step extends number>(
  prefix: Prefix,
  property: Property,
  ...values: Step[]
) {
  // Loosely typed while it is filled, since TypeScript can't follow names put together at run
  // time.
  const styles: Record<string, Record<string, number>> = {};
  // With the prefix `padB` and the values 0 and 4 this gives `padB0: { paddingBottom: 0 }` and
  // `padB4: { paddingBottom: 4 }`. A repeated value only writes the same entry again.
  for (const value of values) styles[`${prefix}${value}`] = { [property]: value };
  // `Step` is inferred from the literal numbers, so the type spells out each name: `padL12`
  // compiles, while `padL13`, which isn't listed, is a type error. Nothing checks the cast itself,
  // so its key pattern must stay the same as the one in the loop.
  return styles as Record<`${Prefix}${Step}`, Record<Property, number>>;
}

/**
 * One property each, in plain units; in a list of styles the later one wins. Not in the theme's index, which the first
 * load brings whole.
 */
export const atomicStyles = StyleSheet.create({
  row: { flexDirection: 'row' },
  col: { flexDirection: 'column' },
  whiteBackground: { backgroundColor: colors.white },
  greenBack: { backgroundColor: colors.lightGreenTavrel },
  greyBack: { backgroundColor: colors.white_grey },
  lightRedBack: { backgroundColor: colors.lightRedBack },
  transparentBackground: { backgroundColor: colors.transparent },
  justifyCenter: { justifyContent: 'center' },
  justifySpaceBtwn: { justifyContent: 'space-between' },
  justifyEnd: { justifyContent: 'flex-end' },
  alignCenter: { alignItems: 'center' },
  alignright: { alignItems: 'flex-end' },
  alignSelfCenter: { alignSelf: 'center' },
  flex1: { flex: 1 },
  flexWrap: { flexWrap: 'wrap' },
  width180: { width: 180 },
  width100: { width: '100%' },
  width85: { width: '85%' },
  height100: { height: '100%' },
  height80: { height: '80%' },

  txtRight: { textAlign: 'right' },
  textAlighCenter: { textAlign: 'center' },
  txtCenter: { textAlign: 'center' },
  txtLeft: { textAlign: 'left' },
  ...steps('font', 'fontSize', 8, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30, 35, 40),
  fbold: { fontWeight: 'bold' },
  fMed: { fontWeight: '500' },
  fMedSix: { fontWeight: '600' },
  fHigh: { fontWeight: '700' },
  strikeOut: { textDecorationLine: 'line-through' },
  underline: { textDecorationLine: 'underline' },
  camelCaseText: { textTransform: 'capitalize' },
  letterS1: { letterSpacing: 1 },
  ...steps('lineHeight', 'lineHeight', 12, 13, 14, 16, 18, 19, 20, 21, 22),
  whiteText: { color: colors.white },
  blackText: { color: colors.black },
  greyText: { color: colors.grey },
  navyBlueText: { color: colors.navyBlue },
  lightBlackText: { color: colors.black60 },

  ...steps('pad', 'padding', 5, 8, 10, 15, 16, 20, 25, 30),
  ...steps('padL', 'paddingLeft', 5, 10, 12, 15, 20, 25, 30),
  ...steps('padR', 'paddingRight', 5, 10, 12, 15, 16, 20, 25, 30),
  ...steps('padT', 'paddingTop', 5, 10, 15, 16, 20, 25, 30, 42, 52),
  ...steps('padBottom', 'paddingBottom', 10),
  ...steps('padB', 'paddingBottom', 0, 4, 5, 10, 12, 15, 20, 25, 30, 34, 80, 85),
  ...steps('padLR', 'paddingHorizontal', 10, 24, 48),
  ...steps('paddingHorz', 'paddingHorizontal', 15, 20, 24),
  ...steps('padv', 'paddingVertical', 5, 8, 10),

  ...steps('marginT', 'marginTop', 2, 4, 8, 10, 12, 16, 18, 20, 24, 28, 36, 45, 100, 110, 130),
  ...steps('marginL', 'marginLeft', 4, 8, 10, 12, 16, 20, 24),
  ...steps('marginR', 'marginRight', 8, 10, 15, 18),
  ...steps('marginB', 'marginBottom', 0, 2, 4, 8, 15, 32),
  ...steps('marginVertical', 'marginVertical', 5, 8, 10, 16),
  ...steps('marginHorz', 'marginHorizontal', 5, 10, 24),
  ...steps('borderRadius', 'borderRadius', 5, 10, 15, 20),
});
