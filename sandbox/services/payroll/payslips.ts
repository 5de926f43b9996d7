import type { Payslip } from '../../../src/store/types';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { addDays, dayOf, type Day } from '../../organisation/days';
import { monthlyPay, sumOf } from '../../organisation/pay';
import type { Employee } from '../../organisation/types';
import { signedAddress } from '../signedFiles';

const monthOf = (day: Day) => day.slice(0, 7);
const lastMonth = (today: Day) => monthOf(addDays(`${monthOf(today)}-01`, -1));

/** There is one for each month since the person came. That of the current month isn't released yet. */
function payslipOf({ uuid, joiningDate }: Employee, period: string, today: Day): Payslip | undefined {
  if (period < monthOf(joiningDate) || period > monthOf(today)) return undefined;
  const { earnings, deductions } = monthlyPay;
  const arrears = period === lastMonth(today) ? [{ internalName: 'BASIC', value: 500 }] : [];
  return {
    _id: `${uuid} ${period}`,
    payslipURI: { status: period === monthOf(today) ? 'GENERATED' : 'RELEASED' },
    musterRoll: { TPD: period === lastMonth(today) ? 26 : 25 },
    salary: {
      totalPayout: sumOf(earnings) + sumOf(arrears) - sumOf(deductions),
      earnings,
      deductions,
      arrears: { earnings: arrears, deductions: [] },
    },
  };
}

export const payslipRoutes: Record<string, Answer> = {
  'GET /v1/payrolls': ({ query }, { clock }, me) => {
    const period = query.get('period') ?? '';
    if (!/^\d{4}-(0[1-9]|1[0-2])$/.test(period)) throw new Refusal(400, 'period is a month such as 2027-01');
    return payslipOf(me, period, dayOf(clock.now())) ?? {};
  },

  'GET /v1/payrolls/{id}/documents': (call, { clock }, me) => {
    const period = call.params.id.split(' ')[1];
    const payslip = payslipOf(me, period, dayOf(clock.now()));
    if (payslip?._id !== call.params.id || payslip.payslipURI?.status !== 'RELEASED') throw new Refusal(404, 'There is no such payslip');
    return { signedUrl: signedAddress(call, `Payslip ${period}`), filename: `Payslip_${period}` };
  },
};
