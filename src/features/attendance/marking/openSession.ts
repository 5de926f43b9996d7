import { createQueue } from '@/platform/queue';
import { keyValueStore } from '@/platform/storage';
import { tellChanged } from '@/services/changes';
import { dayjs, readDate } from '@/services/dates';
import type { UtcText } from '@/store/types';
import type { OpenSession, StatusPageData } from './types';

const hoursOpen = 18;

/** What belongs to the running shift, written in this order: only with its start does it count. */
const shiftKeys = ['STATUS_LOGIN_DATA', 'siteId', 'shiftId', 'loginTime'] as const;
const lastEnd = 'logoutTime';
const lastSelfMarking = 'currentTimeOfMarkAttendance';

type Stored = Partial<Record<(typeof shiftKeys)[number], string | null>>;

const inOrder = createQueue();

const readStored = async (): Promise<Stored> =>
  Object.fromEntries(await Promise.all(shiftKeys.map(async (key) => [key, await keyValueStore.getItem(key)])));

async function writeStored(values: Stored) {
  await keyValueStore.removeItem('loginTime');
  for (const key of shiftKeys) {
    const value = values[key];
    await (value ? keyValueStore.setItem(key, value) : keyValueStore.removeItem(key));
  }
  tellChanged('runningShift');
}

/** The capture that last opened or closed a shift, and what was stored before. */
let lastChange: { capturedAt: UtcText; before: Stored } | undefined;

async function change(capturedAt: UtcText, next: Stored) {
  if (lastChange?.capturedAt !== capturedAt) lastChange = { capturedAt, before: await readStored() };
  await writeStored(next);
}

/** Whole seconds since a stored or logged time, in milliseconds; negative when it lies ahead of the phone's clock. */
export const elapsedSince = (time: UtcText, now = Date.now()): number =>
  dayjs(now).diff(readDate(time) ?? now, 'second') * 1000;

/** Whether a shift that began then and has no end still runs. */
export const isOpen = (loginTime: UtcText, now = Date.now()): boolean =>
  dayjs(now).diff(readDate(loginTime) ?? 0, 'hour') < hoursOpen;

function readPage(text: string | null | undefined): StatusPageData | undefined {
  try {
    const page: unknown = JSON.parse(text ?? '');
    return typeof page === 'object' && page !== null ? (page as StatusPageData) : undefined;
  } catch {
    return undefined;
  }
}

/** The shift that runs by the phone's own record. */
export async function readOpenSession(): Promise<OpenSession | undefined> {
  const { loginTime, siteId, shiftId, STATUS_LOGIN_DATA } = await inOrder(readStored);
  if (!loginTime || !isOpen(loginTime) || loginTime < ((await readLastEnd()) ?? '')) return undefined;
  const page = readPage(STATUS_LOGIN_DATA);
  return { loginTime, siteId: siteId || page?.siteID || '', shiftId: shiftId || page?.shiftID || '', page };
}

/** When the running shift began, for the capture that ends it: that is stored in any case. */
export const readLoginTime = (): Promise<UtcText | undefined> =>
  readOpenSession().then(
    (running) => running?.loginTime,
    () => undefined,
  );

export const openSession = ({ loginTime, siteId, shiftId, page }: OpenSession): Promise<void> =>
  inOrder(async () => {
    await change(loginTime, { loginTime, siteId, shiftId, STATUS_LOGIN_DATA: page && JSON.stringify(page) });
    await keyValueStore.removeItem(lastEnd);
  });

/** Ends the running shift at that time, from which the wait for the next start counts. */
export const closeSession = (logoutTime: UtcText): Promise<void> =>
  inOrder(async () => {
    // First, as the app may stop in between: without its end, the capture that made it would pass for a start.
    await keyValueStore.setItem(lastEnd, logoutTime);
    await change(logoutTime, {});
  });

/** No shift runs after all, and none has ended. */
export const forgetSession = (): Promise<void> => inOrder(() => writeStored({}));

/** Takes back what the capture of that time opened or closed, before it's made again. */
export const undoSessionChange = (capturedAt: UtcText): Promise<void> =>
  inOrder(async () => {
    if (lastChange?.capturedAt !== capturedAt) return;
    const { before } = lastChange;
    await writeStored(before);
    if (before.loginTime) await keyValueStore.removeItem(lastEnd);
    lastChange = undefined;
  });

/** The service has refused the start of that time: to take back its end doesn't bring the shift back. */
export const forgetStart = (capturedAt: UtcText): Promise<void> =>
  inOrder(async () => {
    if (lastChange?.before.loginTime === capturedAt) lastChange = { ...lastChange, before: {} };
  });

/** When the last shift ended; undefined when a shift runs or none has ended. */
export const readLastEnd = async (): Promise<UtcText | undefined> =>
  (await keyValueStore.getItem(lastEnd)) ?? undefined;

/** Milliseconds since then. */
export async function sinceLastEnd(): Promise<number | undefined> {
  const logoutTime = await readLastEnd();
  return logoutTime ? elapsedSince(logoutTime) : undefined;
}

export const noteSelfMarking = (): Promise<void> => keyValueStore.setItem(lastSelfMarking, JSON.stringify(new Date()));
export const forgetSelfMarking = (): Promise<void> => keyValueStore.removeItem(lastSelfMarking);

/** Whole seconds since the last marking for oneself from the dashboard. */
export async function secondsSinceSelfMarking(): Promise<number | undefined> {
  const stored = dayjs((await keyValueStore.getItem(lastSelfMarking))?.replaceAll('"', '') ?? null);
  return stored.isValid() ? dayjs().diff(stored, 'second') : undefined;
}
