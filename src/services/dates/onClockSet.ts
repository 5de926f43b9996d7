import type { Unsubscribe } from '@/platform/types';

/** In milliseconds. */
const pause = 15_000;
const smallestChange = 60_000;

/** How far the clock is ahead of the time that only runs on. */
const lead = () => Date.now() - performance.now();

/** Tells when the phone's clock is set while the app is open, by the person or by itself. A long sleep may count too. */
export function onClockSet(tell: () => void): Unsubscribe {
  let last = lead();
  const timer = setInterval(() => {
    if (Math.abs(lead() - last) < smallestChange) return;
    last = lead();
    tell();
  }, pause);
  return () => clearInterval(timer);
}
