import type { Outcome } from '@/services/requests';

const pageSize = 10;

/** A page's requests, and all that the service has sent: an odd entry counts for its length. */
export interface RequestPage<Request> {
  rows: Request[];
  sent: readonly unknown[];
}

/**
 * Goes through the service's list, one page after the other. A decided request leaves that list, and those behind it move
 * up: the next page begins so much earlier, and a page that a decision meets on its way is asked for again.
 */
export function createPageTurns() {
  /** Entries that were asked for and still stand in the service's list. */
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
