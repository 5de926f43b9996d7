import { dayjs } from '@/services/dates';

const suffixes = ['th', 'st', 'nd', 'rd'];

/** What follows the day of the month in English, such as "st"; the day is that of UTC. */
export function getSubText(date: string): string {
  const day = dayjs.utc(date).date();
  const isTeen = day > 10 && day < 14;
  return isTeen ? 'th' : (suffixes[day % 10] ?? 'th');
}
