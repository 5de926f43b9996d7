/*
 * Answers with the caller's payroll profile, mostly fixed values around the own name, role and
 * number, and with a salary revision worked out from monthlyPay. The revision gives amounts by
 * internalName and describes the same items without amounts in its structure, so a reader joins
 * the two by that name.
 */
import type { PayrollProfile, SalaryRevision } from '../../../src/store/types';
import type { Answer } from '../../http/router';
import { monthlyPay, sumOf } from '../../organisation/pay';

const { earnings, deductions } = monthlyPay;

/**
 * The role name loses its "role-" and gets a capital: "role-guard" becomes "Guard". The ctc adds
 * up earnings alone.
 */
export const salaryRoutes: Record<string, Answer> = {
  'GET /v1/employee-profiles': (_call, _world, me): PayrollProfile => ({
    firstName: me.firstName,
    lastName: me.lastName,
    defaultRoleName: me.defaultRole.replace('role-', '').replace(/^./, (letter) => letter.toUpperCase()),
    profile: {
      workClass: 'SEMISKILLED',
      pf: { enabled: true },
      esi: { enabled: false, workState: 'Karnataka' },
      pt: { enabled: true, workState: 'Karnataka' },
      lwf: { enabled: false },
    },
    financeDetails: { pfNumber: `KA/BLR/${me.employeeId.slice(1)}` },
  }),

  'GET /v1/salary-revisions': (): SalaryRevision => ({
    ctc: sumOf(earnings),
    wageType: 'MONTHLY',
    components: Object.fromEntries([...earnings, ...deductions].map(({ internalName, value }) => [internalName, value])),
    salaryStructureSnapshot: {
      components: [
        ...earnings.map(({ value: _, ...item }) => ({ ...item, type: 'EARNING' as const })),
        ...deductions.map(({ value: _, ...item }) => ({ ...item, type: 'DEDUCTION' as const })),
      ],
    },
  }),
};
