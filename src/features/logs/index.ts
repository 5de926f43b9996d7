export { getAttendanceSummary } from './service';
export { approvalLogsApi, getLogsApprovals } from './approvals/service';
export { usePendingApprovals } from './approvals/usePendingApprovals';
export { getRegularisationType, selectRegularisationType, type RegularisationType } from './approvals/regularisationType';
export type { MonthSummary } from './types';
