/*
 * Draws a rounded placeholder bar with a moving sheen over it, for a single line that is still
 * loading; the caller's style comes last and so can change its size or colour.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors, size } from '@/ui/theme';
import { Sheen } from './Sheen';

export const ShimmerLoader = ({ loaderStyle }: { loaderStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.bar, loaderStyle]}>
    <Sheen />
  </View>
);

/**
 * The sheen travels past both ends of the bar, so without `overflow: 'hidden'` the band would show
 * outside it.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: colors.redGrey, borderRadius: size[20], height: size[32], overflow: 'hidden' },
});
