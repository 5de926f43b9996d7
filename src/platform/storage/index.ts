export { keyValueStore, legacyStore } from './storage';
export type { Lifetime, StoredKey } from './items';
export type { KeyValueStore } from './types';
