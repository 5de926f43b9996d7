import { useCallback, useEffect, useState } from 'react';
import type { RequestStatus } from '@/features/approvals';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import { usePause } from '@/ui/kit/fields/usePause';
import { getLeaveSiteRoleFilter, getLeaveSiteRoleFilterCount, resetLeaveFilterSearch, searchLeaveFilter } from './filterService';
import type { LeaveFilterOption } from './types';

/** With more options than this the service searches, and the list shows only what it has found. */
const mostListed = 20;

interface FilterOptions {
  isOpen: boolean;
  status: RequestStatus;
  type: LeaveFilterOption['type'];
  ticked: readonly LeaveFilterOption[];
}

/** The sites or roles that the sheet offers, and the search among them. */
export function useFilterOptions({ isOpen, status, type, ticked }: FilterOptions) {
  const dispatch = useAppDispatch();
  const { data = [], count = data.length } = useAppSelector(({ leaves }) => leaves.leaveFilterList[`${type}Filter`]) ?? {};
  const found: LeaveFilterOption[] | undefined = useAppSelector(({ leaves }) => leaves.leaveSearchFilterList[type]);
  const isLoading = useIsLoading('leaves', 'leaveFilters');
  const isSearching = useIsLoading('leaves', 'leaveSearchFilters');
  const listFailure = useErrorOf('leaves', 'leaveFilters');
  const searchFailure = useErrorOf('leaves', 'leaveSearchFilters');
  const isTooMany = count > mostListed;

  const [text, setText] = useState('');
  const search = (searchKey: string) => void dispatch(searchLeaveFilter({ type, searchKey, status }));
  const { isWaiting, runSoon, drop } = usePause(search);

  const load = useCallback(() => {
    void dispatch(getLeaveSiteRoleFilterCount({ status }));
    void dispatch(getLeaveSiteRoleFilter({ status }));
  }, [dispatch, status]);
  const reset = useCallback(() => {
    drop();
    setText('');
    dispatch(resetLeaveFilterSearch());
  }, [dispatch, drop]);
  useEffect(() => {
    if (!isOpen) return undefined;
    load();
    return reset;
  }, [isOpen, load, reset]);

  const wanted = text.trim().toLowerCase();
  const listed = text ? data.filter(({ name }) => wanted && name.toLowerCase().includes(wanted)) : data;
  return {
    text,
    reset,
    onSearch(typed: string) {
      if (!typed.trim()) dispatch(resetLeaveFilterSearch());
      if (isTooMany && typed.trim()) runSoon(typed.trim());
      else drop();
      setText(typed);
    },
    isLoading: isLoading || isWaiting || isSearching,
    failure: listFailure || (wanted && isTooMany && searchFailure),
    onRetry: listFailure ? load : () => search(text.trim()),
    /** Many options are searched for; those that are ticked can be unticked. */
    needsSearch: isTooMany && !text,
    options: isTooMany ? (text ? (found ?? []) : ticked) : listed,
  };
}
