import type { ReactElement } from 'react';

/**
 * The message of a failure, or true for one without a message. People see only causes that the app has texts for, since
 * other messages may be for developers. What a service has said to the person comes as `{ said }`.
 */
export type LoadFailure = string | boolean | { said: string };

/** What became of a page's loads: `useLoads` reads it from the store, `usePages` keeps it for a screen's own list. */
export interface Loads {
  /** The first load, or the first of another question: nothing that was there before may show. */
  isLoading: boolean;
  error?: LoadFailure;
  /** The same question is asked again: what is there stays, also after a failure. */
  isRefreshing?: boolean;
  refreshError?: LoadFailure;
}

/** For a list that is loaded page by page. */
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
  /** Shows during the first load; a spinner unless said. */
  placeholder?: ReactElement;
  /** Shows only when it's known that there is nothing: `<Empty text=… />`. */
  empty?: ReactElement;
}

/** For rows that need no load: `<PagedList {...atHand} rows=… />`. */
export const atHand = { isLoading: false, onLoad: () => undefined } satisfies LoadProps;
