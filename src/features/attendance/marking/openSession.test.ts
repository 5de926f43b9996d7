import { keyValueStore } from '@/platform/storage';
import { onCaptureRefused, type RefusedCapture } from '@/services/offline';
import * as session from './openSession';
import { watchRefusedCaptures } from './refusedCaptures';

jest.mock('@/services/offline', () => ({ onCaptureRefused: jest.fn() }));

const morning = { loginTime: '2027-01-01 03:15:00', siteId: 'gate', shiftId: 'day' };
const page = { empName: 'Asha', siteText: 'Gate', roleText: '', shiftText: 'Day', imageData: '', errorMessage: '' };
const evening = '2027-01-01 12:30:00';
const setClock = (utc: string) => jest.setSystemTime(new Date(`${utc.replace(' ', 'T')}Z`));

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2027-01-01T03:20:00Z'), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  await keyValueStore.forget('session', 'person');
});
afterEach(() => jest.useRealTimers());

test('a shift runs from its start until its end, which the next start waits for', async () => {
  expect(await session.readOpenSession()).toBeUndefined();
  await session.openSession({ ...morning, page });
  expect(await session.readOpenSession()).toEqual({ ...morning, page });
  expect(await session.sinceLastEnd()).toBeUndefined();

  setClock('2027-01-01 12:30:30');
  await session.closeSession(evening);
  expect(await session.readOpenSession()).toBeUndefined();
  expect(await session.sinceLastEnd()).toBe(30_000);
  expect(await keyValueStore.getItem('STATUS_LOGIN_DATA')).toBeNull();
});

test('a shift has ended as soon as its end is noted', async () => {
  await session.openSession(morning);
  await keyValueStore.setItem('logoutTime', evening);
  expect(await session.readOpenSession()).toBeUndefined();
});

test.each([
  ['2027-01-01 21:14:59', true],
  ['2027-01-01 21:15:00', false],
  ['2027-01-01 03:00:00', true],
])('at %s the shift of 03:15 runs: %s', async (now, isRunning) => {
  await session.openSession(morning);
  setClock(now);
  expect((await session.readOpenSession()) !== undefined).toBe(isRunning);
});

test('a page record that is no record counts as absent', async () => {
  await session.openSession(morning);
  for (const text of ['{"siteID":', 'null', '7']) {
    await keyValueStore.setItem('STATUS_LOGIN_DATA', text);
    expect(await session.readOpenSession()).toEqual({ ...morning, page: undefined });
  }
});

test('an end that comes while its start is still being written stays', async () => {
  await Promise.all([session.openSession(morning), session.closeSession(evening)]);
  expect(await session.readLastEnd()).toBe(evening);
});

test('only what the named capture changed is taken back, however often it was written', async () => {
  await session.openSession(morning);
  await Promise.all([session.closeSession(evening), session.closeSession(evening)]);
  await session.undoSessionChange('2027-01-01 12:31:00');
  expect(await session.readOpenSession()).toBeUndefined();
  await session.undoSessionChange(evening);
  expect(await session.readOpenSession()).toMatchObject(morning);
});

test('a sync forgets the running shift only with the capture that opened it', async () => {
  watchRefusedCaptures();
  const [refuse] = jest.mocked(onCaptureRefused).mock.lastCall!;
  const opener: RefusedCapture = { ...morning, captureTime: morning.loginTime, reqUuid: 'r', supervisor: false };
  await session.openSession(morning);
  await refuse({ ...opener, captureTime: '2027-01-01 03:14:00' }, 'home');
  await refuse({ ...opener, siteId: 'other' }, 'home');
  expect(await session.readOpenSession()).toMatchObject(morning);
  await refuse(opener, 'home');
  expect(await session.readOpenSession()).toBeUndefined();
});
