import { useCallback, useEffect, useState } from 'react';
import { appControl } from '@/platform/app';
import { warn } from '@/platform/warn';
import { elapsedSince } from '../marking/clock';
import { readOpenShift } from '../marking/shift';

/**
 * Counts the milliseconds of a running shift, in whole seconds, also when the phone's clock is set meanwhile. Back in the
 * foreground it reads the start anew.
 */
export function useShiftTimer() {
  const [startedAt, setStartedAt] = useState<number>();
  const [now, setNow] = useState(0);

  const startTimer = useCallback((elapsed: number) => {
    setNow(performance.now());
    setStartedAt(performance.now() - elapsed);
  }, []);

  useEffect(() => {
    if (startedAt === undefined) return;
    const tick = setInterval(() => setNow(performance.now()), 1000);
    return () => clearInterval(tick);
  }, [startedAt]);

  useEffect(
    () =>
      appControl.onStateChange((state) => {
        if (state !== 'active') return;
        readOpenShift().then(
          (shift) => shift && startTimer(elapsedSince(shift.loginTime)),
          (error) => warn('The start of the shift could not be read', error),
        );
      }),
    [startTimer],
  );

  const milliseconds = startedAt === undefined ? 0 : Math.max(0, Math.round((now - startedAt) / 1000) * 1000);
  return { milliseconds, startTimer };
}
