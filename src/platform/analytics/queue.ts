import type { EventProperties } from './types';

export interface Entry {
  name: string;
  properties: EventProperties;
  /** Whom the event is about. */
  profile?: EventProperties;
}

const flushAfter = 10_000;
/** Two batches of this length stay below the 64 KB that a browser sends for a page being closed. */
const longest = 30;

/**
 * Sends usage events in batches. A failed batch is sent once more with the next one. Nothing waits for events, and none
 * are stored on the device.
 */
export function eventQueue(send: (batch: readonly Entry[]) => Promise<void>) {
  let waiting: Entry[] = [];
  let failed: Entry[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  const schedule = () => {
    timer ??= setTimeout(flush, flushAfter);
  };

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    const again = failed;
    const fresh = waiting;
    failed = [];
    waiting = [];
    if (again.length + fresh.length === 0) return;
    send([...again, ...fresh]).catch(() => {
      failed = fresh;
      if (failed.length > 0) schedule();
    });
  }

  return {
    add(entry: Entry) {
      waiting.push(entry);
      if (waiting.length < longest) schedule();
      else flush();
    },
    flush,
  };
}
