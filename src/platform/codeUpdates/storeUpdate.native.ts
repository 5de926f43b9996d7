import { startUpdate } from 'expo-in-app-updates';
import { warn } from '../warn';
import type { StoreUpdate } from './types';

export const storeUpdate: StoreUpdate = {
  checkUpdate() {
    if (__DEV__) return;
    // Takes the full-screen kind of update: the other kind restarts the app by itself, maybe during a capture.
    startUpdate(true).catch((error) => warn('The store could not be asked', error));
  },
};
