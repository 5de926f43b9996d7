import { checkForUpdateAsync, fetchUpdateAsync, isEnabled } from 'expo-updates';
import { AppState } from 'react-native';
import { warn } from '../warn';
import type { CodeUpdates } from './types';

let isRunning = false;

/** Fetches newer code, which is used from the next start on. After a failure the present code stays in use. */
async function fetchNewest() {
  if (isRunning) return;
  isRunning = true;
  try {
    if ((await checkForUpdateAsync()).isAvailable) await fetchUpdateAsync();
  } catch (error) {
    warn('No newer code could be fetched', error);
  } finally {
    isRunning = false;
  }
}

export const codeUpdates: CodeUpdates = {
  synchronise() {
    if (!isEnabled || __DEV__) return;
    fetchNewest();
    AppState.addEventListener('change', (state) => state === 'active' && fetchNewest());
  },
};
