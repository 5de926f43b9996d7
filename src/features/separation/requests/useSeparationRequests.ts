/*
 * Loads the separation requests through the store and reads them back as three lists with a shared
 * load state. Focus, a reported change and the page's own onLoad all run the same function.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getSeparationRequestList } from '@/features/team';
import { useReloadAfterChange } from '@/services/changes';
import { useAppDispatch, useAppSelector } from '@/store';
import type { LoadProps } from '@/ui/kit/page/loads';
import { useLoads } from '@/ui/kit/page/useLoads';

/** The manager's three lists. They load whenever the page comes into view, and after a change. */
export function useSeparationRequests() {
  const dispatch = useAppDispatch();
  const { TERMINATED } = useAppSelector(({ team }) => team.totalSeperationRequestCount);
  // useCallback is needed because useFocusEffect runs again whenever its function changes. A new
  // TERMINATED count therefore loads once more while the page is in view. The void matters too: a
  // returned promise would be taken for a cleanup function.
  const load = useCallback(
    () => void dispatch(getSeparationRequestList({ terminatedCount: TERMINATED })),
    [dispatch, TERMINATED],
  );
  useFocusEffect(load);
  useReloadAfterChange('separations', load);

  const { isLoading, error } = useLoads('team', { first: 'teamSeparationRequestList' });
  const loads: LoadProps = { isLoading, refreshError: error, onLoad: load };
  return {
    loads,
    pending: useAppSelector(({ team }) => team.separationRequestPending),
    approved: useAppSelector(({ team }) => team.separationRequestApproved),
    withdrawn: useAppSelector(({ team }) => team.separationRequestWithdrawn),
  };
}
