import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getProfilePic, removeProfilePic } from '@/services/pictures';
import { getEmployeeProfile, getUserData } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId, selectPayrollClientId, useErrorOf, useIsLoading, useRight } from '@/store/selectors';

/** Keeps what the profile shows up to date, and tells how its loads stand. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const isKnown = Boolean(useAppSelector(selectOrgId));
  const hasOwnRecord = Boolean(useAppSelector(({ user }) => user.userData.uuid));
  const clientId = useAppSelector(selectPayrollClientId);
  const picturePath = useAppSelector(({ user }) => user.userData.profilePicUrl);
  const hasPayroll = useRight('PAYR_APP:ENABLE');
  const isRefreshing = useIsLoading('user', 'refresh');
  const refreshFailure = useErrorOf('user', 'refresh');
  const firstFailure = useErrorOf('user', 'userData');

  useEffect(() => {
    if (isKnown) void dispatch(getEmployeeProfile(clientId));
  }, [dispatch, isKnown, clientId]);
  useEffect(() => {
    if (isKnown) void dispatch(picturePath ? getProfilePic(picturePath) : removeProfilePic());
  }, [dispatch, isKnown, picturePath]);

  // Loads the employee's own record if the sign-in went on without it.
  const askForRecord = useCallback(() => {
    if (isKnown && !hasOwnRecord) void dispatch(getUserData({ key: 'refresh' }));
  }, [dispatch, isKnown, hasOwnRecord]);
  useFocusEffect(askForRecord);

  const refresh = () => {
    dispatch({ type: actionTypes.CLEAR_DASHBOARD_ERRORS });
    if (hasPayroll) void dispatch(getEmployeeProfile(clientId));
    void dispatch(getUserData({ key: 'refresh' }));
  };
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
