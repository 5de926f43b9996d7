/*
 * Lays out text as a grid of flex rows. The head is put in front of the body rows, so one loop
 * draws both, and index 0 gets the header role, the background and the strong text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors, font, normalize, normalScale, verticalScale } from '@/ui/theme';

/**
 * Here strong counts body rows from 0, without the head: strong 0 marks the row drawn at index 1,
 * since 1 - 1 === 0. Left out, it matches no row, and only the head stands out.
 */
interface TableProps {
  head: readonly string[];
  rows: readonly (readonly string[])[];
  /** A row that stands out. */
  strong?: number;
}

/** Bordered cells; the first column is wider than the others. */
export const Table = ({ head, rows, strong }: TableProps) => (
  <View role="table" style={styles.table}>
    {[head, ...rows].map((cells, row) => (
      <View key={row} role="row" style={[styles.row, row === 0 && styles.head]}>
        {cells.map((cell, column) => (
          <View key={column} role={row === 0 ? ('columnheader' as 'cell') : 'cell'} style={[styles.cell, column === 0 && styles.first]}>
            <Text style={[styles.text, (row === 0 || row - 1 === strong) && styles.strong]}>{cell}</Text>
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Each border is drawn once: the table gives the top and left edges, the cells their right and
 * bottom ones.
 */
const styles = StyleSheet.create({
  table: { marginVertical: verticalScale(12), borderTopWidth: 1, borderLeftWidth: 1, borderColor: colors.borderGrey },
  row: { flexDirection: 'row' },
  head: { backgroundColor: colors.lightGreyFour },
  cell: { flex: 1, justifyContent: 'center', padding: normalScale(6), borderRightWidth: 1, borderBottomWidth: 1, borderColor: colors.borderGrey },
  first: { flex: 1.5 },
  text: { color: colors.neutral300, ...font.poppinsReg, fontSize: normalize(12), lineHeight: normalize(18) },
  strong: { color: colors.navyBlue, ...font.poppinsMed },
});
