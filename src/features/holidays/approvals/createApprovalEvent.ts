import type { RequestStatus } from '@/features/approvals';
import { createEvent } from '@/services/events';

/** What the analytics service hears of the approvals. */
export const createApprovalEvent = (event: string, status: RequestStatus = 'PENDING') =>
  createEvent(`ZV_tavrel_teams_tab_Optionalholiday_${event}`, { OptionalHolidayType: status, OptionalHolidayStatus: status });
