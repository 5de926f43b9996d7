import type { HolidayKind, HolidayRecord, HolidayTab } from '@/store/types';
import { getMonthText } from '../holidayTexts';

const order: readonly HolidayKind[] = ['OPTIONAL', 'REGIONAL', 'PUBLIC'];

/** Sorts by day; a holiday without one comes last. */
const byDay = ({ startDate: one = '~' }: HolidayRecord, { startDate: other = '~' }: HolidayRecord) => (one < other ? -1 : Number(one > other));

/**
 * The tabs in their order, up to the last one that the service has sent. A tab that it left out in between is empty.
 */
export function transformHolidayResponse(tabs: readonly HolidayTab[]): HolidayTab[] {
  const sent = new Map(tabs.map(({ holidayName, holidays }) => [holidayName, holidays]));
  const count = Math.max(0, ...order.map((kind, index) => (sent.has(kind) ? index + 1 : 0)));
  return order.slice(0, count).map((holidayName) => ({ holidayName, holidays: [...(sent.get(holidayName) ?? [])].sort(byDay) }));
}

export interface HolidayRow {
  holiday: HolidayRecord;
  /** Stands above the first holiday of the month. */
  monthName: string;
}

export const withMonths = (holidays: readonly HolidayRecord[] = []): HolidayRow[] =>
  holidays.map((holiday, index) => {
    const monthName = getMonthText(holiday.startDate);
    const isHeaded = index > 0 && getMonthText(holidays[index - 1].startDate) === monthName;
    return { holiday, monthName: isHeaded ? '' : monthName };
  });
