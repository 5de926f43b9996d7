/*
 * Answers with a tax summary that multiplies the monthly pay by months, and with the address of a
 * computation document.
 */
import type { Answer } from '../../http/router';
import { dayOf } from '../../organisation/days';
import { monthlyPay } from '../../organisation/pay';
import { signedAddress } from '../signedFiles';

/** Months of the financial year that have been paid by a day. */
const monthsPaid = (day: string) => (Number(day.slice(5, 7)) + 8) % 12;

export const taxReportRoutes: Record<string, Answer> = {
  'GET /v1/tax-report/{year}/summary': (_call, { clock }) => {
    const today = dayOf(clock.now());
    // On 2024-06-10 monthsPaid gives (6 + 8) % 12 = 2, April and May, so 1000 a month is 2000 so
    // far and 12000 projected. In April it gives 0.
    const linesOf = (part: keyof typeof monthlyPay) => {
      const times = (months: number) => monthlyPay[part].map(({ displayName, value }) => ({ displayName, value: value * months }));
      return { ytd: times(monthsPaid(today)), projected: times(12) };
    };
    return { metaData: { lastUpdatedOn: today }, earnings: linesOf('earnings'), deductions: linesOf('deductions') };
  },

  'GET /v1/tax-report/{year}/documents': (call) => ({ url: signedAddress(call, `IT computation ${call.params.year}`) }),
};
