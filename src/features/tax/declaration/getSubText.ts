import { dayjs } from '@/services/dates';

const suffixes = ['th', 'st', 'nd', 'rd'];

/** The English ending of a day of the month, such as "st". The day is taken in UTC. */
export function getSubText(date: string): string {
  const day = dayjs.utc(date).date();
  const isTeen = day > 10 && day < 14;
  return isTeen ? 'th' : (suffixes[day % 10] ?? 'th');
}
