import { setKeyTranslate } from '@/languages';
import { dayjs } from '@/services/dates';
import { getFormattedShiftTime, usualTolerance } from '@/services/shiftTimes';
import type { Shift } from '@/store/types';

type Judgement = 'open' | 'early' | 'ended';

interface Clock {
  /** Hours may lie outside 0 to 23: they count from the midnight before the shift. */
  hour: number;
  minute: number;
}

function judge(now: Clock, start: Clock, end: Clock, tolerance: number): Judgement {
  if (now.hour <= start.hour) {
    const minutesToStart = (start.hour - now.hour) * 60 + start.minute - now.minute;
    const isWithinShortShift = now.hour === start.hour && start.hour === end.hour && now.minute + 2 < end.minute;
    const isNear = now.hour >= start.hour - 1 && minutesToStart <= tolerance;
    return isNear || isWithinShortShift ? 'open' : 'early';
  }
  // A shift may still be started in the hour in which it ends, unless that is its last minute.
  const isInLastHour = now.hour === end.hour && end.minute > 0 && now.minute < end.minute + 58;
  return now.hour < end.hour || isInLastHour ? 'open' : 'ended';
}

/** Whether the shift can be marked now, and on which day it begins, counted from today: -1 for last night's. */
function judgeShift({ startTime, endTime }: Partial<Shift>, tolerance: number): { day: number; judgement: Judgement } {
  const now = dayjs();
  const [start, end] = [startTime, endTime].map((time) => {
    const date = getFormattedShiftTime(time);
    return { hour: date.hour(), minute: date.minute() };
  });
  const isOvernight = end.hour * 60 + end.minute <= start.hour * 60 + start.minute;
  const lastEnd = isOvernight ? { ...end, hour: end.hour + 24 } : end;
  const judgeOn = (day: number) => judge({ hour: now.hour() - day * 24, minute: now.minute() }, start, lastEnd, tolerance);

  const openDay = [0, -1, 1].find((day) => judgeOn(day) === 'open');
  // Late in the evening, a shift that starts right after midnight is tomorrow's.
  const day = openDay ?? (now.hour() === 23 && start.hour === 0 ? 1 : 0);
  return { day, judgement: judgeOn(day) };
}

/** On which day the shift begins that is meant now, counted from today. */
export const dayOfShift = (shift: Partial<Shift>, tolerance = usualTolerance): number => judgeShift(shift, tolerance).day;

/** Why the shift can't be marked now; empty when it can. */
export function getShiftErrorMessage(shift: Partial<Shift>, tolerance = usualTolerance): string {
  const { judgement } = judgeShift(shift, tolerance);
  if (judgement === 'open') return '';
  return judgement === 'ended'
    ? setKeyTranslate('fendra_app.tavrel_and_shifts.the_selected_shift_has_ended')
    : setKeyTranslate('fendra_app.tavrel_and_shifts.assigned.start_shift_min_prior_from_the_shift_timing', {
        value: tolerance,
      });
}
