import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { useIsNarrow } from '@/ui/kit/page/useIsNarrow';
import { colors, size } from '@/ui/theme';

interface AmountRowProps {
  /** A name, and two amounts or the titles of their columns. */
  cells: readonly [name: string, first?: string, second?: string];
  textStyles?: StyleProp<TextStyle>;
  /** Styles only the two amounts. */
  amountStyles?: StyleProp<TextStyle>;
  /** A thin line between the columns. */
  hasDividers?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of the pay tables: a name with two amounts beside it, or below it for large letters. */
export function AmountRow({ cells: [name, ...amounts], textStyles, amountStyles, hasDividers = false, style }: AmountRowProps) {
  const isNarrow = useIsNarrow();
  const amountPlace = isNarrow ? styles.below : [styles.amount, hasDividers && styles.divided];
  return (
    <View role="row" style={[styles.row, isNarrow && styles.wrapped, style]}>
      <Text role="cell" style={[texts.body, styles.cell, isNarrow ? styles.above : styles.name, textStyles]}>
        {name}
      </Text>
      {amounts.map((amount, index) => (
        <Text key={index} role="cell" style={[texts.body, styles.cell, amountPlace, textStyles, amountStyles]}>
          {amount}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  wrapped: { flexWrap: 'wrap' },
  cell: { paddingVertical: size[8] },
  name: { width: '40%', paddingRight: size[8] },
  above: { width: '100%', paddingBottom: 0 },
  below: { width: '50%', paddingTop: 0 },
  amount: { width: '30%' },
  divided: { paddingLeft: size[6], borderLeftWidth: 1, borderLeftColor: colors.borderColor },
});
