import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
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
 * The sites are loaded by the team's home. After a reload, which skips it, they come first if they come soon: they tell
 * whose people the supervisor may see. Otherwise nobody waits for them.
 */
export function useSitesFirst() {
  const loadSites = useLoadSites();
  const asked = useAppSelector(({ team }) => team.questions.siteList);
  const isUnasked = asked === undefined;
  const [comeFirst, setComeFirst] = useState(isUnasked);
  useEffect(() => {
    const timer = setTimeout(() => setComeFirst(false), patience);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (isUnasked) loadSites();
  }, [isUnasked, loadSites]);
  const haveCome = asked?.held !== undefined || asked?.state === 'failed';
  return { loadSites, isWaiting: comeFirst && !haveCome };
}
