/*
 * Tests ages and expiry on both sides of their boundaries, with the clock held at 15 April 2027.
 */
import { calculateAge, isExpiringSoon } from './texts';

// Months count from 0 here, so 3 is April.
beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 3, 15) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2017-04-16', '9'],
  ['2017-04-15', '10'],
  ['2026-12-01', '0'],
  ['unknown', '--'],
  [undefined, '--'],
])('born on %s is %s years old', (dob, age) => expect(calculateAge(dob)).toBe(age));

// A month before 16 May is 16 April, still ahead; a month before 14 May is 14 April, already past.
test.each([
  ['2027-05-16', false],
  ['2027-05-14', true],
  ['2027-01-01', true],
  [undefined, false],
])('a plan until %s expires soon: %s', (date, isSoon) => expect(isExpiringSoon(date)).toBe(isSoon));
