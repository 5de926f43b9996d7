/*
 * Keeps items as plain text in the browser's storage under a common prefix. Each item's entry
 * decides which of the two storages holds it and when forget removes it.
 */
import { itemOf } from './items';
import type { KeyValueStore, LegacyStore } from './types';

const prefix = 'app:';

const placeOf = (key: string) => (itemOf(key).isOfTab ? sessionStorage : localStorage);

const removeAll = (keys: readonly string[]) => keys.forEach((key) => placeOf(key).removeItem(prefix + key));

/**
 * Looks in both storages, since the items of a single tab lie apart from the rest.
 */
const ownKeys = () =>
  [...Object.keys(localStorage), ...Object.keys(sessionStorage)]
    .filter((key) => key.startsWith(prefix))
    .map((key) => key.slice(prefix.length));

/** A browser has no safe place for a key, so nothing is sealed here. */
export const keyValueStore: KeyValueStore = {
  getItem: async (key) => placeOf(key).getItem(prefix + key),
  // Being async, it turns an error such as a full storage into a rejected promise.
  setItem: async (key, value) => placeOf(key).setItem(prefix + key, value),
  removeItem: async (key) => removeAll([key]),
  multiRemove: async (keys) => removeAll(keys),
  forget: async (...lifetimes) => removeAll(ownKeys().filter((key) => lifetimes.includes(itemOf(key).until))),
  onChangedElsewhere(listener) {
    // The key is null when a whole storage was cleared, and then nobody is told. Otherwise
    // "app:mode" is passed on as "mode".
    const tell = ({ key }: StorageEvent) => key?.startsWith(prefix) && listener(key.slice(prefix.length));
    window.addEventListener('storage', tell);
    return () => window.removeEventListener('storage', tell);
  },
};

/** There was no browser version before this one. */
export const legacyStore: LegacyStore = {
  getItem: async () => null,
  getAllKeys: async () => [],
  removeAll: async () => undefined,
};
