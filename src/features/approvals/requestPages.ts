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
