/*
 * Runs the hook on a fake clock, from ten seconds before a local midnight at +05:30.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appControl } from '@/platform/app';
import { useToday } from './useToday';

afterEach(() => jest.useRealTimers());

test('the day changes at each midnight, and at the way back to an app that has slept over it', () => {
  jest.useFakeTimers({ now: new Date('2027-02-12T23:59:50+05:30') });
  const onStateChange = jest.spyOn(appControl, 'onStateChange');
  const { result, unmount } = renderHook(useToday);
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  expect(result.current).toBe('2027-02-12');
  wait(10_000);
  expect(result.current).toBe('2027-02-13');
  // A full day later the second midnight is reached, which shows that the timer sets itself again.
  wait(24 * 3600_000);
  expect(result.current).toBe('2027-02-14');

  // Moves the clock without firing timers, as on a sleeping phone.
  jest.setSystemTime(new Date('2027-02-20T06:00:00+05:30'));
  act(() => onStateChange.mock.calls[0][0]('active'));
  expect(result.current).toBe('2027-02-20');
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
