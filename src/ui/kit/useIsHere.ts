import { useEffect, useRef } from 'react';

/** Tells whether the screen is still there, also once it isn't. */
export function useIsHere(): () => boolean {
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);
  return () => isHere.current;
}
