import type { AnyDate, ClockTime, Day, UtcText } from '@/store/types';

/** Days of the current month; an absent count is 0. */
export interface MonthSummary {
  present?: number;
  absent?: number;
  halfDay?: number;
  /** Whose days they are. */
  empId: string;
}

/** The period that a tab shows. */
export interface Period {
  startDate: Day;
  endDate: Day;
}

/** A new or changed log as the sheet asks for it. */
export interface EditLogPayload {
  action: 'CREATE' | 'UPDATE';
  /** "" when none. */
  shiftId: string;
  siteId: string;
  loginTime: UtcText;
  logoutTime: UtcText;
  /** In seconds. */
  elapsedTime: number;
  regularisationReason: string;
  /** Goes with the reason "others". */
  othersRemark: string;
  /** The changed log. */
  _id?: string;
  roleId?: string;
  roleName?: string;
  functionId?: string;
  functionName?: string;
}

/** A stored log that overlaps a refused one. */
export interface PreviousLog {
  _id: string;
  siteId: string;
  siteName?: string;
  shiftId?: string;
  loginTime?: AnyDate;
  logoutTime?: AnyDate;
  elapsedTime?: number;
  regularisationStatus?: string;
  regularisationReason?: string;
  othersRemark?: string;
}

export interface ShiftTimes {
  shiftName?: string;
  startTime?: ClockTime;
  endTime?: ClockTime;
}
