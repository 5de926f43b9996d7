import type { Duration, Shift, Site } from '@/store/types';
import { dayjs } from '../dates';
import { getFormattedShiftTime } from './clockTime';

/** Minutes before the start from which a site without a value of its own lets people mark. */
export const usualTolerance = 15;

/**
 * Whether attendance may be marked now, and whether the shift is over. A shift over midnight is never over:
 * its end may be last night's or tonight's.
 */
export function isValidTimeForShift(
  shift: Partial<Shift> | undefined,
  overtime: Duration | undefined,
  isSelf: boolean,
  site?: Partial<Site>,
) {
  if (!isSelf || !shift) return { isValid: true, isEnded: false };

  const now = dayjs();
  const start = getFormattedShiftTime(shift.startTime);
  const end = getFormattedShiftTime(shift.endTime)
    .add(overtime?.hours ?? 0, 'hour')
    .add(overtime?.minutes ?? 0, 'minute');
  const minutesToStart = start.diff(now, 'minute');
  const minutesToEnd = end.diff(now, 'minute');
  const isOvernight = end.diff(start, 'minute') < 0;
  const isOpen = minutesToStart < (site?.punchTimeTolerance ?? usualTolerance);

  if (isOvernight) return { isValid: minutesToEnd > 0 || (isOpen && minutesToEnd !== 0), isEnded: false };
  return { isValid: minutesToEnd < 0 || (isOpen && minutesToEnd > 0), isEnded: minutesToEnd < 0 };
}
