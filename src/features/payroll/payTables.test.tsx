/*
 * Renders the payslip's table and the salary's table together with malformed lists, to check that
 * both still show their sum. The two components share a name, so the payslip's one is imported as
 * Payslip.
 */
import { render, screen } from '@testing-library/react-native';
import type { PayslipSalary, SalaryRevision } from '@/store/types';
import { SalaryRate as Payslip } from './payslip/SalaryRate';
import { SalaryRate } from './salary/SalaryRate';

/**
 * An object where a list belongs. The cast to never lets it stand in for a field of any type.
 */
const odd = { 0: 'no list' } as never;
const payslip: PayslipSalary = { totalPayout: 294000, earnings: odd, deductions: odd, arrears: { earnings: odd } };
const revision: SalaryRevision = { ctc: 24500, salaryStructureSnapshot: { components: [{} as never] } };

test('tables with odd lists still say what the pay comes to, in one piece', () => {
  render(
    <>
      <Payslip salary={payslip} />
      <SalaryRate salaryRate={revision} />
    </>,
  );
  // One match from each table: 294000 is the payslip's totalPayout and also 12 × 24500, the
  // revision's ctc. A string matches only a whole text, so a sum split over several elements would
  // fail.
  expect(screen.getAllByText('₹\u00a02,94,000')).toHaveLength(2);
  expect(screen.queryByText(/undefined/)).toBeNull();
});
