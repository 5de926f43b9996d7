/*
 * Makes, steps, compares and names the weeks and months that the logs tabs show. Both are a
 * Period, but a week is known by its dates and a month by its month and year, because a month's
 * dates are widened to whole weeks.
 */
import { dayjs, type Dayjs } from '@/services/dates';
import type { Period, Tenure } from '@/store/types';

/**
 * Month and year are those of the given day, not of the week's start.
 */
export const weekOf = (day: Dayjs): Period => ({
  startDate: day.startOf('week'),
  endDate: day.endOf('week'),
  month: day.month() + 1,
  year: day.year(),
});

/** A month below 1 or above 12 lies in a neighbouring year. */
export function monthOf(month: number, year: number): Period {
  // Date carries the month over: monthOf(0, 2025) gives December 2024. So month and year are read
  // back from the result.
  const first = dayjs(new Date(year, month - 1, 1));
  return {
    startDate: first.startOf('week'),
    endDate: first.endOf('month').endOf('week'),
    month: first.month() + 1,
    year: first.year(),
  };
}

export const currentPeriod = (type: Tenure, today = dayjs()): Period =>
  type === 'week' ? weekOf(today) : monthOf(today.month() + 1, today.year());

export const stepPeriod = ({ startDate, month, year }: Period, type: Tenure, step: 1 | -1): Period =>
  type === 'week' ? weekOf(startDate.add(step, 'week')) : monthOf(month + step, year);

/**
 * A month's endDate may lie in the next month, so it isn't compared.
 */
export function isCurrentPeriod({ endDate, month, year }: Period, type: Tenure): boolean {
  const now = currentPeriod(type);
  return type === 'week' ? endDate.isSame(now.endDate, 'day') : month === now.month && year === now.year;
}

/** Writes a date in the current language. By itself a date keeps the language in which it was made. */
const inWords = (date: Dayjs, pattern: string) => date.locale(dayjs.locale()).format(pattern);

/**
 * A month is named from month and year, as its startDate can fall in the month before.
 */
export const periodLabel = ({ startDate, endDate, month, year }: Period, type: Tenure): string =>
  type === 'week'
    ? `${inWords(startDate, 'DD MMM YYYY')} - ${inWords(endDate, 'DD MMM YYYY')}`
    : inWords(dayjs(new Date(year, month - 1, 1)), 'MMMM YYYY');
