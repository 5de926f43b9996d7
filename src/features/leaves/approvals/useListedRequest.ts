import { useListed } from '@/features/approvals';
import { useAppSelector } from '@/store';
import type { LeaveApprovalRecord } from './types';

/** Of the requests on show. */
export const useListedRequest = () =>
  useListed<LeaveApprovalRecord>(useAppSelector(({ leaves }) => leaves.pendingLeaveApprovalList));
