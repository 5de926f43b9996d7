import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { usePush } from '@/services/navigation';
import { useAppDispatch } from '@/store';
import { getUserDetails } from './service';
import type { LeaveApprovalRecord } from './types';
import { useListedRequest } from './useListedRequest';

/** The request in the detail sheet. Whoever follows a link to a profile finds it open again at the way back. */
export function useOpenedRequest() {
  const dispatch = useAppDispatch();
  const push = usePush();
  const [request, setRequest] = useListedRequest();
  const [isAway, setIsAway] = useState(false);
  useFocusEffect(useCallback(() => setIsAway(false), []));
  return {
    request,
    isOpen: !!request && !isAway,
    open(tapped: LeaveApprovalRecord) {
      setRequest(tapped);
      void dispatch(getUserDetails(tapped));
    },
    close: () => setRequest(undefined),
    openProfile(empId: string) {
      setIsAway(true);
      push('EmployeeProfile', { empId });
    },
  };
}
