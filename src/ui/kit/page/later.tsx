/*
 * Wraps a dynamic import in a component that shows a waiting view, then the loaded screen, or a
 * failure view whose retry loads again. What was loaded is kept per call of `later`, so a screen
 * mounted again appears at once.
 */
import { useCallback, useEffect, useReducer, useState, type ComponentType } from 'react';
import { loadEnglish } from '@/languages';
import { warn } from '@/platform/warn';
import { ScreenFailed, ScreenWaiting } from './ScreenStates';

/** A screen, or a large part of one, whose code is loaded when it is first opened. */
export function later<Props extends object = object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  Waiting: ComponentType = ScreenWaiting,
  Failed: ComponentType<Props & { onRetry(): void }> = ScreenFailed,
) {
  let Screen: ComponentType<Props> | undefined;
  const loadCode = async () => {
    // Both run side by side, and if either fails the screen counts as failed.
    const [loaded] = await Promise.all([load(), loadEnglish()]);
    Screen = loaded.default;
  };

  return function Later(props: Props) {
    const [, redraw] = useReducer((count: number) => count + 1, 0);
    const [hasFailed, setHasFailed] = useState(false);
    const open = useCallback(() => {
      setHasFailed(false);
      // `Screen` is no React state, so without `redraw` the waiting view would stay.
      loadCode().then(redraw, (error: Error) => {
        warn('The code of a screen could not be loaded', error);
        setHasFailed(true);
      });
    }, []);
    useEffect(() => {
      if (!Screen) open();
    }, [open]);

    if (Screen) return <Screen {...props} />;
    return hasFailed ? <Failed {...props} onRetry={open} /> : <Waiting />;
  };
}
