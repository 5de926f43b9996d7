import type { ReactNode } from 'react';
import { Pressable, StyleSheet, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { size } from '@/ui/theme';

interface PressableRowProps extends Omit<PressableProps, 'children' | 'style'> {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row to press: a picture, some words, and an arrow where it leads on. */
export const PressableRow = ({ style, ...press }: PressableRowProps) => (
  <Pressable
    accessibilityRole="button"
    {...press}
    style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  pressed: { opacity: 0.75 },
});
