import { useState } from 'react';
import { useAppSelector } from '@/store';
import type { LeaveApprovalRecord } from './types';

/** A request that lies open: as the list has it, and no longer than the list has it. */
export function useListedRequest() {
  const [opened, setOpened] = useState<LeaveApprovalRecord>();
  const listed: LeaveApprovalRecord | undefined = useAppSelector(({ leaves }) =>
    leaves.pendingLeaveApprovalList.find(({ uuid }: LeaveApprovalRecord) => uuid === opened?.uuid),
  );
  if (opened && !listed) setOpened(undefined);
  return [listed, setOpened] as const;
}
