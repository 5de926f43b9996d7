import { useEffect } from 'react';
import { useReplace } from '@/services/navigation';
import { isCameraOpen } from '../marking/camera';
import { readOpenShift } from '../marking/shift';
import { useServiceLogs, useShiftCheck } from '../shared/useShiftCheck';
import { takeArrival } from './headStart';

/**
 * Leads to the entry when a shift may run, which a marking would end: the screen was opened past the entry, by a reload or
 * the back key, or it turns out later that one runs. Gives the check before a marking, which tells whether the
 * person stays.
 */
export function useWayToShift(isForOneself: boolean): () => Promise<boolean> {
  const replace = useReplace();
  useServiceLogs(isForOneself);
  async function staysHere() {
    const running = isForOneself && (await readOpenShift());
    if (running) replace('TransitionScreen');
    return !running;
  }

  useEffect(() => {
    if (!takeArrival()) replace('TransitionScreen');
  }, [replace]);
  useShiftCheck(() => isCameraOpen.get() || staysHere());
  return staysHere;
}
