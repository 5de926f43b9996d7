import { store } from '@/store';
import * as offline from '.';
import { onChange } from '../changes';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories refer to outer
 * variables only if the names start with "mock".
 */
const mockPictures = new Map([['/a', 'QUFB'], ['/b', 'QUFB']]);
const mockSend = jest.fn();
let mockIsDiskBroken = false;
let mockPerson = 1;

jest.mock('@/platform/sql', () => {
  const { connectTo, createMemoryFile, openMemoryDatabase } = jest.requireActual('./testing/memoryDatabase');
  // One file for the whole run: every database that is opened connects to it, so rows survive a
  // reopening.
  const file = createMemoryFile().then(connectTo);
  const inFile = (method: string) => async (...values: unknown[]) => {
    // Asked at each statement, so a test can break the disk and mend it while the database is
    // open.
    if (mockIsDiskBroken) throw new Error('disk I/O error');
    return (await file)[method](...values);
  };
  return { openDatabase: () => openMemoryDatabase({ run: inFile('run'), all: inFile('all') }) };
});
jest.mock('@/platform/files', () => ({
  files: {
    exists: async (path: string) => mockPictures.has(path),
    readBase64: async (path: string) => mockPictures.get(path),
    remove: async (path: string) => void mockPictures.delete(path),
    listDocuments: async () => [...mockPictures.keys()],
    documentPath: (name: string) => name,
  },
}));
jest.mock('@/platform/crashReports', () => ({ crashReports: { captureException: jest.fn() } }));
jest.mock('@/platform/connectivity', () => ({
  connectivity: { refresh: async () => ({ isConnected: true, isInternetReachable: true }) },
}));
// Employee and epoch both follow `mockPerson` at the moment of the call, so changing that number
// amounts to someone else signing in.
jest.mock('@/session', () => ({
  session: { get: () => ({ phase: 'signedIn', user: { empId: `emp-${mockPerson}` } }), epoch: () => mockPerson },
}));
jest.mock('../requests', () => ({
  ...jest.requireActual('../requests/failure'),
  // The wrapper looks up `mockSend` only when a request is sent. Passing it directly would read it
  // before it has a value.
  send: (call: object) => mockSend(call),
}));

const capture = {
  shiftId: 'gate',
  siteId: 'gate',
  latitude: 1,
  longitude: 2,
  supervisor: false,
  session: '1700000000000',
};
const dashboard = () => store.getState().dashboard;
const selection = () => store.getState().tavrelrvReducer;

// Promises and the waits on `setImmediate` need these three to stay real. `setTimeout` is faked,
// so the five seconds of the result pass at once.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('one sync at a time tells the store what it does, and whoever asks meanwhile waits for it', async () => {
  await offline.setupSchema();
  const [refused, changed] = [jest.fn(), jest.fn()];
  onChange('pendingCaptures', changed);
  onChange('refusedCaptures', changed);
  const stop = offline.onCaptureRefused(refused);
  await offline.storeFilePathOnDb({ ...capture, imagePath: '/a', reqUUID: 'one' });
  await offline.storeFilePathOnDb({ ...capture, imagePath: '/b', reqUUID: 'two' });
  expect(changed).toHaveBeenCalledTimes(2);
  mockSend.mockResolvedValueOnce({ status: 200, data: { status: 'success' } });
  mockSend.mockResolvedValueOnce({ status: 200, data: { status: 'error', message: 'No', type: 'WRONG_SHIFT' } });

  store.dispatch({ type: 'DATA_SYNC_IN_PROCESS', payload: 'LOADING' });
  const first = offline.syncPendingLogs('home');
  // Holds without any wait, because the sync dispatches this before its first `await`.
  expect(dashboard().isBackSynching).toBe(true);
  // The second call joins the running sync, so there are two requests rather than four, and the
  // listener hears the first call's mode, "home".
  await Promise.all([first, offline.syncPendingLogs()]);

  expect(mockSend.mock.calls.map(([{ url, timeout }]) => [url.split('/').at(-1), timeout])).toEqual([
    ['mark-attendance?req_uuid=one', 15_000],
    ['mark-attendance?req_uuid=two', 15_000],
  ]);
  const { image, ...body } = mockSend.mock.calls[0][0].body;
  expect(image).toBe('data:image/jpeg;base64,QUFB');
  expect(body).toEqual({
    location: { longitude: 2, latitude: 1 },
    siteId: 'gate',
    timestamp: '2023-11-14 22:13:20',
    channel: 'FENDRA_APP',
    isOffline: true,
    supervisor: false,
    version: '3.4.2',
  });
  expect(refused).toHaveBeenCalledWith(expect.objectContaining({ reqUuid: 'two' }), 'home');
  // `synched` is 2 as the refusal counts as an answer.
  expect([dashboard().isBackSynching, dashboard().synched, selection().dataSync]).toEqual([false, 2, 'DONE']);
  // Two calls came from storing, one from the accepted capture, and two from the refused one,
  // which changes both lists: 2 + 1 + 2 = 5.
  expect(changed).toHaveBeenCalledTimes(5);
  expect([...mockPictures.keys()]).toEqual(['/b']);
  jest.advanceTimersByTime(5000);
  expect(dashboard().synched).toBe(-1);

  await offline.deleteImageLogs({ image_path: '/b' });
  expect([await offline.getAllDbDataLogs(), mockPictures.size]).toEqual([[], 0]);
  stop();
});

test('a sync with nothing to send, or one that fails, ends as done too', async () => {
  // The broken disk comes first, so the loop leaves a working one to the tests that follow.
  for (const isBroken of [true, false]) {
    mockIsDiskBroken = isBroken;
    store.dispatch({ type: 'DATA_SYNC_IN_PROCESS', payload: 'LOADING' });
    await offline.syncPendingLogs();
    expect([selection().dataSync, dashboard().isBackSynching]).toEqual(['DONE', false]);
  }
});

test('whoever signs in while the last person’s captures are being sent gets their own sent after that', async () => {
  const answers: (() => void)[] = [];
  const sentIds = () => mockSend.mock.calls.map(([{ url }]) => url.split('=').at(-1));
  mockSend.mockReset().mockImplementation(
    () => new Promise((resolve) => answers.push(() => resolve({ status: 200, data: { status: 'success' } }))),
  );
  const untilSent = async (count: number) => {
    // Lets the real event loop turn until that many requests are waiting for their answer.
    while (answers.length < count) await new Promise(setImmediate);
  };
  // The loop assigns the outer variable, so it ends with person 1 signed in, whose capture is the
  // one sent first.
  for (mockPerson of [2, 1]) {
    const path = `/of-${mockPerson}`;
    mockPictures.set(path, 'QUFB');
    await offline.storeFilePathOnDb({ ...capture, imagePath: path, reqUUID: `id-${mockPerson}` });
  }
  const ofLast = offline.syncPendingLogs();
  await untilSent(1);
  mockPerson = 2;
  // This call belongs to another epoch, so it waits for the running sync and then starts its own
  // instead of joining.
  const own = offline.syncPendingLogs();
  answers[0]();
  await ofLast;
  await untilSent(2);
  answers[1]();
  await own;
  expect(sentIds()).toEqual(['id-1', 'id-2']);
  expect(await offline.getAllDbData()).toEqual([]);
  mockPerson = 1;
});

test('of the pictures older than a day only those that no capture names go', async () => {
  jest.setSystemTime(new Date('2027-01-03'));
  // It is midnight UTC, so the limit lies at 2 January 00:00: `old` is a minute past it and
  // `fresh` a minute short of it.
  const [old, fresh] = ['2027-01-01T23:59', '2027-01-02T00:01'].map((time) => Date.parse(`${time}Z`));
  // Each name stays for a different reason: a capture names it, a full picture names it under
  // another folder, it's too young, or it is no capture's picture.
  const stays = [`capture-${old}_1.jpg`, `capture-${old}_full.jpg`, `capture-${fresh}_1.jpg`, 'empFace-1.jpg'];
  for (const name of [...stays, `capture-${old}_2.jpg`]) mockPictures.set(name, 'QUFB');
  await offline.storeFilePathOnDb({ ...capture, imagePath: stays[0], reqUUID: 'old' });
  await offline.storeFullImageOnDb({ imagePath: `/documents/${stays[1]}`, session: capture.session, uuids: 'old' });
  await offline.clearForgottenPictures();
  expect([...mockPictures.keys()].filter((name) => /capture|empFace/.test(name))).toEqual(stays);
  mockPictures.clear();
});

test('an empty name part deletes no picture', async () => {
  mockPictures.set('empPic-1.jpg', 'QUFB').set('teamsEmpPic-2.jpg', 'QUFB');
  offline.removeAllStoredImages('');
  offline.removeAllStoredImages('empPic');
  // `removeAllStoredImages` isn't awaited, so the deletions get a turn of the event loop first.
  await new Promise(setImmediate);
  // The comparison minds capitals: "teamsEmpPic" has a large E and so doesn't contain "empPic".
  expect([...mockPictures.keys()]).toEqual(['teamsEmpPic-2.jpg']);
  expect(await offline.getImagePathToBase64({ imagePaths: ['teamsEmpPic-2.jpg', 'gone'] })).toEqual([
    'data:image/jpeg;base64,QUFB',
    '',
  ]);
});
