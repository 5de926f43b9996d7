/*
 * Checks the rounding and limits of the percentage, and the turning of UTC text into clock time.
 */
import { getHoursMinsAMPM, getPercentageEndShift } from './shiftProgress';

const minute = 60_000;

// 26.4 of 480 minutes are 5.5%, rounded to 6%; 540 minutes would give 113% and stop at 100%.
test.each([
  [240 * minute, { hours: 8, minutes: 0 }, '50%'],
  [26.4 * minute, { hours: 8, minutes: 0 }, '6%'],
  [10 * minute, { hours: 8 }, '5%'],
  [540 * minute, { hours: 8, minutes: 0 }, '100%'],
  [0, { hours: 0, minutes: 0 }, '5%'],
  [minute, { hours: 0, minutes: 0 }, '100%'],
  [minute, {}, '5%'],
])('after %d ms of %j the shift is at %s', (elapsed, pValue, text) => {
  expect(getPercentageEndShift(elapsed, pValue)).toBe(text);
});

test.each([
  ['2027-01-01 15:45:00', '9:15 PM'],
  ['2027-01-01 18:45:00', '12:15 AM'],
])('%s in UTC is %s here', (time, text) => {
  expect(getHoursMinsAMPM(time)).toBe(text);
});
