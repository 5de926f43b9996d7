import type { Dayjs } from '@/services/dates';
import type { DayMarks } from './month';

interface DayKeys {
  /** Properties for the element that holds the days, and for each day. */
  grid: object;
  cellOf: (day?: Dayjs) => object;
  /** The tab key stops at one day only; from there the arrow keys lead on. */
  tabIndexOf: (date: number) => 0 | -1 | undefined;
}

export type UseDayKeys = (
  month: Dayjs,
  marksOf: (day: Dayjs) => DayMarks,
  showMonth: (count: number) => void,
) => DayKeys;
