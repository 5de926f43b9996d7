import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { size } from './size';

export const globalStyles = {
  ...StyleSheet.create({
    cardStyles: { width: '100%', elevation: 2, borderRadius: 20, backgroundColor: colors.white },
    screenStyles: { width: '100%', height: '100%', backgroundColor: colors.blueFive },
    screenHeader: {
      width: '100%',
      padding: size[16],
      backgroundColor: colors.primaryBlue,
      borderBottomWidth: 1,
      borderBottomColor: colors.lightWhite,
    },
  }),
  /**
   * For elements that show their focus in another way. With the browser's own outline style the width would have no
   * effect.
   */
  noOutline: { outlineStyle: 'solid', outlineWidth: 0 } as const,
  /** For the `hitSlop` of a small control. */
  hitslop: { left: size[10], top: size[10], right: size[10], bottom: size[10] },
};
