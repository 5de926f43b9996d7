import { dayjs } from '@/services/dates';
import { twoDigits } from '@/services/formatters';

/** A calendar month that is paid for. */
export interface PayMonth {
  /** 1 to 12. */
  month: number;
  year: number;
}

export interface PayCycle {
  value: PayMonth;
  /** Such as "Feb 2027", in the person's language. */
  label: string;
}

export const firstDayOf = ({ month, year }: PayMonth) => dayjs(new Date(year, month - 1));

export const toPayCycle = (value: PayMonth): PayCycle => ({ value, label: firstDayOf(value).format('MMM YYYY') });

/** The month as the payroll service takes it, such as "2027-02". */
export const periodOf = ({ month, year }: PayMonth) => `${year}-${twoDigits(month)}`;

export function getLastMonth(today = new Date()): PayMonth {
  const last = new Date(today.getFullYear(), today.getMonth() - 1);
  return { month: last.getMonth() + 1, year: last.getFullYear() };
}

/** The 24 months from December of this year back to January of the last one, whatever today's month. */
export function getLast24Months(today = new Date()): PayCycle[] {
  const year = today.getFullYear();
  return Array.from({ length: 24 }, (_, back) => toPayCycle({ month: 12 - (back % 12), year: back < 12 ? year : year - 1 }));
}
