import { dayjs, readDate } from '@/services/dates';
import { convertNumberToEnglish } from '@/services/formatters';

/** In whole years. */
export function calculateAge(dob?: string): string {
  const birth = readDate(dob);
  return birth ? String(dayjs().diff(birth, 'year')) : '--';
}

/** Such as "₹ 2 Lakh 50 Thousand". */
export const sumText = (sumInsured?: number) => (sumInsured === undefined ? '--' : `₹\u00a0${convertNumberToEnglish(sumInsured)}`);

export const validityText = (expirationDate?: string) => readDate(expirationDate)?.format('MMM DD, YYYY') ?? '--';

/** Whether the plan's last day is at most a month away. */
export const isExpiringSoon = (expirationDate?: string) => readDate(expirationDate)?.subtract(1, 'month').isBefore(dayjs()) ?? false;
