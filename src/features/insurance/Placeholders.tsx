/*
 * Draws two skeleton cards on a white band, which the plan list and the plan page hand on as their
 * placeholder.
 */
import { StyleSheet, View } from 'react-native';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { colors } from '@/ui/theme';

/** Shows while the plans load. */
export const Placeholders = () => (
  <View style={styles.band}>
    <SkeletalLoader type="shiftDetailsCard" />
    <SkeletalLoader type="shiftDetailsCard" />
  </View>
);

const styles = StyleSheet.create({ band: { backgroundColor: colors.white } });
