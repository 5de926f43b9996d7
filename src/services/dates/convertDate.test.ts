/*
 * Checks how dates are said, including endings such as 11th against 21st and unreadable input. The
 * cases with a time need a local zone ahead of UTC.
 */
import { setBaseLocale } from '@/languages';
import { convertDate } from './convertDate';

it.each([
  ['2024-01-01', '1st Jan 24'],
  ['2024-05-02', '2nd May 24'],
  ['2024-05-03', '3rd May 24'],
  ['2024-05-11', '11th May 24'],
  ['2024-05-12', '12th May 24'],
  ['2024-05-13', '13th May 24'],
  ['2024-05-21', '21st May 24'],
  ['2024-05-22', '22nd May 24'],
  ['2023-09-23', '23rd Sep 23'],
  ['2005-05-30', '30th May 05'],
  ['2024-05-31', '31st May 24'],
  ['2024-05-31T20:00:00Z', '1st Jun 24'],
  [{ $date: '2024-05-31T20:00:00Z' }, '1st Jun 24'],
  ['soon', ''],
  [undefined, ''],
])('says %j as "%s"', (date, said) => expect(convertDate(date)).toBe(said));

it('takes the months of a language that shortens them itself', async () => {
  // "Agt" is no key of `monthKeys`, so it passes through untranslated.
  await setBaseLocale('id_ID');
  expect(convertDate('2024-08-05')).toBe('5th Agt 24');
  // The locale outlives the test.
  await setBaseLocale('en_IN');
});
