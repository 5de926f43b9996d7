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
