import { startUpdate } from 'expo-in-app-updates';
import type { StoreUpdate } from './types';

export const storeUpdate: StoreUpdate = {
  checkUpdate() {
    if (__DEV__) return;
    // The full-screen kind: the other one restarts the app by itself, maybe in the middle of a capture.
    startUpdate(true).catch((error: Error) => console.warn('The store could not be asked', error.message));
  },
};
