import type { Day, LeaveQuota, LeaveTypeQuota } from '@/store/types';
import { daysLeftOf } from '../balance/balances';
import { compOffName } from '../history/history';

/** A kind of leave that can be applied for. */
export interface LeaveTypeOption {
  /** As the service calls it. */
  name: string;
  isDocumentMandate?: boolean;
  /** How many days before today the leave may start. */
  backDatedDays: number;
  isHalfDayAllowed?: boolean;
  carryForward?: { count: number; expiry: Day };
}

const hasDays = (type: LeaveTypeQuota) => (type.isAccuredLeave ? daysLeftOf(type) >= 1 : daysLeftOf(type) !== 0);

/** Today counts as the first of the days. */
const backDatedDaysOf = ({ backDatedLeaveDays = 0 }: LeaveTypeQuota, daysToEditRosterHistory: number) =>
  Math.max(0, Math.min(backDatedLeaveDays, daysToEditRosterHistory) - 1);

export function leaveTypesOf({ leaves, compOff }: LeaveQuota, daysToEditRosterHistory = 0): LeaveTypeOption[] {
  const types = leaves.filter(hasDays).map((type) => ({
    name: type.leaveName,
    isDocumentMandate: type.isDocumentMandate,
    backDatedDays: backDatedDaysOf(type, daysToEditRosterHistory),
    isHalfDayAllowed: type.isHalfDayLeaveAllowed,
    carryForward: type.remCarryForwardedLeaves
      ? { count: type.remCarryForwardedLeaves, expiry: type.carryforwardLeavesExpiry ?? '' }
      : undefined,
  }));
  return (compOff?.remainingCompOff ?? 0) > 0 ? [...types, { name: compOffName, backDatedDays: 0 }] : types;
}
