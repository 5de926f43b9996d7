import { StyleSheet, Text, View } from 'react-native';
import { Dropdown } from '@/ui/kit/fields/Dropdown';
import type { Labelled } from '@/ui/kit/fields/DropdownList';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';

interface PeriodRowProps<Period extends Labelled> {
  title: string;
  hint: string;
  periods: readonly Period[];
  selected: Period;
  onSelect: (period: Period) => void;
}

/** The month or year that a page shows, to be chosen from a list. */
export const PeriodRow = <Period extends Labelled>({ title, hint, periods, selected, onSelect }: PeriodRowProps<Period>) => (
  <View style={styles.row}>
    <View style={styles.words}>
      <Text style={texts.heading}>{title}</Text>
      <Text style={texts.small}>{hint}</Text>
    </View>
    <Dropdown
      key={selected.label}
      data={periods}
      defaultValue={selected}
      onSelect={onSelect}
      accessibilityLabel={title}
      buttonStyle={styles.choice}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], padding: size[16], backgroundColor: colors.white },
  words: { flex: 1, gap: size[4] },
  choice: { width: size[140] },
});
