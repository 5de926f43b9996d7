import { formatPlain } from '@/languages';
import { dayjs, readDate, type Dayjs } from '@/services/dates';
import type { AnyDate, AppliedHoliday, HolidayRecord } from '@/store/types';
import { colors } from '@/ui/theme';

/** Status texts, months, weekdays, "Today" and "Yesterday" are English in every language. */
export const getStatus: Partial<Record<AppliedHoliday['status'], { text: string; color: string }>> = {
  AVAILED: { text: 'Approved', color: colors.successGreen },
  APPLIED: { text: 'Pending', color: colors.yellow100 },
  GRANTED: { text: 'Declined', color: colors.redSixty },
  REJECTED: { text: 'Declined', color: colors.redSixty },
};

/** The approvals also have epoch milliseconds. */
export type Instant = AnyDate | number;

export const readInstant = (value?: Instant): Dayjs | undefined => (typeof value === 'number' ? dayjs(value) : readDate(value));

const inEnglish = (pattern: string) => (value?: Instant) => {
  const date = readInstant(value);
  return date ? formatPlain(date, pattern) : '';
};

export const getMonthText = inEnglish('MMMM');
export const getDateText = inEnglish('DD');
export const getDayMonthString = inEnglish('DD MMM');
export const getAppliedOnDate = inEnglish('DD MMM YYYY');
export const getDayText = inEnglish('ddd');
/** Time and date of a decision, on two lines. */
export const getApprovedRejString = inEnglish('h:mm a\nDD MMM, YYYY');

/** "26 January - Republic Day" */
export const getHolidayString = ({ startDate, holidayName }: HolidayRecord) =>
  startDate ? `${getDateText(startDate)} ${getMonthText(startDate)} - ${holidayName}` : '';

/** On the first of a month the day before goes by its date. */
export function getAppliedDayText(value?: Instant): string {
  const date = readInstant(value);
  const now = dayjs();
  if (date?.isSame(now, 'day')) return 'Today';
  if (date?.isSame(now, 'month') && date.date() + 1 === now.date()) return 'Yesterday';
  return getDayMonthString(value);
}

const dayLength = 24 * 3600_000;

export function getPendingDayCount(value?: Instant): string {
  const date = readInstant(value);
  if (!date) return '';
  const days = Math.round((Date.now() - date.valueOf()) / dayLength);
  return days === 0 ? 'Today' : `Pending for ${days} ${days > 1 ? 'days' : 'day'}`;
}
