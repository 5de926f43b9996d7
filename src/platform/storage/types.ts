import type { Unsubscribe } from '../types';
import type { Lifetime, StoredKey } from './items';

/** Texts by key: `items.ts` names them all. Some are kept sealed where the device has a safe place for keys. */
export interface KeyValueStore {
  getItem(key: StoredKey): Promise<string | null>;
  setItem(key: StoredKey, value: string): Promise<void>;
  removeItem(key: StoredKey): Promise<void>;
  multiRemove(keys: readonly StoredKey[]): Promise<void>;
  /** Removes whatever stays only so long. */
  forget(...lifetimes: readonly Lifetime[]): Promise<void>;
  /** Keys that another tab of the app has written or removed. A phone has no tabs. */
  onChangedElsewhere(listener: (key: string) => void): Unsubscribe;
}

/** What an older version of the app left behind: read once, then emptied. */
export interface LegacyStore {
  getItem(key: string): Promise<string | null>;
  getAllKeys(): Promise<string[]>;
  removeAll(keys: readonly string[]): Promise<void>;
}
