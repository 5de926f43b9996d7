export { getAttendanceSummary } from './service';
export { countPendingApprovals, getLogsApprovals } from './approvals/service';
export { getRegularisationType, selectRegularisationType, type RegularisationType } from './approvals/regularisationType';
export type { MonthSummary } from './types';
