/*
 * Pins down where the financial year turns over in April, what the list of ten years holds, and
 * which suffix a day number takes.
 */
import { getSubText } from './declaration/getSubText';
import { getCurrentFinancialYear, getLast10FinancialYears } from './financialYears';

test.each([
  ['2025-01-01', '2024-2025', 1],
  ['2025-03-31', '2024-2025', 1],
  ['2025-04-01', '2025-2026', 0],
])('on %s the year %s is the current one, and the list begins with the one of this calendar year', (day, year, place) => {
  // Without a "Z" the noon is local time, so the calendar day is the same in every time zone.
  const today = new Date(`${day}T12:00:00`);
  const years = getLast10FinancialYears(today).map(({ value }) => value);
  expect(getCurrentFinancialYear(today).value).toBe(year);
  // In January 2025 the list already begins with 2025-2026, so the current year stands second, at
  // 1.
  expect([years.length, years[0], years[9], years.indexOf(year)]).toEqual([10, '2025-2026', '2016-2017', place]);
});

test('a day of UTC has its suffix, wherever the phone is', () => {
  const suffixes = [1, 2, 3, 4, 11, 12, 13, 20, 21, 22, 23, 30].map((day) => getSubText(`2025-03-${String(day).padStart(2, '0')}`));
  expect(suffixes).toEqual(['st', 'nd', 'rd', 'th', 'th', 'th', 'th', 'th', 'st', 'nd', 'rd', 'th']);
  expect(getSubText('2025-03-31T20:00:00Z')).toBe('st');
});
