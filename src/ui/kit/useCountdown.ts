import { useEffect, useEffectEvent, useState } from 'react';

/** Counts the seconds down to 0, and calls `onEnd` a second later. */
export function useCountdown(seconds: number, onEnd: () => void): number {
  const [left, setLeft] = useState(seconds);
  const tick = useEffectEvent(() => (left > 0 ? setLeft(left - 1) : onEnd()));
  useEffect(() => {
    const ticking = setTimeout(() => tick(), 1000);
    return () => clearTimeout(ticking);
  }, [left]);
  return left;
}
