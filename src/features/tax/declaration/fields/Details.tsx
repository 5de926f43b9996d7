import { StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

export interface Detail {
  label: string;
  /** "--" when missing. */
  value?: string | number | null;
  /** Takes a row for itself. */
  isWide?: boolean;
}

/** What can only be read: labels over values, two to a row. */
export const Details = ({ details }: { details: readonly Detail[] }) => (
  <View style={styles.grid}>
    {details.map(({ label, value, isWide }) => (
      <View key={label} style={[styles.cell, isWide && styles.wide]}>
        <Text style={[texts.small, styles.label]}>{label}</Text>
        <Text style={texts.label}>{value ?? '--'}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size[16] },
  cell: { width: '50%', gap: size[4], paddingRight: size[12] },
  wide: { width: '100%' },
  label: { color: colors.blackSixty },
});
