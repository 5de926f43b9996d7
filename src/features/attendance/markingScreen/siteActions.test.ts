/*
 * Runs the site actions against the real store, with the requests, the location check and the
 * selectors replaced. Several tests stage a race: a mock dispatches a second action while the
 * first still waits for it, and the test then looks at which change survived. The store is shared
 * and not reset, so a test first loads or chooses what it needs, and the last one compares with
 * whatever the earlier ones left.
 */
import { store } from '@/store';
import { aShift, aSite } from '@/store/testing/records';
import type { RosterDay, Site } from '@/store/types';
import { addSites, chooseShift, chooseSite, loadSites, selectLists } from './siteActions';

/**
 * Serves both actions that ask for sites: loadSites reads the answers as the sites around the
 * phone and those farther away, addSites reads only the first.
 */
const mockSites = jest.fn();
const mockRoster = jest.fn();
jest.mock('../marking/siteRequests', () => ({ getSiteListData: (query: object) => mockSites(query) }));
// Only the roster request is replaced; the rest of the module runs as it is.
jest.mock('../marking/dayRequests', () => ({
  ...jest.requireActual('../marking/dayRequests'),
  getEmpRosterData: (query: object) => mockRoster(query),
}));
/**
 * Says by default that the phone is not at the site; single tests override it for one call.
 */
const mockVerify = jest.fn(async () => ({ isAllowed: false }));
jest.mock('@/services/geofence', () => ({ verifyLocation: () => mockVerify() }));
// With the right granted, sites are prepared with the organisation and the employee, so the roster
// is taken into account.
jest.mock('@/store/selectors', () => ({ hasRight: () => true, selectOrgId: () => 'org', selectEmployeeId: () => 'me' }));

/**
 * Shift ids carry the id of their site, as in 'a-night', so the list of shifts shows whose they
 * are.
 */
const site = (siteId: string, more: Partial<Site> = {}) =>
  aSite(siteId, { shifts: ['day', 'night'].map((name) => aShift(name, { _id: `${siteId}-${name}` })), ...more });
const strict = { enforceRoster: true };
const { signal } = new AbortController();
const lists = () => selectLists(store.getState());
const shown = () => [lists().siteArray.map(({ siteId }) => siteId), lists().shiftArray.map(({ _id }) => _id)];

beforeEach(() => {
  // The same day as the roster's key further down, so that its entry counts as today's.
  jest.useFakeTimers({ now: new Date('2027-01-01T09:00:00') });
  mockRoster.mockResolvedValue([]);
});
afterAll(() => jest.useRealTimers());

test('the first site is chosen with its shifts, and a page adds only new sites', async () => {
  mockSites.mockResolvedValue([{ sites: [site('a')] }, { sites: [site('b')] }]);
  await store.dispatch(loadSites(signal));
  expect(shown()).toEqual([['a', 'b'], ['a-day', 'a-night']]);
  // 'b' is already listed, so only 'c' is added. The result is true because the page held sites,
  // whether or not they were new.
  mockSites.mockResolvedValue([{ sites: [site('b'), site('c')] }]);
  expect(await store.dispatch(addSites(2, signal))).toBe(true);
  expect(shown()[0]).toEqual(['a', 'b', 'c']);
  // An answer without sites is a failure and throws, while an empty list is a proper answer that
  // gives false.
  mockSites.mockResolvedValue([{}]);
  await expect(store.dispatch(addSites(3, signal))).rejects.toThrow();
  mockSites.mockResolvedValue([{ sites: [] }]);
  expect(await store.dispatch(addSites(3, signal))).toBe(false);
});

test('a page that comes while the phone looks whether it is at the chosen site stays in the list', async () => {
  mockSites.mockResolvedValue([{ sites: [site('a'), site('far', { isValidSite: false })] }, { sites: [] }]);
  await store.dispatch(loadSites(signal));
  mockSites.mockResolvedValue([{ sites: [site('next')] }]);
  // The page arrives after chooseSite has read the list but before it publishes. It reads the list
  // again afterwards, which is why 'next' isn't lost.
  mockVerify.mockImplementationOnce(async () => {
    await store.dispatch(addSites(2, signal));
    return { isAllowed: true };
  });
  await store.dispatch(chooseSite('far'));
  expect(lists().siteArray.map(({ siteId, isSelected }) => [siteId, Boolean(isSelected)])).toEqual([['a', false], ['far', true], ['next', false]]);
});

test('on the way to a site, one that the person has chosen meanwhile stays', async () => {
  // None is around the phone, so the first of the farther sites, 'near', is proposed and chosen.
  mockSites.mockResolvedValue([{ sites: [] }, { sites: [site('near'), site('picked')] }]);
  await store.dispatch(loadSites(signal));
  // The person picks another site while the request is out. The first site is then no longer the
  // chosen one, so loadSites leaves the lists alone and gives undefined.
  mockSites.mockImplementation(async () => {
    await store.dispatch(chooseSite('picked'));
    return [{ sites: [site('near')] }, { sites: [] }];
  });
  expect(await store.dispatch(loadSites(signal, true))).toBeUndefined();
  expect(lists().siteArray.filter(({ isSelected }) => isSelected)).toMatchObject([{ siteId: 'picked' }]);
});

test('a site that is reached while the person chooses another is offered, but not chosen too', async () => {
  mockSites.mockResolvedValue([{ sites: [] }, { sites: [site('a'), site('far', { isValidSite: false })] }]);
  await store.dispatch(loadSites(signal));
  mockSites.mockResolvedValue([{ sites: [site('near')] }, { sites: [site('a'), site('far')] }]);
  // The reload finishes inside the location check and chooses 'near'. chooseSite publishes last
  // and unticks each site but its own, so only 'far' remains chosen in the new list.
  mockVerify.mockImplementationOnce(async () => {
    await store.dispatch(loadSites(signal, true));
    return { isAllowed: true };
  });
  await store.dispatch(chooseSite('far'));
  expect(lists().siteArray.map(({ siteId, isSelected }) => [siteId, Boolean(isSelected)])).toEqual([['near', false], ['a', false], ['far', true]]);
});

test('whoever arrives at the proposed site keeps the shift that they have chosen on the way', async () => {
  mockSites.mockResolvedValue([{ sites: [] }, { sites: [site('a'), site('b')] }]);
  await store.dispatch(loadSites(signal));
  store.dispatch(chooseShift('a-night'));
  mockSites.mockResolvedValue([{ sites: [site('a')] }, { sites: [site('b')] }]);
  // 'a' was proposed and is now around the phone, so the chosen shift is set again on the new
  // list. The result is 1 because the first page of farther sites came too.
  expect(await store.dispatch(loadSites(signal, true))).toBe(1);
  expect(lists().shiftArray.find(({ isSelected }) => isSelected)).toMatchObject({ _id: 'a-night' });
  // Now another site comes first, so its own shifts take the place of those of 'a'.
  mockSites.mockResolvedValue([{ sites: [site('b')] }, { sites: [site('a')] }]);
  await store.dispatch(loadSites(signal, true));
  expect(shown()).toEqual([['b', 'a'], ['b-day', 'b-night']]);
});

test('a site that only a search found keeps to the roster too', async () => {
  // Keyed by day, then by site. The shift id is the one that site() builds for 'found'.
  const roster: RosterDay[] = [{ '2027-01-01': { found: [{ shiftId: 'found-night' }] } }];
  mockRoster.mockResolvedValue(roster);
  await store.dispatch(chooseSite('found', site('found', strict)));
  expect(shown()[1]).toEqual(['found-night']);
  // The roster has no entry for 'other', so no shift is offered there.
  await store.dispatch(chooseSite('other', site('other', strict)));
  expect(shown()[1]).toEqual([]);
});

test('the lists stay when the sites around the phone are missing, or when the screen was left', async () => {
  const before = lists();
  // None around the phone says nothing while the others are missing.
  for (const answers of [[{}, { sites: [site('far')] }], [{ sites: [] }, {}]]) {
    // Once the sites around the phone are missing, once they are empty while the others are
    // missing. Both must throw.
    mockSites.mockResolvedValue(answers);
    await expect(store.dispatch(loadSites(signal))).rejects.toThrow();
  }
  mockSites.mockResolvedValue([{ sites: [site('late')] }, {}]);
  // This answer could be used; only the aborted signal keeps it out of the lists.
  await store.dispatch(loadSites(AbortSignal.abort()));
  // Compares the reference, which shows that nothing was published at all.
  expect(lists()).toBe(before);
});
