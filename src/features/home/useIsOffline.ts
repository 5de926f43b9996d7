import { useEffect, useState } from 'react';
import { connectivity } from '@/platform/connectivity';

/** False until the first report, for which the home page doesn't wait. */
export function useIsOffline(): boolean {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(
    () =>
      connectivity.subscribe(({ isConnected, isInternetReachable }) =>
        setIsOffline(!isConnected || isInternetReachable === false),
      ),
    [],
  );
  return isOffline;
}
