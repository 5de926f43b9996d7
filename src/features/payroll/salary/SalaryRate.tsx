/*
 * Draws the salary as a table of three columns: component, yearly amount and monthly amount. The
 * names, signs and order of the component rows come from the salary structure, while their amounts
 * are looked up in the components record by each part's internal name. Yearly figures are the
 * monthly ones times 12. The total row takes ctc as it was sent and doesn't add up the rows above
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { currencyFormat } from '@/services/formatters';
import { listIn } from '@/services/requests';
import type { SalaryRevision } from '@/store/types';
import { colors, font, size } from '@/ui/theme';
import { AmountRow } from '../AmountRow';
import { renderTranslationContent } from '../componentNames';
import { inRupees } from '../inRupees';
import { Section } from './Section';

/** Kept on one line. */
const unit = '(\u00a0₹\u00a0)';

/**
 * Undefined and 0 come back as they are, so a missing amount doesn't turn into NaN. A monthly
 * 24500 gives 294000.
 */
const yearly = (amount?: number) => amount && amount * 12;

/** The parts of the salary by year and by month. The service sends monthly amounts, whatever the wage's period. */
export function SalaryRate({ salaryRate: { ctc, components = {}, salaryStructureSnapshot } }: { salaryRate: SalaryRevision }) {
  const translate = useTranslate();
  // Parts without a display name get no row, as the row's label is made from it.
  const parts = listIn(salaryStructureSnapshot?.components).filter(({ displayName }) => displayName);
  // A part of type EARNING is marked with a plus, one of any other type with a minus. The no-break
  // spaces, and the word joiner after the minus, keep a sign and its brackets together on one
  // line.
  return (
    <Section title={translate('fendra_app.current_salary_details.current_salary_rate')}>
      <View role="table">
        <AmountRow
          hasDividers
          cells={[
            translate('fendra_app.current_salary_details.components'),
            `${translate('fendra_app.current_salary_details.yearly')} ${unit}`,
            `${translate('fendra_app.current_salary_details.monthly')} ${unit}`,
          ]}
          textStyles={font.interSemiBold}
          amountStyles={styles.amount}
          style={styles.ruled}
        />
        {parts.map(({ displayName, internalName, type }, index) => (
          <SalaryRateRow
            key={index}
            text={`${renderTranslationContent(displayName, translate)} ${type === 'EARNING' ? '(\u00a0+\u00a0)' : '(\u00a0-\u2060\u00a0)'}`}
            monthlyAmount={components[internalName]}
          />
        ))}
        <AmountRow
          hasDividers
          cells={[
            translate('fendra_app.current_salary_details.total_ctc'),
            inRupees(yearly(ctc)),
            inRupees(ctc),
          ]}
          textStyles={font.interSemiBold}
          amountStyles={styles.amount}
          style={styles.ruled}
        />
      </View>
    </Section>
  );
}

/**
 * Where the formatter gives null or undefined, the cell reads 0 instead of staying empty.
 */
const SalaryRateRow = ({ text, monthlyAmount }: { text: string; monthlyAmount?: number }) => (
  <AmountRow
    hasDividers
    cells={[text, currencyFormat(yearly(monthlyAmount)) ?? '0', currencyFormat(monthlyAmount) ?? '0']}
    amountStyles={styles.amount}
  />
);

const styles = StyleSheet.create({
  amount: { textAlign: 'right', paddingRight: size[4] },
  ruled: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: colors.borderColor },
});
