import type { Applicant, RequestStatus } from '@/features/approvals';
import type { Day, LeaveFilterOption, UtcText } from '@/store/types';

/** A leave that somebody of the manager's people has asked for. */
export interface LeaveApprovalRecord {
  uuid: string;
  /** Whose leave it is. */
  empId: string;
  empData?: Applicant & { empId?: string; orgId?: string; defaultRole?: string; reportsTo?: string };
  category?: 'COMP_OFF' | (string & {});
  leaveName?: string;
  /** In days; comp-offs have the second field. */
  leaveCount?: number;
  compOffCount?: number;
  leaveDuration?: 'FULL_DAY' | 'HALF_DAY';
  /** Holds "FIRST" for the first half. */
  leaveSlot?: string;
  startDate: Day;
  endDate: Day;
  reason?: string;
  /** When it was asked for. */
  timeStamp?: UtcText;
  /** User id of whoever has asked: a manager can do so for somebody else. */
  createdBy?: string;
  /** Can no longer be approved. */
  isLocked?: boolean;
  leaveFile?: LeaveFile;
  pendingFromDays?: number;
  isApprovedOrRejected?: boolean;
  rejected?: boolean;
  rejectReason?: string;
  /** When it was decided. */
  modifiedOn?: UtcText;
}

export interface LeaveFile {
  fileUrl: string;
  fileName: string;
}

/** What the list and its filters are asked by. */
export interface LeaveApprovalQuery {
  status: RequestStatus;
  /** Both or none. */
  startDate: Day | '';
  endDate: Day | '';
  siteIds: string[];
  roleIds: string[];
}

/** The filter as the sheet edits it. */
export interface LeaveFilterSelection {
  startDate: Day | '';
  endDate: Day | '';
  site: LeaveFilterOption[];
  role: LeaveFilterOption[];
}
