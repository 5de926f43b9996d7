import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsLate } from '@/ui/kit/useIsLate';
import { getSiteCount, getSiteList } from '../service/sites';

export function useLoadSites() {
  const dispatch = useAppDispatch();
  return useCallback(
    (key?: 'refresh') => {
      void dispatch(getSiteCount({ key }));
      void dispatch(getSiteList({ key }));
    },
    [dispatch],
  );
}

/** In ms. Finding the phone's position, by which the sites are sorted, can take long. */
const patience = 2000;

/**
 * The sites say whose people the supervisor may see. The team's home loads them, but a reload can open a later page
 * without it. Then this loads them, and `isWaiting` holds the page up for a moment.
 */
export function useSitesFirst() {
  const loadSites = useLoadSites();
  const asked = useAppSelector(({ team }) => team.questions.siteList);
  const isUnasked = asked === undefined;
  const [comeFirst] = useState(isUnasked);
  const areLate = useIsLate(patience);
  useEffect(() => {
    if (isUnasked) loadSites();
  }, [isUnasked, loadSites]);
  const haveCome = asked?.held !== undefined || asked?.state === 'failed';
  return { loadSites, isWaiting: comeFirst && !haveCome && !areLate };
}
