import { useEffect, useState } from 'react';
import { sinceLastEnd } from '../marking/shift';
import { cooldown } from './choice';

/** Milliseconds since the last end of a shift, counted as long as the next start waits; undefined without one. */
export function useCooldown(): number | undefined {
  const [elapsed, setElapsed] = useState<number>();
  useEffect(() => {
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout>;
    const read = async () => {
      const next = await sinceLastEnd();
      if (!isOpen) return;
      setElapsed(next);
      // Ends are stored in whole seconds, so the count changes with the clock's.
      if (next !== undefined && next <= cooldown) timer = setTimeout(read, 1000 - (Date.now() % 1000));
    };
    void read();
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, []);
  return elapsed;
}
