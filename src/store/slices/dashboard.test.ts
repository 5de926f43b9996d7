/*
 * Plays short runs of actions through the real root reducer and looks at the dashboard they leave
 * behind. Sites arrive first and a roster then narrows them, for the plain list and for a search
 * apart. Further runs follow a face capture from its load to its answer, also one that comes too
 * late, and check which failures are kept or cleared.
 */
import { rootReducer, type StoreAction } from '..';
import { aShift, aSite } from '../testing/records';
import { sitesOfDay, type RosterDay } from '../types';

const today = '2027-01-01';
/**
 * LOGOUT without a state gives the initial value of every slice.
 */
const start = rootReducer(undefined, { type: 'LOGOUT' });
/**
 * Folds the actions from left to right, so their order in a call is the order in which they reach
 * the store.
 */
const after = (...actions: StoreAction[]) => actions.reduce(rootReducer, start).dashboard;

const site = (siteId: string, ...shifts: string[]) => aSite(siteId, { shifts: shifts.map((name) => aShift(name)) });
const sites = [site('north', 's1', 's2', 's3'), site('south', 's4'), site('annexe', 's5')];
/**
 * The same array stands under the day and under `data`, so a test can tell that the roster changes
 * the first and leaves the second.
 */
const list = { [today]: sites, data: sites };
const face = (img: string, loading: boolean) => ({ img, loading, isStored: false, error: false as const });

const sitesArrive: StoreAction = {
  type: 'EMP_SHIFT',
  key: 'shift',
  payload: { isSearch: false, tempSiteShift: list, outSitePageNumber: 1, isMoreOtherSite: false },
};
const searchArrives: StoreAction = {
  type: 'EMP_SHIFT',
  key: 'shift',
  payload: { isSearch: true, tempSearchSiteShift: list, searchPageNumber: 1, isSearchMoreOtherSite: false },
};
/**
 * Only north and south are asked about. The annexe is outside the answer and so keeps s5 in every
 * case below.
 */
const rosterArrives = (data: RosterDay[], isSearch = false): StoreAction => ({
  type: 'ROSTER_SHIFT_ASSIGNED',
  key: 'rosterShiftAssigned',
  payload: { data, siteIds: ['north', 'south'], isSearch, isScrollToEnd: false },
});

// Month 0 is January: the clock stands at six in the morning, local time, on the day that `today`
// names.
beforeAll(() => jest.useFakeTimers({ now: new Date(2027, 0, 1, 6) }));
afterAll(() => jest.useRealTimers());

describe('the roster decides which shifts a site offers', () => {
  // Each case has a title, the roster and the shifts then offered by site. North starts with s1,
  // s2 and s3; a roster that names s2 leaves it ['s2'], while south, asked about but not named,
  // goes from ['s4'] to [].
  const cases: [string, RosterDay[], Record<string, string[]>][] = [
    ['an empty roster leaves the asked sites none', [], { north: [], south: [], annexe: ['s5'] }],
    [
      'a named shift stays alone, and a site left out has none',
      [{ [today]: { north: [{ shiftId: 's2' }] } }],
      { north: ['s2'], south: [], annexe: ['s5'] },
    ],
    [
      'a day off leaves none, and an unknown site changes nothing',
      [{ [today]: { north: [{ type: 'WEEKLY_OFF' }], south: [{ shiftId: 's4' }], elsewhere: [{ shiftId: 's5' }] } }],
      { north: [], south: ['s4'], annexe: ['s5'] },
    ],
    [
      'a day that is not listed is passed over',
      [{ '2027-01-02': { north: [{ shiftId: 's1' }], south: [{ shiftId: 's4' }] } }],
      { north: [], south: [], annexe: ['s5'] },
    ],
  ];

  it.each(cases)('%s', (_, data, offered) => {
    const { siteShift, tempSiteShift } = after(sitesArrive, rosterArrives(data));
    const ids = sitesOfDay(siteShift, today)?.map(({ siteId, shifts }) => [siteId, shifts.map(({ shiftName }) => shiftName)]);
    expect(Object.fromEntries(ids ?? [])).toEqual(offered);
    // toBe compares identity: `data` is still the very array that arrived, not a filtered copy.
    expect(siteShift.data).toBe(sites);
    // The list from before the roster stays whole, so that a later roster can start from all
    // shifts again.
    expect(tempSiteShift).toEqual(list);
  });
});

it('empties the search with a plain list of sites, and keeps the plain list during a search', () => {
  // The last roster belongs to the search, so it writes the search list and leaves the plain one
  // with its three sites.
  const searched = after(sitesArrive, rosterArrives([]), searchArrives, rosterArrives([], true));
  expect(sitesOfDay(searched.searchSiteShift, today)).toHaveLength(3);
  expect(sitesOfDay(searched.siteShift, today)).toHaveLength(3);

  const plain = after(searchArrives, rosterArrives([], true), sitesArrive);
  expect([plain.searchSiteShift, plain.tempSearchSiteShift]).toEqual([{}, {}]);
});

it('puts the outcome of each face in its place without touching the earlier list', () => {
  const marking = after({
    type: 'IMAGE_LOAD',
    key: 'faceCheck',
    payload: { images: [face('a', true)], siteId: 'north', supervisor: true },
  });
  // Index 1 is one past the only image, so the outcome is added behind it.
  const next = rootReducer(
    { ...start, dashboard: marking },
    { type: 'IMG_ERROR', key: 'faceCheck', imgData: face('b', false), payload: { index: 1, siteId: 'north' } },
  ).dashboard;
  // `supervisor` is gone: only the images are carried over from the earlier session, the rest
  // comes from the answer's payload.
  expect(next.attendance).toEqual({ images: [face('a', true), face('b', false)], index: 1, siteId: 'north' });
  expect(marking.attendance.images).toHaveLength(1);
  expect([next.loading.faceCheck, next.error.faceCheck]).toEqual([false, false]);
});

it('leaves the capture on show alone when an older one is answered late', () => {
  const load = (session: string): StoreAction => ({ type: 'IMAGE_LOAD', key: 'faceCheck', payload: { images: [], session } });
  for (const type of ['IMG_SUCCESS', 'IMG_ERROR'] as const) {
    const late: StoreAction = { type, key: 'faceCheck', imgData: face('a', false), payload: { index: 0, session: 'first' } };
    const second = after(load('first'), load('second'), late);
    // The second capture still waits for its own answer, so its loading flag must stay true.
    expect([second.attendance, second.loading.faceCheck]).toEqual([{ images: [], session: 'second' }, true]);
    const none = after(load('first'), { type: 'RESET_ATT' }, late);
    // With no capture open, the late answer ends the loading but brings no image back.
    expect([none.attendance, none.loading.faceCheck]).toEqual([{}, false]);
  }
});

it('shows the logs that arrived, and no failure with them', () => {
  const { reports, error } = after({ type: 'TOD_TOM', key: 'today', payload: { reports: [{ siteId: 'north' }], logs: [] } });
  expect([reports, error]).toEqual([[{ siteId: 'north' }], { today: false }]);
});

it('clears its failures alone, and notes a failed roster without its message', () => {
  const failures: StoreAction[] = [
    { type: 'DASHBBOARD_LOAD', key: 'shift' },
    { type: 'ROSTER_SHIFT_ERR', key: 'rosterShiftAssigned', payload: 'No roster' },
    { type: 'USER_ERROR', key: 'refresh', payload: 'No record' },
  ];
  // The roster's message is dropped for a plain true.
  expect(after(...failures).error.rosterShiftAssigned).toBe(true);

  const { dashboard, user } = [...failures, { type: 'CLEAR_USER_ERRORS' } as const].reduce(rootReducer, start);
  expect(dashboard.error).toEqual({});
  expect(dashboard.loading.shift).toBe(true);
  expect(user.error.refresh).toBe('No record');
});
