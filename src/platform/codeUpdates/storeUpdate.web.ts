import type { StoreUpdate } from './types';

/** The browser version comes from no store. */
export const storeUpdate: StoreUpdate = { checkUpdate: () => undefined };
