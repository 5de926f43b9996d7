import { useSyncExternalStore } from 'react';
import { appControl } from '@/platform/app';
import type { Unsubscribe } from '@/platform/types';
import type { Day } from '@/store/types';
import { dayjs, today } from '.';

/** Tells at midnight, and whenever the app comes back: a phone stops all timers in the background. */
function watchDay(tell: () => void): Unsubscribe {
  let midnight: ReturnType<typeof setTimeout>;
  const wait = () => {
    midnight = setTimeout(() => {
      tell();
      wait();
    }, dayjs().add(1, 'day').startOf('day').diff(dayjs()));
  };
  wait();
  const stopListening = appControl.onStateChange(tell);
  return () => {
    clearTimeout(midnight);
    stopListening();
  };
}

/** Today's date. A page that stays open over midnight is drawn again with the new one. */
export const useToday = (): Day => useSyncExternalStore(watchDay, today);
