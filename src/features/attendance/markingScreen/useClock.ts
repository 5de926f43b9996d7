import { useEffect, useState } from 'react';
import { appControl } from '@/platform/app';
import { clockSetting } from '@/platform/clockSetting';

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

/** Whether the phone keeps its own time, asked again when the person comes back from its settings. */
export function useIsAutoTimeEnabled(): boolean {
  const [isAutomatic, setIsAutomatic] = useState(true);
  useEffect(() => {
    const ask = () => void clockSetting.isAutomatic().then(setIsAutomatic);
    ask();
    return appControl.onStateChange((state) => {
      if (state === 'active') ask();
    });
  }, []);
  return isAutomatic;
}
