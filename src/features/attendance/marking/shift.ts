import { createQueue } from '@/platform/queue';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { tellChanged } from '@/services/changes';
import { dayjs, readDate, toUtcText } from '@/services/dates';
import { getAllDbData } from '@/services/offline';
import { isOpen } from '@/services/shiftTimes/isOpen';
import { session } from '@/session';
import type { CaptureRow, SiteLogs, UtcText } from '@/store/types';
import { waitedSince } from './clock';
import { pressOf } from './markings';
import { pageOfCapture, pageOfLog, pageOfStart, readPage } from './pages';
import type { OpenShift, StatusPageData } from './types';

/** The person's shift: the one that runs, else the end of the last. */
export interface ShiftRecord {
  running?: OpenShift;
  endedAt?: UtcText;
}

const lastChangeOf = ({ running, endedAt }: ShiftRecord) => running?.loginTime ?? endedAt ?? '';
const timeOf = ({ session_id }: CaptureRow) => toUtcText(Number(session_id));

/** An end says which shift it ends. Earlier versions stored none: theirs ended the one that had begun before. */
const isEndOf = ({ meaning, login_time, session_id }: CaptureRow, loginTime: UtcText) =>
  meaning !== 'start' && (login_time ? login_time === loginTime : loginTime <= toUtcText(Number(session_id)));

/** The shift once the service has these captures as well, in the order in which they were taken. */
export function shiftAfter(record: ShiftRecord, captures: readonly CaptureRow[], now = Date.now()): ShiftRecord {
  // What the record has from one of them is worked out anew: their times don't tell their order, as the clock may be set.
  const heard = captures.some((capture) => timeOf(capture) === lastChangeOf(record)) ? {} : record;
  /** A full phone can't delete the start of a shift that has ended since. */
  const isOver = (time: UtcText) => heard.endedAt !== undefined && time <= heard.endedAt && heard.endedAt <= toUtcText(now);
  const after = captures.reduce<ShiftRecord>((last, capture) => {
    const { meaning, session_id, site_id: siteId, shift_id: shiftId } = capture;
    const time = timeOf(capture);
    if (last.running && isOpen(last.running.loginTime, Number(session_id)))
      return isEndOf(capture, last.running.loginTime) ? { endedAt: time } : last;
    if (isOver(time)) return last;
    return meaning === 'end' ? { endedAt: time } : { running: { loginTime: time, siteId, shiftId, page: pageOfCapture(capture) } };
  }, heard);
  if (after.running && !isOpen(after.running.loginTime, now)) return {};
  return lastChangeOf(after) === lastChangeOf(record) ? record : after;
}

/** The shift by the service's logs; the phone knows when the last one ended, as long as the service agrees. */
export function shiftInLogs(logs: readonly SiteLogs[], { running: stored, endedAt }: ShiftRecord): ShiftRecord {
  const all = logs.flatMap((siteLogs) => (siteLogs.logs ?? []).map((log) => ({ siteLogs, log })));
  const found = all.find(({ log }) => !log.logoutTime && isOpen(log.loginTime));
  if (!found) return all.some(({ log }) => log.logoutTime === endedAt) ? { endedAt } : {};
  const { log, siteLogs } = found;
  const page = pageOfLog(siteLogs, log, stored?.page.imageData);
  return { running: { loginTime: log.loginTime, siteId: log.siteId, shiftId: log.shiftId ?? '', page } };
}

/** The stored items of the shift, in the order of writing: a shift counts as running only with its start. */
const shiftKeys = ['STATUS_LOGIN_DATA', 'siteId', 'shiftId', 'loginTime', 'logoutTime'] as const;

/** What a full phone couldn't store. */
let unwritten: { record: ShiftRecord; isCurrent(): boolean } | undefined;

const inOrder = createQueue();

async function readStored(): Promise<ShiftRecord> {
  if (unwritten?.isCurrent()) return unwritten.record;
  const [text, siteId, shiftId, loginTime, endedAt] = await Promise.all(shiftKeys.map((key) => keyValueStore.getItem(key)));
  if (!loginTime || !isOpen(loginTime)) return { endedAt: endedAt ?? undefined };
  const stored = readPage(text);
  const place = { siteId: siteId || stored?.siteID || '', shiftId: shiftId || stored?.shiftID || '' };
  return { running: { loginTime, ...place, page: stored ?? pageOfStart(loginTime, place) } };
}

async function write(record: ShiftRecord): Promise<void> {
  const { running, endedAt } = record;
  const values = [running && JSON.stringify(running.page), running?.siteId, running?.shiftId, running?.loginTime, endedAt];
  unwritten = { record, isCurrent: session.watch() };
  try {
    // Only for another shift: a browser's other tab would take the one that runs for ended.
    if ((await keyValueStore.getItem('loginTime')) !== running?.loginTime) await keyValueStore.removeItem('loginTime');
    for (const [index, key] of shiftKeys.entries()) {
      const value = values[index];
      await (value ? keyValueStore.setItem(key, value) : keyValueStore.removeItem(key));
    }
    unwritten = undefined;
  } catch (error) {
    warn('The running shift could not be stored', error);
  }
  tellChanged('runningShift');
}

/** The person's own waiting captures. Those that are being sent count only once their outcome is known. */
async function readWaiting(): Promise<CaptureRow[]> {
  const rows = await getAllDbData().catch((error: Error) => {
    warn('The waiting captures could not be read', error);
    return [];
  });
  return rows.filter(({ meaning, req_uuid }) => meaning !== 'others' && !pressOf(req_uuid));
}

const change = (next: (stored: ShiftRecord, waiting: CaptureRow[]) => ShiftRecord, isCurrent = session.watch()): Promise<void> =>
  inOrder(async () => {
    const [stored, waiting] = await Promise.all([readStored(), readWaiting()]);
    const record = next(stored, waiting);
    if (isCurrent() && JSON.stringify(record) !== JSON.stringify(stored)) await write(record);
  });

/** The person's shift, by what the service has said, and by what waits for it. */
export const readShift = (): Promise<ShiftRecord> =>
  inOrder(async () => {
    const [stored, waiting] = await Promise.all([readStored(), readWaiting()]);
    return shiftAfter(stored, waiting);
  });

/** The person's shift by what the service has said alone. Empty while the phone's record follows a capture that waits. */
export const readHeardShift = (): Promise<ShiftRecord> =>
  inOrder(async () => {
    const [stored, waiting] = await Promise.all([readStored(), readWaiting()]);
    return waiting.some((capture) => timeOf(capture) === lastChangeOf(stored)) ? {} : stored;
  });

/** The one that runs. */
export const readOpenShift = async (): Promise<OpenShift | undefined> => (await readShift()).running;

/** Takes in a capture that the service has accepted, or that waits with a page of its own. */
export const noteCapture = (capture: CaptureRow, page: StatusPageData): Promise<void> =>
  change((stored, waiting) => {
    const { running, ...rest } = shiftAfter(stored, [...waiting, capture].sort((one, other) => one.image_id - other.image_id));
    return running?.loginTime === timeOf(capture) ? { running: { ...running, page } } : { running, ...rest };
  });

/** The shift that a refused end was for runs on, unless it had ended before. An end that wasn't sent may have had none. */
function shiftBefore({ meaning, login_time: loginTime, site_id: siteId, shift_id: shiftId }: CaptureRow, answer?: string): ShiftRecord {
  if (meaning !== 'end' || answer === undefined || answer === 'ALREADY_LOGGED_OUT' || !isOpen(loginTime)) return {};
  return { running: { loginTime, siteId, shiftId, page: pageOfStart(loginTime, { siteId, shiftId }) } };
}

/** A capture was refused, by the service with this type of answer: what it alone has started or ended hasn't. */
export const forgetCapture = (capture: CaptureRow, answer?: string): Promise<void> =>
  change((stored, waiting) => shiftAfter(lastChangeOf(stored) === timeOf(capture) ? shiftBefore(capture, answer) : stored, waiting));

let marked = 0;
/** Notes that a marking has changed the service's logs. */
export const outdateLogs = (): void => void (marked += 1);

/** Takes in the service's logs, asked for at the time of this call, unless a marking has changed them since. */
export function hearLogs(): (logs: readonly SiteLogs[]) => Promise<void> {
  const [isCurrent, before] = [session.watch(), marked];
  return (logs) => change((stored, waiting) => shiftAfter(before === marked ? shiftInLogs(logs, stored) : stored, waiting), isCurrent);
}

/** Milliseconds since the last shift ended; undefined when one runs or none has ended. */
export async function sinceLastEnd(): Promise<number | undefined> {
  const { endedAt } = await inOrder(readStored);
  const end = readDate(endedAt);
  return end && waitedSince(end.valueOf());
}

const lastSelfMarking = 'currentTimeOfMarkAttendance';
export const noteSelfMarking = (): Promise<void> => keyValueStore.setItem(lastSelfMarking, JSON.stringify(new Date()));
export const forgetSelfMarking = (): Promise<void> => keyValueStore.removeItem(lastSelfMarking);

/** Whole seconds since the last marking for oneself from the dashboard. */
export async function secondsSinceSelfMarking(): Promise<number | undefined> {
  const stored = dayjs((await keyValueStore.getItem(lastSelfMarking))?.replaceAll('"', '') ?? null);
  return stored.isValid() ? Math.floor(waitedSince(stored.valueOf()) / 1000) : undefined;
}
