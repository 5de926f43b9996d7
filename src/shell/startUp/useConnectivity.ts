/*
 * Turns network reports into React state for two hooks. One tells whether reachability has been
 * learned at all, the other whether the device is online, and in production the latter checks the
 * minimum version at each online report.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { connectivity } from '@/platform/connectivity';
import { config } from '@/platform/config';
import { checkMandatoryVersion } from './mandatoryVersion';

let isKnown = false;

/** False until the first report. Before that nobody knows whether there is a network. */
export const useIsConnectionKnown = () =>
  useSyncExternalStore(
    (listener) =>
      connectivity.subscribe((report) => {
        // Shared by all users of the hook and never set back, so a later null leaves it true.
        isKnown ||= report.isInternetReachable !== null;
        listener();
      }),
    () => isKnown,
  );

export function useConnectivity() {
  const [isConnected, changeIsConnected] = useState(false);
  useEffect(
    () =>
      connectivity.subscribe((report) => {
        // An unknown reachability, null, counts as offline.
        const isOnline = report.isConnected && report.isInternetReachable === true;
        changeIsConnected(isOnline);
        if (isOnline && config.ENV === 'PROD') void checkMandatoryVersion();
      }),
    [],
  );
  return { isConnected, changeIsConnected };
}
