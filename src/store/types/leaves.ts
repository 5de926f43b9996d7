import type { Day } from './time';

/** An application in the history of a leave type or of the comp-offs. */
export interface LeaveHistoryEntry {
  uuid: string;
  /** Asked for, approved, or, with `rejected`, refused. */
  type: 'APPLIED' | 'AVAILED' | 'GRANTED';
  cancelled?: boolean;
  isApprovedOrRejected?: boolean;
  rejected?: boolean;
  rejectReason?: string;
  startDate: Day;
  endDate: Day;
  siteId: string;
  /** Days, 0.5 for a half one. */
  leaveCount?: number;
  /** The same for a comp-off, and the grants that it uses up. */
  compOffCount?: number;
  compOffIds?: string[];
}

/** One leave type of the cycle; its figures are days. */
export interface LeaveTypeQuota {
  uuid: string;
  leaveName: string;
  remaining?: number;
  totalLeaves?: number;
  /** Earned month by month: the next three then take the place of the two above. */
  isAccuredLeave?: boolean;
  remainingLeavesAccured?: number;
  totalLeavesAccured?: number;
  accuredLeavePerMonth?: number;
  /** Some days lapse on a date. */
  isLeaveMaxMonthlyLimitAllowed?: boolean;
  futureMonthLeavesExpiredCount?: number;
  futureMonthLeavesExpiredOn?: Day;
  isDocumentMandate?: boolean;
  isHalfDayLeaveAllowed?: boolean;
  /** How far back a leave may start, today included. */
  backDatedLeaveDays?: number;
  remCarryForwardedLeaves?: number;
  carryforwardLeavesExpiry?: Day;
  logs: LeaveHistoryEntry[];
}

export interface CompOffQuota {
  remainingCompOff: number;
  totalCompOff: number;
  logs: LeaveHistoryEntry[];
}

/** What an employee has in the leave cycle. */
export interface LeaveQuota {
  startDate?: Day;
  endDate?: Day;
  leaves: LeaveTypeQuota[];
  /** Missing for whoever has none. */
  compOff?: CompOffQuota;
}

/** Who stands behind a request; "" for what isn't known. */
export interface EmpDetailData {
  /** Of the request. */
  uuid: string;
  orgName: string;
  source_org_name: string;
  origin_org_name: string;
  reportingManagerName: string;
  appliedByName: string;
  appliedByEmpId: string;
}

export interface LeaveFilterOption {
  uuid: string;
  name: string;
  type: 'site' | 'role';
}
