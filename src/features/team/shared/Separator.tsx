import { StyleSheet, View } from 'react-native';
import { colors, size } from '@/ui/theme';

/** The thin line between two rows. */
export const Separator = () => <View style={styles.line} />;

const styles = StyleSheet.create({ line: { height: 1, marginHorizontal: size[16], backgroundColor: colors.borderColor } });
