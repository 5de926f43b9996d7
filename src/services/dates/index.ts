import dayjs, { type Dayjs } from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import utc from 'dayjs/plugin/utc';
import { formatPlain } from '@/languages';
import type { AnyDate, Day, UtcText } from '@/store/types';

dayjs.extend(utc);
dayjs.extend(advancedFormat);

type Moment = Dayjs | Date | number;

/** The local day, as it is sent and stored. What people read is formatted by the date itself, in their language. */
export const toDay = (moment: Moment): Day => formatPlain(moment, 'YYYY-MM-DD');

export const today = () => toDay(Date.now());

/** The same moment in UTC, as it is sent and stored. */
export const toUtcText = (moment: Moment): UtcText => formatPlain(dayjs(moment).utc(), 'YYYY-MM-DD HH:mm:ss');

/** A date of a service or of the phone's store: a day alone is a local day, a time without a zone is UTC. */
export function readDate(value?: AnyDate | null): Dayjs | undefined {
  const text = typeof value === 'object' ? value?.$date : value;
  if (!text) return undefined;
  const date = /^\d{4}-\d{2}-\d{2}$/.test(text) ? dayjs(text) : dayjs.utc(text).local();
  return date.isValid() ? date : undefined;
}

export { dayjs, type Dayjs };
