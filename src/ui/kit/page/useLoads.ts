import { useContext } from 'react';
import { shallowEqual } from 'react-redux';
import { DeviceContext } from '@/session';
import { useAppSelector } from '@/store';
import { errorOf, isLoading, type KeyedSlice } from '@/store/selectors';
import { networkError } from '../feedback/explainFailure';
import type { FurtherPages, Loads } from './loads';

interface LoadKeys {
  /** Several keys when the page needs several answers. */
  first: string | readonly string[];
  refresh?: string;
  /** Of a list's further pages. */
  more?: string;
}

/** How a page's loads stand, by their keys. A load that hasn't begun yet counts as loading. */
export function useLoads(slice: KeyedSlice, { first, refresh = '', more = '' }: LoadKeys): Loads & FurtherPages {
  const { isConnected } = useContext(DeviceContext);
  return useAppSelector((state) => {
    const keys = [first].flat();
    const isUnasked = keys.some((key) => state[slice].loading[key] === undefined);
    return {
      isLoading: keys.some((key) => isLoading(state, slice, key)) || (isUnasked && isConnected),
      error: keys.map((key) => errorOf(state, slice, key)).find(Boolean) ?? (isUnasked && !isConnected && networkError),
      isRefreshing: isLoading(state, slice, refresh),
      refreshError: errorOf(state, slice, refresh),
      isLoadingMore: isLoading(state, slice, more),
      moreError: errorOf(state, slice, more),
    };
  }, shallowEqual);
}
