/*
 * Runs getSiteDetails against the real store, with just the network, position, storage and crash
 * reports mocked. Each test gives the mocked send its pages by URL part, dispatches one or more
 * loads, then reads the merged list, the paging flags and the errors from the dashboard state.
 * Further pages build on what earlier loads left in the store, so the order of dispatches within a
 * test matters.
 */
import { store } from '@/store';
import { aSite } from '@/store/testing/records';
import type { Site } from '@/store/types';
import { getSiteDetails } from './siteList';

const mockSend = jest.fn();

jest.mock('@/platform/connectivity', () => ({ connectivity: {} }));
jest.mock('@/platform/crashReports', () => ({ crashReports: { captureException: jest.fn() } }));
jest.mock('@/services/geofence', () => ({ getLatLong: async () => ({ latitude: 1, longitude: 2 }) }));
jest.mock('@/services/offline', () => ({}));
// The arrow function reads mockSend only when a request is made. Jest hoists this call above the
// constants, so handing over mockSend directly would touch it before it is initialised.
jest.mock('@/services/requests/send', () => ({ send: (call: object) => mockSend(call) }));

/**
 * Only the id 'strict' enforces a roster, so it alone should turn up in a roster request.
 */
const sites = (...ids: string[]) => ids.map((siteId) => aSite(siteId, { enforceRoster: siteId === 'strict' }));
const dashboard = () => store.getState().dashboard;
const day = '2027-01-01';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(`${day}T09:00:00`), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  mockSend.mockReset();
});
afterEach(() => jest.useRealTimers());

describe('the site list', () => {
  // The first listed part that the URL contains picks the page; a part left out makes that request
  // fail, while an empty array counts as an answer.
  const answers = (pages: Record<string, Site[] | undefined>) =>
    mockSend.mockImplementation(async ({ url, body }) => {
      // A request with a body is the roster's, and gets an empty roster.
      if (body) return { data: [] };
      const [, sitesFound] = Object.entries(pages).find(([part]) => url.includes(part)) ?? [];
      if (!sitesFound) throw new Error('Network Error');
      return { data: { sites: sitesFound, isSiteAssigned: true } };
    });
  const shown = () => dashboard().siteShift.data?.map(({ siteId }) => siteId);

  test('grows by pages, the sites around the phone first', async () => {
    answers({ 'isRadius=true': sites('here', 'strict'), 'pageNumber=1': sites('1', '2', '3', '4', '5'), 'pageNumber=2': sites('5', '6') });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    expect(dashboard()).toMatchObject({ isMoreOtherSite: true, outSitePageNumber: 1, loading: { shift: false } });
    // The roster is asked for after the sites, so its request is the last one.
    expect(mockSend.mock.lastCall[0].body).toEqual({ siteIds: ['strict'] });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day, isLoadMore: true, pageNumber: 2 }));
    expect(shown()).toEqual(['here', 'strict', '1', '2', '3', '4', '5', '6']);
    // The second page brought two sites, fewer than the full five, so nothing is expected behind
    // it. Site 5 came on both pages and is listed once.
    expect(dashboard().isMoreOtherSite).toBe(false);
    expect(dashboard().siteShift.inOutSiteIds?.inRadius).toEqual(['here', 'strict']);
  });

  // Four sites remain, but five came, and that count decides whether to go on.
  test('goes on after a full page of which one site cannot be read', async () => {
    answers({ 'isRadius=true': [], 'pageNumber=1': [...sites('1', '2', '3', '4'), aSite('5', { siteId: undefined })] });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    expect([shown(), dashboard().isMoreOtherSite]).toEqual([['1', '2', '3', '4'], true]);
  });

  test('keeps a page whose roster failed', async () => {
    answers({ 'isRadius=true': sites('here'), 'pageNumber=1': sites('1', '2', '3', '4', '5'), 'pageNumber=2': sites('6'), 'pageNumber=3': [] });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    const further = (pageNumber: number) => store.dispatch(getSiteDetails({ startDate: day, endDate: day, isLoadMore: true, pageNumber }));
    const answer = mockSend.getMockImplementation()!;
    // Fails the roster alone; the page itself still arrives and must be there for page 3 to build
    // on.
    mockSend.mockImplementation(async (call) => (call.body ? Promise.reject(new Error('Network Error')) : answer(call)));
    await further(2);
    mockSend.mockImplementation(answer);
    await further(3);
    expect(shown()).toEqual(['here', '1', '2', '3', '4', '5', '6']);
  });

  test('says when the sites around the phone are missing, and fails without any answer', async () => {
    answers({ 'pageNumber=1': sites('far') });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    expect(dashboard().siteShift.lacksNearSites).toBe(true);
    answers({ 'isRadius=true': sites('here') });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    // The far page 1 got no answer, so the page number falls back to 1 - 1 = 0 and page 1 is still
    // to come.
    expect(dashboard()).toMatchObject({ isMoreOtherSite: true, outSitePageNumber: 0, siteShift: { lacksNearSites: false } });
    answers({});
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    expect(dashboard().error.shift).toBeTruthy();
    // A load without any answer leaves the earlier list in place.
    expect(shown()).toEqual(['here']);
  });

  test('does without a part that fails, and keeps a search apart', async () => {
    answers({ 'pageNumber=1': sites('far') });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day, searchSiteName: 'A&B gate' }));
    // Unencoded, the '&' in the name would begin another URL parameter.
    expect(mockSend.mock.calls.at(-2)?.[0].url).toMatch(/&search=A%26B%20gate$/);
    expect(shown()).toEqual(['far']);
    expect(dashboard().searchSiteShift.data).toHaveLength(1);
    expect(dashboard().error.shift).toBe(false);
  });
});
