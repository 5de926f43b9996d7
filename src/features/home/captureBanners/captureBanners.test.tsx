import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { tellChanged } from '@/services/changes';
import { type FullPictureRow, getAllDbData, getAllDbDataLogs, getFullImageDbData, syncPendingLogs } from '@/services/offline';
import { appControl } from '@/platform/app';
import { store } from '@/store';
import { CaptureBanners } from './CaptureBanners';
import { useStoredCaptures } from './useStoredCaptures';

jest.mock('@/services/offline', () => ({
  getAllDbData: jest.fn(),
  getAllDbDataLogs: jest.fn(),
  getFullImageDbData: jest.fn(async () => []),
  syncPendingLogs: jest.fn().mockResolvedValue(undefined),
}));
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));

const onStateChange = jest.spyOn(appControl, 'onStateChange').mockReturnValue(() => undefined);

const hold = (unsent: number, refused: number) => {
  jest.mocked(getAllDbData).mockResolvedValue(Array(unsent).fill({}));
  jest.mocked(getAllDbDataLogs).mockResolvedValue(Array(refused).fill({}));
};

function Page({ isOffline }: { isOffline: boolean }) {
  useStoredCaptures(isOffline);
  return <CaptureBanners />;
}
const page = (isOffline = false) => (
  <Provider store={store}>
    <Page isOffline={isOffline} />
  </Provider>
);
const comeBack = () => act(() => onStateChange.mock.calls.forEach(([listener]) => listener('active')));
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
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
  texts.forEach((text, index) => expect(screen.getAllByText(/^\d/)[index]).toHaveTextContent(text));
});

test('a table is read again half a second after it has changed; a failed read keeps the count', async () => {
  hold(2, 0);
  render(page());
  await pass(0);
  hold(1, 0);
  act(() => tellChanged('pendingCaptures'));
  await pass(499);
  screen.getByText('2 records');
  await pass(1);
  screen.getByText('1 records');

  jest.mocked(getAllDbData).mockRejectedValue(new Error('busy'));
  jest.spyOn(console, 'warn').mockImplementation();
  act(() => tellChanged('pendingCaptures'));
  await pass(500);
  screen.getByText('1 records');
});

test('sends at the start, with every new network and when the person comes back, at most once in four seconds', async () => {
  hold(1, 0);
  render(page(true));
  await pass(0);
  expect(syncPendingLogs).toHaveBeenCalledTimes(1);
  expect(store.getState().tavrelrvReducer.dataSync).toBe('LOADING');

  await pass(1000);
  screen.rerender(page(false));
  await pass(2900);
  expect(syncPendingLogs).toHaveBeenCalledTimes(1);
  await pass(200);
  expect(syncPendingLogs).toHaveBeenCalledTimes(2);

  await pass(10_000);
  screen.rerender(page(true));
  await pass(10_000);
  expect(syncPendingLogs).toHaveBeenCalledTimes(2);
  comeBack();
  await pass(0);
  expect(syncPendingLogs).toHaveBeenCalledTimes(2);
  screen.rerender(page(false));
  await pass(0);
  expect(syncPendingLogs).toHaveBeenCalledTimes(3);

  await pass(10_000);
  comeBack();
  await pass(0);
  expect(syncPendingLogs).toHaveBeenCalledTimes(4);
  hold(0, 0);
  await pass(10_000);
  comeBack();
  await pass(0);
  expect(syncPendingLogs).toHaveBeenCalledTimes(4);
  expect(screen.queryAllByRole('button')).toHaveLength(0);

  jest.mocked(getFullImageDbData).mockResolvedValueOnce([{} as FullPictureRow]);
  await pass(10_000);
  comeBack();
  await pass(0);
  expect(syncPendingLogs).toHaveBeenCalledTimes(5);
});
