/*
 * Checks which sites and shifts a person is offered, which become chosen, and which message
 * explains why marking can't go on. Sites pass through the roster functions or the selection
 * functions, and a small formatter makes the resulting offers easy to compare. The clock is faked,
 * since both the roster's day and the judgement of a shift depend on it; only the location check
 * is mocked.
 */
import { setKeyTranslate } from '@/languages';
import { aShift, aSite } from '@/store/testing/records';
import type { RosterDay, Site } from '@/store/types';
import { getSelectedShift, getSelectedSite, updateShiftArrayData, updateSiteSelection } from './selection';
import { tranformSiteWithoutRoster, transformSitesWithRoster } from './shiftOffers';
import type { OfferedSite } from './types';

let mockDistance = 0;
jest.mock('@/services/geofence', () => ({
  verifyLocation: async ({ radius }: { radius: number }) => ({ isAllowed: mockDistance < radius }),
}));

const [a, b, c] = ['a', 'b', 'c'].map((id) => aShift(id));
const site = (siteId: string, more: Partial<Site> = {}) => aSite(siteId, { shifts: [a, b, c], ...more });
/**
 * Writes the offers as one line with the chosen shift in brackets: 'a [b] c' means three offers
 * with b chosen. A site without displayShifts gives an empty string.
 */
const offered = ({ displayShifts = [] }: OfferedSite) =>
  displayShifts.map(({ shiftName, isSelected }) => (isSelected ? `[${shiftName}]` : shiftName)).join(' ');

// Half past midnight makes 2027-01-01 today while a shift of the evening before may still be
// running. Setting it before each test also undoes the times that the overnight cases set.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-01T00:30:00') }));
afterAll(() => jest.useRealTimers());

const sites = [site('free', { suggestedShift: [b] }), site('strict', { enforceRoster: true })];

test('without a roster, a site that keeps to it offers nothing and another one its shifts', () => {
  const [free, strict] = tranformSiteWithoutRoster(sites);
  expect([offered(free), offered(strict)]).toEqual(['a [b] c', '']);
  expect(free.displayShifts?.[1]).toMatchObject({ title: '09:00 AM - 06:00 PM', isSuggested: true });
  // The store's shift must stay as it was: title and isSuggested belong on a copy.
  expect(sites[0].shifts[1]).toEqual(aShift('b'));
});

test.each<[string, RosterDay[], string, string | undefined]>([
  ['its shifts', [{ '2027-01-01': { strict: [{ shiftId: 'c' }, { shiftId: 'b' }] } }], '[b] c', undefined],
  ['nothing on another day', [{ '2026-12-31': { strict: [{ shiftId: 'b' }] } }], '', undefined],
  ['nothing while another site is rostered', [{ '2027-01-01': { free: [{ shiftId: 'b' }] } }], '', undefined],
  [
    'a good day off',
    [{ '2027-01-01': { strict: [{ type: 'WEEKLY_OFF' }] } }],
    '',
    'Hurray! Its a weekoff, Enjoy your best time.',
  ],
])('the roster gives its site %s', (_, roster, shifts, message) => {
  const [, strict] = transformSitesWithRoster(sites, roster);
  const dayOff = strict.weekOffHolidayMessage;
  // The site carries a translation key, which is translated here; without a day off, undefined
  // passes through untouched.
  expect([offered(strict), dayOff && setKeyTranslate(dayOff)]).toEqual([shifts, message]);
  if (message)
    expect(getSelectedShift([], strict)).toEqual({
      errorMessage: "You can't start shift because you have no assigned shift today.",
      warningMessage: message,
    });
});

test('a day whose rostered shift the site lacks is none without a shift', () => {
  // The roster does name a shift, so the missing offer is told as a failure to load and not as a
  // day without work.
  const roster: RosterDay[] = [{ '2027-01-01': { strict: [{ shiftId: 'a' }] } }];
  const [strict] = transformSitesWithRoster([site('strict', { enforceRoster: true, shifts: [] })], roster);
  expect(getSelectedShift([], strict)).toEqual({ errorMessage: 'Your shifts could not be loaded' });
});

// The day in the roster is the one on which the shift begins. At 00:30 the 10 PM shift of 31
// December still runs, and by 06:30 it is over. At 21:50 tonight's shift would be near, but the
// roster names only yesterday's. A midnight shift named for 2 January is already offered at 23:50
// on the 1st, ten minutes ahead.
test.each([
  ['10 PM', '2026-12-31', '00:30', '[night]'],
  ['10 PM', '2026-12-31', '06:30', ''],
  ['10 PM', '2026-12-31', '21:50', ''],
  ['12 AM', '2027-01-02', '23:50', '[night]'],
  ['12 AM', '2027-01-02', '20:00', ''],
])('a shift from %s, named on %s, is offered on a day off at %s: "%s"', (start, day, time, expected) => {
  const [hours, period] = start.split(' ');
  const night = aShift('night', {
    startTime: { hours: Number(hours), minutes: 0, period: period as 'AM' | 'PM' },
    endTime: { hours: 6, minutes: 0, period: 'AM' },
  });
  const roster = [{ [day]: { strict: [{ shiftId: 'night' }] } }, { '2027-01-01': { strict: [{ type: 'WEEKLY_OFF' }] } }];
  jest.setSystemTime(new Date(`2027-01-01T${time}:00`));
  const [strict] = transformSitesWithRoster([site('strict', { enforceRoster: true, shifts: [night] })], roster as RosterDay[]);
  expect(offered(strict)).toBe(expected);
  // Today is a weekly off in each case, so the message must give way exactly when a neighbouring
  // day's shift is offered.
  expect(strict.weekOffHolidayMessage === undefined).toBe(expected !== '');
});

test('a chosen site is checked against its radius, and one from a search joins the list', async () => {
  const known = [site('near'), site('unsure', { isValidSite: false })];
  // The mock allows only distances strictly below the radius, so 99.9 passes where 100 is refused.
  mockDistance = 99.9;
  expect((await updateSiteSelection(known, 'unsure')).sites[1]).toMatchObject({ isSelected: true, errorMessage: '' });
  mockDistance = 100;
  const { sites: found, shiftsIndex } = await updateSiteSelection(known, 'far', site('far', { isValidSite: false }));
  // The searched site is appended behind the two known ones, hence index 2, and takes over the
  // selection.
  expect(shiftsIndex).toBe(2);
  expect(found.map(({ isSelected }) => isSelected)).toEqual([false, false, true]);
  expect(getSelectedSite(found, true)?.errorMessage).toMatch(/different_location$/);
  expect(getSelectedSite(found, false)?.errorMessage).toMatch(/no_site_assigned/);
  // The list handed in is not changed, so both calls start from the same unselected sites.
  expect(known.map((one) => 'isSelected' in one)).toEqual([false, false]);
});

test('what keeps the chosen shift from being marked is told', () => {
  const shifts = updateShiftArrayData([a, b], 'b');
  expect(getSelectedShift([a, b], undefined).errorMessage).toBe('Shift selection required');
  expect(getSelectedShift(shifts, { punchTimeTolerance: 20 })).toMatchObject({
    shiftName: 'b',
    errorMessage: 'Start Shift 20 min prior from the shift timing',
  });
  // At 00:30 shift b, which starts at 09:00, is too early as well; the message about automatic
  // time takes precedence.
  expect(getSelectedShift(shifts, {}, false).errorMessage).toMatch(/^Please enable automatic time/);
});
