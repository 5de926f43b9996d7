/*
 * Turns the times and shift of a log into short display texts and tells which parts of a proposed
 * log differ from the old one. The functions keep no state and don't call one another, so they can
 * be used in whatever order suits.
 */
import { formatPlain } from '@/languages';
import { readDate } from '@/services/dates';
import { twoDigits } from '@/services/formatters';
import { getFormattedShiftTime } from '@/services/shiftTimes';
import type { ApprovalLog, ShiftTimes, UtcText } from '@/store/types';

/** Such as "09:05 Hrs". */
export function getElapsedHours(seconds = 0) {
  // Negative input counts as 0 and leftover seconds are dropped: 3725 gives 62 minutes, so 1 hour
  // and 2 minutes. Hours run on past 24.
  const minutes = Math.floor(Math.max(0, seconds) / 60);
  return `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)} Hrs`;
}

/** Such as "Day shift (9:00 am - 6:00 pm)". */
export function getShiftNameWithTime({ shiftName = '', startTime, endTime }: ShiftTimes) {
  const [start, end] = [startTime, endTime].map((time) => formatPlain(getFormattedShiftTime(time), 'h:mm a'));
  return `${shiftName} (${start} - ${end})`;
}

export const clockTimeOf = (time?: UtcText) => readDate(time)?.format('h:mma') ?? '--:--';

interface LogChanges {
  time: boolean;
  shift: boolean;
  role: boolean;
}

const empty: Partial<ApprovalLog> = { loginTime: '', logoutTime: '', shiftName: '', roleId: '', roleName: '' };

/** What a proposed log has otherwise than the old one; a missing one is empty. */
export function compareLogs(oldLog = empty, regularisedLog = empty): LogChanges {
  const differs = (field: keyof ApprovalLog) => oldLog[field] !== regularisedLog[field];
  // A role counts as changed only if both its id and its name differ; another name under the same
  // id doesn't.
  return {
    time: differs('loginTime') || differs('logoutTime'),
    shift: differs('shiftName'),
    role: differs('roleId') && differs('roleName'),
  };
}
