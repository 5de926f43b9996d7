/*
 * Checks the three pure steps that settle whether a shift runs: replay brings the phone's record
 * up to date from waiting captures, chooseRoad weighs that record against the service's logs, and
 * pageOfLog builds the page for a log. The clock stands at noon UTC on 2027-01-01, and the ages of
 * shifts are measured from there. Times are written as UTC without a zone, while the expected
 * clock texts are five and a half hours ahead.
 */
import type { Log, SiteLogs } from '@/store/types';
import { chooseRoad } from './chooseRoad';
import { pageOfLog } from './pageOfLog';
import { replay, type PhoneRecord } from './phoneRecord';

// Narrows the offline service to its siteShift module, which runs for real.
jest.mock('@/services/offline', () => jest.requireActual('@/services/offline/siteShift'));

const at = (clock: string) => `2027-01-01 ${clock}:00`;
/**
 * The page may be an empty object because chooseRoad asks only whether there is one.
 */
const record: PhoneRecord = { session: { loginTime: at('03:15'), siteId: 'gate', shiftId: 'day', page: {} as never } };

const log = (loginTime: string, more: Partial<Log> = {}) => ({ loginTime, siteId: 'gate', ...more }) as Log;
const site = (siteName: string, ...logs: Log[]) => ({ siteName, logs }) as SiteLogs;

beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-01T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

describe('what runs', () => {
  const ended = site('Gate', log(at('03:15'), { logoutTime: at('11:00') }));
  // Exactly 18 hours before noon, which already counts as over; the next log is one second younger
  // and still open.
  const stale = site('Gate', log('2026-12-31 18:00:00'));
  const almostStale = site('Gate', log('2026-12-31 18:00:01'));

  // The columns are the title, the logs, the phone's record, whether the service is behind the
  // phone, and the expected road. In the row about the unheard end, the log is still open by the
  // service, yet the record holds no session, so marking wins.
  test.each([
    ['without an answer the stored shift', null, record, false, 'stored'],
    ['without logs the stored shift', [], record, false, 'stored'],
    ['nothing without an answer and a record of the page', null, { session: { ...record.session!, page: undefined } }, false, 'marking'],
    ['nothing, as the service has the end', [ended], record, false, 'marking'],
    ['the stored shift, as the service has not heard of it', [ended], record, true, 'stored'],
    ['nothing, as the service has not heard of the end', [almostStale], { endedAt: at('11:30') }, true, 'marking'],
    ['nothing after 18 hours', [stale], {}, false, 'marking'],
    ['the log of just under 18 hours', [almostStale], {}, false, 'logged'],
  ] as const)('%s', (_, logs, phone, isUnheard, expected) => {
    expect(chooseRoad({ logs, record: phone, isUnheard }).to).toBe(expected);
  });

  // The ended log and the site without a logs field are passed over. Order decides, not the latest
  // login, so 04:00 at the Annexe is taken before 05:00 and 06:00.
  test('the first of two open logs', () => {
    const logs = [ended, { siteName: 'Empty' } as SiteLogs, site('Annexe', log(at('04:00')), log(at('05:00'))), site('Gate', log(at('06:00')))];
    expect(chooseRoad({ logs, record: {}, isUnheard: false })).toMatchObject({
      siteLogs: { siteName: 'Annexe' },
      log: { loginTime: at('04:00') },
    });
  });
});

describe('captures whose outcome the phone never noted', () => {
  // The session id is the time of the capture in milliseconds. The extra 250 make sure that replay
  // yields whole seconds, as the expected login times have none.
  const capture = (time: string) => ({
    session_id: String(Date.parse(`${time.replace(' ', 'T')}Z`) + 250),
    site_id: 'gate',
    shift_id: 'day',
    site_shift: 'Gate:Day',
    image_path: '/face',
  });
  const [start, end] = [capture(at('03:15')), capture(at('11:00'))];

  // Captures are replayed oldest first on top of what was noted. Site and shift names come from
  // the two halves of 'Gate:Day', and 03:15 UTC reads as 8:45 AM.
  test.each([
    ['a start', {}, [start], { session: { loginTime: at('03:15'), page: { siteText: 'Gate', loginTimeText: '8:45 AM' } } }],
    ['a start after an earlier end', { endedAt: at('02:00') }, [start], { session: { loginTime: at('03:15') } }],
    ['an end', record, [start, end], { endedAt: at('11:00') }],
    ['a whole shift', {}, [start, end], { endedAt: at('11:00') }],
    ['a start that the dashboard noted without a page', { session: { ...record.session!, page: undefined } }, [start], { session: { page: { shiftText: 'Day' } } }],
  ])('%s', (_, noted, waiting, expected) => {
    expect(replay(noted, waiting)).toMatchObject(expected);
  });

  test('those already noted, and a start that is too old, change nothing', () => {
    // The last start is 19 hours old, past the limit of 18.
    for (const [noted, waiting] of [
      [record, [start]],
      [{ endedAt: at('11:00') }, [start, end]],
      [{}, [capture('2026-12-31 17:00:00')]],
    ] as const)
      expect(replay(noted, waiting)).toBe(noted);
  });
});

test('the page of a log tells its shift, and takes the best picture there is', () => {
  const shifts = [{ _id: 'day', shiftName: 'Day', pValue: { hours: 8 } }] as SiteLogs['shifts'];
  const logs = { ...site('Gate'), nameInLowerCase: 'asha', shifts };
  const pictures = { profilePic: '', empPic: '/face', storedPicture: 'data:x' };
  // The empty profile picture is skipped, and the stored picture goes before empPic. A shift
  // without an hValue gives an empty text.
  expect(pageOfLog(logs, log(at('03:45'), { shiftId: 'day' }), pictures)).toMatchObject({
    shiftText: 'Day',
    pValue: { hours: 8 },
    hValue: '',
    loginTimeText: '9:15 AM',
    imageData: 'data:x',
  });
  // An unknown shift id leaves the shift's fields empty instead of failing. A profile picture goes
  // before the stored one, and its path becomes a file URL.
  expect(pageOfLog(logs, log(at('03:45'), { shiftId: 'gone' }), { ...pictures, profilePic: '/own' })).toMatchObject({
    shiftText: '',
    pValue: {},
    imageData: 'file:///own',
  });
});
