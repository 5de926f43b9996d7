/*
 * Shows the bank account as two columns of titled values. The layout is driven by a table of
 * translation keys and account fields, which the component walks column by column, so the markup
 * names no field itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import type { BankDetails as Account } from '@/store/types/employee';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { Section } from './Section';

/**
 * The outer list runs left to right and the inner ones top to bottom. A new pair is enough to show
 * another field. The field name is also the React key, so it may stand only once in a column.
 */
const columns: readonly (readonly [TranslationKey, keyof Account])[][] = [
  [
    ['fendra_app.current_salary_details.account_holder_name', 'holderName'],
    ['fendra_app.current_salary_details.bank_account_number', 'accountNumber'],
    ['fendra_app.current_salary_details.branch', 'branchName'],
  ],
  [
    ['fendra_app.current_salary_details.bank_name', 'bankName'],
    ['fendra_app.current_salary_details.ifsc_code', 'ifscCode'],
  ],
];

/** Where the salary goes. */
export function BankDetails({ account }: { account?: Partial<Account> }) {
  // The account may be missing or lack fields. An empty text shows as "--" too, because the
  // fallback uses || and not ??.
  const translate = useTranslate();
  return (
    <Section title={translate('fendra_app.current_salary_details.your_bank_details')}>
      <View style={styles.columns}>
        {columns.map((fields, index) => (
          <View key={index} style={styles.column}>
            {fields.map(([title, field]) => (
              <View key={field}>
                <Text style={texts.small}>{translate(title)}</Text>
                <Text style={texts.label}>{account?.[field] || '--'}</Text>
              </View>
            ))}
          </View>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    gap: size[16],
    paddingTop: size[12],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
  column: { flex: 1, gap: size[12] },
});
