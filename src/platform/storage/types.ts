import type { Unsubscribe } from '../types';

/** Texts by key. Secrets and personal records are kept sealed where the device has a safe place for keys. */
export interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  multiRemove(keys: readonly string[]): Promise<void>;
  clear(): Promise<void>;
  /** Keys that another tab of the app has written or removed. A phone has no tabs. */
  onChangedElsewhere(listener: (key: string) => void): Unsubscribe;
}

/** What an older version of the app left behind: read once, then emptied. */
export interface LegacyStore {
  getItem(key: string): Promise<string | null>;
  getAllKeys(): Promise<string[]>;
  removeAll(keys: readonly string[]): Promise<void>;
}
