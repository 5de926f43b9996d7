/*
 * Tests the site list and the sending of a capture through the real store, with `mockSend` in
 * place of the network and stubs in place of the phone. Each test sets what `mockSend` answers,
 * dispatches an action and reads the dashboard's state. The store is shared, so a logout clears it
 * before each test.
 */
import { store } from '@/store';
import type { Site } from '@/store/types';
import { openSession } from '../marking/openSession';
import type { Capture } from '../marking/types';
import { getSiteDetails, resetAttendance, sendPhoto } from '.';

const mockSend = jest.fn();

jest.mock('@/platform/connectivity', () => ({ connectivity: {} }));
jest.mock('@/platform/crashReports', () => ({ crashReports: { captureException: jest.fn() } }));
jest.mock('@/services/geofence', () => ({ getLatLong: async () => ({ latitude: 1, longitude: 2 }) }));
// The modules that send a marking and judge its answer stay real, as their results are what is
// tested; only storage and pictures are stubbed.
jest.mock('@/services/offline', () => ({
  ...jest.requireActual('@/services/offline/verdict'),
  ...jest.requireActual('@/services/offline/sendMarking'),
  liveMarkings: new Set(),
  joinSiteShift: jest.fn(),
  getImagePathToBase64: async ({ imagePaths }: { imagePaths: string[] }) => imagePaths,
  storeFilePathOnDb: jest.fn(async () => undefined),
  storeFullImageOnDb: jest.fn(async () => undefined),
  storeCapturePosition: jest.fn(async () => undefined),
  deleteImage: jest.fn(async () => undefined),
  deleteFullFaceImage: jest.fn(async () => undefined),
}));
// Jest lifts these factories above the imports and lets them use outer variables only if the name
// begins with `mock`. The arrow function reads `mockSend` at the call, when it has its value.
jest.mock('@/services/requests/send', () => ({ send: (call: object) => mockSend(call) }));

const sites = (...ids: string[]) => ids.map((siteId) => ({ siteId, enforceRoster: siteId === 'strict' }) as Site);
const dashboard = () => store.getState().dashboard;
const day = '2027-01-01';

beforeEach(() => {
  // Timers stand still until a test moves them. The queues named here stay real, so awaited work
  // still goes on.
  jest.useFakeTimers({ now: new Date(`${day}T09:00:00`), doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  mockSend.mockReset();
});
afterEach(() => jest.useRealTimers());

describe('the site list', () => {
  // Answers by the first key found in the URL; a URL that fits none fails like a broken
  // connection. A request with a body is the roster's and gets an empty answer.
  const answers = (pages: Record<string, Site[] | undefined>) =>
    mockSend.mockImplementation(async ({ url, body }) => {
      if (body) return { data: '' };
      const [, sitesFound] = Object.entries(pages).find(([part]) => url.includes(part)) ?? [];
      if (!sitesFound) throw new Error('Network Error');
      return { data: { sites: sitesFound, isSiteAssigned: true } };
    });
  const shown = () => dashboard().siteShift.data?.map(({ siteId }) => siteId);

  test('grows by pages, the sites around the phone first', async () => {
    // Five sites on page 1 leave more to ask for, the single one on page 2 ends the list. Only
    // `strict` enforces the roster, so it alone is named in the roster request.
    answers({ 'isRadius=true': sites('here', 'strict'), 'pageNumber=1': sites('1', '2', '3', '4', '5'), 'pageNumber=2': sites('6') });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    expect(dashboard()).toMatchObject({ isMoreOtherSite: true, outSitePageNumber: 1, loading: { shift: false } });
    expect(mockSend.mock.lastCall[0].body).toEqual({ siteIds: ['strict'] });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day, isLoadMore: true, pageNumber: 2 }));
    expect(shown()).toEqual(['here', 'strict', '1', '2', '3', '4', '5', '6']);
    expect(dashboard().isMoreOtherSite).toBe(false);
    expect(dashboard().siteShift.inOutSiteIds?.inRadius).toEqual(['here', 'strict']);
  });

  test('does without a part that fails, and keeps a search apart', async () => {
    // No answer is given for the sites around the phone, so that request fails while the other
    // still fills the list.
    answers({ 'pageNumber=1': sites('far') });
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day }));
    await store.dispatch(getSiteDetails({ startDate: day, endDate: day, searchSiteName: 'A&B gate' }));
    // Unencoded, the `&` of the name would begin a new URL parameter and cut the search short.
    expect(mockSend.mock.calls.at(-2)?.[0].url).toMatch(/&search=A%26B%20gate$/);
    expect(shown()).toEqual(['far']);
    expect(dashboard().searchSiteShift.data).toHaveLength(1);
    expect(dashboard().error.shift).toBe(false);
  });
});

describe('a capture from the dashboard', () => {
  const capture: Capture = {
    facePaths: ['/1'],
    fullFacePath: '/full',
    capturedAt: Date.parse('2027-01-01T03:30:00Z'),
    siteId: 'gate',
    shiftId: 'WEEKLY_OFF',
    supervisor: false,
  };
  const failure = (status: number, data: object) =>
    Object.assign(new Error('Failed'), { isAxiosError: true, response: { status, data } });

  // Each row holds the answer, the fields expected of the image, and whether the wait before the
  // next marking begins. A refusal in the service's own reply starts no wait; the 404 does, and
  // the 503 leaves the capture stored.
  test.each([
    [{ status: 'success', state: 'LOGIN', type: 'LOG_IN' }, { error: false, type: 'LOGIN', status: 'LOG_IN' }, true],
    // The service's refusal names a state, and opens no shift all the same.
    [{ status: 'error', state: 'LOGIN', type: 'WRONG_SHIFT', message: 'No' }, { error: 'No', type: null }, false],
    [failure(404, { errorMessage: 'No such site' }), { error: 'No such site', isStored: false }, true],
    [failure(503, {}), { isStored: true, type: null }, true],
  ])('answered with %j', async (answer, image, hasCooldown) => {
    await openSession({ loginTime: '2027-01-01 00:30:00', siteId: 'gate', shiftId: 'day' });
    mockSend.mockImplementation(async () => {
      if (answer instanceof Error) throw answer;
      return { status: 200, data: answer };
    });
    store.dispatch({ type: 'SYNCHING', payload: true });
    const sending = store.dispatch(sendPhoto({ capture }));
    // The wait for a running sync looks again every 1,000 ms. At 900 ms the picture is shown as
    // loading but nothing has gone out; the flag falls, and the look at 1,000 ms lets the sending
    // begin.
    await jest.advanceTimersByTimeAsync(900);
    expect(dashboard()).toMatchObject({ loading: { faceCheck: true }, attendance: { images: [{ img: '/1', loading: true }] } });
    expect(mockSend).not.toHaveBeenCalled();
    store.dispatch({ type: 'SYNCHING', payload: false });
    await jest.advanceTimersByTimeAsync(1000);
    await sending;

    const marking = mockSend.mock.calls.map(([call]) => call).find(({ url }) => url.includes('/mark-attendance?'));
    expect(marking.timeout).toBe(8000);
    expect([marking.body.shiftId, marking.body.roleSiteMapId]).toEqual([undefined, undefined]);
    // `logout` is checked only for the two failures: the stored one names the start of the open
    // shift, 00:30, the refused one has false.
    expect(dashboard().attendance).toMatchObject({
      images: [{ loading: false, ...image }],
      session: '2027-01-01 03:30:00',
      ...('isStored' in image && { logout: image.isStored ? '2027-01-01 00:30:00' : false }),
    });
    // The count is given a second to show in the store before it is read.
    await jest.advanceTimersByTimeAsync(1000);
    expect(store.getState().timer.timerCount > 0).toBe(hasCooldown);
    store.dispatch(resetAttendance());
    expect(dashboard().attendance).toEqual({});
  });
});
