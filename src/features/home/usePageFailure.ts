import { useCallback, useState } from 'react';

/** Whether the home web app couldn't be loaded, until the network comes or goes. */
export function usePageFailure(isOffline: boolean) {
  const [last, setLast] = useState({ isOffline, hasFailed: false });
  if (last.isOffline !== isOffline) setLast({ isOffline, hasFailed: false });
  const notePageFailure = useCallback(() => setLast((state) => ({ ...state, hasFailed: true })), []);
  return [last.hasFailed, notePageFailure] as const;
}
