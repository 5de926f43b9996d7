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

/**
 * The sites are loaded by the team's home. After a reload, which skips it, they come first: they tell whose people the
 * supervisor may see. Otherwise nobody waits for them, as finding the phone's position can take long.
 */
export function useSitesFirst() {
  const loadSites = useLoadSites();
  const asked = useAppSelector(({ team }) => team.questions.siteList);
  const isUnasked = asked === undefined;
  const [comeFirst] = useState(isUnasked);
  useEffect(() => {
    if (isUnasked) loadSites();
  }, [isUnasked, loadSites]);
  const haveCome = asked?.held !== undefined || asked?.state === 'failed';
  return { loadSites, isWaiting: comeFirst && !haveCome };
}
