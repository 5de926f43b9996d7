/*
 * Keeps the site lists of the marking screen loaded and tells what went wrong when they aren't.
 * The lists live in the store, while this hook holds the loading state, the failure and the state
 * of the further pages. The ref `newest` ties them together: full loads, added pages and place
 * checks compare with it or with its abort signal after waiting, so an outdated answer can't
 * overwrite newer state. Loads start on opening, on reconnecting without sites, on a refresh or
 * retry, and on returning to the app after a failure or on another day.
 */
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { appControl } from '@/platform/app';
import { isLocationRefusal } from '@/platform/location';
import { today } from '@/services/dates';
import { DeviceContext } from '@/session';
import { store, useAppDispatch, useAppSelector } from '@/store';
import type { Day } from '@/store/types';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import type { FurtherPages } from '@/ui/kit/page/loads';
import { remedy, troubleOf, type Trouble } from '../shared/troubles';
import { useWayCheck } from '../shared/useWayCheck';
import { takeBegunLoad } from './headStart';
import { addSites, checkChosenSite, isFirstChosen, loadSites, selectLists } from './siteActions';

/** The newest load; another one or leaving the screen ends it. */
interface Load {
  ending: AbortController;
  day: Day;
  lastPage: number;
  isAddingPage: boolean;
}

const newLoad = (ending = new AbortController()): Load => ({ ending, day: today(), lastPage: 1, isAddingPage: false });

/** Loads the lists when the screen opens. Without a network those of an earlier visit stay; missing ones come with it. */
export function useSiteLists() {
  const { isConnected } = useContext(DeviceContext);
  const dispatch = useAppDispatch();
  const hasSites = useAppSelector((state) => selectLists(state).siteArray.length > 0);
  const [isLoading, setIsLoading] = useState(isConnected);
  const [failure, setFailure] = useState<Trouble>();
  const [furtherPages, setFurtherPages] = useState<FurtherPages>({ hasMore: true });
  const newest = useRef<Load>(undefined);
  const isOpening = useRef(true);

  async function load() {
    // Ended before a begun load is taken over, so that at no time two loads may both write their
    // outcome. What still arrives for the old one stops at its aborted signal.
    newest.current?.ending.abort();
    const begun = takeBegunLoad();
    const current = (newest.current = newLoad(begun?.ending));
    const { signal } = current.ending;
    setIsLoading(true);
    setFurtherPages({ hasMore: true });
    // A load begun ahead is awaited instead of sending a second request. If it yields no page
    // number, 0 is kept and the next added page is page 1. A rejection becomes a trouble value, so
    // this never throws for a failed load.
    const trouble = await (begun?.lastPage ?? dispatch(loadSites(signal))).then((lastPage = 0) => {
      current.lastPage = lastPage;
      return undefined;
    }, troubleOf);
    if (signal.aborted) return;
    setFailure(trouble);
    setIsLoading(false);
  }

  async function retry() {
    await remedy(failure);
    await load();
  }

  /** The person may have walked to the site, changed what the app may do, or come back on another day with its own shifts. */
  async function checkPlace() {
    // Before any load there is no day to compare, so `undefined !== today()` also leads to a full
    // load.
    if (isConnected && (failure || newest.current?.day !== today())) return load();
    const before = newest.current;
    const trouble = await dispatch(checkChosenSite()).then(() => undefined, troubleOf);
    // A load that started during the check has replaced `newest`, and its own result must stand.
    if (newest.current !== before || before?.ending.signal.aborted) return;
    // Success clears the failure and a location refusal replaces it; other troubles of this quiet
    // check leave the screen as it is.
    if (!trouble || isLocationRefusal(trouble)) setFailure(trouble);
  }

  async function onMore() {
    const current = (newest.current ??= newLoad());
    if (current.isAddingPage) return;
    current.isAddingPage = true;
    setFurtherPages({ hasMore: true, isLoadingMore: true });
    const { signal } = current.ending;
    const pages = await dispatch(addSites(current.lastPage + 1, signal)).then(
      (hadSites) => ({ hasMore: hadSites }),
      () => ({ hasMore: true, moreError: isConnected || networkError }),
    );
    // Moves on only after success: with `lastPage` 2, a failed request for page 3 is followed by
    // another one for page 3.
    if (!('moreError' in pages)) current.lastPage += 1;
    current.isAddingPage = false;
    if (!signal.aborted) setFurtherPages(pages);
  }

  const onConnection = useEffectEvent(() => {
    if (isConnected && (isOpening.current || !hasSites)) void load();
    // Set even when the screen opens offline. On reconnecting, `hasSites` alone then decides, and
    // lists that were kept aren't loaded again.
    isOpening.current = false;
  });
  useEffect(() => onConnection(), [isConnected]);
  const onReturn = useEffectEvent(() => {
    if (!isLoading) void checkPlace();
  });
  useEffect(() => appControl.onStateChange((state) => state === 'active' && onReturn()), []);
  const isAway = useAppSelector((state) => selectLists(state).siteArray.some((site) => site.isSelected && site.errorMessage));
  useWayCheck(isAway, async () => {
    if (isLoading || failure) return;
    // Without an earlier load, as after opening offline, one is made here so that there is a
    // signal to end.
    const { ending } = (newest.current ??= newLoad());
    const looking = isConnected && isFirstChosen(store.getState()) ? dispatch(loadSites(ending.signal, true)) : dispatch(checkChosenSite());
    const lastPage = await looking.catch(() => undefined); // it's looked for again
    // Only a full load gives a page number here; otherwise the list and its pages stay as they
    // were.
    if (typeof lastPage !== 'number' || ending.signal.aborted) return;
    ending.abort(); // of the old list's further pages
    newest.current = { ...newLoad(), lastPage };
    setFurtherPages({ hasMore: true });
  });
  useEffect(() => () => newest.current?.ending.abort(), []);

  const isStranded = !isConnected && !hasSites && (!failure || failure === 'noAnswer');
  const trouble: Trouble | undefined = isStranded ? 'offline' : failure;
  return {
    isLoading,
    trouble: isLoading ? undefined : trouble,
    retry,
    onRefresh: () => void (isConnected ? load() : checkPlace()),
    /** Of the sites farther away. */
    sitePages: { ...furtherPages, onMore },
  };
}
