import type { Day } from '@/store/types';
import { dayjs, toDay, type Dayjs } from '../dates';

/** The seven days that end on the given one, newest first. */
export const getWeekDates = (date: Day | Dayjs | Date): Day[] =>
  Array.from({ length: 7 }, (_, daysBack) => toDay(dayjs(date).subtract(daysBack, 'day')));
