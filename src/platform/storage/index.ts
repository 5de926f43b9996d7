export { keyValueStore, legacyStore } from './storage';
export type { KeyValueStore, LegacyStore } from './types';
