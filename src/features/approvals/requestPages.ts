import type { Outcome } from '@/services/requests';

export const pageSize = 10;

/**
 * The requests of a page that could be read, and everything that the service has sent: unreadable entries count for the
 * page's length.
 */
export interface RequestPage<Request> {
  rows: Request[];
  sent: readonly unknown[];
}

/**
 * Reads the service's list page by page. A decided request leaves that list and the later ones move up, so the next
 * page begins earlier. A page that is loading when somebody decides is loaded again.
 */
export function createPageTurns() {
  /** Entries that have been loaded and are still in the service's list. */
  let passed = { count: 0 };
  let decisions = 0;
  let deciding: Promise<unknown> = Promise.resolve();

  return {
    async load<Request>(isFirst: boolean, ask: (page: number) => Promise<RequestPage<Request>>) {
      if (isFirst) passed = { count: 0 };
      const own = passed;
      for (;;) {
        await deciding;
        const page = Math.floor(own.count / pageSize) + 1;
        const before = decisions;
        const [answer] = await Promise.allSettled([ask(page)]);
        if (decisions !== before) continue;
        if (answer.status === 'rejected') throw answer.reason;
        own.count = page * pageSize;
        return { rows: answer.value.rows, hasMore: answer.value.sent.length >= pageSize };
      }
    },

    decide(send: () => Promise<Outcome<unknown>>): Promise<Outcome<unknown>> {
      const sending = (async () => {
        const outcome = await send();
        if (!('error' in outcome)) passed.count -= 1;
        return outcome;
      })();
      decisions += 1;
      deciding = sending;
      return sending;
    },
  };
}
