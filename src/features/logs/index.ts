export { getAttendanceSummary } from './service';
export { approvalLogsApi, getLogsApprovals } from './approvals/service';
export { usePendingApprovals } from './approvals/usePendingApprovals';
export { getRegularisationType, selectRegularisationType } from './approvals/regularisationType';
