/*
 * Checks the dashboard's countdown through the payloads it dispatches and the stored time of the
 * marking. Timers are faked, so elapsed time and ticks advance together.
 */
import { keyValueStore } from '@/platform/storage';
import { TimerForMarkAttendance } from './cooldown';
import { noteSelfMarking, secondsSinceSelfMarking } from './shift';

jest.mock('@/services/offline', () => ({}));

const dispatch = jest.fn();
const published = () => dispatch.mock.calls.map(([{ payload }]) => payload);

beforeEach(async () => {
  jest.useFakeTimers();
  dispatch.mockClear();
  await noteSelfMarking();
});
afterEach(() => jest.useRealTimers());

test('counts down once a second, and with its end the time of the marking is forgotten', async () => {
  TimerForMarkAttendance.setTimer(3, dispatch);
  jest.advanceTimersByTime(3000);
  // Three ticks have published 3, 2 and 1; the marking is forgotten only with the fourth, which
  // publishes 0.
  expect(await secondsSinceSelfMarking()).toBe(3);
  jest.advanceTimersByTime(10_000);
  expect(published()).toEqual([3, 2, 1, 0]);
  expect(await keyValueStore.getItem('currentTimeOfMarkAttendance')).toBeNull();
});

// The restart drops the 80 before its first tick, the next tick publishes 30, and the plain call
// publishes 0 and stops.
test('a second call ends a running countdown, or restarts it when asked to', () => {
  TimerForMarkAttendance.setTimer(80, dispatch);
  TimerForMarkAttendance.setTimer(30, dispatch, true);
  jest.advanceTimersByTime(1000);
  TimerForMarkAttendance.setTimer(30, dispatch);
  jest.advanceTimersByTime(5000);
  expect(published()).toEqual([30, 0]);
});
