import type { UtcText } from '@/store/types';

/** Both stored forms are read: milliseconds in decimal, and UTC text "YYYY-MM-DD HH:mm:ss". */
const toDate = (stored: string) =>
  new Date(/^\d+$/.test(stored) ? Number(stored) : `${stored.trim().replace(' ', 'T')}Z`);

const convert = (stored: string, write: (date: Date) => string) => {
  const date = toDate(stored);
  return Number.isNaN(date.getTime()) ? stored : write(date);
};

/** The form of new rows. */
export const toMilliseconds = (stored: string): string => convert(stored, (date) => String(date.getTime()));

/** The form in which the attendance service takes times. */
export const utcTextOf = (stored: string): UtcText =>
  convert(stored, (date) => date.toISOString().slice(0, 19).replace('T', ' '));
