import type { Day } from './time';

export type HolidayKind = 'OPTIONAL' | 'REGIONAL' | 'PUBLIC';

export interface AppliedHoliday {
  /** Waiting, approved, and twice refused. */
  status: 'APPLIED' | 'AVAILED' | 'GRANTED' | 'REJECTED';
  siteId?: string;
  reason?: string;
  rejectComment?: string;
  createdOn?: { $date: string };
  holidayDate?: { $date: string };
}

export interface HolidayRecord {
  _id: string;
  holidayName: string;
  /** "OPTIONAL" for one that can be applied for. */
  holidayType?: string;
  startDate?: Day;
  /** The weekday's English name. */
  dayOfHoliday?: string;
  /** The latest first; the others are history. */
  appliedHolidays?: AppliedHoliday[];
}

export interface HolidayTab {
  holidayName: HolidayKind;
  holidays: HolidayRecord[];
}

export interface HolidayConfig {
  /** The groups shown, one a tab. */
  holidayData: HolidayTab[];
  /** Optional holidays of the year, and those left. */
  totalOptionalHolidays?: number;
  holidayBalance?: number;
}
