/*
 * Draws a pressable row with a picture, a title and an arrow, and leaves the navigation to the
 * caller's onPress.
 */
import { Image, StyleSheet, Text, type ImageSourcePropType } from 'react-native';
import { PressableRow } from '@/ui/kit/buttons/PressableRow';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

interface LinkRowProps {
  /**
   * Drawn in the primary blue whatever its own colours are, so its shape alone has to tell what it
   * is. The arrow keeps its colours.
   */
  picture: ImageSourcePropType;
  title: string;
  onPress: () => void;
}

/** Leads to another page. */
export const LinkRow = ({ picture, title, onPress }: LinkRowProps) => (
  <PressableRow onPress={onPress} style={styles.row}>
    <Image source={picture} tintColor={colors.primaryBlue} style={styles.picture} />
    <Text style={[texts.label, styles.title]}>{title}</Text>
    <Image source={icons.rightArrow} style={styles.arrow} />
  </PressableRow>
);

/**
 * The title takes the free width, which keeps the arrow at the far edge. The row has a least
 * height rather than a fixed one, so a title of several lines can make it grow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: size[56],
    padding: size[16],
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  picture: { width: size[24], height: size[24], resizeMode: 'contain' },
  title: { flex: 1 },
  arrow: { width: size[16], height: size[16], resizeMode: 'contain' },
});
