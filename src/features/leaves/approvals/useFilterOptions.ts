/*
 * Supplies one list of the filter sheet, either sites or roles, with its search, loading state and
 * failure. A short list is searched on the device by the shared search hook; when there are too
 * many options, the search goes to the server and its results come back through the store. The
 * hook decides between the two from the options and their count.
 */
import { useCallback } from 'react';
import type { RequestStatus } from '@/features/approvals';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { LeaveFilterOption } from '@/store/types';
import { useOptionSearch } from '@/ui/kit/filters/useOptionSearch';
import {
  getLeaveSiteRoleFilter,
  getLeaveSiteRoleFilterCount,
  resetLeaveFilterSearch,
  searchLeaveFilter,
} from './filterService';

interface FilterOptions {
  isOpen: boolean;
  status: RequestStatus;
  type: LeaveFilterOption['type'];
  ticked: readonly LeaveFilterOption[];
}

/** The sites or roles that the sheet offers, and the search among them. */
export function useFilterOptions({ isOpen, status, type, ticked }: FilterOptions) {
  const dispatch = useAppDispatch();
  // Until the first answer there may be no entry for this type, and the list is then empty and the
  // count undefined.
  const { data = [], count } = useAppSelector(({ leaves }) => leaves.leaveFilterList[`${type}Filter`]) ?? {};
  const found = useAppSelector(({ leaves }) => leaves.leaveSearchFilterList[type]);
  const isLoading = useIsLoading('leaves', 'leaveFilters');
  const isSearching = useIsLoading('leaves', 'leaveSearchFilters');
  const listFailure = useErrorOf('leaves', 'leaveFilters');
  const searchFailure = useErrorOf('leaves', 'leaveSearchFilters');

  // Keeps its identity until the status changes, so an effect that depends on it doesn't run again
  // at each render. The count and the options are asked for separately.
  const load = useCallback(() => {
    void dispatch(getLeaveSiteRoleFilterCount({ status }));
    void dispatch(getLeaveSiteRoleFilter({ status }));
  }, [dispatch, status]);
  const search = (searchKey: string) => void dispatch(searchLeaveFilter({ type, searchKey, status }));
  const { text, isTooMany, isWaiting, matches, onSearch } = useOptionSearch<LeaveFilterOption>({
    isOpen, load, options: data, count, search,
    forget: () => dispatch(resetLeaveFilterSearch()),
  });

  // Matters just when there are too many options: results of the server once something is typed,
  // and before that the ticked ones, so that they can still be unticked.
  const searched = text ? (found ?? []) : ticked;
  // A failure of the list goes before one of the search, and the retry repeats whichever is shown.
  // A search failure is hidden once the field is blank or the options fit in a list, as there is
  // no search left to repeat.
  return {
    text,
    onSearch,
    isLoading: isLoading || isWaiting || isSearching,
    failure: listFailure || (isTooMany && text.trim() !== '' && searchFailure),
    onRetry: listFailure ? load : () => search(text.trim()),
    /** There are too many options to list: they have to be searched for. The list shows only ticked ones. */
    needsSearch: isTooMany && !text,
    options: isTooMany ? searched : matches,
  };
}
