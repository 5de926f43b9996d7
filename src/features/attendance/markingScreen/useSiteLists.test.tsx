/*
 * Tests when the lists are loaded, reloaded and continued with further pages. The actions are
 * replaced by mocks, so the store doesn't change; what counts is how often they are called, with
 * which page, and what the hook makes of their results. Fake timers and a captured app-state
 * listener stand for time passing and for the person coming back.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { appControl } from '@/platform/app';
import { DeviceContext } from '@/session';
import { store } from '@/store';
import { useSiteLists } from './useSiteLists';

const mockLoad = jest.fn();
const mockPage = jest.fn();
/**
 * Read on each call of selectLists, so a test can put another site here before it opens the lists.
 */
let mockSite = {};
let mockBegun: { ending: AbortController; lastPage: Promise<number> } | undefined;
jest.mock('./siteActions', () => ({
  selectLists: () => ({ siteArray: [mockSite] }),
  isFirstChosen: () => true,
  loadSites: () => () => mockLoad(),
  addSites: (page: number) => () => mockPage(page),
  checkChosenSite: () => async () => undefined,
}));
jest.mock('./headStart', () => ({ takeBegunLoad: () => mockBegun }));

/**
 * Catches the listener instead of registering it, and returns a function because the hook's
 * cleanup needs one to call.
 */
const onStateChange = jest.spyOn(appControl, 'onStateChange').mockReturnValue(() => undefined);
/**
 * Takes the listener registered last, as an earlier test or effect may have left older ones in the
 * calls.
 */
const comeBack = () => act(async () => onStateChange.mock.calls.at(-1)![0]('active'));

async function openLists() {
  const device = { isConnected: true } as never;
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <DeviceContext value={device}>{children}</DeviceContext>
    </Provider>
  );
  const { result } = renderHook(useSiteLists, { wrapper });
  // Lets promises that have already resolved, such as that of the first load, take effect before
  // the test goes on.
  await act(async () => undefined);
  return result;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2027-01-01T21:00:00') });
  // By default one page of farther sites comes with the load, so the next one to ask for is page
  // 2.
  mockLoad.mockReset().mockResolvedValue(1);
  mockPage.mockReset().mockResolvedValue(true);
  mockSite = {};
  mockBegun = undefined;
});
afterEach(() => jest.useRealTimers());

test('whoever comes back on another day gets its sites and shifts', async () => {
  await openLists();
  await comeBack();
  expect(mockLoad).toHaveBeenCalledTimes(1);
  // Coming back on the same evening loaded nothing. The new date causes one load, and the second
  // return on that day none.
  jest.setSystemTime(new Date('2027-01-02T08:50:00'));
  await comeBack();
  await comeBack();
  expect(mockLoad).toHaveBeenCalledTimes(2);
});

test('a first page of sites that didn’t come is asked for again', async () => {
  // No page has come yet, so the first request is for page 1 and, once that has succeeded, the
  // next is for page 2.
  mockLoad.mockResolvedValue(0);
  const lists = await openLists();
  for (const page of [1, 2]) {
    await act(async () => lists.current.sitePages.onMore());
    expect(mockPage).toHaveBeenLastCalledWith(page);
  }
});

test('whoever arrives at a site gets the farther ones from their first page on', async () => {
  // Chosen but with an error message: the person is still on the way, and the sites are asked for
  // again after 15 seconds.
  mockSite = { isSelected: true, errorMessage: 'away' };
  const lists = await openLists();
  const nextPage = () => act(async () => lists.current.sitePages.onMore());
  // An empty page ends the list. A reload that gives undefined leaves it ended, whereas one that
  // gives 1 starts the paging over, so page 2 is asked for twice.
  mockPage.mockResolvedValue(false);
  await nextPage();
  mockLoad.mockResolvedValue(undefined); // still on the way
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(lists.current.sitePages.hasMore).toBe(false);
  mockLoad.mockResolvedValue(1);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(lists.current.sitePages.hasMore).toBe(true);
  await nextPage();
  expect(mockPage.mock.calls).toEqual([[2], [2]]);
});

test('what the entry has begun to load replaces no newer list', async () => {
  // The promise never settles, so the lists stay in loading until the refresh aborts the begun
  // load and its own load ends.
  const { ending } = (mockBegun = { ending: new AbortController(), lastPage: new Promise<number>(() => undefined) });
  const lists = await openLists();
  expect([lists.current.isLoading, ending.signal.aborted]).toEqual([true, false]);
  mockBegun = undefined;
  await act(async () => lists.current.onRefresh());
  expect([lists.current.isLoading, ending.signal.aborted]).toEqual([false, true]);
});
