import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface TappableProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** Dims while it's pressed, as everything on the help pages does. */
export const Tappable = ({ style, ...props }: TappableProps) => (
  <Pressable role="button" {...props} style={({ pressed }) => [style, pressed && styles.pressed]} />
);

const styles = StyleSheet.create({ pressed: { opacity: 0.75 } });
