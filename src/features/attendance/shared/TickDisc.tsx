/*
 * Draws a white tick in the middle of a green disc of any size.
 */
import { StyleSheet, View } from 'react-native';
import { Vector } from '@/ui/pictures/vector';
import { colors } from '@/ui/theme';
import { circle } from './circle';
import { shapes } from './shapes';

/**
 * The tick scales with the disc: a size of 40 gives a tick of 24.
 */
export const TickDisc = ({ size }: { size: number }) => (
  <View style={[styles.disc, circle(size)]}>
    <Vector shapes={shapes.tick} size={size * 0.6} color={colors.white} />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.greenTextColor },
});
