import { Pressable, StyleSheet, View } from 'react-native';
import type { SmallPressableProps } from './smallPressable.types';

/** A browser knows no `hitSlop`. An invisible part of the control lies around it instead. */
export const SmallPressable = ({ children, ...props }: SmallPressableProps) => (
  <Pressable {...props}>
    <View style={styles.reach} />
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  reach: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: 'translate(-50%, -50%)',
  },
});
