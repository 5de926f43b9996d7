import type { TranslationKey } from './keys';

/** By weekday number, 0 for Sunday. */
export const weekdayKeys: readonly TranslationKey[] = [
  'fendra_app.calendar.sunday',
  'fendra_app.calendar.monday',
  'fendra_app.calendar.tuesday',
  'fendra_app.calendar.wednesday',
  'fendra_app.calendar.thursday',
  'fendra_app.calendar.friday',
  'fendra_app.calendar.saturday',
];

/** By month number, 0 for January. */
export const monthKeys: readonly TranslationKey[] = [
  'fendra_app.calendar.january',
  'fendra_app.calendar.february',
  'fendra_app.calendar.march',
  'fendra_app.calendar.april',
  'fendra_app.calendar.may',
  'fendra_app.calendar.june',
  'fendra_app.calendar.july',
  'fendra_app.calendar.august',
  'fendra_app.calendar.september',
  'fendra_app.calendar.october',
  'fendra_app.calendar.november',
  'fendra_app.calendar.december',
];
