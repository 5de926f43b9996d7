/*
 * Holds the tab and the filter of the approvals list and asks for the rows that belong to them.
 * Tab and filter live in this hook, while the rows, the paging and the loading states come from
 * the store. A change of either goes through one function that sets both and asks anew, so the
 * list and the controls stay in step. The first load starts on mounting.
 */
import { useLayoutEffect, useState } from 'react';
import type { RequestStatus } from '@/features/approvals';
import { useAppDispatch, useAppSelector } from '@/store';
import { useLoads } from '@/ui/kit/page/useLoads';
import { getPendingLeaveCount } from '../service/pendingCounts';
import { checkIsFilterEmpty, noFilter, toQuery } from './filter';
import { getPendingLeave } from './service';
import type { LeaveApprovalRecord, LeaveFilterSelection } from './types';

/**
 * Separate keys let the page tell a first load, a refresh and a further page apart.
 */
const keys = { first: 'pendingLeaveApproval', refresh: 'refresh', more: 'pendingLeaveLoadMore' } as const;

/** The requests of a tab, as far as its filter lets them through. */
export function useRequests() {
  const dispatch = useAppDispatch();
  const rows: LeaveApprovalRecord[] = useAppSelector(({ leaves }) => leaves.pendingLeaveApprovalList);
  const hasMore = useAppSelector(({ leaves }) => leaves.isMoreLeaveApprovals);
  const loads = useLoads('leaves', keys);
  const [status, setStatus] = useState<RequestStatus>('PENDING');
  const [filter, setFilter] = useState(noFilter);
  const isFiltered = !checkIsFilterEmpty(filter);

  // The count covers all waiting requests, so it is asked for just when the list shows the same:
  // the pending tab with no filter.
  const ask = (tab: RequestStatus, selection: LeaveFilterSelection, key: (typeof keys)['first' | 'refresh'] = keys.first) => {
    if (tab === 'PENDING' && checkIsFilterEmpty(selection)) void dispatch(getPendingLeaveCount());
    void dispatch(getPendingLeave({ query: toQuery(tab, selection), key }));
  };
  // Tab and filter are passed on as arguments, because the state set here can't be read until the
  // next render; asking from the state would fetch the old tab again.
  const show = (tab: RequestStatus, selection: LeaveFilterSelection) => {
    setStatus(tab);
    setFilter(selection);
    ask(tab, selection);
  };
  // Before anything is drawn: the list may hold another tab's requests from the last visit.
  // eslint-disable-next-line react-hooks/exhaustive-deps -- only at the start
  useLayoutEffect(() => ask(status, filter), []);

  const refresh = () => ask(status, filter, keys.refresh);

  return {
    status,
    filter,
    isFiltered,
    // A tap on the open tab does nothing. Another tab starts without a filter.
    openTab: (tab: RequestStatus) => tab !== status && show(tab, noFilter),
    // Keeps the tab and replaces the filter as a whole.
    applyFilter: (selection: LeaveFilterSelection) => show(status, selection),
    refresh,
    list: {
      ...loads,
      rows,
      hasMore,
      // Repeats the first load with the tab and filter as they are, under the key of a first load
      // and not that of a refresh.
      onLoad: () => ask(status, filter),
      /** Pulling the list down also takes the filter away. */
      onRefresh: () => (isFiltered ? show(status, noFilter) : refresh()),
      // Adds to the list instead of starting it again. The count isn't asked for here, as a
      // further page doesn't alter it.
      onMore: () => void dispatch(getPendingLeave({ query: toQuery(status, filter), key: keys.more, isLoadMore: true })),
    },
  };
}
