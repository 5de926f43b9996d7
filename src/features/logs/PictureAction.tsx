/*
 * Draws a picture and a label as one button. `PictureAction` uses the text, picture and colour
 * itself and passes the remaining props, `disabled` and `onPress`, on to `SmallPressable`.
 */
import { Image, StyleSheet, Text, type ImageSourcePropType } from 'react-native';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { colors, font, size } from '@/ui/theme';

export interface PictureActionProps {
  text: string;
  picture: ImageSourcePropType;
  /**
   * Colours the text alone. The picture is not tinted, so the caller has to pass one that matches.
   */
  color?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** A small action: its picture and, in the same colour, its name. */
export const PictureAction = ({ text, picture, color = colors.primaryOrange, ...press }: PictureActionProps) => (
  <SmallPressable accessibilityRole="button" {...press} style={styles.action}>
    <Image source={picture} style={styles.picture} />
    <Text style={[styles.text, { color }]}>{text}</Text>
  </SmallPressable>
);

const styles = StyleSheet.create({
  action: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: size[8], minHeight: 44 },
  picture: { width: size[20], height: size[20] },
  text: { ...font.interSemiBold, fontSize: size[14] },
});
