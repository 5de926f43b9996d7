import { useEffect } from 'react';
import { callNotificationCount } from '@/features/notifications';
import { appControl } from '@/platform/app';
import { store, useAppSelector } from '@/store';

function countNew() {
  const { orgId, user } = store.getState().user.userData;
  if (orgId && user) void callNotificationCount(orgId, user.empId, store.dispatch);
}

/** Counts again whenever the user record changes and the app comes back to the front. */
export function useNotificationBadge(): void {
  const userData = useAppSelector(({ user }) => user.userData);
  useEffect(countNew, [userData]);
  useEffect(() => {
    let last = appControl.state();
    return appControl.onStateChange((state) => {
      if (state === 'active' && last !== 'active') countNew();
      last = state;
    });
  }, []);
}
