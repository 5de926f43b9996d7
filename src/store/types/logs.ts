import type { Dayjs } from 'dayjs';
import type { DayStatus } from './roster';
import type { Shift, Site } from './site';
import type { AnyDate, ClockTime, Day, UtcText } from './time';

export type Tenure = 'week' | 'month';
/** The dashboard's roster of today lies beside those of the upcoming shifts. */
export type RosterTenure = Tenure | 'today';

export interface LatLong {
  latitude: number;
  longitude: number;
}

export interface DayReport {
  date: Day;
  status: DayStatus;
  /** In seconds. */
  elapsedTime?: number;
  /** In hours. */
  extraHours?: number;
}

export interface LogRole {
  roleId?: string;
  roleName?: string;
  functionRoleId?: string;
  functionRoleName?: string;
  isRoleCaptureByDefault?: boolean;
}

export interface WorkedTimes {
  loginTime: UtcText;
  logoutTime: UtcText;
  /** In seconds. */
  elapsedTime: number;
}

/** The times that a waiting correction asks for. */
export interface Proposal extends LogRole, WorkedTimes {
  modifiedOn?: UtcText;
}

export interface Log extends LogRole {
  _id: string;
  siteId: string;
  siteName: string;
  shiftId?: string;
  loginTime: UtcText;
  /** "" or absent while the shift runs. */
  logoutTime?: UtcText;
  /** In seconds. */
  elapsedTime: number;
  loginLocation?: LatLong;
  logoutLocation?: LatLong;
  defaultRole?: string;
  defaultRoleName?: string;
  functionId?: string;
  functionName?: string;
  action?: 'CREATE' | 'UPDATE' | 'DELETE';
  /** Absent for a normal log. */
  regularisationStatus?: 'AWAITING_APPROVAL' | 'REJECTED';
  regularisationReason?: string;
  othersRemark?: string;
  regularisation?: Proposal;
  weekOffReviewDetails?: { isWeekOffReviewLog: boolean; status: string };
}

export interface SiteLogs extends Pick<Site, 'siteId' | 'siteName'> {
  nameInLowerCase?: string;
  /** Absent counts as true. */
  isActive?: boolean;
  shifts?: (Shift & { _id: string })[];
  roles?: (Required<Role> & { isActive?: boolean; isDefault?: boolean })[];
  logs?: Log[];
  reports: DayReport[];
}

/** One site's day reports by position, beside its id: the form in which the dashboard keeps them. */
export interface SiteReports {
  siteId: string;
  [position: number]: DayReport;
}

export const dayReportsOf = (site?: SiteReports): DayReport[] =>
  Object.values(site ?? {}).filter((entry) => typeof entry === 'object');

/** Days of the current month; an absent count is 0. */
export interface MonthSummary {
  present?: number;
  absent?: number;
  halfDay?: number;
  /** Whose days they are. */
  empId: string;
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

/** What a tab of the logs shows: a week, or a month with the whole weeks that hold it. */
export interface Period {
  startDate: Dayjs;
  endDate: Dayjs;
  /** From 1 to 12. */
  month: number;
  year: number;
}
