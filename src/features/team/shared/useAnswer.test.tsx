/*
 * Checks that `useAnswer` shows a screen only the answer to its own question, and that `loadsOf`
 * tells a failed first load from a failed refresh. The steps build on each other in one store, so
 * their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { http } from '@/session';
import { store } from '@/store';
import { getShiftList } from '../service/sites';
import { loadsOf, useAnswer } from './useAnswer';

const send = jest.spyOn(http, 'request');
const ask = (siteId: string) => act(async () => void (await store.dispatch(getShiftList({ siteId }))));
/**
 * Mounts the hook anew each time, like a screen that has just opened.
 */
const see = (siteId: string) => {
  const { result } = renderHook(() => useAnswer('shiftList', { siteId }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { ids: result.current.value?.map(({ _id }) => _id), ...loadsOf(result.current) };
};

beforeEach(() => {
  store.dispatch({ type: 'LOGOUT' });
  jest.spyOn(console, 'warn').mockImplementation();
});

it("shows a screen what it has asked for, and never another's answer", async () => {
  expect(see('north')).toMatchObject({ ids: undefined, isLoading: true, error: false });
  send.mockResolvedValueOnce({ data: [{ _id: 'day' }] });
  await ask('north');
  expect(see('north')).toMatchObject({ ids: ['day'], isLoading: false });

  // The south question is now the newest, yet north's answer is still held and shows no error.
  send.mockRejectedValueOnce(new Error('Network Error'));
  await ask('south');
  expect(see('south')).toMatchObject({ ids: undefined, isLoading: false, error: 'Network Error' });
  expect(see('north')).toMatchObject({ ids: ['day'], error: false, refreshError: false });

  // With a value held, the failure moves from `error` to `refreshError`.
  send.mockRejectedValueOnce(new Error('Network Error'));
  await ask('north');
  expect(see('north')).toMatchObject({ ids: ['day'], error: false, refreshError: 'Network Error' });
});
