/*
 * Adds the button role and a dimmed look while pressed. The role can be overridden by the caller,
 * but the pressed opacity comes last and wins over `style`.
 */
import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export interface TappableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Makes one button of whatever it holds. */
export const Tappable = ({ style, ...press }: TappableProps) => (
  <Pressable accessibilityRole="button" {...press} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.75 } });
