/*
 * Offers a list of members with its count, ready for a paged list to draw. The mode picks the
 * requests and the matching places in the store; the question says whom they're about. Loading
 * writes to the store, and the hook reads the answers back by the same question, so requests and
 * lookups have to use the same one. First loads and refreshes ask for count and list together,
 * while further pages ask for the list alone.
 */
import { useCallback, useMemo } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import { getEmployeeCount, getEmployeeList, getPendingFaceRegCount, getPendingFaceRegList } from '../service/members';
import { memberQuestion, usePermittedSites } from '../shared/memberQuestion';
import { hasFurtherPage } from '../shared/memberRows';
import { loadsOf, useAnswer } from '../shared/useAnswer';
import { useFocusLoad } from '../shared/useFocusLoad';
import { useSitesFirst } from '../shared/useSitesFirst';
import type { TeamEmployeeRow, TeamFilterSelection } from '../types';

/**
 * Each mode ties its requests to the names under which count, rows, page number and further loads
 * are found. The names must fit together, or one mode would show the state of the other. The
 * constant types let them be used as keys of the store's state.
 */
const modes = {
  all: {
    count: 'totalEmpCount',
    list: 'employeeList',
    page: 'empListPageNumber',
    moreKey: 'empListLoadMore',
    getCount: getEmployeeCount,
    getList: getEmployeeList,
  },
  withoutFace: {
    count: 'totalFaceRegPendingCount',
    list: 'empFaceRegPendingList',
    page: 'empFacePendingPageNumber',
    moreKey: 'faceRegPendingListLoadMore',
    getCount: getPendingFaceRegCount,
    getList: getPendingFaceRegList,
  },
} as const;

interface Members {
  isFacePending: boolean;
  filters: TeamFilterSelection;
  managerId?: string;
}

/** A list of members with its count, page by page. It's loaded anew for another filter and whenever it comes into view. */
export function useMembers({ isFacePending, filters, managerId }: Members) {
  const dispatch = useAppDispatch();
  const mode = modes[isFacePending ? 'withoutFace' : 'all'];
  const { areKnown } = useSitesFirst();
  const permittedSites = usePermittedSites();
  const roleFunction = useAppSelector(({ team }) => team.permittedFunctions, shallowEqual);
  // The face lists are asked without reprteeId, so managerId has no effect on them.
  const question = useMemo(() => {
    const { filterTags, reprteeId } = memberQuestion(permittedSites, filters, managerId);
    return isFacePending ? { filterTags } : { filterTags, reprteeId };
  }, [permittedSites, filters, managerId, isFacePending]);

  const load = useCallback(
    (key?: 'refresh') => {
      // Until the sites are known nothing is asked. Once they are, load becomes a new function,
      // and useFocusLoad receives it.
      if (!areKnown) return;
      void dispatch(mode.getCount({ ...question, key }));
      void dispatch(mode.getList({ ...question, key }));
    },
    [dispatch, mode, question, areKnown],
  );
  useFocusLoad(useCallback(() => load(), [load]));

  const total = useAnswer(mode.count, question);
  const members = useAnswer(mode.list, question);
  const rows: TeamEmployeeRow[] = members.value ?? [];
  // No page number yet counts as page 1, so the next page to ask for is 2.
  const lastPage = useAppSelector(({ team }) => team[mode.page] ?? 1);
  return {
    question,
    permitted: useMemo(() => ({ location: permittedSites, roleFunction }), [permittedSites, roleFunction]),
    refresh: () => load('refresh'),
    /** Missing while it's counted. */
    total: total.isLoading ? undefined : total.value,
    list: {
      ...loadsOf(members, total),
      rows,
      onLoad: load,
      hasMore: hasFurtherPage(total.value ?? Infinity, rows, lastPage),
      isLoadingMore: useIsLoading('team', mode.moreKey),
      moreError: useErrorOf('team', mode.moreKey),
      // Sends isLoadMore and its own key with the page number, so a failure here shows up as
      // moreError and not under the key of the first load.
      onMore: () =>
        void dispatch(mode.getList({ ...question, key: mode.moreKey, pageNumber: lastPage + 1, isLoadMore: true })),
    },
  };
}
