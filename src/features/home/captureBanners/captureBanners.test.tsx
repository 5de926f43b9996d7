/*
 * Runs the reading hook and the banners together against the real store, with the two table reads
 * mocked. Fake timers make the wait before a second read exact.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { tellChanged } from '@/services/changes';
import { getAllDbData, getAllDbDataLogs } from '@/services/offline';
import { store } from '@/store';
import { CaptureBanners } from './CaptureBanners';
import { useStoredCaptures } from './useStoredCaptures';

jest.mock('@/services/offline', () => ({
  getAllDbData: jest.fn(),
  getAllDbDataLogs: jest.fn(),
}));
// No test presses a banner, so an empty navigation object is enough.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));

/**
 * The rows are empty objects, as the banners need nothing but their number.
 */
const hold = (unsent: number, refused: number) => {
  jest.mocked(getAllDbData).mockResolvedValue(Array(unsent).fill({}));
  jest.mocked(getAllDbDataLogs).mockResolvedValue(Array(refused).fill({}));
};

/**
 * Stands in for Home, which calls the hook above the banners.
 */
function Page() {
  useStoredCaptures();
  return <CaptureBanners />;
}
const page = () => (
  <Provider store={store}>
    <Page />
  </Provider>
);
/**
 * The async form also lets the promises of the mocked reads settle, so 0 ms is enough for the
 * first read.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The tests share one store, so each begins with a logout.
  store.dispatch({ type: 'LOGOUT' });
});
afterEach(() => jest.useRealTimers());

test.each([
  [0, 0, []],
  [2, 0, [/^2 records/]],
  [0, 1, [/^1 update/]],
  [3, 2, [/^2 update/, /^3 records/]],
])('%i unsent and %i refused captures', async (unsent, refused, texts) => {
  hold(unsent, refused);
  render(page());
  await pass(0);
  expect(screen.queryAllByRole('button')).toHaveLength(texts.length);
  // Checks the order as well: refused captures stand above unsent ones.
  texts.forEach((text, index) => expect(screen.getAllByText(/^\d/)[index]).toHaveTextContent(text));
});

test('a table is read again half a second after it has changed; a failed read keeps the count', async () => {
  hold(2, 0);
  render(page());
  await pass(0);
  hold(1, 0);
  act(() => tellChanged('pendingCaptures'));
  // One millisecond short of the delay the old count still stands; the next one starts the read.
  await pass(499);
  screen.getByText('2 records');
  await pass(1);
  screen.getByText('1 records');

  // The failed read dispatches nothing, so the 1 from before remains.
  jest.mocked(getAllDbData).mockRejectedValue(new Error('busy'));
  jest.spyOn(console, 'warn').mockImplementation();
  act(() => tellChanged('pendingCaptures'));
  await pass(500);
  screen.getByText('1 records');
});
