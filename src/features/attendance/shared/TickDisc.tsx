import { StyleSheet, View } from 'react-native';
import { Vector } from '@/ui/pictures/vector';
import { colors } from '@/ui/theme';
import { shapes } from './shapes';

export const TickDisc = ({ size }: { size: number }) => (
  <View style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}>
    <Vector shapes={shapes.tick} size={size * 0.6} color={colors.white} />
  </View>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.greenTextColor },
});
