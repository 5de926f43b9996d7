/*
 * Gathers the analytics events of the approvals in one hook, so that the screens pass a status, a
 * filter or a request and not the event's fields. Access level and pending count are read from the
 * store at each render and go into the events as they stood then. Texts that a request lacks are
 * sent as empty ones.
 */
import type { RequestStatus } from '@/features/approvals';
import { createEvent } from '@/services/events';
import { useAppSelector } from '@/store';
import { checkLeaveAccessLevelPermission } from '../accessLevels';
import type { LeaveApprovalRecord, LeaveFilterSelection } from './types';

/**
 * Two sites with the ids "a" and "b" give ["a","b"], and none give an empty text instead of [].
 */
const idsText = (options: readonly { uuid: string }[]) => (options.length > 0 ? JSON.stringify(options.map(({ uuid }) => uuid)) : '');

/**
 * The parts follow one another without a separator: dates, then sites, then roles. A range with
 * one end missing is left out.
 */
const filterText = ({ startDate, endDate, site, role }: LeaveFilterSelection) =>
  (startDate && endDate ? JSON.stringify([startDate, endDate]) : '') + idsText(site) + idsText(role);

/** What the analytics service hears of the approvals. */
export function useApprovalEvents() {
  const Access_level = useAppSelector(checkLeaveAccessLevelPermission);
  const counted = { Count_of_pending_requests: useAppSelector(({ leaves }) => leaves.totalPendingLeaveCount), Access_level };
  return {
    // Opening the pending tab sends nothing. For another tab the status becomes part of the name,
    // so REJECTED gives "ZV_teams_leaves_rejected_tab".
    tab(status: RequestStatus) {
      if (status !== 'PENDING') createEvent(`ZV_teams_leaves_${status.toLowerCase()}_tab`, { Access_level });
    },
    filterOpened: () => createEvent('ZV_teams_leaves_filter', counted),
    filterApplied: (selection: LeaveFilterSelection) =>
      createEvent('ZV_teams_leaves_filter_applied', { ...counted, Filters_selected: filterText(selection) }),
    ofRequest: (name: string, { empData = {} }: LeaveApprovalRecord) =>
      createEvent(`ZV_teams_leaves_${name}`, {
        ...counted,
        Log_username: empData.nameInLowerCase ?? '',
        Log_userID: empData.empId ?? '',
        Log_userRole: empData.defaultRole ?? '',
      }),
  };
}
