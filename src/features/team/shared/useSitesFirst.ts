import { useCallback, useEffect } from 'react';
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

/** The sites are loaded by the team's home, which a reload skips. `areKnown` also says that they can't be had. */
export function useSitesFirst() {
  const loadSites = useLoadSites();
  const asked = useAppSelector(({ team }) => team.questions.siteList);
  const isUnasked = asked === undefined;
  useEffect(() => {
    if (isUnasked) loadSites();
  }, [isUnasked, loadSites]);
  return { loadSites, areKnown: asked?.held !== undefined || asked?.state === 'failed' };
}
