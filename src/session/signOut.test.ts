/*
 * Drives signOut with a spied http.get and a faked clock. Each test starts from a stored siteId
 * and a team count of 13, and what is left of them shows whether signing out dropped the data. The
 * callbacks and the session's phase show how it ended.
 */
import { keyValueStore } from '@/platform/storage';
import { store } from '@/store';
import { http, session, signOut } from '.';
import { runPendingReset } from './pendingReset';

const call = jest.spyOn(http, 'get');

beforeEach(async () => {
  // These three stay real, so that promises settle while timeouts wait for the test to move the
  // clock.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(console, 'warn').mockImplementation();
  await keyValueStore.setItem('siteId', 'north');
  store.dispatch({ type: 'EMP_COUNT_DATA', key: 'teamEmpCount', payload: 13 });
});
afterEach(() => jest.useRealTimers());

const count = () => store.getState().team.totalEmpCount;

it.each([
  ['another answer', async () => ({ status: 204 }), 0],
  ['a failure', async () => Promise.reject(new Error('Network Error')), 1],
])('%s leaves the person signed in', async (_, answer, failures) => {
  call.mockImplementation(answer);
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  await signOut(onSuccess, onFailure);
  // Fires a reset that signing out might have scheduled, so the 13 below proves there was none.
  jest.runAllTimers();
  expect([onSuccess, onFailure].map(({ mock }) => mock.calls.length)).toEqual([0, failures]);
  expect([await keyValueStore.getItem('siteId'), count()]).toEqual(['north', 13]);
});

it('the screens keep their data for four seconds, unless somebody signs in before', async () => {
  call.mockResolvedValue({ status: 200 });
  await signOut();
  expect(await keyValueStore.getItem('siteId')).toBeNull();
  jest.advanceTimersByTime(3999);
  expect(count()).toBe(13);
  jest.advanceTimersByTime(1);
  expect(count()).toBe(0);

  store.dispatch({ type: 'EMP_COUNT_DATA', key: 'teamEmpCount', payload: 13 });
  await signOut();
  runPendingReset();
  expect(count()).toBe(0);
  // The reset has already run, so the four-second timer must not wipe this 7 as well.
  store.dispatch({ type: 'EMP_COUNT_DATA', key: 'teamEmpCount', payload: 7 });
  jest.advanceTimersByTime(10_000);
  expect(count()).toBe(7);
});

it('a second tap asks once, and a store that fails or hangs holds nobody back', async () => {
  call.mockClear().mockResolvedValue({ status: 200 });
  await Promise.all([signOut(), signOut()]);
  expect(call).toHaveBeenCalledTimes(1);

  const forget = jest.spyOn(keyValueStore, 'forget');
  // The first store rejects at once. The second never settles and is given up after 3000 ms, the
  // storePatience of endSession.
  for (const outcome of [() => Promise.reject(new Error('disk full')), () => new Promise<void>(() => undefined)]) {
    forget.mockImplementationOnce(outcome);
    const onSuccess = jest.fn();
    const leaving = signOut(onSuccess);
    await jest.advanceTimersByTimeAsync(3000);
    await leaving;
    expect([onSuccess.mock.calls.length, session.get().phase]).toEqual([1, 'signedOut']);
  }
});
