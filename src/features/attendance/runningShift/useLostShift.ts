import { useEffect, useEffectEvent } from 'react';
import { appControl } from '@/platform/app';
import { onCaptureRefused } from '@/services/offline';
import { readOpenSession } from '../marking/openSession';

/**
 * Tells when the shift on show runs no more: the service has refused its stored start, or nobody ended it in time. Its
 * end would pass for the start of another one. Gives the same check for the press that ends it.
 */
export function useLostShift(isShown: boolean, onLost: (isRefused: boolean) => void): () => Promise<boolean> {
  async function isLost(isRefused = false) {
    if (!isShown || (await readOpenSession())) return false;
    onLost(isRefused);
    return true;
  }
  const check = useEffectEvent(isLost);
  useEffect(() => {
    const ends = [
      onCaptureRefused(async () => void (await check(true))),
      appControl.onStateChange((state) => {
        if (state === 'active') void check();
      }),
    ];
    return () => ends.forEach((end) => end());
  }, []);
  return () => isLost().catch(() => false);
}
