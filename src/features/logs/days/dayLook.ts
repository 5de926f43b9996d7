import { convertSecondToHourAndMinutes } from '@/services/formatters';
import { getStatusStyles, statusOfDay, type ShownStatus, type StatusStyles } from '@/ui/kit/calendar/dayStatus';
import type { LogDaySection } from './formatLogsToSection';

const opening: readonly ShownStatus[] = ['PRESENT', 'HALFDAY', 'ABSENT', 'NO_LOGS'];

interface DayLook extends Pick<StatusStyles, 'backgroundColor' | 'color' | 'statusText'> {
  hasNoLogs: boolean;
  /** The worked time; undefined where the status stands in its place. */
  duration?: string;
  /** The person has worked on a day off, whose status is struck through. */
  isWorkedOff: boolean;
  canOpen: boolean;
}

const workedTime = ({ shiftDuration = 0, otHours = 0 }: LogDaySection) =>
  shiftDuration
    ? convertSecondToHourAndMinutes({ seconds: shiftDuration - otHours * 3600 }) + (otHours ? ` + ${otHours} OT` : '')
    : '';

/** How a day shows in the week, before it is opened. */
export function dayLook(section: LogDaySection, canRegularise: boolean): DayLook {
  const { status = [], shiftDuration, data } = section;
  const hasLogs = data.length > 0;
  // A day with logs counts as such before a site has reported it.
  const main = statusOfDay(status.length === 0 && hasLogs ? ['PRESENT'] : status);
  const isOff = status.includes('WEEKLY_OFF');
  const hasNoLogs = main === 'NO_LOGS';
  const showsTime = main === 'PRESENT' || hasNoLogs || (main === 'WEEKLY_OFF' && !!shiftDuration);
  const canOpen = main === 'WEEKLY_OFF' ? hasLogs : opening.includes(main) && (!hasNoLogs || canRegularise);
  const worked = isOff ? 'WEEKLY_OFF' : '';
  const { backgroundColor, color, statusText } = getStatusStyles(main === 'PRESENT' ? worked : main);
  return {
    backgroundColor, color, statusText, hasNoLogs, canOpen,
    duration: showsTime && !hasNoLogs ? workedTime(section) : undefined,
    isWorkedOff: isOff && showsTime,
  };
}
