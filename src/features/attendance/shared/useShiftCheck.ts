import { useContext, useEffect, useEffectEvent } from 'react';
import { appControl } from '@/platform/app';
import { onChange } from '@/services/changes';
import { onClockSet } from '@/services/dates/onClockSet';
import { DeviceContext } from '@/session';
import { askLogs } from '../marking/serviceLogs';

/** Looks again which shift runs, whenever that may have changed: a page that stays open must not go by what it once found. */
export function useShiftCheck(check: () => unknown): void {
  const onCheck = useEffectEvent(check);
  useEffect(() => {
    /** A supervisor may have marked the person; and by a wrong clock, the shift may have seemed to be over. */
    const askAnew = () => {
      onCheck();
      void askLogs();
    };
    const ends = [
      onChange('runningShift', () => onCheck()),
      appControl.onStateChange((state) => state === 'active' && askAnew()),
      onClockSet(askAnew),
    ];
    return () => ends.forEach((end) => end());
  }, []);
}

/** In milliseconds. */
const askAgainAfter = 30_000;

/** Brings the phone's record of the shift up to date once the service can be heard. */
export function useServiceLogs(isNeeded: boolean): void {
  const { isConnected } = useContext(DeviceContext);
  useEffect(() => {
    if (!isConnected || !isNeeded) return;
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
  }, [isConnected, isNeeded]);
}
