import { useEffect, useEffectEvent } from 'react';

/** In milliseconds. */
const wayCheck = 15_000;

/**
 * Looks again and again while the page tells the person to go to the site: they may arrive with it open, perhaps at another
 * site than the proposed one.
 */
export function useWayCheck(isAway: boolean, look: () => unknown): void {
  const onWay = useEffectEvent(look);
  useEffect(() => {
    if (!isAway) return;
    const timer = setInterval(() => void onWay(), wayCheck);
    return () => clearInterval(timer);
  }, [isAway]);
}
