import type { ReactElement } from 'react';

/** The text of a failure, or true for one without a text. */
export type LoadFailure = string | boolean;

/** What became of a page's loads: `useLoads` reads it from the store, `usePages` keeps it for a screen's own list. */
export interface Loads {
  /** The first load, or one that asks for something else: nothing of what was there before shows. */
  isLoading: boolean;
  error?: LoadFailure;
  /** The same is asked again: what is there stays, also when that fails. */
  isRefreshing?: boolean;
  refreshError?: LoadFailure;
}

export interface PagedLoads extends Loads {
  isLoadingMore?: boolean;
  moreError?: LoadFailure;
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
