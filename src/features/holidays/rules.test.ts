/*
 * Checks the rules behind the holiday pages: the order of tabs, month headings, texts of requests,
 * the reading of the service's answer and the approvals filter. Most cases call the plain
 * functions directly. The reading of answers goes through the store with a mocked http.request,
 * and the texts that depend on the present run on a fixed clock.
 */
import { http } from '@/session';
import { store } from '@/store';
import type { HolidayKind } from '@/store/types';
import { clearAllFilterData, filterRolesSiteText, isInForce, pick, removeFilterFromListing, toQuery, tranformFilterData } from './approvals/filter';
import { transformHolidayResponse, withMonths } from './own/tabs';
import { getAppliedDayText, getApprovedRejString, getHolidayString, getPendingDayCount } from './holidayTexts';
import { getOptionalHolidays } from './service';

/**
 * The start date doubles as the id, so holidays on different days differ in both.
 */
const holiday = (startDate?: string) => ({ _id: startDate ?? 'none', holidayName: 'Republic Day', startDate });
/**
 * The cast lets a test pass a kind that the app doesn't know, such as BANK.
 */
const tab = (holidayName: string, ...days: string[]) => ({ holidayName: holidayName as HolidayKind, holidays: days.map(holiday) });

// Tabs are filled up to the last known kind sent: REGIONAL alone gives two tabs, with an empty
// OPTIONAL before it. BANK has no place in the order and adds nothing.
test.each([
  [['PUBLIC', 'OPTIONAL'], ['OPTIONAL', 'REGIONAL', 'PUBLIC']],
  [['REGIONAL'], ['OPTIONAL', 'REGIONAL']],
  [['OPTIONAL'], ['OPTIONAL']],
  [['BANK'], []],
  [[], []],
])('the tabs %j are shown as %j', (sent, shown) => {
  const tabs = transformHolidayResponse(sent.map((name) => tab(name, '2024-01-26')));
  expect(tabs.map(({ holidayName }) => holidayName)).toEqual(shown);
  // Counts the tabs with holidays, so a tab added to fill a gap must be empty.
  expect(tabs.filter(({ holidays }) => holidays.length > 0)).toHaveLength(sent.filter((name) => name !== 'BANK').length);
});

test.each([
  ['a record without holidays means that there are none', {}, 'answer'],
  ['an empty answer is a failure', '', 'error'],
])('%s', async (_, data, outcome) => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(http, 'request').mockResolvedValue({ data });
  expect(await store.dispatch(getOptionalHolidays())).toHaveProperty(outcome);
});

test('a month is named above its first holiday', () => {
  // The days are given in the wrong order. Sorting makes them 14 January, 26 January and 1
  // February, so the second has no heading and holidays[1] is the 26th.
  const [{ holidays }] = transformHolidayResponse([tab('OPTIONAL', '2024-02-01', '2024-01-26', '2024-01-14')]);
  expect(withMonths(holidays).map(({ monthName }) => monthName)).toEqual(['January', '', 'February']);
  expect(getHolidayString(holidays[1])).toBe('26 January - Republic Day');
  expect(getHolidayString(holiday())).toBe('');
});

describe('the texts of a request', () => {
  // "Today" and the count of days depend on the present, so the clock stands at noon.
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-15T12:00:00') }));
  afterEach(() => jest.useRealTimers());

  // In the last case the day before lies in another month, so it goes by its date and not as
  // "Yesterday".
  test.each([
    ['2024-03-15T00:01:00', '2024-03-15T12:00:00', 'Today'],
    ['2024-03-14T23:00:00', '2024-03-15T12:00:00', 'Yesterday'],
    ['2024-01-31T12:00:00', '2024-02-01T12:00:00', '31 Jan'],
  ])('one of %s is called at %s "%s"', (time, now, text) => {
    jest.setSystemTime(new Date(now));
    expect(getAppliedDayText(new Date(time).getTime())).toBe(text);
  });

  // Days are rounded: 11 hours are 0.46 of a day and give 0, 12 hours are 0.5 and give 1, 36 hours
  // are 1.5 and give 2.
  test.each([
    [11, 'Today'],
    [12, 'Pending for 1 day'],
    [36, 'Pending for 2 days'],
  ])('after %i hours it says "%s"', (hours, text) => expect(getPendingDayCount(Date.now() - hours * 3600_000)).toBe(text));

  test.each([
    ['00:05', '12:05 am'],
    ['12:00', '12:00 pm'],
    ['13:07', '1:07 pm'],
  ])('a decision at %s reads "%s"', (clock, text) =>
    expect(getApprovedRejString(new Date(`2024-01-05T${clock}:00`).getTime())).toBe(`${text}\n05 Jan, 2024`),
  );
});

test('a filter asks for the chosen day, and for all sites of one name', () => {
  // s1 and s2 share a name, so picking the first of them must put both ids into the query.
  const sites = ['s1', 's2', 's3'].map((siteId) => ({ siteId, siteName: siteId === 's3' ? 'Depot' : 'South Gate' }));
  const fresh = tranformFilterData({ sites, dates: [{ holidayDate: '2024-01-26T00:00:00Z', holidayName: 'Republic Day' }] });
  expect(filterRolesSiteText(fresh.sites!, 'sOuTh')).toHaveLength(2);
  expect(isInForce(fresh)).toBe(false);
  const chosen = pick(pick(fresh, 'sites', fresh.sites![0]), 'dates', fresh.dates![0]);
  expect(toQuery(chosen)).toEqual({ filterDate: '2024-01-26', siteIds: ['s1', 's2'], roleIds: [] });
  expect(toQuery(removeFilterFromListing(chosen, 'dates'))).toMatchObject({ filterDate: '', siteIds: ['s1', 's2'] });
  // Compared as text, so the order of the keys counts as well.
  expect(JSON.stringify(clearAllFilterData(chosen))).toBe(JSON.stringify(fresh));
  expect(toQuery()).toEqual({ filterDate: '', siteIds: [], roleIds: [] });
});
