/*
 * Reports leave quotas with their history, and counts the requests that wait for a manager. Quotas
 * are worked out on each call from the organisation's leaves, so there is no separate balance to
 * keep in step. Comp-off runs through the same helpers as the other types but has its own block
 * and field names in the answer.
 */
import { Refusal } from '../http/reply';
import type { Answer } from '../http/router';
import { employeeOf, type Organisation } from '../organisation';
import { addDays } from '../organisation/days';
import { compOff, daysLeft, leaveTypes, type Leave, type LeaveType } from '../organisation/leaves';
import type { Employee } from '../organisation/types';
import { employeeAsked } from './asked';

/**
 * The log's word for each state. A rejected leave is entered as GRANTED, with the flag "rejected"
 * beside it to tell what happened.
 */
const entryTypes = { PENDING: 'APPLIED', APPROVED: 'AVAILED', REJECTED: 'GRANTED' } as const;

/**
 * Comp-off entries carry their count under another name, along with the ids of the days used, or
 * an empty list if there are none.
 */
const entry = (leave: Leave) => ({
  uuid: leave.uuid,
  type: entryTypes[leave.status],
  cancelled: !!leave.isCancelled,
  isApprovedOrRejected: leave.status !== 'PENDING',
  rejected: leave.status === 'REJECTED',
  rejectReason: leave.rejectReason,
  startDate: leave.startDate,
  endDate: leave.endDate,
  siteId: leave.siteId,
  ...(leave.typeId === compOff.id
    ? { compOffCount: leave.count, compOffIds: leave.compOffIds ?? [] }
    : { leaveCount: leave.count }),
});

/**
 * Cancelled and rejected leaves stay in the log, marked by their flags.
 */
const entriesOf = ({ leaves }: Organisation, { uuid }: Employee, { id }: LeaveType) =>
  leaves.filter(({ empId, typeId }) => empId === uuid && typeId === id).map(entry);

/**
 * Accrued types report the same two numbers under different keys. The rules are spread after them,
 * so a rule with the same name would win.
 */
function quotaType(organisation: Organisation, employee: Employee, type: LeaveType) {
  const left = daysLeft(organisation.leaves, employee.uuid, type);
  return {
    uuid: type.id,
    leaveName: type.name,
    ...(type.rules.isAccuredLeave
      ? { remainingLeavesAccured: left, totalLeavesAccured: type.total }
      : { remaining: left, totalLeaves: type.total }),
    ...type.rules,
    logs: entriesOf(organisation, employee, type),
  };
}

/**
 * The fields that counting needs. Leaves and holiday requests both have them, so one function
 * serves both routes.
 */
type Application = Pick<Leave, 'empId' | 'status' | 'isCancelled'>;

/** Counts the applications that one's people have made. */
const countOf =
  (applicationsIn: (organisation: Organisation) => Application[]): Answer =>
  (call, { organisation }, me) => {
    // Lists are not offered: without isCount=true the call gets 501.
    if (call.query.get('isCount') !== 'true') throw new Refusal(501, 'The sandbox only counts these requests yet');
    const { status: wanted = 'PENDING' } = call.json<{ status?: Leave['status'] }>();
    // Only direct reports count, as the request's employee must report to the caller. Cancelled
    // requests are left out whatever their state.
    const isAsked = ({ empId, status, isCancelled }: Application) =>
      status === wanted && !isCancelled && employeeOf(organisation, empId).reportsTo === me.uuid;
    return { totalCount: applicationsIn(organisation).filter(isAsked).length };
  };

export const leaveRoutes: Record<string, Answer> = {
  'GET /org/{orgId}/leaveMgmt-config': () => ({ isLeaveMgmtEnabled: true }),

  'GET /emp/leave-quota': (call, { organisation }, me) => {
    const employee = employeeAsked(call, organisation, me);
    // The period hangs on the seeding day, not the clock. With that day itself it spans 180 + 1 +
    // 184 = 365 days.
    return {
      startDate: addDays(organisation.seededOn, -180),
      endDate: addDays(organisation.seededOn, 184),
      leaves: leaveTypes.map((type) => quotaType(organisation, employee, type)),
      compOff: {
        remainingCompOff: daysLeft(organisation.leaves, employee.uuid, compOff),
        totalCompOff: compOff.total,
        logs: entriesOf(organisation, employee, compOff),
      },
    };
  },

  'POST /org/{orgId}/leave/approvals': countOf(({ leaves }) => leaves),
  'POST /org/{orgId}/holiday/approvals': countOf(({ holidayRequests }) => holidayRequests),
};
