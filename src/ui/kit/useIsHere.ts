import { useEffect, useRef } from 'react';

/** Gives a function that tells whether the screen is still there. It can be called after the screen has gone. */
export function useIsHere(): () => boolean {
  const isHere = useRef(true);
  useEffect(() => {
    isHere.current = true;
    return () => void (isHere.current = false);
  }, []);
  return () => isHere.current;
}
