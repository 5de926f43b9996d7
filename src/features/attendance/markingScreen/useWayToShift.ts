import { useCallback, useContext, useEffect } from 'react';
import { appControl } from '@/platform/app';
import { onChange } from '@/services/changes';
import { useReplace } from '@/services/navigation';
import { DeviceContext } from '@/session';
import { takeArrival } from './headStart';
import { isCameraOpen } from '../marking/camera';
import { askLogs } from '../marking/serviceLogs';
import { readOpenShift } from '../marking/shift';

/** In milliseconds. */
const askAgainAfter = 30_000;

/** Brings the phone's record of the shift up to date once the service can be heard. */
function useServiceLogs(isForOneself: boolean): void {
  const { isConnected } = useContext(DeviceContext);
  useEffect(() => {
    if (!isConnected || !isForOneself) return;
    let timer: ReturnType<typeof setTimeout>;
    let isLeft = false;
    const ask = async () => {
      const answer = await askLogs();
      if (answer === undefined && !isLeft) timer = setTimeout(ask, askAgainAfter);
    };
    void ask();
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [isConnected, isForOneself]);
}

/**
 * Leads to the entry when a shift may run, which a marking would end: the screen was opened past the entry, by a reload or
 * the back key, or it turns out later that one runs. Gives the check before a marking, which tells
 * whether the person stays.
 */
export function useWayToShift(isForOneself: boolean): () => Promise<boolean> {
  const replace = useReplace();
  useServiceLogs(isForOneself);
  const staysHere = useCallback(async () => {
    const running = isForOneself && (await readOpenShift());
    if (running) replace('TransitionScreen');
    return !running;
  }, [isForOneself, replace]);

  useEffect(() => {
    if (!takeArrival()) replace('TransitionScreen');
  }, [replace]);
  useEffect(() => {
    const check = () => void (isCameraOpen() || staysHere());
    const ends = [onChange('runningShift', check), appControl.onStateChange((state) => state === 'active' && check())];
    return () => ends.forEach((end) => end());
  }, [staysHere]);
  return staysHere;
}
