/*
 * Checks that dates are sent alike in every tested language and read into local time. The
 * expectations hold at +05:30, where 20:00 UTC is 01:30 on the next day, here even in the next
 * year.
 */
import { setBaseLocale } from '@/languages';
import { dayjs, readDate, toDay, toUtcText } from '.';

const earlyMorning = new Date('2026-12-31T20:00:00Z');

it.each(['en_IN', 'ar_AE', 'mr'])('sends the same texts in %s', async (code) => {
  await setBaseLocale(code);
  expect(toDay(earlyMorning)).toBe('2027-01-01');
  expect(toUtcText(earlyMorning)).toBe('2026-12-31 20:00:00');
  expect(toUtcText(dayjs(earlyMorning))).toBe('2026-12-31 20:00:00');
  await setBaseLocale('en_IN');
});

// A day alone stays at local midnight; a time without a zone moves by five and a half hours.
it.each([
  ['2027-01-01', '2027-01-01 00:00'],
  ['2026-12-31 20:00:00', '2027-01-01 01:30'],
  ['2026-12-31T20:00:00Z', '2027-01-01 01:30'],
  [{ $date: '2026-12-31T20:00:00.000Z' }, '2027-01-01 01:30'],
  ['2027-01-01T01:30:00+05:30', '2027-01-01 01:30'],
  ['', undefined],
  [null, undefined],
  ['soon', undefined],
])('reads %j as %s here', (value, local) => {
  expect(readDate(value)?.format('YYYY-MM-DD HH:mm')).toBe(local);
});
