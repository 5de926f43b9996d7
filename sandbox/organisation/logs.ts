import type { Log } from './logTypes';
import type { Organisation } from './organisation';
import { dayOf, hours, type Day } from './days';

export type { Correction, CorrectionAction, Log, LogTimes } from './logTypes';

/** A log without an end is taken for forgotten after this time. */
export const longestShift = hours(18);

export const isOpen = ({ start, end, counts }: Log, now: number) => counts && !end && now - start < longestShift;

export const logsOf = ({ logs }: Organisation, empId: string, first: Day, last: Day) =>
  logs.filter((log) => log.empId === empId && dayOf(log.start) >= first && dayOf(log.start) <= last);

/** The logs of one day that count. */
export const workOn = (organisation: Organisation, empId: string, day: Day) =>
  logsOf(organisation, empId, day, day).filter(({ counts }) => counts);
