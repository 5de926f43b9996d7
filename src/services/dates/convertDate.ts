import { setKeyTranslate, type TranslationKey } from '@/languages';
import type { AnyDate } from '@/store/types';
import { readDate } from '.';
import { twoDigits } from '../formatters/twoDigits';

/** By the date library's English short name. A language with short names of its own shows those. */
const monthKeys: Partial<Record<string, TranslationKey>> = {
  Jan: 'fendra_app.calendar.january',
  Feb: 'fendra_app.calendar.february',
  Mar: 'fendra_app.calendar.march',
  Apr: 'fendra_app.calendar.april',
  May: 'fendra_app.calendar.may',
  Jun: 'fendra_app.calendar.june',
  Jul: 'fendra_app.calendar.july',
  Aug: 'fendra_app.calendar.august',
  Sep: 'fendra_app.calendar.september',
  Oct: 'fendra_app.calendar.october',
  Nov: 'fendra_app.calendar.november',
  Dec: 'fendra_app.calendar.december',
};

function translateMonthLabel(shortName: string) {
  const key = monthKeys[shortName];
  return key ? setKeyTranslate(key).slice(0, 3) : shortName;
}

/** The English ending of a day of the month. */
export function suffixOf(day: number) {
  if (day >= 4 && day <= 20) return 'th';
  return ['th', 'st', 'nd', 'rd'][day % 10] ?? 'th';
}

/** A date as people say it, such as "12th May 24"; "" for none. */
export function convertDate(text?: AnyDate | null): string {
  const date = readDate(text);
  if (!date) return '';
  const year = twoDigits(date.year() % 100);
  return `${date.date()}${suffixOf(date.date())} ${translateMonthLabel(date.format('MMM'))} ${year}`;
}
