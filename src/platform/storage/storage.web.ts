import type { KeyValueStore, LegacyStore } from './types';

const prefix = 'app:';

const removeAll = (keys: readonly string[]) => keys.forEach((key) => localStorage.removeItem(prefix + key));

const ownKeys = () =>
  Object.keys(localStorage)
    .filter((key) => key.startsWith(prefix))
    .map((key) => key.slice(prefix.length));

/** A browser has no safe place for a key, so nothing is sealed here. */
export const keyValueStore: KeyValueStore = {
  getItem: async (key) => localStorage.getItem(prefix + key),
  setItem: async (key, value) => localStorage.setItem(prefix + key, value),
  removeItem: async (key) => removeAll([key]),
  multiRemove: async (keys) => removeAll(keys),
  clear: async () => removeAll(ownKeys()),
};

/** There was no browser version before this one. */
export const legacyStore: LegacyStore = {
  getItem: async () => null,
  getAllKeys: async () => [],
  removeAll: async () => undefined,
};
