import { formatPlain } from '@/languages';
import { dayjs } from '../dates';
import { twoDigits } from './twoDigits';

/** Such as "01h 02m", or "01 H" for whole hours. A negative duration counts as 0. */
export function convertSecondToHourAndMinutes({
  seconds,
  showMinutes = false,
}: {
  seconds?: number | null;
  showMinutes?: boolean;
}): string {
  if (typeof seconds !== 'number' || !Number.isFinite(seconds)) return '';
  const minutes = Math.floor(Math.max(0, seconds) / 60);
  const hours = twoDigits(Math.floor(minutes / 60));
  return showMinutes ? `${hours}h ${twoDigits(minutes % 60)}m` : `${hours} H`;
}

/** A clock that starts at midnight, so whole days drop out. */
export const convertSecondToHourAndMinutesAndSeconds = (seconds?: number | null) =>
  typeof seconds === 'number' && Number.isFinite(seconds) ? formatPlain(dayjs.utc(seconds * 1000), 'HH:mm:ss') : '';
