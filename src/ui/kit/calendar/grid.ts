import { dayjs, type Dayjs } from '@/services/dates';

/** A local day: the month from "01" to "12", the day from "01" to "31". */
type GridDay = readonly [year: number, month: string, day: string];

/** Months count from 1 to 12. */
export interface Month {
  month: number;
  year: number;
}

export const zeroPad = (value: number | string, length: number) => String(value).padStart(length, '0');

export const getMonthDays = (month: number, year: number) => new Date(year, month, 0).getDate();

/** The weekday of the month's first day: 1 for Sunday to 7 for Saturday. */
export const getMonthFirstDay = (month: number, year: number) => new Date(year, month - 1, 1).getDay() + 1;

export const getPreviousMonth = (month: number, year: number): Month =>
  month > 1 ? { month: month - 1, year } : { month: 12, year: year - 1 };

export const getNextMonth = (month: number, year: number): Month =>
  month < 12 ? { month: month + 1, year } : { month: 1, year: year + 1 };

export const isSameMonth = (date: Dayjs, month: number | string) => String(date.month() + 1) === String(month);
export const isSameDay = (date: Dayjs) => date.isSame(dayjs(), 'day');
export const isDate = (value: unknown): value is Date => value instanceof Date && !Number.isNaN(value.getTime());

/** The days of whole weeks, Sunday first, that hold the month. */
export function calendar(month: number, year: number): GridDay[] {
  const lead = getMonthFirstDay(month, year) - 1;
  const weekCount = Math.ceil((lead + getMonthDays(month, year)) / 7);
  return Array.from({ length: weekCount * 7 }, (_, index) => {
    const date = new Date(year, month - 1, index - lead + 1);
    return [date.getFullYear(), zeroPad(date.getMonth() + 1, 2), zeroPad(date.getDate(), 2)];
  });
}

/** The same in rows of a week. */
export function calendarWeeks({ month, year }: Month): Dayjs[][] {
  const days = calendar(month, year).map((day) => dayjs(day.join('-')));
  return Array.from({ length: days.length / 7 }, (_, week) => days.slice(week * 7, week * 7 + 7));
}
