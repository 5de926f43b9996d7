/*
 * Each call of runSoon restarts the one timer, so of several texts that follow within the pause
 * only the last is run.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

/** Runs something with the last text once typing pauses. `drop` cancels a waiting call. */
export function usePause(run: (text: string) => void, pause = 500) {
  const [isWaiting, setIsWaiting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Renewed after every render, so a timer already started calls the newest run, and runSoon
  // needn't change with it.
  const latest = useRef(run);
  useEffect(() => {
    latest.current = run;
  });
  const drop = useCallback(() => {
    clearTimeout(timer.current);
    setIsWaiting(false);
  }, []);
  useEffect(() => () => clearTimeout(timer.current), []);
  const runSoon = useCallback((text: string) => {
    clearTimeout(timer.current);
    setIsWaiting(true);
    timer.current = setTimeout(() => {
      setIsWaiting(false);
      latest.current(text);
    }, pause);
  }, [pause]);
  return { isWaiting, runSoon, drop };
}
