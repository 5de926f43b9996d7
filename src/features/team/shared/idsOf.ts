/*
 * Gives the uuids in a new array, which callers may sort freely.
 */
import type { TagRecord } from '@/store/types';

export const idsOf = (tags: readonly TagRecord[]) => tags.map(({ uuid }) => uuid);
