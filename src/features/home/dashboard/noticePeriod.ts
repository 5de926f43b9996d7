import { dayjs, readDate, type Dayjs } from '@/services/dates';
import type { Resignation } from '@/store/types';

function passedPercentage(start: Dayjs | undefined, today: Dayjs, lastDay: Dayjs): number {
  if (!start) return 0;
  const total = lastDay.diff(start, 'day');
  return total > 0 ? ((today.diff(start, 'day') || 1) / total) * 100 : 100;
}

/** What is left of an accepted resignation's notice period; nothing for anybody else. */
export function noticePeriod({ resignationStatus, ...record }: Resignation) {
  const lastDay = readDate(record.approvedLastWorkingDate);
  if (resignationStatus !== 'APPROVED' || !lastDay) return undefined;
  const today = dayjs().startOf('day');
  const daysLeft = Math.max(0, lastDay.diff(today, 'day'));
  return {
    title: `${daysLeft} ${daysLeft === 1 ? 'day' : 'days'} left`,
    subtitle: `Notice period ends on ${lastDay.format('Do MMM')}`,
    /** More than 100 once the last day has passed. */
    percentage: passedPercentage(readDate(record.resignationInitiatedOn), today, lastDay),
  };
}
