import { useCallback, useEffect, useRef, useState } from 'react';
import { failureMessage } from '@/services/requests';
import type { FurtherPages, Loads } from './loads';

interface PageAnswer<Row> {
  rows: readonly Row[];
  hasMore: boolean;
}

interface State<Row> extends PageAnswer<Row>, Loads, Omit<FurtherPages, 'hasMore'> {
  /** The last page that has arrived; 0 before the first. */
  page: number;
}

const settled = {
  isLoading: false,
  error: false,
  isRefreshing: false,
  refreshError: false,
  isLoadingMore: false,
  moreError: false,
} satisfies Loads & FurtherPages;

const unasked = { ...settled, isLoading: true, rows: [], hasMore: false, page: 0 };

const flagsOf = (last: number, asked: number) => {
  if (last === 0) return ['isLoading', 'error'] as const;
  return asked === 1 ? (['isRefreshing', 'refreshError'] as const) : (['isLoadingMore', 'moreError'] as const);
};

/**
 * Keeps a list that only one screen shows, for `<PagedList {...pages} />`. Pages count from 1; a load that can't be
 * answered has to fail. The screen says when it is loaded: `useFocusEffect(pages.onRefresh)`, or `onLoad` in an effect
 * when it asks for something else, such as another tab.
 */
export function usePages<Row>(loadPage: (page: number) => Promise<PageAnswer<Row>>) {
  const [state, setState] = useState<State<Row>>(unasked);
  const latest = useRef(loadPage);
  useEffect(() => {
    latest.current = loadPage;
  });
  /** The question that is on its way; a newer one overtakes it. */
  const open = useRef<symbol>(undefined);

  const ask = useCallback(async (page: number) => {
    const question = Symbol(page);
    open.current = question;
    const settle = (change: (before: State<Row>) => Partial<State<Row>>) => {
      if (open.current !== question) return;
      open.current = undefined;
      setState((before) => ({ ...before, ...settled, ...change(before) }));
    };
    setState((before) => ({ ...before, ...settled, [flagsOf(before.page, page)[0]]: true }));
    try {
      const { rows, hasMore } = await latest.current(page);
      settle((before) => ({ rows: page === 1 ? rows : [...before.rows, ...rows], hasMore, page }));
    } catch (error) {
      settle((before) => ({ [flagsOf(before.page, page)[1]]: failureMessage(error) }));
    }
  }, []);

  const onRefresh = useCallback(() => void ask(1), [ask]);
  const onLoad = useCallback(() => {
    setState(unasked);
    onRefresh();
  }, [onRefresh]);
  const { page, ...shown } = state;
  return {
    ...shown,
    onLoad,
    onRefresh,
    /** For what has changed in a row since it was loaded. */
    changeRows: useCallback(
      (change: (row: Row) => Row) => setState((before) => ({ ...before, rows: before.rows.map(change) })),
      [],
    ),
    onMore() {
      if (!open.current) void ask(page + 1);
    },
  };
}
