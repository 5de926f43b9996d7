import type { ConfigType } from 'dayjs';
import { dayjs, type Dayjs } from '@/services/dates';
import { isDate, isSameDay } from './grid';
import { createMarker, type DayMarks } from './month';

export interface Choice {
  /** Start and end, as dates or "YYYY-MM-DD". "" marks nothing, a missing one stands for today. */
  selectedDateRange?: readonly ConfigType[];
  /** Days after this week's Saturday can't be chosen. */
  disableFutureWeek?: boolean;
  /** The first day that can be chosen. With it the future is open. */
  disablePastDatesBefore?: ConfigType;
}

export interface RangeMarks extends DayMarks {
  isStart: boolean;
  isEnd: boolean;
}

const never = new Date(8.64e15);

export const rangeOf = ({ selectedDateRange: [start = dayjs(), end = dayjs()] = [] }: Choice) => [start, end];

export function createRangeMarker(choice: Choice): (day: Dayjs) => RangeMarks {
  const { disableFutureWeek, disablePastDatesBefore: earliest } = choice;
  const [start, end] = rangeOf(choice);
  const marksOf = createMarker({
    isSelectRange: true,
    selectedDateRange: [start, end],
    disablePastDateFrom: earliest && !isDate(dayjs(earliest).toDate()) ? never : earliest,
    disableFutureDateFrom: disableFutureWeek && !earliest ? dayjs().day(6) : undefined,
  });
  const isAt = (day: Dayjs, date: ConfigType) => !!date && day.isSame(date, 'day');
  return (day) => ({ ...marksOf(day), isToday: isSameDay(day), isStart: isAt(day, start), isEnd: isAt(day, end) });
}
