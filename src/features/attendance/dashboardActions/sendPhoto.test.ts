/*
 * Follows captures through sending, storing, retaking and refusal, with the real store and offline
 * code on an in-memory database. `mark` lays down a picture, dispatches `sendPhoto` and moves the
 * fake clock until the work is over. `service` imitates the other side: it remembers whether a
 * shift runs and lists what it took, so a test can compare it with the phone's own record.
 * Database, storage and store outlive a single test and are cleared around each.
 */
import * as offline from '@/services/offline';
import { session } from '@/session';
import { store } from '@/store';
import type { MarkingImage } from '@/store/types';
import { openSession, readLastEnd, readOpenSession } from '../marking/openSession';
import type { Capture } from '../marking/types';
import { resetAttendance, sendPhoto } from '.';

const mockPictures = new Map<string, string>();
const mockSend = jest.fn();
let mockIsStuck = false;

jest.mock('@/platform/sql', () => {
  const { connectTo, createMemoryFile, openMemoryDatabase } = jest.requireActual('@/services/offline/testing/memoryDatabase');
  // All calls share this one database. The factory can't wait for it, so each call awaits the
  // promise instead.
  const file = createMemoryFile().then(connectTo);
  const inFile = (method: string) => async (...values: unknown[]) => {
    // Fails one delete of a stored capture and lowers the flag first, so later deletes, such as
    // those after a sync, succeed.
    if (mockIsStuck && String(values[0]).startsWith('DELETE FROM user_attendance_log')) {
      mockIsStuck = false;
      throw new Error('disk I/O error');
    }
    return (await file)[method](...values);
  };
  return { openDatabase: () => openMemoryDatabase({ run: inFile('run'), all: inFile('all') }) };
});
jest.mock('@/platform/files', () => ({
  files: {
    exists: async (path: string) => mockPictures.has(path),
    readBase64: async (path: string) => mockPictures.get(path),
    remove: async (path: string) => void mockPictures.delete(path),
  },
}));
jest.mock('@/platform/crashReports', () => ({ crashReports: { captureException: jest.fn() } }));
jest.mock('@/platform/connectivity', () => ({
  connectivity: { refresh: async () => ({ isConnected: true, isInternetReachable: true }) },
}));
jest.mock('@/services/geofence', () => ({ getLatLong: async () => ({ latitude: 1, longitude: 2 }) }));
jest.mock('@/services/requests/send', () => ({ send: (call: object) => mockSend(call) }));
jest.mock('@/session', () => ({
  session: {
    // The same person stays signed in throughout, so no capture is dropped for a change of user.
    get: () => ({ phase: 'signedIn', user: { empId: 'emp-1' } }),
    epoch: () => 1,
    watch: () => () => true,
    subscribe: jest.fn(),
  },
}));

const morning = { loginTime: '2027-01-01 00:30:00', siteId: 'gate', shiftId: 'day' };
const start = Date.parse('2027-01-01T03:30:00Z');
const minute = 60_000;

/** Answers markings as the service does: each ends the shift that runs, else it starts one. */
const service = { isRunning: false, isDown: false, refusal: undefined as unknown, taken: [] as string[] };
const failure = (status: number, data: object) => Object.assign(new Error(), { isAxiosError: true, response: { status, data } });

async function answer({ url, body }: { url: string; body: { timestamp: string } }) {
  // Other requests get an empty list and leave the imitated shift alone.
  if (!url.includes('/mark-attendance?')) return { status: 200, data: [] };
  // Failures and refusals come before the switch below, so a marking that isn't accepted changes
  // no shift.
  if (service.isDown) throw failure(503, {});
  if (service.refusal instanceof Error) throw service.refusal;
  if (service.refusal) return { status: 200, data: service.refusal };
  service.isRunning = !service.isRunning;
  const [state, type] = service.isRunning ? ['LOGIN', 'LOG_IN'] : ['LOGOUT', 'LOG_OUT'];
  // Characters 11 to 15 of the timestamp are hour and minute, which gives entries such as `03:30
  // LOG_IN`.
  service.taken.push(`${body.timestamp.slice(11, 16)} ${type}`);
  return { status: 200, data: { status: 'success', state, type } };
}

/**
 * The code under test waits on timers, which stand still here, so a plain await would hang. Time
 * moves on by 100 ms until the promise settles.
 */
async function settle<Result>(work: Promise<Result>): Promise<Result> {
  let isOver = false;
  void work.finally(() => (isOver = true));
  while (!isOver) await jest.advanceTimersByTimeAsync(100);
  return work;
}

/** One press of the camera, so many minutes after the first. */
function mark(minutes = 0, { isEnd = false, ...more }: Partial<Capture> & { isEnd?: boolean } = {}) {
  const capturedAt = start + minutes * minute;
  // The capture time makes the default path unique, so a retake can be told from the picture it
  // replaces.
  const facePaths = more.facePaths ?? [`/${capturedAt}`];
  for (const path of facePaths) mockPictures.set(path, 'QUFB');
  const capture: Capture = { fullFacePath: '', siteId: 'gate', shiftId: 'day', supervisor: false, capturedAt, ...more, facePaths };
  // The dispatch happens before `mark` returns, so a test can look at the loading state before it
  // awaits the result.
  return settle(store.dispatch(sendPhoto({ capture, isEnd })));
}

const shown = () => store.getState().dashboard.attendance;
const images = () => shown().images as MarkingImage[];

beforeEach(async () => {
  jest.useFakeTimers({ now: start + 10 * minute, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  // A logout empties the store but not the database, whose leftover rows would be sent in the next
  // test.
  for (const row of await offline.getAllDbData()) await offline.deleteImage({ imagePath: row.image_path });
  Object.assign(service, { isRunning: false, isDown: false, refusal: undefined, taken: [] });
  // The reset drops the implementation too, so it has to be set again.
  mockSend.mockReset().mockImplementation(answer);
});
afterEach(async () => {
  const { keyValueStore } = jest.requireActual('@/platform/storage');
  await keyValueStore.forget('session', 'person');
  jest.useRealTimers();
});

test.each([
  [{ status: 'error', state: 'LOGIN', type: 'WRONG_SHIFT', message: 'No' }, { error: 'No', type: null }, false],
  [failure(404, { errorMessage: 'No such site' }), { error: 'No such site', isStored: false }, true],
])('refused with %j, a capture starts no shift', async (refusal, image, hasCooldown) => {
  service.refusal = refusal;
  await mark();
  expect(images()).toMatchObject([{ loading: false, ...image }]);
  expect(await readOpenSession()).toBeUndefined();
  await jest.advanceTimersByTimeAsync(1000);
  expect(store.getState().timer.timerCount > 0).toBe(hasCooldown);
});

test('the first face starts the shift, also when nobody waits for the answer', async () => {
  const marking = mark(0, { shiftId: 'WEEKLY_OFF' });
  expect(images()).toMatchObject([{ loading: true }]);
  // Clears the screen while the capture is on its way. The late answer must not bring the record
  // back, yet the shift still has to open.
  store.dispatch(resetAttendance());
  await marking;
  expect(shown()).toEqual({});
  expect(await readOpenSession()).toMatchObject({ loginTime: '2027-01-01 03:30:00', page: { siteID: 'gate' } });
  const { timeout, body } = mockSend.mock.calls.map(([call]) => call).find(({ url }) => url.includes('/mark-attendance?'));
  expect([timeout, body.shiftId, body.roleSiteMapId]).toEqual([8000, undefined, undefined]);
});

test('a stored end waits behind a stored start, and both arrive in order', async () => {
  service.isDown = true;
  await mark();
  expect(shown()).toMatchObject({ isStored: true, logout: '' });
  service.isDown = false;
  // With the screen cleared, the next capture counts as a new one and not as a retake of the
  // stored one.
  store.dispatch(resetAttendance());
  // Nine hours after 03:30 is 12:30. The stored start has to arrive first: with no shift running,
  // the service would take the end for a start.
  await mark(9 * 60, { isEnd: true });
  expect(service.taken).toEqual(['03:30 LOG_IN', '12:30 LOG_OUT']);
  expect(await readLastEnd()).toBe('2027-01-01 12:30:00');
});

test('made anew, a stored capture is replaced with what it had changed', async () => {
  await openSession(morning);
  // The service has to agree with the phone that a shift runs, else the end would be taken as a
  // start.
  service.isRunning = true;
  service.isDown = true;
  await mark(0, { isEnd: true });
  expect(shown()).toMatchObject({ isStored: true, logout: morning.loginTime });
  expect(await readOpenSession()).toBeUndefined();
  // The retake at 03:31 can't be sent either. It takes the place of the first, so one row is left,
  // with its own capture time as `session_id`.
  await mark(1, { isEnd: true });
  expect((await offline.getAllDbData()).map(({ session_id }) => Number(session_id))).toEqual([start + minute]);
  service.isDown = false;
  // The third try, at 03:32, replaces the second and gets through. The service sees a single end;
  // an older capture arriving as well would start a shift again.
  await mark(2, { isEnd: true });
  expect(service.taken).toEqual(['03:32 LOG_OUT']);
  expect(await readLastEnd()).toBe('2027-01-01 03:32:00');
});

test('one that can’t be taken back stays, and the new one goes', async () => {
  service.isDown = true;
  await mark();
  // The old capture's delete fails, so `replaceStored` answers "kept". The retake is given up, and
  // the next sync sends the first one.
  mockIsStuck = true;
  await mark(1);
  expect(images()).toMatchObject([{ isStored: true, loading: false }]);
  service.isDown = false;
  await settle(offline.syncPendingLogs());
  expect(service.taken).toEqual(['03:30 LOG_IN']);
  expect(await offline.getAllDbData()).toEqual([]);
});

test('one that the sync has sent meanwhile counts, and the new one is not sent', async () => {
  service.isDown = true;
  await mark();
  service.isDown = false;
  // The sync delivers the stored start while the screen still shows it as waiting.
  await settle(offline.syncPendingLogs());
  await mark(3);
  expect(service.taken).toEqual(['03:30 LOG_IN']);
  // The screen turns to the result of the first capture, taken at 03:30, not to the retake of
  // 03:33. Sent as well, that one would have ended the shift just begun.
  expect(shown()).toMatchObject({ session: '2027-01-01 03:30:00', isStored: false });
  expect(images()).toMatchObject([{ type: 'LOGIN', status: 'LOG_IN', error: false, loading: false }]);
  expect(await offline.getAllDbData()).toEqual([]);
  expect(await readOpenSession()).toMatchObject({ loginTime: '2027-01-01 03:30:00' });
});

test.each([true, false])('a capture that would do the opposite of what was meant (an end: %s) is not sent', async (isEnd) => {
  // An end is tried without a running shift, a start with one; in both cases the service would do
  // the other thing.
  if (!isEnd) await openSession(morning);
  await mark(0, { isEnd });
  expect(service.taken).toEqual([]);
  expect(images()).toMatchObject([{ error: expect.stringMatching(/./), isStored: false }]);
  expect(await offline.getAllDbData()).toEqual([]);
});

test('three others are marked at once, without touching the own shift', async () => {
  await openSession(morning);
  await mark(0, { supervisor: true, facePaths: ['/a_1', '/a_2', '/a_3'] });
  expect(images()).toHaveLength(3);
  // The imitation switches at each marking, whoever it is for, so only the number is compared and
  // not the kinds.
  expect(service.taken).toHaveLength(3);
  expect(await readOpenSession()).toMatchObject(morning);
  await jest.advanceTimersByTimeAsync(1000);
  // The wait belongs to markings for oneself, so after others the count stays at zero.
  expect(store.getState().timer.timerCount).toBe(0);
});

test('a capture without a face has failed', async () => {
  await mark(0, { facePaths: [] });
  // One failed entry is shown even without a picture, so the result screen isn't left empty or
  // loading.
  expect(images()).toMatchObject([{ loading: false, error: expect.stringMatching(/./) }]);
});

test('an unforeseen failure is told of each face', async () => {
  // Throws once, outside the failures a request can bring, to show that both faces still get an
  // error and neither stays loading.
  jest.spyOn(session, 'watch').mockImplementationOnce(() => {
    throw new Error('Unforeseen');
  });
  await mark(0, { supervisor: true, facePaths: ['/a_1', '/a_2'] });
  const refused = { loading: false, isStored: false, error: expect.stringMatching(/./), img: expect.stringMatching(/./) };
  expect(images()).toMatchObject([refused, refused]);
});
