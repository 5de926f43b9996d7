import { useEffect, useRef, useState } from 'react';

const pause = 500;

/** Runs something once typing pauses, with the last text. `drop` lets a waiting call go. */
export function usePause(run: (text: string) => void) {
  const [isWaiting, setIsWaiting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  const drop = () => {
    clearTimeout(timer.current);
    setIsWaiting(false);
  };
  return {
    isWaiting,
    drop,
    runSoon(text: string) {
      clearTimeout(timer.current);
      setIsWaiting(true);
      timer.current = setTimeout(() => {
        setIsWaiting(false);
        latest.current(text);
      }, pause);
    },
  };
}
