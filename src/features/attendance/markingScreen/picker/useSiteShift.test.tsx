/*
 * Tests the picker's state without drawing the sheet. Only the server request and the location
 * module are replaced, so the typing pause, the order of answers and the ticking run as they are.
 * The tests call what the hook returns and read result.current anew after each act, because every
 * render gives a new object.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Site, SiteRole } from '@/store/types';
import type { OfferedSite } from '../../marking/types';
import { useSiteShift, type PickerProps } from './useSiteShift';

/**
 * Jest lifts jest.mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock". The arrow function below reads this one when a request is made, by
 * which time it is set.
 */
const mockSearch = jest.fn();
jest.mock('../../marking/siteRequests', () => ({ getSiteListData: (query: object) => mockSearch(query) }));
// The hook tests errors with instanceof LocationError, so the replacement has to be a class.
jest.mock('@/platform/location', () => ({ LocationError: class extends Error {} }));

/**
 * Every site is called 'Gate', so only the id can tell two of them apart.
 */
const site = (siteId: string, isSelected = false) => ({ siteId, siteName: 'Gate', address: '', isSelected }) as OfferedSite;
const siteData = [site('a', true), site('b')];

function openPicker(props: Partial<PickerProps>) {
  const onConfirmPress = jest.fn(async () => undefined);
  const updateRoleArray = jest.fn();
  // The given props come last and so replace the defaults.
  const { result } = renderHook(() => useSiteShift({ onConfirmPress, updateRoleArray, siteData, ...props }));
  const ticked = () => result.current.modalArr.map(({ isSelected }) => isSelected);
  return { picker: result, ticked, onConfirmPress, updateRoleArray };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('of two sites with one name only the picked one is taken', async () => {
  const { picker, ticked, onConfirmPress } = openPicker({});
  expect(ticked()).toEqual([true, false]);
  act(() => picker.current.updateModalArr('b'));
  expect(ticked()).toEqual([false, true]);
  await act(async () => picker.current.onConfirmButtonPress());
  expect(onConfirmPress).toHaveBeenCalledWith('SITE', 'b', undefined);
});

test('the answer of an older search never replaces that of a newer one', async () => {
  const answers: ((sites: Site[]) => void)[] = [];
  // Each request stays open until the test calls its entry in answers, which lets the answers come
  // in any order. The second, empty answer has no sites and must add none.
  mockSearch.mockImplementation(() => new Promise((resolve) => answers.push((sites) => resolve([{ sites }, {}]))));
  const { picker, onConfirmPress } = openPicker({});
  const type = (text: string) =>
    act(async () => {
      picker.current.onSiteTextChange(text);
      // As long as the pause in useSiteSearch; with less, the request would not be sent yet.
      jest.advanceTimersByTime(200);
    });
  await type('o');
  await type('on');
  expect(mockSearch.mock.calls.map(([{ searchText }]) => searchText)).toEqual(['o', 'on']);
  // The search for 'on' has turn 2 and is answered first. When 'o' with turn 1 follows, the newest
  // turn is still 2, so its sites are dropped.
  await act(async () => answers[1]([site('new')]));
  await act(async () => answers[0]([site('old')]));
  expect(picker.current.modalArr.map(({ siteID }) => siteID)).toEqual(['new']);
  expect(picker.current.searchLoading).toBe(false);

  act(() => picker.current.updateModalArr('new'));
  await act(async () => picker.current.onConfirmButtonPress());
  // The site itself goes along because it came from the search. In the first test nothing was
  // searched, hence the undefined there.
  expect(onConfirmPress).toHaveBeenCalledWith('SITE', 'new', expect.objectContaining({ siteId: 'new' }));
});

test('roles are found inside their names, unticked, and may be left out', () => {
  const role = (roleName: string) => ({ roleId: roleName, roleName, isSelected: roleName === 'Guard' }) as SiteRole;
  const { picker, ticked, updateRoleArray } = openPicker({ type: 'ROLE', roleData: ['Guard', 'Store Manager'].map(role) });
  // 'MAN' matches "Manager" in lower case. Typing also clears the choice of 'Guard', so after
  // going back both roles are unticked.
  act(() => picker.current.onSiteTextChange('MAN'));
  expect(picker.current.modalArr.map(({ title }) => title)).toEqual(['Store Manager']);
  act(() => picker.current.onBackIconPress());
  expect(ticked()).toEqual([false, false]);
  act(() => picker.current.onConfirmButtonPress());
  expect(updateRoleArray).toHaveBeenCalledWith(undefined);
});
