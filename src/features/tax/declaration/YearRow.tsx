import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Dropdown } from '@/ui/kit/fields/Dropdown';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { getLast10FinancialYears, type FinancialYear } from '../financialYears';

/** The financial year that the page shows, to be chosen from the last ten. */
export function YearRow({ year, onSelect }: { year: FinancialYear; onSelect: (year: FinancialYear) => void }) {
  const translate = useTranslate();
  const [years] = useState(() => getLast10FinancialYears());
  const title = translate('fendra_app.tax_declaration.select_financial_year');
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <Text style={texts.heading}>{title}</Text>
        <Text style={texts.small}>{translate('fendra_app.tax_declaration.to_view_tax_declaration')}</Text>
      </View>
      <Dropdown data={years} defaultValue={year} onSelect={onSelect} accessibilityLabel={title} buttonStyle={styles.choice} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12], padding: size[16], backgroundColor: colors.white },
  words: { flex: 1, gap: size[4] },
  choice: { width: size[140] },
});
