import { useEffect, useEffectEvent } from 'react';
import { appControl } from '@/platform/app';
import { onCaptureRefused } from '@/services/offline';
import { readOpenSession } from '../marking/openSession';

/**
 * Tells when the shift on show runs no more: the service has refused its stored start, or nobody ended it in time. Its
 * end would pass for the start of another one.
 */
export function useLostShift(isShown: boolean, onLost: (isRefused: boolean) => void): void {
  const check = useEffectEvent(async (isRefused: boolean) => {
    if (isShown && !(await readOpenSession())) onLost(isRefused);
  });
  useEffect(() => {
    const ends = [
      onCaptureRefused(() => check(true)),
      appControl.onStateChange((state) => {
        if (state === 'active') void check(false);
      }),
    ];
    return () => ends.forEach((end) => end());
  }, []);
}
