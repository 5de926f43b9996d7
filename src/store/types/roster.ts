import type { Day, Duration } from './time';

export type DayOff = 'WEEKLY_OFF' | 'HOLIDAY' | 'REST_DAY' | 'LEAVE' | 'COMP_OFF';
export type DayStatus = 'PRESENT' | 'HALFDAY' | 'ABSENT' | DayOff;

/** Day → site id → what the roster names there. */
export type RosterDay = Record<Day, Record<string, { shiftId?: string; type?: DayOff }[]>>;

export interface RosterAssignment {
  assignDate: Day;
  siteId?: string;
  shiftId?: string;
  /** Stands in an assignment of its own, without a shift. */
  overTime?: Duration;
  type?: 'WEEKLY_OFF' | 'REST_DAY' | 'LEAVE';
  leaveName?: string;
  /** Names a comp-off day, with underscores. */
  compOffName?: string;
}

export interface RosterSite {
  siteName: string;
  rosterData?: RosterAssignment[];
  shiftData?: { _id: string; shiftName: string }[];
}
