import { useCallback, useEffect } from 'react';
import { appControl } from '@/platform/app';
import { useReplace } from '@/services/navigation';
import { takeArrival } from './headStart';
import { onChange } from '@/services/changes';
import { readOpenShift } from '../marking/shift';

/**
 * Leads to the entry when a shift may run, which a marking would end: the screen was opened past the entry, by a reload or
 * the back key, or it turns out later that one runs. Gives the check before a marking, which tells
 * whether the person stays.
 */
export function useWayToShift(isForOneself: boolean): () => Promise<boolean> {
  const replace = useReplace();
  const staysHere = useCallback(async () => {
    const running = isForOneself && (await readOpenShift());
    if (running) replace('TransitionScreen');
    return !running;
  }, [isForOneself, replace]);

  useEffect(() => {
    if (!takeArrival()) replace('TransitionScreen');
  }, [replace]);
  useEffect(() => {
    const ends = [
      onChange('runningShift', staysHere),
      appControl.onStateChange((state) => void (state === 'active' && staysHere())),
    ];
    return () => ends.forEach((end) => end());
  }, [staysHere]);
  return staysHere;
}
