/*
 * Loads what the profile shows once the organisation is known, and sums up the state of the loads
 * for the page body. Effects fetch the employee profile and the picture, gaining focus fetches a
 * missing record, and refresh serves as both retry and reload.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getProfilePic, removeProfilePic } from '@/services/pictures';
import { getEmployeeProfile, getUserData, refreshPerson } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgId, selectPayrollClientId, useErrorOf, useIsLoading } from '@/store/selectors';

/** Keeps what the profile shows up to date, and tells how its loads stand. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const isKnown = Boolean(useAppSelector(selectOrgId));
  const hasOwnRecord = Boolean(useAppSelector(({ user }) => user.userData.uuid));
  const clientId = useAppSelector(selectPayrollClientId);
  const picturePath = useAppSelector(({ user }) => user.userData.profilePicUrl);
  const isRefreshing = useIsLoading('user', 'refresh');
  const refreshFailure = useErrorOf('user', 'refresh');
  const firstFailure = useErrorOf('user', 'userData');

  useEffect(() => {
    if (isKnown) void dispatch(getEmployeeProfile(clientId));
  }, [dispatch, isKnown, clientId]);
  // Without a path the stored picture is removed, so that an earlier one doesn't stay on show.
  useEffect(() => {
    if (isKnown) void dispatch(picturePath ? getProfilePic(picturePath) : removeProfilePic());
  }, [dispatch, isKnown, picturePath]);

  // Loads the employee's own record if the sign-in went on without it.
  const askForRecord = useCallback(() => {
    if (isKnown && !hasOwnRecord) void dispatch(getUserData({ key: 'refresh' }));
  }, [dispatch, isKnown, hasOwnRecord]);
  // The callback has to be memoised: a new function on each render would make the focus effect run
  // again each time.
  useFocusEffect(askForRecord);

  const refresh = () => dispatch(refreshPerson());
  // The page counts as loading just while the organisation is unknown: until the first load fails,
  // and again while a retry runs. A failed refresh is told even when the organisation is known, a
  // failed first load isn't.
  return {
    refresh,
    loads: {
      isLoading: !isKnown && (isRefreshing || !firstFailure),
      error: refreshFailure || (!isKnown && firstFailure),
      isRefreshing,
      onLoad: refresh,
      onRefresh: refresh,
    },
  };
}
