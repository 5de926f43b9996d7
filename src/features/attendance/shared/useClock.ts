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
 * Whether the phone keeps its own time, asked again with each load and when the person comes back from the settings. A
 * browser can't tell: there the service's word on the clock counts.
 */
export function useIsAutoTimeEnabled(isLoading: boolean): boolean {
  const [isAutomatic, setIsAutomatic] = useState(true);
  const isAccepted = useAppSelector(({ user }) => user.validTimeData.isValid !== false);
  useEffect(() => {
    const ask = () => void clockSetting.isAutomatic().then(setIsAutomatic);
    ask();
    return appControl.onStateChange((state) => {
      if (state === 'active') ask();
    });
  }, [isLoading]);
  return isAutomatic && isAccepted;
}
