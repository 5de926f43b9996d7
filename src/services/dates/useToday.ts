import { useSyncExternalStore } from 'react';
import { appControl } from '@/platform/app';
import type { Unsubscribe } from '@/platform/types';
import type { Day } from '@/store/types';
import { dayjs, today } from '.';

/** When the date changes before one's eyes, and when the app comes back, for which a phone stops all timers. */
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

/** The day of now, also on a page that is left open over midnight: whatever is worked out from it is drawn again. */
export const useToday = (): Day => useSyncExternalStore(watchDay, today);
