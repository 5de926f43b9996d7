/*
 * Runs the event queue on fake timers, with a mock in place of the network, to pin down when
 * batches leave and how often.
 */
import { eventQueue, type Entry } from './queue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const event = (name: string): Entry => ({ name, properties: {} });
const namesIn = (send: jest.Mock) => send.mock.calls.map(([batch]) => batch.map(({ name }: Entry) => name));

test('events wait for each other and go together, or at once when the page hides', () => {
  const send = jest.fn().mockResolvedValue(undefined);
  const queue = eventQueue(send);
  queue.add(event('one'));
  queue.add(event('two'));
  expect(send).not.toHaveBeenCalled();
  jest.runAllTimers();
  queue.add(event('three'));
  queue.flush();
  // Running the timers after the flush shows that 'three' is not sent a second time.
  jest.runAllTimers();
  expect(namesIn(send)).toEqual([['one', 'two'], ['three']]);
});

test('a batch that fails is sent once more, then dropped', async () => {
  const send = jest.fn().mockRejectedValue(new Error('Network Error'));
  const queue = eventQueue(send);
  queue.add(event('one'));
  await jest.runAllTimersAsync();
  expect(namesIn(send)).toEqual([['one'], ['one']]);
  queue.add(event('two'));
  await jest.runAllTimersAsync();
  // Skipping the first two calls leaves those for 'two', which shows that the dropped 'one' does
  // not come back.
  expect(namesIn(send).slice(2)).toEqual([['two'], ['two']]);
});
