import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { useReloadAfterChange } from '@/services/changes';
import { getOrgConfig } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgConfig, useErrorOf, useIsLoading } from '@/store/selectors';
import type { ApprovalLogItem, FilterObject } from '@/store/types';
import { usePause } from '@/ui/kit/fields/usePause';
import { toPayload } from '../filters/selection';
import { selectShownType, typeIn } from '../regularisationType';
import { countPendingApprovals, getLogsApprovals } from '../service';

const searchPause = 300;

export interface ApprovalRow {
  item: ApprovalLogItem;
  /** Begins another day. */
  isFirst: boolean;
}

/** The requests that show: those of the store, but the ones just decided. */
function useRows() {
  const sections = useAppSelector(({ logs }) => logs.logsApprovals.logs);
  const hidden = useAppSelector(({ logs }) => logs.hiddenApprovals);
  const rows = useMemo(
    () =>
      (sections ?? []).flatMap(({ data }) =>
        data.filter(({ logId }) => !hidden.includes(logId)).map((item, index): ApprovalRow => ({ item, isFirst: index === 0 })),
      ),
    [sections, hidden],
  );
  return { rows, isKnown: sections !== undefined };
}

/** The list of requests, one kind at a time, with its search, filters and pages. */
export function useApprovals() {
  const dispatch = useAppDispatch();
  const { rows, isKnown } = useRows();
  const [searchText, setSearchText] = useState('');
  const shownType = useAppSelector(selectShownType);
  const lastPage = useAppSelector(({ logs }) => logs.approvalLogPageNumber ?? 1);
  const failures = [useErrorOf('logs', 'approvalLogs'), useErrorOf('logs', 'refresh')];
  const reloadFailure = useErrorOf('logs', 'logsAfterApproveReject');
  const error = failures.find(Boolean) || (!isKnown && reloadFailure);
  const isAsking = [useIsLoading('logs', 'approvalLogs'), useIsLoading('logs', 'refresh')].includes(true);
  const isReloading = useIsLoading('logs', 'logsAfterApproveReject');

  const load = (question: Parameters<typeof getLogsApprovals>[0], searchKey = searchText.trim()) =>
    void dispatch(getLogsApprovals({ regularisationType: shownType, searchKey, ...question }));
  /** Whether a search or filter is in force, which stays when the list loads again. */
  const isNarrowed = useRef(false);
  const { runSoon, drop } = usePause((text) => {
    isNarrowed.current = true;
    load({}, text.trim());
  }, searchPause);

  const hasOrgConfig = useAppSelector((state) => Object.keys(selectOrgConfig(state)).length > 0);
  async function loadAnew() {
    // The configuration says which kinds of requests there are.
    if (!hasOrgConfig) await dispatch(getOrgConfig());
    void dispatch(countPendingApprovals('refresh'));
    if (hasOrgConfig) void dispatch(getOrgConfig());
  }
  function onRefresh() {
    isNarrowed.current = false;
    drop();
    setSearchText('');
    void loadAnew();
  }

  // The pages that lead here have loaded the list. Only somebody who opens the screen by its address hasn't.
  const open = useEffectEvent(() => {
    if (!isKnown && !isAsking && !isReloading && !error) void loadAnew();
  });
  useEffect(() => open(), []);

  const isOutOfDate = useRef(false);
  const reload = () => {
    // A list that is loading now may be from before the decision, so it's loaded once more.
    isOutOfDate.current = isAsking;
    if (!isAsking) load({ key: 'logsAfterApproveReject' });
  };
  useReloadAfterChange('approvals', reload);
  useEffect(() => {
    if (isOutOfDate.current && !isAsking) reload();
  });

  return {
    shownType,
    searchText,
    onSearch(text: string) {
      setSearchText(text);
      runSoon(text);
    },
    onApplyFilter(filterObj: FilterObject) {
      isNarrowed.current = true;
      drop();
      dispatch({ type: actionTypes.SET_FILTER_OBJECT, payload: filterObj });
      dispatch({ type: actionTypes.SET_FILTERS_PAYLOAD, payload: toPayload(filterObj) });
      load({ regularisationType: typeIn(filterObj) });
    },
    list: {
      rows,
      isLoading: isAsking || (!isKnown && !error),
      error,
      onLoad: () => (isNarrowed.current ? load({}) : onRefresh()),
      onRefresh,
      hasMore: useAppSelector(({ logs }) => logs.isMoreApprovalLogs),
      isLoadingMore: useIsLoading('logs', 'approvalLogsLoadMore'),
      moreError: useErrorOf('logs', 'approvalLogsLoadMore'),
      onMore: () => load({ key: 'approvalLogsLoadMore', isLoadMore: true, pageNumber: lastPage + 1 }),
    },
  };
}
