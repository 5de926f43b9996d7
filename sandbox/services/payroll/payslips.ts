/*
 * Computes payslips on request from the paid days of a month, storing none. The same function
 * serves the payslip itself and the check before a download, so both agree on whether it exists
 * and is released. A month without paid days gives an empty object in the first case and a 404 in
 * the second.
 */
import type { Payslip } from '../../../src/store/types';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { addDays, dayOf, type Day } from '../../organisation/days';
import { daysOf, monthOf, paidDaysOf } from '../../organisation/paidDays';
import { monthlyPay, sumOf } from '../../organisation/pay';
import type { Employee } from '../../organisation/types';
import type { World } from '../../world';
import { signedAddress } from '../signedFiles';

/**
 * The day before the first of this month: any day in January 2027 leads to 31 December and so to
 * 2026-12.
 */
const lastMonth = (today: Day) => monthOf(addDays(`${monthOf(today)}-01`, -1));

/** There is one for each month with paid days. That of the current month isn't released yet. */
function payslipOf({ organisation, clock }: World, employee: Employee, period: string): Payslip | undefined {
  const now = clock.now();
  const today = dayOf(now);
  const paidDays = paidDaysOf(organisation, employee, period, now);
  if (paidDays === 0) return undefined;
  // Scales each item by the paid share of the month: 3000 with 20 of 30 days paid becomes 2000.
  // Items are rounded one by one, so the total adds up to what is shown.
  const asPaid = <Item extends { value: number }>(items: readonly Item[]) =>
    items.map((item) => ({ ...item, value: Math.round((item.value * paidDays) / daysOf(period).length) }));
  const [earnings, deductions] = [asPaid(monthlyPay.earnings), asPaid(monthlyPay.deductions)];
  // Added after the scaling, so it is paid in full whatever the paid days.
  const arrears = period === lastMonth(today) ? [{ internalName: 'BASIC', value: 500 }] : [];
  return {
    _id: `${employee.uuid} ${period}`,
    payslipURI: { status: period === monthOf(today) ? 'GENERATED' : 'RELEASED' },
    musterRoll: { TPD: paidDays },
    salary: {
      totalPayout: sumOf(earnings) + sumOf(arrears) - sumOf(deductions),
      earnings,
      deductions,
      arrears: { earnings: arrears, deductions: [] },
    },
  };
}

export const payslipRoutes: Record<string, Answer> = {
  'GET /v1/payrolls': ({ query }, world, me) => {
    const period = query.get('period') ?? '';
    if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(period)) throw new Refusal(400, 'period is a month such as 2027-01');
    return payslipOf(world, me, period) ?? {};
  },

  'GET /v1/payrolls/{id}/documents': (call, world, me) => {
    // Undoes the _id built above, the employee's uuid and the period with a space between.
    const period = call.params.id.split(' ')[1];
    const payslip = payslipOf(world, me, period);
    // The payslip is worked out for the caller, so an id with somebody else's uuid doesn't match
    // and is refused. So is the current month, which is still GENERATED.
    if (payslip?._id !== call.params.id || payslip.payslipURI?.status !== 'RELEASED') throw new Refusal(404, 'There is no such payslip');
    return { signedUrl: signedAddress(call, `Payslip ${period}`), filename: `Payslip_${period}` };
  },
};
