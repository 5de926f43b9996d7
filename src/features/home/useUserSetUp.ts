import { useEffect } from 'react';
import { requestUserPermission } from '@/features/notifications';
import { storeUpdate } from '@/platform/codeUpdates';
import { crashReports } from '@/platform/crashReports';
import { createProfile } from '@/services/events';
import { getOrgConfig, getPreferredLanguage, getProductConfig } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';

interface CrashReportUser {
  name?: string;
  orgId: string;
  userId?: string;
}

export const setCrashReportUserContext = ({ name, orgId, userId }: CrashReportUser) =>
  crashReports.setContext('User Information', { name, orgId, userId });

/** What a start does for whoever is signed in, and again whenever their record changes. */
export function useUserSetUp(): void {
  const dispatch = useAppDispatch();
  const userData = useAppSelector(({ user }) => user.userData);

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
    createProfile({ Email: user?.email, mobileNumber: user?.mobileNumber, Identity: user?.empId });
    dispatch(getPreferredLanguage());
  }, [dispatch, userData]);
}
