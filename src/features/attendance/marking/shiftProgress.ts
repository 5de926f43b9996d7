import { formatPlain } from '@/languages';
import { readDate } from '@/services/dates';
import type { Duration, UtcText } from '@/store/types';

/** In milliseconds. */
export const durationOf = ({ hours = 0, minutes = 0 }: Duration): number => (hours * 60 + minutes) * 60_000;

const least = 5;

/** How much of the shift's time is done, from "5%" to "100%". A time that isn't known is never done. */
export function getPercentageEndShift(elapsed: number, pValue: Duration): string {
  if (pValue.hours === undefined && pValue.minutes === undefined) return `${least}%`;
  const total = durationOf(pValue);
  const share = total > 0 ? Math.round((elapsed * 100) / total) : elapsed > 0 ? 100 : 0;
  return `${Math.min(100, Math.max(least, share))}%`;
}

/** A logged time on the person's clock, such as "8:45 AM". */
export const getHoursMinsAMPM = (time: UtcText): string => {
  const date = readDate(time);
  return date ? formatPlain(date, 'h:mm A') : '';
};
