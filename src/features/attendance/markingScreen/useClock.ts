import { useEffect, useState } from 'react';
import { appControl } from '@/platform/app';
import { clockSetting } from '@/platform/clockSetting';
import { useAppSelector } from '@/store';

const minute = 60_000;

/** Draws the screen again with each minute, as shifts open and end with one. */
export function useEachMinute(): void {
  const [, setNow] = useState(0);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(() => {
        setNow(Date.now());
        wait();
      }, minute - (Date.now() % minute));
    };
    wait();
    return () => clearTimeout(timer);
  }, []);
}

/**
 * Whether the phone keeps its own time, asked again when the person comes back from its settings. A browser can't tell:
 * there the service's word on the clock counts, which the app asks for at the same moments.
 */
export function useIsAutoTimeEnabled(): boolean {
  const [isAutomatic, setIsAutomatic] = useState(true);
  const isAccepted = useAppSelector(({ user }) => user.validTimeData.isValid !== false);
  useEffect(() => {
    const ask = () => void clockSetting.isAutomatic().then(setIsAutomatic);
    ask();
    return appControl.onStateChange((state) => {
      if (state === 'active') ask();
    });
  }, []);
  return isAutomatic && isAccepted;
}
