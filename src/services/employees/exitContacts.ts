import type { Contact } from '@/store/types';

/** Marks the contacts and addresses that somebody has left for the time after their exit. */
export const exitSource = 'RESIGNATION_INPUT';

export const isLeftForExit = (entry: Pick<Contact, 'source'> | null) => entry?.source === exitSource;
