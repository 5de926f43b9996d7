import { formatPlain } from '@/languages';
import { dayjs, readDate, toDay, toUtcText, type Dayjs } from '@/services/dates';
import type { AnyDate, Day, UtcText } from '@/store/types';

/** A time on the 12-hour clock as the picker's columns have it. */
export interface TimeLog {
  hours: string;
  minutes: string;
  meridiem: 'AM' | 'PM';
}

export type TimeField = 'login' | 'logout';

export const partsOf = (time: Dayjs): TimeLog => ({
  hours: formatPlain(time, 'hh'),
  minutes: formatPlain(time, 'mm'),
  meridiem: time.hour() < 12 ? 'AM' : 'PM',
});

const at = (day: Dayjs, { hours, minutes, meridiem }: TimeLog) =>
  day
    .startOf('day')
    .hour((Number(hours) % 12) + (meridiem === 'PM' ? 12 : 0))
    .minute(Number(minutes));

interface Times {
  selectedDate: Day;
  loginTime: UtcText;
  logoutTime: UtcText;
  /** What was picked last, for a field that is still empty. */
  timeLog: TimeLog;
}

/** Changes one part of a time. A logout that would come before the login falls on the next day. */
export function updateTime(times: Times, field: TimeField, picked: Partial<TimeLog>) {
  const login = readDate(times.loginTime);
  const current = readDate(times[`${field}Time`]);
  const time = at(login ?? dayjs(times.selectedDate), { ...(current ? partsOf(current) : times.timeLog), ...picked });
  const isNextDay = field === 'logout' && login !== undefined && time.isBefore(login);
  return {
    [`${field}Time`]: toUtcText(isNextDay ? time.add(1, 'day') : time),
    timeLog: { ...times.timeLog, ...picked },
  };
}

/** What is wrong with the times, as far as both are there. */
export function timeWarning(loginTime: UtcText, logoutTime: UtcText): 'isInFuture' | 'isBeforeLogin' | undefined {
  const [login, logout] = [loginTime, logoutTime].map(readDate);
  if (!login || !logout) return undefined;
  if (logout.isAfter(dayjs())) return 'isInFuture';
  return logout.isBefore(login) ? 'isBeforeLogin' : undefined;
}

export function isNextDay(loginTime: UtcText, logoutTime: UtcText): boolean {
  const [login, logout] = [loginTime, logoutTime].map(readDate);
  return !!login && !!logout && toDay(logout) > toDay(login);
}

/** In seconds; nothing while one of the times is missing. */
export function elapsedBetween(loginTime?: UtcText, logoutTime?: UtcText): number | undefined {
  const [login, logout] = [loginTime, logoutTime].map(readDate);
  return login && logout && logout.diff(login, 'second');
}

/** Overlapping logs come with times in other forms than the sheet's. */
export function asUtcText(time?: AnyDate): UtcText {
  const date = readDate(time);
  return date ? toUtcText(date) : '';
}
