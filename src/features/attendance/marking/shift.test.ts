/*
 * Checks that the phone's record of the shift follows the captures that wait, the service's logs
 * and the stored items. The first two groups call the functions directly with a record for each
 * case; the later tests mostly note, forget or hear something and read the shift back. mockRows is
 * what waits, and tests add or remove its rows by hand. The clock stands at 12:00 UTC unless a
 * test moves it.
 */
import { keyValueStore } from '@/platform/storage';
import { aLog } from '@/store/testing/records';
import type { CaptureRow, Log, SiteLogs } from '@/store/types';
import * as phone from './shift';

const mockRows: CaptureRow[] = [];
jest.mock('@/services/offline', () => ({
  ...jest.requireActual('@/services/offline/siteShift'),
  getAllDbData: async () => mockRows,
}));

const at = (clock: string) => `2027-01-01 ${clock}:00`;
/**
 * The quarter of a second falls away in the text, so this row matches a record of 03:15:00.
 * Without an image_id, noteCapture's sort compares NaN, which counts as equal and keeps the given
 * order.
 */
const row = (meaning: CaptureRow['meaning'], time: string, more: Partial<CaptureRow> = {}) =>
  ({
    meaning,
    session_id: String(Date.parse(`${time.replace(' ', 'T')}Z`) + 250),
    site_id: 'gate', shift_id: 'day', site_shift: 'Gate:Day', image_path: '/face', ...more,
  }) as CaptureRow;
const [start, end] = [row('start', at('03:15')), row('end', at('11:00'), { login_time: at('03:15') })];
const running = { loginTime: at('03:15'), siteId: 'gate', shiftId: 'day', page: {} as never };

const site = (siteName: string, ...logs: Log[]): SiteLogs => ({ siteId: 'gate', siteName, reports: [], logs });
const ended = site('Gate', aLog(at('03:15'), { logoutTime: at('11:00') }));

const setClock = (utc: string) => jest.setSystemTime(new Date(`${utc.replace(' ', 'T')}Z`));
beforeEach(async () => {
  // The three that stay real let stored and queued work finish while the clock stands still.
  jest.useFakeTimers({ now: new Date('2027-01-01T12:00:00Z'), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  mockRows.length = 0;
  await keyValueStore.forget('device', 'person', 'session');
});
afterEach(() => jest.useRealTimers());

describe('the shift after what waits', () => {
  // In the whole shift with the clock set back, the record's 02:15 is the time of the waiting end,
  // so the record is set aside: the start runs from 03:15, and the end, which names that start,
  // closes it at 02:15. In the last case the recorded end of 21:00 lies ahead of the clock's
  // 12:00, so it can't rule out the start of 11:30.
  test.each([
    ['a start', {}, [start], { running: { ...running, page: { siteText: 'Gate', shiftText: 'Day' } } }],
    ['a start after an earlier end', { endedAt: at('02:00') }, [start], { running }],
    ['a start while a shift runs, which will be refused', { running: { ...running, loginTime: at('03:14') } }, [start], { running: { loginTime: at('03:14') } }],
    ['an end', { running }, [end], { endedAt: at('11:00') }],
    ['an end alone, as after a sign-out', {}, [end], { endedAt: at('11:00') }],
    ['a whole shift', {}, [start, end], { endedAt: at('11:00') }],
    ['what an earlier version stored without its meaning', {}, [row('unknown', at('03:15')), row('unknown', at('11:00'))], { endedAt: at('11:00') }],
    ['an end made after the clock was set back', { running }, [row('end', at('02:15'), { login_time: at('03:15') })], { endedAt: at('02:15') }],
    ['a whole shift, in which the clock was set back', { endedAt: at('02:15') }, [start, row('end', at('02:15'), { login_time: at('03:15') })], { endedAt: at('02:15') }],
    ['the next start after an end for which the clock was set ahead', { running: { ...running, loginTime: at('11:30') } }, [start, row('end', at('16:00'), { login_time: at('03:15') }), row('start', at('11:30'))], { running: { loginTime: at('11:30') } }],
    ['an end whose answer is awaited, after the clock was set back for the next start', { running }, [row('end', at('04:00'), { login_time: at('02:00') })], { running }],
    ['an end of a shift before', { running }, [row('end', at('02:00'), { login_time: at('01:00') })], { running }],
    ['a start made before the clock was put back', { endedAt: at('21:00') }, [row('start', at('11:30'))], { running: { loginTime: at('11:30') } }],
  ] as const)('%s', (_, record, waiting, expected) => {
    expect(phone.shiftAfter(record, waiting)).toMatchObject(expected);
  });

  // A shift already noted keeps its record, page included, and isn't rebuilt from the row. The
  // start of 17:00 is 19 hours old at 12:00 and is dropped.
  test('those already noted, and a start that is too old, change nothing', () => {
    for (const [record, waiting] of [
      [{ running }, [start]],
      [{ endedAt: at('11:00') }, [start, end]],
      [{}, [row('start', '2026-12-31 17:00:00')]],
    ] as const)
      expect(phone.shiftAfter(record, waiting)).toEqual(record);
  });
});

describe('the shift by the service’s logs', () => {
  // Exactly 18 hours before the clock's 12:00, which no longer counts as open; one second later
  // still does.
  const stale = site('Gate', aLog('2026-12-31 18:00:00'));
  const almostStale = site('Gate', aLog('2026-12-31 18:00:01'));
  // The phone's own end counts only if a log has the same logoutTime: 11:00 stands in the first
  // case and is dropped in the second. Of two open logs the first in the list wins, here 04:00.
  test.each([
    ['has ended', [ended], { endedAt: at('11:00') }, undefined, at('11:00')],
    ['runs no more, and no end of it counts', [site('Gate')], { endedAt: at('11:00') }, undefined, undefined],
    ['is over after 18 hours', [stale], { running }, undefined, undefined],
    ['runs for just under 18 hours', [almostStale], {}, '2026-12-31 18:00:01', undefined],
    ['is the first of two', [ended, site('Empty'), site('Annexe', aLog(at('04:00')), aLog(at('05:00')))], {}, at('04:00'), undefined],
  ])('%s', (_, logs, stored, runsSince, endedAt) => {
    const shift = phone.shiftInLogs(logs, stored);
    expect([shift.running?.loginTime, shift.endedAt]).toEqual([runsSince, endedAt]);
  });

  // 03:45 UTC reads 9:15 AM, so the page's times are in a zone 5:30 ahead of UTC.
  test('its page tells the shift, and takes the best picture there is', () => {
    const shifts = [{ _id: 'day', shiftName: 'Day', pValue: { hours: 8 } }] as SiteLogs['shifts'];
    const logs = { ...site('Gate', aLog(at('03:45'), { shiftId: 'day', roleName: 'Cleaner', defaultRoleName: 'Guard' })), nameInLowerCase: 'asha', shifts };
    const stored = { running: { ...running, page: { imageData: 'data:x' } as never } };
    expect(phone.shiftInLogs([logs], stored).running?.page).toMatchObject({
      shiftText: 'Day', roleText: 'Cleaner', pValue: { hours: 8 }, hValue: '', loginTimeText: '9:15 AM', imageData: 'data:x',
    });
  });
});

test('the stored items follow the shift, and come back with the next start of the app', async () => {
  mockRows.push(start);
  // The row waits and is handed over too, so it counts twice; the second start finds the shift
  // running and changes nothing.
  await phone.noteCapture(start, {} as never);
  expect(await keyValueStore.getItem('loginTime')).toBe(at('03:15'));
  mockRows.length = 0;
  expect(await phone.readOpenShift()).toMatchObject(running);
  mockRows.push(end);
  await phone.noteCapture(end, {} as never);
  expect([await phone.readOpenShift(), await keyValueStore.getItem('STATUS_LOGIN_DATA')]).toEqual([undefined, null]);
  setClock('2027-01-01 11:00:30');
  expect(await phone.sinceLastEnd()).toBe(30_000);
});

test('a shift that goes on is never gone from the store, where a browser’s other tab reads it', async () => {
  await phone.noteCapture(start, {} as never);
  // Watches only from here on, as noting the start of a new shift does remove loginTime first. The
  // logs below tell of the same start, so it has to stay.
  const remove = jest.spyOn(keyValueStore, 'removeItem');
  await phone.hearLogs()([site('North Gate', aLog(at('03:15')))]);
  expect(await keyValueStore.getItem('STATUS_LOGIN_DATA')).toContain('North Gate');
  expect(remove).not.toHaveBeenCalledWith('loginTime');
});

test('a shift that an earlier version has stored without its page has one all the same', async () => {
  for (const [key, value] of [['loginTime', at('03:15')], ['siteId', 'gate'], ['shiftId', 'day']] as const)
    await keyValueStore.setItem(key, value);
  const page = { loginTimeText: '8:45 AM', errorMessage: '', siteID: 'gate', shiftID: 'day' };
  expect(await phone.readOpenShift()).toMatchObject({ ...running, page });
});

// Only the first answer shows that the shift still runs, so it comes back from the end's
// login_time. An open log from the service brings it back in all three cases.
test.each([
  ['refused', '', end.login_time],
  ['refused because the shift has ended already', 'ALREADY_LOGGED_OUT', undefined],
  ['never sent', undefined, undefined],
])('an end that is %s: the phone knows what runs, also if the service won’t tell', async (_, answer, runsSince) => {
  await phone.noteCapture(start, {} as never);
  mockRows.push(end);
  await phone.noteCapture(end, {} as never);
  // Has to come before forgetCapture: an end that still waits would close the shift again.
  mockRows.length = 0;
  await phone.forgetCapture(end, answer);
  expect((await phone.readOpenShift())?.loginTime).toBe(runsSince);
  await phone.hearLogs()([site('Gate', aLog(at('03:15')))]);
  expect(await phone.readOpenShift()).toMatchObject({ loginTime: at('03:15') });
  expect(await phone.sinceLastEnd()).toBeUndefined();
});

test('logs asked for before a marking say nothing any more', async () => {
  // Keeps the count of markings from this moment; outdateLogs raises it, so the logs heard below
  // are passed over. Taken in, they would drop the running shift.
  const hear = phone.hearLogs();
  phone.outdateLogs();
  await phone.noteCapture(start, {} as never);
  await hear([ended]);
  expect(await phone.readOpenShift()).toMatchObject(running);
});

test('a full phone knows its shift as long as the app runs', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const isFull = jest.spyOn(keyValueStore, 'setItem').mockRejectedValue(new Error('Full'));
  await phone.noteCapture(start, {} as never);
  expect(await phone.readOpenShift()).toMatchObject(running);
  isFull.mockRestore();
  // Builds on the record held in memory, as the start never reached the store.
  await phone.noteCapture(end, {} as never);
  expect(await keyValueStore.getItem('logoutTime')).toBe(at('11:00'));
});

test('no wait gets longer than it is, also when the clock ran ahead as it began', async () => {
  await keyValueStore.setItem('logoutTime', at('21:00'));
  // The end lies nine hours ahead, so the wait counts from this first look: 0 now, 60,000 a minute
  // later.
  expect(await phone.sinceLastEnd()).toBe(0);
  setClock(at('12:01').slice(0, 19));
  expect(await phone.sinceLastEnd()).toBe(60_000);
});
