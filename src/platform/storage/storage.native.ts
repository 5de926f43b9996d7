import AsyncStorage from '@react-native-async-storage/async-storage';
import { createQueue } from '../queue';
import { itemOf } from './items';
import { seal, unseal } from './seal';
import type { KeyValueStore, LegacyStore } from './types';

const prefix = 'app:';

// Writes in order: sealing takes time, and a later write of the same key could otherwise end first.
const inOrder = createQueue();

const isOwn = (key: string) => key.startsWith(prefix);

const removeOwn = (keys: readonly string[]) => AsyncStorage.multiRemove(keys.map((key) => prefix + key));

export const keyValueStore: KeyValueStore = {
  getItem: (key) =>
    inOrder(async () => {
      const value = await AsyncStorage.getItem(prefix + key);
      return value !== null && itemOf(key).isSealed ? unseal(value) : value;
    }),
  setItem: (key, value) =>
    inOrder(async () => AsyncStorage.setItem(prefix + key, itemOf(key).isSealed ? await seal(value) : value)),
  removeItem: (key) => inOrder(() => removeOwn([key])),
  multiRemove: (keys) => inOrder(() => removeOwn(keys)),
  forget: (...lifetimes) =>
    inOrder(async () => {
      const keys = (await AsyncStorage.getAllKeys()).filter(isOwn).map((key) => key.slice(prefix.length));
      await removeOwn(keys.filter((key) => lifetimes.includes(itemOf(key).until)));
    }),
  onChangedElsewhere: () => () => undefined,
};

/** Older versions kept their values in the same place without a prefix, unsealed. */
export const legacyStore: LegacyStore = {
  getItem: (key) => AsyncStorage.getItem(key),
  getAllKeys: async () => (await AsyncStorage.getAllKeys()).filter((key) => !isOwn(key)),
  removeAll: (keys) => AsyncStorage.multiRemove([...keys]),
};
