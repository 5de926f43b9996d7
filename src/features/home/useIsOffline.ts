import { useSyncExternalStore } from 'react';
import { connectivity } from '@/platform/connectivity';

/** False until the first report, for which the home page doesn't wait. */
export const useIsOffline = (): boolean =>
  useSyncExternalStore(connectivity.subscribe, () => connectivity.get().isInternetReachable === false);
