/*
 * Draws a read-only value in a box styled like a field, with a small label above it if one is
 * given.
 */
import { StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

/** Says what can't be changed here. */
export const FixedField = ({ label, value }: { label?: string; value: string }) => (
  <View style={styles.field}>
    {label && <Text style={texts.small}>{label}</Text>}
    <Text style={[texts.body, styles.box]}>{value}</Text>
  </View>
);

/**
 * capitalize changes only how the value is displayed; the string passed in keeps its case.
 */
const styles = StyleSheet.create({
  field: { gap: size[4] },
  box: {
    minHeight: size[48],
    paddingHorizontal: size[12],
    paddingVertical: size[13],
    borderWidth: 1,
    borderColor: colors.borderColor,
    borderRadius: size[8],
    backgroundColor: colors.neutralN20,
    textTransform: 'capitalize',
  },
});
