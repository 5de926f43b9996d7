import { formatPlain } from '@/languages';
import { dayjs } from '../dates';

/** The duration as a clock that starts at midnight, so whole days drop out. */
const asClock = (seconds: number | null | undefined, pattern: string) =>
  typeof seconds === 'number' && Number.isFinite(seconds) ? formatPlain(dayjs.utc(seconds * 1000), pattern) : '';

/** "01h 02m", or "01 H" alone. */
export const convertSecondToHourAndMinutes = ({
  seconds,
  showMinutes = false,
}: {
  seconds?: number | null;
  showMinutes?: boolean;
}) => asClock(seconds, showMinutes ? 'HH[h] mm[m]' : 'HH [H]');

export const convertSecondToHourAndMinutesAndSeconds = (seconds?: number | null) => asClock(seconds, 'HH:mm:ss');
