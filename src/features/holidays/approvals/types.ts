import type { Applicant } from '@/features/approvals';
import type { Instant } from '../holidayTexts';

/** An optional holiday that somebody has asked for, as the manager sees it. */
export interface HolidayApprovalRecord {
  uuid: string;
  holidayName?: string;
  holidayDate?: Instant;
  createdOn?: Instant;
  approvedOn?: Instant;
  rejectedOn?: Instant;
  reason?: string;
  rejectComment?: string;
  /** Too late to be approved. */
  isLocked?: boolean;
  /** Optional holidays that the employee has left. */
  remainingHolidays?: number;
  empData?: Applicant;
}

export interface HolidayFilterEntry {
  id: string | number;
  name: string;
  isSelected: boolean;
}

export type FilterList = 'dates' | 'sites' | 'roles';

/** What can be chosen, and what is. A list that couldn't be loaded is missing. */
export interface HolidayFilterData extends Partial<Record<FilterList, HolidayFilterEntry[]>> {
  selectedDateFilter?: HolidayFilterEntry;
}
