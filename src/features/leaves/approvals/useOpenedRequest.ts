import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { usePush } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { getUserDetails } from './service';
import type { LeaveApprovalRecord } from './types';

/** The request in the detail sheet. Whoever follows a link to a profile finds it open again at the way back. */
export function useOpenedRequest() {
  const dispatch = useAppDispatch();
  const push = usePush();
  const [opened, setOpened] = useState<LeaveApprovalRecord>();
  const [isAway, setIsAway] = useState(false);
  useFocusEffect(useCallback(() => setIsAway(false), []));
  const listed: LeaveApprovalRecord | undefined = useAppSelector(({ leaves }) =>
    leaves.pendingLeaveApprovalList.find(({ uuid }: LeaveApprovalRecord) => uuid === opened?.uuid),
  );
  return {
    request: listed ?? opened,
    isOpen: !!opened && !isAway,
    open(request: LeaveApprovalRecord) {
      setOpened(request);
      void dispatch(getUserDetails(request));
    },
    close: () => setOpened(undefined),
    openProfile(empId: string) {
      setIsAway(true);
      push('EmployeeProfile', { empId });
    },
  };
}
