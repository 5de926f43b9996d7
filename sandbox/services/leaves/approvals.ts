/*
 * Lists the leaves of the people who report to the caller. One filtered list, newest first, feeds
 * every kind of answer, so the number, the page and the filter options agree with each other. The
 * query flags choose the answer: isCount comes first, then a page of records unless isFilter is
 * set, and last the sites or roles found in the list.
 */
import type { LeaveApprovalRecord } from '../../../src/features/leaves/approvals/types';
import type { Answer } from '../../http/router';
import { employeeOf, type Organisation } from '../../organisation';
import { dayOf, daysBetween, utcText, type Day } from '../../organisation/days';
import { compOff, isLocked, leaveTypeOf, siteNameOf, type Leave } from '../../organisation/leaves';
import { roleOf } from '../../organisation/sites';
import { applicantOf, isOfOwnPeople } from './applicants';

/** As a manager sees it. */
function record(leave: Leave, organisation: Organisation, now: number): LeaveApprovalRecord {
  // Decides two things below: a waiting leave counts the days since it was applied for, and a
  // decided one shows 0 there and carries the outcome instead.
  const isDecided = leave.status !== 'PENDING';
  return {
    uuid: leave.uuid,
    empId: leave.empId,
    empData: applicantOf(organisation, leave),
    ...(leave.typeId === compOff.id
      ? { category: 'COMP_OFF', compOffCount: leave.count }
      : { category: 'LEAVE', leaveName: leaveTypeOf(leave).name, leaveCount: leave.count }),
    leaveDuration: leave.slot ? 'HALF_DAY' : 'FULL_DAY',
    leaveSlot: leave.slot,
    startDate: leave.startDate,
    endDate: leave.endDate,
    reason: leave.reason,
    timeStamp: utcText(leave.appliedOn),
    createdBy: leave.createdBy,
    isLocked: isLocked(leave, dayOf(now)),
    leaveFile: leave.file && { fileUrl: leave.file.fileUrl, fileName: leave.file.fileName },
    pendingFromDays: isDecided ? 0 : daysBetween(dayOf(leave.appliedOn), dayOf(now)),
    ...(isDecided && {
      isApprovedOrRejected: true,
      rejected: leave.status === 'REJECTED',
      rejectReason: leave.rejectReason,
      modifiedOn: utcText(leave.decidedOn ?? leave.appliedOn),
    }),
  };
}

/**
 * Comes in the body and narrows the list, while the flags that shape the answer come in the query.
 */
interface LeaveQuery {
  status?: Leave['status'];
  startDate?: Day;
  endDate?: Day;
  siteIds?: string[];
  roleIds?: string[];
}

/** The requests of one's people: a page of them, their number, or what they can be filtered by. */
export const approvals: Answer = (call, { organisation, clock }, me) => {
  const { status = 'PENDING', startDate, endDate, siteIds, roleIds } = call.json<LeaveQuery>();
  const roleIdOf = (leave: Leave) => employeeOf(organisation, leave.empId).defaultRole;
  // A leave matches a range when it touches it: one from the 3rd to the 8th is found for the 5th
  // to the 6th. A missing bound leaves that side open. The filters make a new array, so sorting
  // doesn't reorder the stored leaves.
  const found = organisation.leaves
    .filter((leave) => leave.status === status && !leave.isCancelled)
    .filter((leave) => (!endDate || leave.startDate <= endDate) && (!startDate || startDate <= leave.endDate))
    .filter(isOfOwnPeople(organisation, me, { siteIds, roleIds }))
    .sort((one, other) => other.appliedOn - one.appliedOn);
  const { query } = call;
  if (query.get('isCount') === 'true') return { totalCount: found.length };
  if (query.get('isFilter') !== 'true') return call.page(found).map((leave) => record(leave, organisation, clock.now()));

  const options =
    query.get('filterType') === 'SITE'
      ? found.map((leave) => ({ siteId: leave.siteId, siteName: siteNameOf(leave) }))
      : found.map((leave) => ({ defaultRole: roleIdOf(leave), defaultRoleName: roleOf(roleIdOf(leave))?.name ?? '' }));
  // Keyed by the second property of an option, which is its name, so the name must stay second in
  // both shapes above. Options with equal names become one, and the last of them is kept.
  const names = new Map(options.map((option) => [Object.values(option)[1], option]));
  if (query.get('isFilterCount') === 'true') return { filterListCount: names.size };
  // Without a search key this is empty, and every name includes the empty text.
  const searched = (query.get('filterSearchKey') ?? '').toLowerCase();
  return [...names].filter(([name]) => name.toLowerCase().includes(searched)).map(([, option]) => option);
};
