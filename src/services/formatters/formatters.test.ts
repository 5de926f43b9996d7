/*
 * Tables of inputs and expected texts for the number, duration, date and cutting helpers,
 * including missing and negative values. The helpers are called directly, with nothing mocked.
 */
import {
  convertNumberToEnglish,
  convertSecondToHourAndMinutes,
  convertSecondToHourAndMinutesAndSeconds,
  currencyFormat,
  cut,
  formatNumber,
  getWeekDates,
} from '.';

// Anything below a thousand is taken off first, so 999 leaves an empty text. The count of crores
// is itself written in units: 1,500 crore recurses with 1500 and gives "1 Thousand 500", then
// "Crore".
it.each([
  [0, 'zero'],
  [999, ''],
  [1_000, '1 Thousand'],
  [2_50_000, '2 Lakh 50 Thousand'],
  [12_34_567, '12 Lakh 34 Thousand'],
  [100_00_00_000, '100 Crore'],
  [150_00_00_000, '150 Crore'],
  [999_50_00_000, '999 Crore 50 Lakh'],
  [2_000_00_00_000, '2 Thousand Crore'],
  [1_500_00_00_000, '1 Thousand 500 Crore'],
  [-5_00_000, 'negative 5 Lakh'],
  [undefined, ''],
  [NaN, ''],
])('writes %s as "%s"', (amount, text) => expect(convertNumberToEnglish(amount)).toBe(text));

// 1.005 is shifted as text to `1.005e2`, which is 100.5, rounds to 101 and gives 1.01.
it.each([
  [1234.5, '1,234.5'],
  [12_34_567.891, '12,34,567.89'],
  [1.005, '1.01'],
  [-12_34_567, '-12,34,567'],
  [0.1 + 0.2 - 0.3, '0'],
  [undefined, undefined],
])('groups %s as %s', (amount, text) => expect(currencyFormat(amount)).toBe(text));

it.each([
  [3, 3],
  [2.5, '2.50'],
  [undefined, undefined],
])('counts %s as %s', (count, text) => expect(formatNumber(count)).toBe(text));

// Hours run on past a day while the clock wraps: 26 hours give "26h" but 02:00:00. Likewise -60 is
// raised to 0 for the hours, but puts the clock a minute before midnight.
it.each([
  [3725, '01h 02m', '01 H', '01:02:05'],
  [59, '00h 00m', '00 H', '00:00:59'],
  [26 * 3600, '26h 00m', '26 H', '02:00:00'],
  [-60, '00h 00m', '00 H', '23:59:00'],
  [undefined, '', '', ''],
])('writes %s seconds', (seconds, minutes, hours, clock) => {
  expect(convertSecondToHourAndMinutes({ seconds, showMinutes: true })).toBe(minutes);
  expect(convertSecondToHourAndMinutes({ seconds })).toBe(hours);
  expect(convertSecondToHourAndMinutesAndSeconds(seconds)).toBe(clock);
});

it('counts a week back over a leap day', () => {
  expect(getWeekDates('2024-03-03')).toEqual([
    '2024-03-03',
    '2024-03-02',
    '2024-03-01',
    '2024-02-29',
    '2024-02-28',
    '2024-02-27',
    '2024-02-26',
  ]);
});

// At 29 characters, 26 are kept and two dots added, which makes exactly 28.
it('only what is longer than its place is cut', () =>
  expect(['a'.repeat(28), 'a'.repeat(29)].map((text) => cut(text, 28))).toEqual(['a'.repeat(28), `${'a'.repeat(26)}..`]));
