/*
 * Works out an employee's balances and history from the shared list of leaves, without changing
 * it. Each leave type gets its days left and its own applications, and comp-offs follow the same
 * path into a separate block. The cycle hangs on the day the organisation was seeded: 180 days
 * before it and 184 after make 365 with the day itself.
 */
import type { LeaveHistoryEntry, LeaveQuota, LeaveTypeQuota } from '../../../src/store/types';
import type { Organisation } from '../../organisation';
import { addDays } from '../../organisation/days';
import { compOff, daysLeft, leaveTypes, type Leave, type LeaveType } from '../../organisation/leaves';
import type { Employee } from '../../organisation/types';

/**
 * Follows the status alone. A cancelled or rejected leave is told apart by the flags of its entry.
 */
const entryTypes = { PENDING: 'APPLIED', APPROVED: 'AVAILED', REJECTED: 'GRANTED' } as const;

/**
 * A comp-off has its count under another name and always brings a list of ids, empty when none
 * were stored.
 */
const entry = (leave: Leave): LeaveHistoryEntry => ({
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

/**
 * The same two numbers go under different names for accrued leaves, so a reader must look at
 * isAccuredLeave first.
 */
function quotaType(organisation: Organisation, employee: Employee, type: LeaveType): LeaveTypeQuota {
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

/** What an employee has in the leave cycle, with every application. */
export const quotaOf = (employee: Employee, organisation: Organisation): LeaveQuota => ({
  startDate: addDays(organisation.seededOn, -180),
  endDate: addDays(organisation.seededOn, 184),
  leaves: leaveTypes.map((type) => quotaType(organisation, employee, type)),
  compOff: {
    remainingCompOff: daysLeft(organisation.leaves, employee.uuid, compOff),
    totalCompOff: compOff.total,
    logs: entriesOf(organisation, employee, compOff),
  },
});
