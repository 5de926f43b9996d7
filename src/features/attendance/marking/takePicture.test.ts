/*
 * Drives takePicture and resend from the press to the verdict, with the real storing and syncing
 * code on a database in memory. Camera, files, position, session and network are replaced, and a
 * small service in memory decides what each request gets. A test calls press, which moves the
 * clock, lays out picture files and hands the camera event to the listener, then awaits the
 * outcomes and looks at the requests, the service's logs and the open shift on the phone. The
 * clock and the database run on from test to test, while beforeEach resets the service and opens a
 * new session.
 */
import type { CaptureEvent } from '@/platform/camera';
import * as offline from '@/services/offline';
import { store } from '@/store';
import { syncPendingLogs } from '../sending/syncPhotos';
import { fromDashboard, fromHome, whoPresses, type Press } from './markings';
import { readOpenShift } from './shift';
import { resend, takePicture } from './takePicture';

/**
 * Maps a picture's path to its base64 text. Jest lifts the mock factories above these declarations
 * and lets them refer only to outside variables whose names begin with "mock", so the prefix has
 * to stay.
 */
const mockPictures = new Map<string, string>();
const mockSend = jest.fn();
const mockSession = { person: 'emp-1', epoch: 1 };
let mockIsFull = false;
let mockHear: (event: CaptureEvent) => Promise<void>;
let mockFaces: CaptureEvent;

jest.mock('@/platform/sql', () => {
  const { connectTo, createMemoryFile, openMemoryDatabase } = jest.requireActual('@/services/offline/testing/memoryDatabase');
  const file = createMemoryFile().then(connectTo);
  // Each statement passes through here, so one flag can make the phone look full. Only inserts
  // into this one table fail; reads and the other tables go on working.
  const inFile = (method: string) => async (...values: unknown[]) => {
    if (mockIsFull && String(values[0]).includes('INTO user_attendance_log(')) throw new Error('disk full');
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
jest.mock('@/platform/camera', () => ({
  cameraModule: {
    // Keeps the listener, so that opening the camera can hand it the event at once, without a
    // native module.
    addListener: (_: string, listener: typeof mockHear) => {
      mockHear = listener;
      return () => undefined;
    },
    navigateToNativeCamera: async (...task: unknown[]) => {
      // The callback that comes last among the arguments runs only after the listener's promise is
      // fulfilled, so the capture has been dealt with by then.
      await mockHear(mockFaces);
      (task.at(-1) as () => void)();
    },
  },
}));
jest.mock('@/platform/crashReports', () => ({ crashReports: { captureException: jest.fn() } }));
jest.mock('@/platform/connectivity', () => ({
  connectivity: { refresh: async () => ({ isConnected: true, isInternetReachable: true }) },
}));
jest.mock('@/services/geofence', () => ({ getLatLong: async () => ({ latitude: 1, longitude: 2 }) }));
// The arrow function looks mockSend up at the time of the call. Passing mockSend itself would read
// it when the factory runs, before the constant has its value.
jest.mock('@/services/requests/send', () => ({ send: (call: object) => mockSend(call) }));
jest.mock('@/ui/kit/overlays/showAlertMessage', () => ({ showAlertMessage: jest.fn() }));
jest.mock('@/session', () => ({
  session: {
    get: () => ({ phase: 'signedIn', user: { empId: mockSession.person } }),
    epoch: () => mockSession.epoch,
    // Remembers the epoch at the time of the call. Raising mockSession.epoch therefore turns each
    // check handed out earlier to false for good, even if the same person signs in again.
    watch: () => {
      const { epoch } = mockSession;
      return () => epoch === mockSession.epoch;
    },
    subscribe: jest.fn(),
    listen: () => () => undefined,
  },
}));

const chosen = {
  siteName: 'Gate', siteAddress: 'Lake Road', shiftName: 'Day', roleName: 'Guard', roleId: 'r', selectedSiteId: 'gate', selectedShiftId: 'day',
};
const noon = Date.parse('2027-01-01T06:30:00Z');
const minute = 60_000;

/** The service ends the shift that runs and else starts one; each request id counts once. */
const service = { isDown: false, isSilent: false, refusal: undefined as object | undefined, logs: [] as { loginTime: string; logoutTime?: string }[], taken: new Map<string, object>() };
/**
 * A silent service fails each call without a response, logs included. One that is down fails only
 * the marking, with a 503, so the logs and the picture upload still get their answers.
 */
async function answer({ url, body }: { url: string; body: { timestamp: string } }) {
  if (service.isSilent) throw Object.assign(new Error(), { isAxiosError: true });
  if (url.includes('/logs-info')) return { status: 200, data: [{ siteId: 'gate', siteName: 'Gate', logs: service.logs.map((log) => ({ ...log, siteId: 'gate' })) }] };
  if (!url.includes('/mark-attendance?')) return { status: 200, data: {} };
  if (service.isDown) throw Object.assign(new Error(), { isAxiosError: true, response: { status: 503, data: {} } });
  // The key is the whole address. A repeated request gets the first answer again and leaves the
  // logs alone; otherwise sending a start twice would end the shift.
  if (!service.taken.has(url)) {
    const running = service.logs.find(({ logoutTime }) => !logoutTime);
    if (!service.refusal && running) running.logoutTime = body.timestamp;
    if (!service.refusal && !running) service.logs.push({ loginTime: body.timestamp });
    service.taken.set(url, service.refusal ?? { status: 'success', state: running ? 'LOGOUT' : 'LOGIN', type: running ? 'LOG_OUT' : 'LOG_IN' });
  }
  return { status: 200, data: service.taken.get(url) };
}
/**
 * Counts tries, not successes: the mock records a call before the service throws.
 */
const sent = () => mockSend.mock.calls.map(([call]) => call).filter(({ url }) => url.includes('/mark-attendance?'));

/**
 * Never set back, so times depend on the order of the tests. The first press of the file comes at
 * 06:35 UTC and the second at 06:40, which the first test relies on.
 */
let time = noon;
async function press(purpose: Partial<Press>, faces = 1, terms = fromHome) {
  time += 5 * minute;
  jest.setSystemTime(time);
  mockFaces = { fullFace: `/full-${time}` };
  // The part before the first star is read back as the time of the capture. One millisecond more
  // for each face keeps the keys apart; equal keys would merge two faces into one.
  for (let face = 0; face < faces; face += 1) mockFaces[`${time + face}*day*gate*false`] = `/${time}_${face}`;
  for (const path of Object.values(mockFaces)) mockPictures.set(path, 'QUFB');
  const marking = await takePicture({ ...purpose, ...whoPresses(), chosen, terms } as Press);
  return marking!;
}
const outcomes = async (marking: Awaited<ReturnType<typeof press>>) => (await Promise.all(marking.faces.map(({ result }) => result))).map(({ outcome }) => outcome);
/**
 * Needs a shift that is open on the phone, and throws without one.
 */
const endOfRunning = async () => ({ meaning: 'end', loginTime: (await readOpenShift())!.loginTime }) as const;

beforeEach(async () => {
  // The functions named here stay real, so that asynchronous work can go on while the timers stand
  // still. The real performance.now would not follow the presses, so the next line ties it to the
  // same time.
  jest.useFakeTimers({ now: time, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'performance'] });
  jest.spyOn(performance, 'now').mockImplementation(() => time);
  jest.spyOn(console, 'warn').mockImplementation();
  Object.assign(service, { isDown: false, isSilent: false, refusal: undefined, logs: [], taken: new Map() });
  // The higher epoch makes this a new session, so markings left from an earlier test no longer
  // count as its own.
  Object.assign(mockSession, { person: 'emp-1', epoch: mockSession.epoch + 1 });
  mockIsFull = false;
  mockSend.mockReset().mockImplementation(answer);
  await jest.requireActual('@/platform/storage').keyValueStore.forget('device', 'person', 'session');
});
afterEach(() => jest.useRealTimers());

test('a start and its end go out as the person took them, and the phone knows the shift', async () => {
  expect(await outcomes(await press({ meaning: 'start' }))).toEqual(['accepted']);
  expect(await readOpenShift()).toMatchObject({ siteId: 'gate', page: { siteText: 'Gate Lake Road', roleText: 'Guard' } });
  const { timeout, body } = sent()[0];
  // The press came five minutes after 06:30 UTC. The image is the file's base64 text behind a data
  // prefix, and the timeout belongs to the terms of the home screen; the dashboard's is 8000.
  expect([timeout, body]).toEqual([15_000, {
    image: 'data:image/jpeg;base64,QUFB',
    location: { latitude: 1, longitude: 2 },
    shiftId: 'day',
    siteId: 'gate',
    timestamp: '2027-01-01 06:35:00',
    channel: 'FENDRA_APP',
    isOffline: false,
    supervisor: false,
    version: expect.any(String),
    roleSiteMapId: 'r',
  }]);
  expect(await outcomes(await press(await endOfRunning()))).toEqual(['accepted']);
  expect(service.logs).toMatchObject([{ logoutTime: '2027-01-01 06:40:00' }]);
  expect(await readOpenShift()).toBeUndefined();
});

test('without an answer the shift runs on the phone, and the same capture is sent again', async () => {
  service.isDown = true;
  const marking = await press({ meaning: 'start' }, 1, fromDashboard);
  expect(await outcomes(marking)).toEqual(['stored']);
  expect(await readOpenShift()).toMatchObject({ page: { siteText: 'Gate Lake Road' } });
  service.isDown = false;
  expect(await outcomes(resend(marking))).toEqual(['accepted']);
  // One address for both tries shows that resend keeps the request id, by which the service knows
  // the capture again.
  expect(new Set(sent().map(({ url }) => url)).size).toBe(1);
  expect(sent().map(({ timeout, body }) => [timeout, body.isOffline])).toEqual([[8000, false], [8000, false]]);
});

test('a start while a shift runs elsewhere ends nothing, and the phone learns of that shift', async () => {
  service.logs.push({ loginTime: '2027-01-01 05:00:00' });
  expect(await outcomes(await press({ meaning: 'start' }))).toEqual(['refused']);
  // No marking may go out at all: the service would take it as the end of the shift that has run
  // since 05:00.
  expect([sent(), service.logs[0].logoutTime]).toEqual([[], undefined]);
  await syncPendingLogs();
  expect(await readOpenShift()).toMatchObject({ loginTime: '2027-01-01 05:00:00' });
  expect(await offline.getAllDbDataLogs()).toHaveLength(1);
});

test('three others are marked under ids of their own, without touching the own shift', async () => {
  // The service answers the three in turn with a login, a logout and a login, yet each counts as
  // accepted, because for others the state isn't held against the purpose.
  expect(await outcomes(await press({ meaning: 'others' }, 3))).toEqual(['accepted', 'accepted', 'accepted']);
  expect(new Set(sent().map(({ url }) => url)).size).toBe(3);
  expect(await readOpenShift()).toBeUndefined();
  const [upload] = mockSend.mock.calls.map(([call]) => call).filter(({ url }) => url.endsWith('store-image'));
  // The whole picture must name all three faces, whether it has been uploaded by now or still
  // waits in the database, where the ids are joined by stars.
  expect(upload?.body.uuids ?? (await offline.captures.fullPictures())[0].uuids.split('*')).toHaveLength(3);
});

test('whoever signs in while the camera is open gets nothing of the picture', async () => {
  // Taken before the switch, so the press still belongs to the first person while the session is
  // already the second's.
  const pressing = whoPresses();
  Object.assign(mockSession, { person: 'emp-2', epoch: mockSession.epoch + 1 });
  time += 5 * minute;
  mockFaces = { [`${time}*day*gate*false`]: `/${time}_0` };
  mockPictures.set(`/${time}_0`, 'QUFB');
  const marking = await takePicture({ meaning: 'start', ...pressing, chosen, terms: fromHome });
  expect(await outcomes(marking!)).toEqual(['stored']);
  await syncPendingLogs();
  expect([sent(), await offline.getAllDbData()]).toEqual([[], []]);
  // The same person under a new epoch: the stored picture goes by the person, not by the session,
  // and is sent now.
  Object.assign(mockSession, { person: 'emp-1', epoch: mockSession.epoch + 1 });
  await syncPendingLogs();
  expect(sent()).toHaveLength(1);
});

test.each([
  ['is sent all the same', {}, 'accepted', ''],
  ['may count although no answer came', { isDown: true }, 'refused', 'No answer came'],
  ['is lost when the service can’t be asked', { isSilent: true }, 'refused', 'This attendance could neither be sent'],
])('on a full phone a picture %s, and the whole one follows', async (_, trouble, outcome, words) => {
  // Storing fails, so the faces are sent straight from memory. Without a stored copy to try again
  // later, a missing answer ends as refused, not as stored.
  mockIsFull = true;
  Object.assign(service, trouble);
  const [result] = await Promise.all((await press({ meaning: 'start' })).faces.map((face) => face.result));
  expect(result).toMatchObject({ outcome, message: expect.stringMatching(`^${words}`) });
  // The whole picture goes out after the face's result is known. setImmediate is real here and
  // gives that work its turn.
  await new Promise((resolve) => setImmediate(resolve));
  expect(mockSend.mock.lastCall![0]).toMatchObject({ url: expect.stringMatching(/store-image$/), body: { uuids: [result!.reqUUID] } });
});

test('a sync with nothing to send ends as done', async () => {
  // Starts from the loading state, so the test fails if a sync with an empty queue returns without
  // reporting its end.
  store.dispatch({ type: 'DATA_SYNC_IN_PROCESS', payload: 'LOADING' });
  await syncPendingLogs();
  const { tavrelrvReducer, dashboard } = store.getState();
  expect([tavrelrvReducer.dataSync, dashboard.isBackSynching]).toEqual(['DONE', false]);
});
