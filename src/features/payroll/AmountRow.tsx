import { StyleSheet, Text, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface AmountRowProps {
  /** A name, and two amounts or the titles of their columns. */
  cells: readonly [name: string, first?: string, second?: string];
  textStyles?: StyleProp<TextStyle>;
  /** Of the two amounts alone. */
  amountStyles?: StyleProp<TextStyle>;
  /** A thin line between the columns. */
  hasDividers?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of the tables of pay: what it is, and two amounts beside each other. */
export const AmountRow = ({
  cells: [name, ...amounts],
  textStyles,
  amountStyles,
  hasDividers = false,
  style,
}: AmountRowProps) => (
  <View role="row" style={[styles.row, style]}>
    <Text role="cell" style={[texts.body, styles.cell, styles.name, textStyles]}>
      {name}
    </Text>
    {amounts.map((amount, index) => (
      <Text
        key={index}
        role="cell"
        style={[texts.body, styles.cell, styles.amount, hasDividers && styles.divided, textStyles, amountStyles]}
      >
        {amount}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { paddingVertical: size[8] },
  name: { width: '40%', paddingRight: size[8] },
  amount: { width: '30%', paddingRight: size[4] },
  divided: { paddingLeft: size[8], borderLeftWidth: 1, borderLeftColor: colors.borderColor },
});
