import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { getSiteCount, getSiteList } from '../service/sites';

/** The sites are loaded by the team's home, which a reload skips. `areKnown` also says that they can't be had. */
export function useSitesFirst() {
  const dispatch = useAppDispatch();
  const asked = useAppSelector(({ team }) => team.questions.siteList);
  const isUnasked = asked === undefined;
  const loadSites = useCallback(
    (key?: 'refresh') => {
      void dispatch(getSiteCount({ key }));
      void dispatch(getSiteList({ key }));
    },
    [dispatch],
  );
  useEffect(() => {
    if (isUnasked) loadSites();
  }, [isUnasked, loadSites]);
  return { loadSites, areKnown: asked?.held !== undefined || asked?.state === 'failed' };
}
