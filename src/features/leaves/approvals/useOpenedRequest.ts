import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useListed } from '@/features/approvals';
import { usePush } from '@/services/navigation';
import { useAppDispatch } from '@/store';
import { getUserDetails } from './service';
import type { LeaveApprovalRecord } from './types';

/** The request in the detail sheet. The sheet closes for a link to a profile, and opens again at the way back. */
export function useOpenedRequest(rows: readonly LeaveApprovalRecord[]) {
  const dispatch = useAppDispatch();
  const push = usePush();
  const [request, setRequest] = useListed(rows);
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
