import { formatNumber } from '@/services/formatters';
import type { Day, LeaveQuota, LeaveTypeQuota } from '@/store/types';

/** What one card shows. The numbers are days, formatted for reading. */
export interface Balance {
  id: string;
  name: string;
  left: string;
  total: string;
  /** Earned each month. */
  perMonth?: string;
  lapse?: { count: number; on: Day };
}

const toText = (days = 0) => String(formatNumber(days));

export const daysLeftOf = ({ isAccuredLeave, remainingLeavesAccured, remaining }: LeaveTypeQuota) =>
  (isAccuredLeave ? remainingLeavesAccured : remaining) ?? 0;

const toBalance = (type: LeaveTypeQuota): Balance => ({
  id: type.uuid,
  name: type.leaveName,
  left: toText(daysLeftOf(type)),
  total: toText(type.isAccuredLeave ? type.totalLeavesAccured : type.totalLeaves),
  perMonth: type.isAccuredLeave ? toText(type.accuredLeavePerMonth) : undefined,
  lapse:
    type.isLeaveMaxMonthlyLimitAllowed && type.futureMonthLeavesExpiredOn
      ? { count: type.futureMonthLeavesExpiredCount ?? 0, on: type.futureMonthLeavesExpiredOn }
      : undefined,
});

/** In the service's order, the comp-offs last. */
export const balancesOf = ({ leaves, compOff }: LeaveQuota): Balance[] => [
  ...leaves.map(toBalance),
  ...(compOff
    ? [{ id: 'comp-off', name: 'Comp Off', left: `${compOff.remainingCompOff ?? 0}`, total: `${compOff.totalCompOff ?? 0}` }]
    : []),
];

/** Less than a day can't be applied for. */
export const hasDaysLeft = (quota: LeaveQuota) =>
  balancesOf(quota).reduce((sum, { left }) => sum + Number(left), 0) >= 1;
