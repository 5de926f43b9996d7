/*
 * Passes orientation requests straight to the phone's screen lock, where allowing all means
 * lifting it.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import type { Orientation } from './types';

export const orientation: Orientation = {
  allowAll: unlockAsync,
  async lockPortrait() {
    await unlockAsync();
    await lockAsync(OrientationLock.PORTRAIT_UP);
  },
};
