/*
 * Both calls resolve at once and leave the page's orientation alone.
 */
import type { Orientation } from './types';

export const orientation: Orientation = { allowAll: async () => undefined, lockPortrait: async () => undefined };
