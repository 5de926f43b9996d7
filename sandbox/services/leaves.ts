import { Refusal } from '../http/reply';
import type { Answer } from '../http/router';
import type { Organisation } from '../organisation';
import { addDays } from '../organisation/days';
import { compOff, daysLeft, leaveTypes, type Leave, type LeaveType } from '../organisation/leaves';
import type { Employee } from '../organisation/types';
import { employeeAsked } from './asked';

const entryTypes = { PENDING: 'APPLIED', APPROVED: 'AVAILED', REJECTED: 'GRANTED' } as const;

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

const entriesOf = ({ leaves }: Organisation, { uuid }: Employee, { id }: LeaveType) =>
  leaves.filter(({ empId, typeId }) => empId === uuid && typeId === id).map(entry);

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

const reporteesOf = ({ employees }: Organisation, me: Employee) =>
  employees.filter(({ reportsTo }) => reportsTo === me.uuid).map(({ uuid }) => uuid);

export const leaveRoutes: Record<string, Answer> = {
  'GET /org/{orgId}/leaveMgmt-config': () => ({ isLeaveMgmtEnabled: true }),

  'GET /emp/leave-quota': (call, { organisation }, me) => {
    const employee = employeeAsked(call, organisation, me);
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

  'POST /org/{orgId}/leave/approvals': (call, { organisation }, me) => {
    if (call.query.get('isCount') !== 'true') throw new Refusal(501, 'The sandbox only counts leave requests yet');
    const { status = 'PENDING' } = call.json<{ status?: Leave['status'] }>();
    const team = reporteesOf(organisation, me);
    return {
      totalCount: organisation.leaves.filter(
        (leave) => team.includes(leave.empId) && leave.status === status && !leave.isCancelled,
      ).length,
    };
  },

  'POST /org/{orgId}/holiday/approvals': (call, { organisation }, me) => {
    if (call.query.get('isCount') !== 'true') throw new Refusal(501, 'The sandbox only counts holiday requests yet');
    const { status = 'PENDING' } = call.json<{ status?: Leave['status'] }>();
    const team = reporteesOf(organisation, me);
    return {
      totalCount: organisation.holidayRequests.filter(
        (request) => team.includes(request.empId) && request.status === status,
      ).length,
    };
  },
};
