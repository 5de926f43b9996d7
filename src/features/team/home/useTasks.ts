/*
 * Collects counts and access levels, has tasksFor turn them into cards, and adds one loading flag
 * and one failure for them all. It requests nothing itself: useHomeLoads starts the loads for the
 * home, and this hook follows their results.
 */
import { checkHolidayAccessLevelPermission, checkLeaveAccessLevelPermission } from '@/features/leaves';
import { useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { MembersQuestion } from '../service/members';
import { useAnswer } from '../shared/useAnswer';
import { tasksFor } from './tasks';

/** What waits for the supervisor, and how its loads stand. A count that can't be had stays as it was. */
export function useTasks({ filterTags }: MembersQuestion) {
  // Looked up with the filterTags alone, just as useHomeLoads requests this count.
  const faces = useAnswer('totalFaceRegPendingCount', { filterTags });
  const leaveLevel = useAppSelector(checkLeaveAccessLevelPermission);
  const holidayLevel = useAppSelector(checkHolidayAccessLevelPermission);
  const cards = tasksFor({
    faces: faces.value ?? 0,
    approvals: useAppSelector(({ logs }) => logs.logsApprovals.totalCount ?? 0),
    leaves: useAppSelector(({ leaves }) => leaves.totalPendingLeaveCount),
    holidays: useAppSelector(({ leaves }) => leaves.totalPendingHolidayCount),
    separations: useAppSelector(({ team }) => team.totalSeperationRequestCount),
    leaveLevel,
    holidayLevel,
  });
  // Each hook fills its own entry before the list is searched, so none is skipped when an earlier
  // one is already true.
  const loading = [
    useIsLoading('logs', 'approvalLogs'),
    useIsLoading('team', 'faceRegPendingCount'),
    useIsLoading('team', 'teamSeparationRequestCount'),
  ];
  // The order sets the priority: if approvals and separations both fail, the failure of the
  // approvals is returned.
  const failures = [
    faces.failure,
    useErrorOf('logs', 'approvalLogs'),
    useErrorOf('leaves', 'pendingLeaveApprovalCount'),
    useErrorOf('team', 'teamSeparationRequestCount'),
  ];
  return { cards, leaveLevel, isLoading: loading.includes(true), failure: failures.find(Boolean) ?? false };
}
