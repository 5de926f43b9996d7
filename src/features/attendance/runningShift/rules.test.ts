/*
 * Checks the rules behind the page without rendering it: the outcome of a marking, the names
 * carried over to an end, the single use of parameters, the clocks, early ends and colours.
 * Storage is mocked, and most inputs are partial objects cast to their types, so they hold only
 * what the tested code reads.
 */
import { joinSiteShift } from '@/services/offline';
import type { CaptureRow } from '@/store/types';
import type { Marking } from '../marking/markings';
import { pageOfCapture } from '../marking/pages';
import type { FaceMarkResult, StatusPageData } from '../marking/types';
import { countdownToEnd, elapsedClock, remainingClock } from './clockTexts';
import { openingOf } from './openingOf';
import { chosenFor, endsEarly, lookOf } from './pageRecords';
import { outcomeOf } from './shiftOutcome';

// Only these two parts of the service are loaded, and they are the real ones, so names are joined
// and split as in the app.
jest.mock('@/services/offline', () => ({
  ...jest.requireActual('@/services/offline/siteShift'),
  ...jest.requireActual('@/services/offline/cameraEvent'),
}));
// A started outcome reads its page from here; an empty page is enough, as only the state is
// compared.
jest.mock('../marking/shift', () => ({ readOpenShift: async () => ({ page: {} }) }));

/**
 * The colon in the site's name checks that joining and splitting don't cut a name that holds
 * punctuation.
 */
const chosen = {
  siteName: 'Gate: North',
  siteAddress: 'Lake Road',
  shiftName: 'Day',
  roleName: 'Guard',
  roleId: 'r',
  selectedSiteId: 'gate',
  selectedShiftId: 'day',
};
const hour = 3_600_000;

test.each([
  ['accepted', false, 'started'],
  ['accepted', true, 'ended'],
  ['stored', false, 'started'],
  ['stored', true, 'ended'],
  ['refused', false, 'refused'],
  ['refused', true, 'refused'],
] as const)('a marking that is %s (for an end: %s) has %s', async (outcome, isEnd, expected) => {
  // Whether it is an end is read from the face's result, not from the press.
  const face = { reqUUID: '', result: Promise.resolve({ outcome, isEnd } as FaceMarkResult) };
  expect(await outcomeOf({ press: { chosen }, faces: [face] } as unknown as Marking)).toMatchObject({ state: expected });
});

test('a capture without a face has started nothing', async () => {
  expect(await outcomeOf({ press: { chosen }, faces: [] } as unknown as Marking)).toMatchObject({
    state: 'refused', page: { errorMessage: expect.stringMatching(/.+/), errorStatus: '' },
  });
});

test('the names of a shift come back whole for the capture that ends it', () => {
  const capture = { session_id: '1', site_shift: joinSiteShift(chosen.siteName, chosen.shiftName), image_path: '/1' } as CaptureRow;
  const page = pageOfCapture(capture, { chosen });
  // The shown site text has the address added, so it can't serve as the site's name.
  expect(page).toMatchObject({ siteText: 'Gate: North Lake Road', pValue: 0, imageData: 'file:///1', errorMessage: '' });
  const running = { selectedSiteId: 'gate', selectedShiftId: 'day', timerCount: 0, statusPageData: JSON.stringify(page) };
  // The names must come from site_shift: taken from the shown text, the site would be "Gate: North
  // Lake Road".
  expect(chosenFor(running)).toMatchObject({ siteName: 'Gate: North', shiftName: 'Day' });
});

test('parameters count once: what the browser brings back tells the past', () => {
  const sent = { attendanceData: { press: { chosen }, capture: { capturedAt: 1 }, faces: [] } as unknown as Marking };
  const running = { selectedSiteId: 'gate', selectedShiftId: 'day', timerCount: hour, statusPageData: '{"loginTimeText":"8:45 AM"}' };
  const shown = { attendanceData: null, otherData: running };
  // The copy is a new object with the same content, so the second call shows that the key decides,
  // not identity.
  for (const params of [sent, shown]) expect([!!openingOf(params), !!openingOf({ ...params })]).toEqual([true, false]);
  // The other timerCount makes a new key, so the broken text is what gives undefined here, not
  // earlier use.
  for (const params of [{}, { ...shown, otherData: { ...running, timerCount: 1, statusPageData: '{"siteID":' } }])
    expect(openingOf(params)).toBeUndefined();
});

// At 119,000 ms the countdown still shows "00:00", as the limit is passed only above 120,000 -
// 1,000. At eight hours the remaining time would be -1,000 ms and is held at zero.
test.each([
  [0, '00:00:01', '01:59', '07:59:59'],
  [119_000, '00:02:00', '00:00', '07:58:00'],
  [120_000, '00:02:01', undefined, '07:57:59'],
  [hour, '01:00:01', undefined, '06:59:59'],
  [8 * hour, '08:00:01', undefined, '00:00:00'],
])('after %d ms: %s, to the end button %s, to the full time %s', (milliseconds, elapsed, countdown, remaining) => {
  expect(elapsedClock(milliseconds)).toBe(elapsed);
  expect(countdownToEnd(milliseconds)).toBe(countdown);
  expect(remainingClock(8 * hour, milliseconds)).toBe(remaining);
});

test('an end is early only when the time to work is known and not over', () => {
  const early = (pValue: StatusPageData['pValue'], elapsed: number) => endsEarly({ pValue } as StatusPageData, elapsed);
  // Eight hours are more than one, but not more than eight, so an end exactly on time isn't early.
  expect([early({ hours: 8 }, hour), early({ hours: 8 }, 8 * hour)]).toEqual([true, false]);
  expect([0, '', undefined, {}].map((pValue) => early(pValue as never, hour))).toEqual([false, false, false, false]);
});

test('a failure never looks like a running shift', () => {
  // One page each for an error, a lost connection and a normal run.
  const colours = [{ errorMessage: 'No' }, { isNoInternet: true }, {}].map((page) => lookOf(page as StatusPageData)[0]);
  expect(new Set(colours).size).toBe(3);
});
