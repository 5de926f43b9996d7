import type { AnyDate, ClockTime, LatLong, Log, UtcText } from '@/store/types';

/** Days of the current month; an absent count is 0. */
export interface MonthSummary {
  present?: number;
  absent?: number;
  halfDay?: number;
  /** Whose days they are. */
  empId: string;
}

/** A log as the screens show it: with the times that it asks for while a change waits. */
export interface LogRow extends Role {
  _id: string;
  siteId: string;
  shiftId?: string;
  loginTime: UtcText;
  logoutTime?: UtcText;
  /** In seconds; missing while the shift runs. */
  duration?: number;
  loginLocation?: LatLong;
  logoutLocation?: LatLong;
  regularisationStatus: string;
  regularisationReason: string;
  othersRemark: string;
  weekOffReviewDetails?: Log['weekOffReviewDetails'];
}

export interface Role {
  roleId?: string;
  roleName?: string;
  functionId?: string;
  functionName?: string;
}

/** A new or changed log as the sheet asks for it. */
export interface EditLogPayload extends Role {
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
