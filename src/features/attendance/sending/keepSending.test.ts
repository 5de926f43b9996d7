/*
 * Checks when keepSending starts a sync, with the session, the network, the stored captures and
 * the sync itself replaced by mocks. Fake timers drive the clock, and the tests count the calls of
 * syncPendingLogs after a stretch of time. The callbacks that keepSending registers are kept, so
 * that a test can play a sign-in, a returning network or a return to the app.
 */
import { appControl } from '@/platform/app';
import { tellChanged } from '@/services/changes';
import { captures } from '@/services/offline';
import { keepSending } from './keepSending';
import { syncPendingLogs } from './syncPhotos';

/**
 * Jest lifts jest.mock above the imports and lets a factory use outer variables whose names begin
 * with mock. They are read inside functions, as they may not be set yet when the factory runs.
 */
const mockSession = { phase: 'signedIn', tell: () => undefined as void };
jest.mock('@/session', () => ({
  session: { get: () => ({ phase: mockSession.phase }), subscribe: (tell: () => void) => (mockSession.tell = tell) },
}));
jest.mock('@/services/offline', () => ({ captures: { pending: jest.fn(), fullPictures: jest.fn(async () => []) } }));
jest.mock('./syncPhotos', () => ({ syncPendingLogs: jest.fn().mockResolvedValue(undefined) }));
const mockNetwork = { isInternetReachable: true, tellReturn: () => undefined as void };
jest.mock('@/platform/connectivity', () => ({
  connectivity: { get: () => mockNetwork, onReturn: (tell: () => void) => (mockNetwork.tellReturn = tell) },
}));

const onStateChange = jest.spyOn(appControl, 'onStateChange').mockReturnValue(() => undefined);
const hold = (unsent: number) => jest.mocked(captures.pending).mockResolvedValue(Array(unsent).fill({}));
/**
 * clearAllMocks empties lastCall, so keepSending must have started in the same test.
 */
const comeBack = () => onStateChange.mock.lastCall![0]('active');
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);
const syncs = () => jest.mocked(syncPendingLogs).mock.calls.length;
let stop = () => undefined as void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockSession.phase = 'signedIn';
  hold(1);
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

test('sends at the start, with a new network and when the person comes back, at most once in four seconds', async () => {
  stop = keepSending();
  await pass(0);
  // The first sync began at 0, so this one is put off to 4,000, not dropped.
  comeBack();
  await pass(3900);
  expect(syncs()).toBe(1);
  await pass(100);
  expect(syncs()).toBe(2);

  mockNetwork.isInternetReachable = false;
  // Past the four-second gap but short of the 30-second retry, so being offline is what keeps the
  // count at 2.
  await pass(10_000);
  comeBack();
  await pass(0);
  expect(syncs()).toBe(2);
  mockNetwork.isInternetReachable = true;
  mockNetwork.tellReturn();
  await pass(0);
  expect(syncs()).toBe(3);
});

test('what fails is tried again, less and less often; nothing is asked for when nothing waits', async () => {
  stop = keepSending();
  await pass(0);
  await pass(30_000);
  await pass(60_000);
  expect(syncs()).toBe(3);
  // The retry after five minutes finds nothing and plans no other, so the hour adds no sync.
  hold(0);
  await pass(5 * 60_000);
  await pass(60 * 60_000);
  expect(syncs()).toBe(3);
  jest.mocked(captures.fullPictures).mockResolvedValueOnce([{}] as never);
  comeBack();
  await pass(0);
  expect(syncs()).toBe(4);
});

test('what is stored while the person stays in the app is tried again', async () => {
  hold(0);
  stop = keepSending();
  await pass(60_000);
  expect(syncs()).toBe(0);
  hold(1);
  tellChanged('pendingCaptures');
  await pass(30_000);
  expect(syncs()).toBe(1);
});

test('waits for a sign-in', async () => {
  mockSession.phase = 'signedOut';
  stop = keepSending();
  await pass(0);
  expect(syncs()).toBe(0);
  mockSession.phase = 'signedIn';
  mockSession.tell();
  await pass(4000);
  expect(syncs()).toBe(1);
});
