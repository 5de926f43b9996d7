import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { failureMessage } from '@/services/requests';
import type { FurtherPages, LoadFailure, Loads } from './loads';

interface PageAnswer<Row> {
  rows: readonly Row[];
  hasMore: boolean;
}

interface State<Row> extends Loads, FurtherPages {
  /** The pages that have arrived. */
  pages: readonly (readonly Row[])[];
}

const settled = {
  isLoading: false,
  error: false,
  isRefreshing: false,
  refreshError: false,
  isLoadingMore: false,
  moreError: false,
} satisfies Loads & FurtherPages;

const unasked = { ...settled, isLoading: true, pages: [], hasMore: false };

/**
 * The flags with which a load begins and fails. Loading a page anew at the way back shows neither a spinner nor a
 * failure.
 */
function flagsOf(last: number, page: number, isWhole: boolean): (keyof typeof settled)[] {
  if (last === 0) return ['isLoading', 'error'];
  if (isWhole) return ['isRefreshing', 'refreshError'];
  return page > last ? ['isLoadingMore', 'moreError'] : [];
}

/**
 * Keeps a list that only one screen shows, for `<PagedList {...pages} />`. Pages count from 1; a load that can't be
 * answered has to fail. The screen says when it is loaded: `useFocusEffect(pages.onRefresh)`, or `onLoad` in an effect
 * when it asks for something else, such as another tab.
 */
export function usePages<Row>(loadPage: (page: number) => Promise<PageAnswer<Row>>) {
  const [{ pages, ...flags }, setState] = useState<State<Row>>(unasked);
  const latest = useRef({ loadPage, pages });
  useEffect(() => {
    latest.current = { loadPage, pages };
  });
  /** The question that is on its way; a newer one overtakes it. */
  const open = useRef<symbol>(undefined);

  /** Loads a page. It replaces the page of the same number, or, with `isWhole`, the whole list. */
  const ask = useCallback(async (page: number, isWhole = false) => {
    const question = Symbol(page);
    open.current = question;
    const settle = (change: (before: State<Row>) => Partial<State<Row>>) => {
      if (open.current !== question) return;
      open.current = undefined;
      setState((before) => ({ ...before, ...settled, ...change(before) }));
    };
    const flag = ({ pages: before }: State<Row>, step: 0 | 1, value: LoadFailure) => {
      const name = flagsOf(before.length, page, isWhole)[step];
      return name && { [name]: value };
    };
    setState((before) => ({ ...before, ...settled, ...flag(before, 0, true) }));
    try {
      const { rows, hasMore } = await latest.current.loadPage(page);
      settle(({ pages: before, hasMore: hadMore }) => {
        const after = isWhole ? [] : before.slice(page);
        return { pages: [...before.slice(0, page - 1), rows, ...after], hasMore: after.length > 0 ? hadMore : hasMore };
      });
    } catch (error) {
      settle((before) => ({ ...flag(before, 1, failureMessage(error)) }));
    }
  }, []);

  const onRefresh = useCallback(() => void ask(1, true), [ask]);
  const onLoad = useCallback(() => {
    setState(unasked);
    onRefresh();
  }, [onRefresh]);
  return {
    ...flags,
    rows: useMemo(() => pages.flat(), [pages]),
    onLoad,
    onRefresh,
    /**
     * For somebody who comes back to the list: loads the page of that row, or the first one, again, and leaves the
     * others.
     */
    onReturn: useCallback(
      (row?: Row) => {
        const { pages: held } = latest.current;
        if (held.length === 0) onLoad();
        else void ask(1 + Math.max(0, held.findIndex((rows) => rows.some((each) => each === row))));
      },
      [ask, onLoad],
    ),
    /** For what has changed in a row since it was loaded. */
    changeRows: useCallback(
      (change: (row: Row) => Row) =>
        setState((before) => ({ ...before, pages: before.pages.map((rows) => rows.map(change)) })),
      [],
    ),
    onMore() {
      if (!open.current) void ask(pages.length + 1);
    },
  };
}
