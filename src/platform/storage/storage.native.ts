import AsyncStorage from '@react-native-async-storage/async-storage';
import { createQueue } from '../queue';
import { seal, unseal } from './seal';
import type { KeyValueStore, LegacyStore } from './types';

const prefix = 'app:';
const sealedKeys = new Set([
  'access_token',
  'refresh_token',
  'code_verifier',
  'state',
  'user_data',
  'userData',
  'userInfoData',
  'zendesk_tickets',
  'zendesk_requesters',
  'log_decisions',
]);

// Sealing takes a moment: without the queue a later write of the same key could land first.
const inOrder = createQueue();

const isOwn = (key: string) => key.startsWith(prefix);

const removeOwn = (keys: readonly string[]) => AsyncStorage.multiRemove(keys.map((key) => prefix + key));

export const keyValueStore: KeyValueStore = {
  getItem: (key) =>
    inOrder(async () => {
      const value = await AsyncStorage.getItem(prefix + key);
      return value !== null && sealedKeys.has(key) ? unseal(value) : value;
    }),
  setItem: (key, value) =>
    inOrder(async () => AsyncStorage.setItem(prefix + key, sealedKeys.has(key) ? await seal(value) : value)),
  removeItem: (key) => inOrder(() => removeOwn([key])),
  multiRemove: (keys) => inOrder(() => removeOwn(keys)),
  clear: () => inOrder(async () => AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter(isOwn))),
  onChangedElsewhere: () => () => undefined,
};

/** Older versions kept their values in the same place without a prefix, unsealed. */
export const legacyStore: LegacyStore = {
  getItem: (key) => AsyncStorage.getItem(key),
  getAllKeys: async () => (await AsyncStorage.getAllKeys()).filter((key) => !isOwn(key)),
  removeAll: (keys) => AsyncStorage.multiRemove([...keys]),
};
