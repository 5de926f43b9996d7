import type { ReactElement } from 'react';

/**
 * The text of a failure, or true for one without a text. Only a cause that the app knows shows by it, as others may be for
 * developers; what the service has said to the person comes as `{ said }`.
 */
export type LoadFailure = string | boolean | { said: string };

/** What became of a page's loads: `useLoads` reads it from the store, `usePages` keeps it for a screen's own list. */
export interface Loads {
  /** The first load, or one that asks for something else: nothing of what was there before shows. */
  isLoading: boolean;
  error?: LoadFailure;
  /** The same is asked again: what is there stays, also when that fails. */
  isRefreshing?: boolean;
  refreshError?: LoadFailure;
}

/** Of a list that is loaded page by page. */
export interface FurtherPages {
  /** The service has further pages. */
  hasMore?: boolean;
  isLoadingMore?: boolean;
  moreError?: LoadFailure;
  /** Asks for the next page: near the end of the list, one at a time, and again after a failure. */
  onMore?: () => void;
}

export interface LoadProps extends Loads {
  /** Asks for the first load again after it has failed. */
  onLoad: () => void;
  /** Runs when the page is pulled down. Without it the page can't be. */
  onRefresh?: () => void;
  /** Stands in for what is on its way; a spinner unless said. */
  placeholder?: ReactElement;
  /** Shows only when it's known that there is nothing: `<Empty text=… />`. */
  empty?: ReactElement;
}

/** For what needs no load, as the screen has it already: `<PagedList {...atHand} rows=… />`. */
export const atHand = { isLoading: false, onLoad: () => undefined } satisfies LoadProps;
