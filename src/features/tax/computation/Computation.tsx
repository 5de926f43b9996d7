/*
 * Draws a table of earnings and deductions with a year-to-date and a projected column. Each block
 * takes its rows from the year-to-date list, looks up the projected amount by display name and
 * closes with a total per column. A block without amounts comes down to its title, as even its
 * total is then a row of zeros.
 */
import { StyleSheet, View } from 'react-native';
import { AmountRow, renderTranslationContent } from '@/features/payroll';
import { useTranslate } from '@/languages';
import { currencyFormat } from '@/services/formatters';
import { listIn } from '@/services/requests';
import { colors, font, size } from '@/ui/theme';
import type { TaxComputationSummary, TaxLine, TaxLines } from '../service/computation';

const tableColumns = ['Components', 'YTD (₹)', 'Projected (₹)'] as const;

/**
 * Counts as 0 what is no number, and also a line that wasn't found: the default steps in when find
 * gives undefined.
 */
const amountOf = ({ value }: Partial<TaxLine> = {}) => (typeof value === 'number' ? value : 0);
const sumOf = (lines: readonly TaxLine[]) => lines.reduce((sum, line) => sum + amountOf(line), 0);

/** What was earned and deducted so far, beside what the whole year is to bring. */
export const Computation = ({ earnings = {}, deductions = {} }: Pick<TaxComputationSummary, 'earnings' | 'deductions'>) => (
  <View role="table">
    <AmountRow cells={tableColumns} textStyles={font.interSemiBold} style={styles.header} />
    <Lines title="Earnings" lines={earnings} />
    <Lines title="Deductions (-)" lines={deductions} />
  </View>
);

/**
 * Lines of the same name all get the first projected match, while the total adds each projected
 * line once. Two rows "Basic" may thus both show 1,50,000 above a total of 1,50,500, and a line
 * that is only projected shows in the total alone.
 */
function Lines({ title, lines }: { title: string; lines: TaxLines }) {
  const translate = useTranslate();
  const [ytd, projected] = [lines.ytd, lines.projected].map(listIn);
  return (
    <>
      <AmountRow cells={[title]} textStyles={font.interSemiBold} />
      {ytd.map((line, index) => (
        <ComputationRow
          key={index}
          text={renderTranslationContent(line.displayName, translate)}
          ytd={amountOf(line)}
          projected={amountOf(projected.find(({ displayName }) => displayName === line.displayName))}
        />
      ))}
      <View style={styles.total}>
        <ComputationRow text="Total" ytd={sumOf(ytd)} projected={sumOf(projected)} textStyles={font.interBold} />
      </View>
    </>
  );
}

interface ComputationRowProps {
  text: string;
  ytd: number;
  projected: number;
  textStyles?: object;
}

/** A line of two zeros is left out. */
const ComputationRow = ({ text, ytd, projected, textStyles }: ComputationRowProps) =>
  ytd || projected ? (
    <AmountRow cells={[text, currencyFormat(ytd), currencyFormat(projected)]} amountStyles={textStyles} />
  ) : null;

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: colors.borderColor },
  total: {
    minHeight: size[36],
    marginBottom: size[16],
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.borderColor,
  },
});
