/** The home page loads this file at the start, so it holds no screens and nothing that only they need. */
export { checkHolidayAccessLevelPermission, checkLeaveAccessLevelPermission, type AccessLevel } from './accessLevels';
export type { LeaveApprovalRecord } from './approvals/types';
export { renderTranslationTypeLeave } from './leaveNames';
export { getLeaveMgmtConfig } from './service/management';
export { getOptionalLeavesCount, getPendingLeaveCount } from './service/pendingCounts';
export { getLeaveQuota } from './service/quota';
