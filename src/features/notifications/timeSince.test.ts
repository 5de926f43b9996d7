/*
 * Checks timeSince on both sides of each unit's threshold, such as 3599 seconds for "59m" and 3600
 * for "1h".
 */
import { timeSince } from './timeSince';

const ago = (seconds: number) => new Date(Date.now() - seconds * 1000).toISOString();

test.each([
  [59, 'now'],
  [60, '1m'],
  [3599, '59m'],
  [3600, '1h'],
  [86399, '23h'],
  [86400, '1d'],
  [-90, 'now'],
])('%i seconds ago is "%s"', (seconds, text) => {
  // Stops the clock, so that ago and timeSince reckon from the same moment.
  jest.useFakeTimers();
  expect(timeSince(ago(seconds))).toBe(text);
});

test('an unreadable time is now', () => expect(timeSince('yesterday')).toBe('now'));
