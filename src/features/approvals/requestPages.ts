const pageSize = 10;

/** A short page is the last one. */
export const isLastPage = (page: readonly unknown[]) => page.length < pageSize;

/**
 * The page that follows the rows on screen. Requests that were decided here stay on screen but have left the service's
 * list, so that those behind them have moved up.
 */
export const nextPageOf = (undecidedRows: number) => Math.floor(undecidedRows / pageSize) + 1;

/** Puts a further page behind the rows. One that came before keeps its place, and its decision. */
export function joinPage<Request extends { uuid: string }>(rows: readonly Request[], page: readonly Request[]): Request[] {
  const known = new Set(rows.map(({ uuid }) => uuid));
  return [...rows, ...page.filter(({ uuid }) => !known.has(uuid))];
}

/**
 * Keeps pages and decisions apart: a decision moves up the requests behind it, and a page that is on its way would miss
 * one, or show the decided one as waiting. Such a page is dropped, and asked again after the decision.
 */
export function createPageTurns(dropPage: () => void) {
  let running: (() => Promise<unknown>) | undefined;
  let postponed: (() => Promise<unknown>) | undefined;
  let isDeciding = false;

  async function askPage(ask: () => Promise<unknown>): Promise<void> {
    if (isDeciding) {
      postponed = ask;
      return;
    }
    running = ask;
    await ask();
    if (running === ask) running = undefined;
  }

  async function decide<Result>(send: () => Promise<Result>): Promise<Result> {
    if (running) dropPage();
    [postponed, running, isDeciding] = [running, undefined, true];
    try {
      return await send();
    } finally {
      isDeciding = false;
      if (postponed) void askPage(postponed);
    }
  }
  return { askPage, decide };
}
