/*
 * Drives the real store through loading, answer and failure, and checks when a waiting press may
 * go on. Time is faked, so the wait of one second costs none.
 */
import { store } from '@/store';
import { awaitProducts } from './awaitProducts';

const key = 'productConfig';
const ask = () => store.dispatch({ type: 'PRODUCT_CONFIG_LOAD', key });
/**
 * The list has an entry, since an empty one counts as not yet known while loading.
 */
const answer = () => store.dispatch({ type: 'PRODUCT_CONFIG_DATA', key, payload: { productList: { LEAVES: {} } } });
const fail = () => store.dispatch({ type: 'PRODUCT_CONFIG_ERR', key, payload: 'Network Error' });
/**
 * A promise can't be asked whether it has settled, so a callback notes it. Advancing by 0 ms still
 * lets pending callbacks run.
 */
const isOver = async (waiting: Promise<void>, time = 0) => {
  const end = jest.fn();
  void waiting.then(end);
  await jest.advanceTimersByTimeAsync(time);
  return end.mock.calls.length > 0;
};

// The store is shared by the tests, so each starts from a logout.
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch({ type: 'LOGOUT' });
});
afterEach(() => jest.useRealTimers());

test.each([
  ['an answer', answer],
  ['a failure', fail],
])('the first press waits for %s, but not for ever', async (_, tell) => {
  ask();
  const press = awaitProducts();
  expect(await isOver(press)).toBe(false);
  tell();
  expect(await isOver(press)).toBe(true);

  store.dispatch({ type: 'LOGOUT' });
  ask();
  expect(await isOver(awaitProducts(), 1000)).toBe(true);
});

test('once the products are known no press waits', async () => {
  expect(await isOver(awaitProducts())).toBe(true);
  answer();
  ask();
  expect(await isOver(awaitProducts())).toBe(true);
});
