import { keyValueStore } from '@/platform/storage';
import type { Unsubscribe } from '@/platform/types';
import { warn } from '@/platform/warn';
import { tellChanged } from '@/services/changes';
import { dayjs, readDate, toDay, toUtcText } from '@/services/dates';
import { session } from '@/session';
import type { SiteLogs, UtcText } from '@/store/types';
import { daysAroundToday, getLogsInfo } from './dayRequests';
import { hearLogs, outdateLogs } from './shift';

/** Null when the service won't tell; undefined when it said nothing. */
type Answer = readonly SiteLogs[] | null | undefined;

async function ask(startDate: string, timeout?: number): Promise<Answer> {
  const hear = hearLogs();
  const logs = await getLogsInfo({ ...daysAroundToday(), startDate }, timeout);
  // An answer without any site doesn't deny the shift that the phone knows of.
  if (logs?.length) await hear(logs).catch((error) => warn('The running shift could not be noted', error));
  return logs;
}

/**
 * In milliseconds. A supervisor may have marked the person since. So soon after it the service still refuses a second
 * marking, also where the clocks of the two phones differ by a minute.
 */
const longestAge = 30_000;

let last: { answer: Promise<Answer>; startDate: string; askedAt: number; isCurrent(): boolean } | undefined;

/** Drops the last answer, as a marking has changed the service's logs. */
export const forgetLogs = (): void => void (last = undefined);

/** Another of a browser's tabs may have marked the person: then what the service has told this one is out of date. */
export const followOtherTabs = (): Unsubscribe =>
  keyValueStore.onChangedElsewhere((key) => {
    if (key !== 'loginTime' && key !== 'logoutTime') return;
    forgetLogs();
    outdateLogs();
    tellChanged('runningShift');
  });

/** One's own logs since the day before that time, as they were a moment ago; the phone's record of the shift follows them. */
export async function askLogs(since: UtcText = toUtcText(Date.now()), timeout?: number): Promise<Answer> {
  const startDate = toDay((readDate(since) ?? dayjs()).subtract(1, 'day'));
  const isUsable = last?.isCurrent() && Math.abs(Date.now() - last.askedAt) < longestAge && last.startDate <= startDate;
  if (!isUsable) last = { answer: ask(startDate, timeout), startDate, askedAt: Date.now(), isCurrent: session.watch() };
  const asked = last!;
  const answer = await asked.answer;
  if (answer === undefined && last === asked) forgetLogs();
  return answer;
}
