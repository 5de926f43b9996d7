/*
 * Wraps a dynamic import in a component that shows a waiting page, then the loaded screen, or a
 * failure page with a retry. The loaded component is kept per call of later, so further mounts and
 * an earlier preload skip the wait.
 */
import { useCallback, useEffect, useReducer, useState, type ComponentType } from 'react';
import { LoadFailure, ScreenWaiting } from './ScreenStates';

type Load = () => Promise<{ default: ComponentType }>;

/** A screen whose code is loaded when it is first opened. */
export function later(load: Load) {
  let Screen: ComponentType | undefined;
  const preload = async () => {
    Screen = (await load()).default;
  };

  function Later(props: object) {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    const [hasFailed, setHasFailed] = useState(false);
    const open = useCallback(() => {
      setHasFailed(false);
      // Setting Screen renders nothing by itself, hence the redraw.
      preload().then(redraw, () => setHasFailed(true));
    }, []);
    useEffect(() => {
      if (!Screen) open();
    }, [open]);

    if (Screen) return <Screen {...props} />;
    return hasFailed ? <LoadFailure onRetry={open} /> : <ScreenWaiting />;
  }
  return Object.assign(Later, { preload });
}
