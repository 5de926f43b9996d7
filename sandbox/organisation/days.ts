/** Days and clock times of the demo organisation are those of the process, which follows the first person to sign in. */
const zoneAt = (time: number) => -new Date(time).getTimezoneOffset() * 60_000;
const dayLength = 24 * 3600_000;

export type Day = string;

export const minutes = (count: number) => count * 60_000;
export const hours = (count: number) => count * 3600_000;

export const dayOf = (time: number): Day => new Date(time + zoneAt(time)).toISOString().slice(0, 10);
export const addDays = (day: Day, count: number): Day =>
  new Date(Date.parse(day) + count * dayLength).toISOString().slice(0, 10);
export const daysBetween = (first: Day, last: Day) => Math.round((Date.parse(last) - Date.parse(first)) / dayLength);
export const weekday = (day: Day) =>
  new Date(Date.parse(day)).toLocaleDateString('en-GB', { weekday: 'long', timeZone: 'UTC' });

/** Every day from the first to the last, both included. */
export const eachDay = (first: Day, last: Day): Day[] =>
  Array.from({ length: Math.max(0, daysBetween(first, last) + 1) }, (_, index) => addDays(first, index));

/** The moment of a clock time on a day; 24 hours and more lie on the next one. */
export const timeOn = (day: Day, hour: number, minute = 0) =>
  new Date(`${day}T00:00`).setMinutes(hour * 60 + minute);

export const utcText = (time: number) => new Date(time).toISOString().slice(0, 19).replace('T', ' ');
export const dateRecord = (time: number) => ({ $date: new Date(time).toISOString().replace('.000Z', 'Z') });

/** Reads "YYYY-MM-DD HH:mm:ss" as UTC, and a full ISO text as it stands; NaN for anything else. */
export const parseUtc = (text: string) =>
  Date.parse(/^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/.test(text) ? `${text.replace(' ', 'T')}Z` : text);
