import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { getLeaveMgmtConfig } from '@/features/leaves';
import { requestUserPermission } from '@/features/notifications';
import { storeUpdate } from '@/platform/codeUpdates';
import { crashReports } from '@/platform/crashReports';
import { createProfile } from '@/services/events';
import { getOrgConfig, getPreferredLanguage, getProductConfig } from '@/services/user';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector, type AppThunk } from '@/store';
import { errorOf, hasRight, selectOrgId } from '@/store/selectors';

interface CrashReportUser {
  name?: string;
  orgId: string;
  userId?: string;
}

export const setCrashReportUserContext = ({ name, orgId, userId }: CrashReportUser) =>
  crashReports.setContext('User Information', { name, orgId, userId });

/**
 * Loads whether the organisation manages leaves here. If so, the dashboard has a tile for them and the help a topic.
 */
export const loadLeaveManagement = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const orgId = selectOrgId(state);
  if (orgId && hasRight(state, 'ZELVORA_BUSINESS_TAVREL:LEAVE')) void dispatch(getLeaveMgmtConfig({ orgId }));
};

/** Loads it again after a failure, without which the tile wouldn't show. */
const retryLeaveManagement = (): AppThunk => (dispatch, getState) => {
  if (errorOf(getState(), 'leaves', 'leaveMgmt')) dispatch(loadLeaveManagement());
};

/** Loads what the signed-in person needs, at the start and whenever their record changes. */
export function useUserSetUp(): void {
  const dispatch = useAppDispatch();
  const userData = useAppSelector(({ user }) => user.userData);
  const { isConnected } = useContext(DeviceContext);
  useFocusEffect(
    useCallback(() => {
      if (isConnected) dispatch(retryLeaveManagement());
    }, [dispatch, isConnected]),
  );

  useEffect(() => {
    storeUpdate.checkUpdate();
    void requestUserPermission();
  }, []);

  useEffect(() => {
    const { orgId, userId, nameInLowerCase, user } = userData;
    if (!orgId) return;
    dispatch(getProductConfig());
    setCrashReportUserContext({ name: nameInLowerCase, orgId, userId });
    dispatch(getOrgConfig());
    dispatch(loadLeaveManagement());
    createProfile({ Email: user?.email, mobileNumber: user?.mobileNumber, Identity: user?.empId });
    dispatch(getPreferredLanguage());
  }, [dispatch, userData]);
}
