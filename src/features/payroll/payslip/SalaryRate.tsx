/*
 * Builds a three-column table of component, amount and arrears, first for earnings and then for
 * deductions, with the net pay beneath. The lists are sorted first, then each item is paired with
 * its arrear by internalName and becomes a row. A missing or malformed list leaves its section
 * without rows, while the titles and the total remain.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { currencyFormat } from '@/services/formatters';
import { listIn } from '@/services/requests';
import type { Arrear, PayItem, PayslipSalary } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { AmountRow } from '../AmountRow';
import { renderTranslationContent } from '../componentNames';
import { inRupees } from '../inRupees';
import { sortDeductionComponents, sortEarningComponents } from './components';

/** What was earned and deducted, with the arrears of each, and what is left. */
export function SalaryRate({ salary: { earnings, deductions, arrears, totalPayout } }: { salary: PayslipSalary }) {
  const translate = useTranslate();
  // The total is totalPayout as it was received. Nothing is summed here, so leaving out a row
  // can't change it.
  return (
    <View role="table">
      <AmountRow
        hasDividers
        cells={[
          translate('fendra_app.payslip.components'),
          translate('fendra_app.payslip.earning'),
          translate('fendra_app.payslip.arrears'),
        ]}
        textStyles={font.interSemiBold}
        style={styles.header}
      />
      <TitleRow title={translate('fendra_app.payslip.earnings_+')} />
      <Items items={sortEarningComponents(earnings)} arrears={arrears?.earnings} />
      <TitleRow title={translate('fendra_app.payslip.deductions_-')} />
      <Items items={sortDeductionComponents(deductions)} arrears={arrears?.deductions} />
      <AmountRow hasDividers cells={['', '', '']} />
      <View style={styles.total}>
        <Text style={texts.body}>{translate('fendra_app.payslip.total_net_payable')}</Text>
        <Text style={texts.title}>{inRupees(totalPayout)}</Text>
      </View>
    </View>
  );
}

/**
 * The title takes the first cell and two empty ones follow, so the columns keep their places.
 */
const TitleRow = ({ title }: { title: string }) => (
  <AmountRow hasDividers cells={[title, '', '']} textStyles={font.interSemiBold} />
);

/**
 * The items lead and the arrears are looked up: the first arrear with the same internalName
 * counts, and an item without one gets undefined. The index can be the key because the rows hold
 * no state of their own.
 */
const Items = ({ items, arrears }: { items: readonly PayItem[]; arrears?: readonly Arrear[] }) =>
  items.map(({ internalName, displayName, value }, index) => (
    <SalaryRateRow
      key={index}
      text={displayName}
      earningAmount={value}
      arrearAmount={listIn(arrears).find((arrear) => arrear.internalName === internalName)?.value}
    />
  ));

/**
 * Deductions pass through the same row, so earningAmount also carries the amount deducted.
 */
interface SalaryRateRowProps {
  text: string;
  earningAmount?: number;
  arrearAmount?: number;
}

/** A line of two zeros is left out. */
function SalaryRateRow({ text, earningAmount, arrearAmount }: SalaryRateRowProps) {
  // Has to stay above the early return, since React needs the same hooks to run on every render.
  const translate = useTranslate();
  // Undefined counts as zero here. An item of 0 with an arrear of 500 keeps its row, while one
  // with neither disappears.
  if (!earningAmount && !arrearAmount) return null;
  // This one name has a translation key of its own. The others go through the shared lookup of
  // component names.
  const name =
    text === 'PF (Employee Contribution)'
      ? translate('fendra_app.payslip.pf_employee_contribution')
      : renderTranslationContent(text, translate);
  return <AmountRow hasDividers cells={[name, currencyFormat(earningAmount) ?? '0', currencyFormat(arrearAmount) ?? '0']} />;
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: colors.borderColor },
  total: {
    alignItems: 'flex-end',
    gap: size[4],
    paddingVertical: size[12],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
  },
});
