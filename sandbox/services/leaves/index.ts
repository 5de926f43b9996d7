/*
 * Gathers the leave and holiday routes into one table. Cancelling and deciding a leave share one
 * lookup, which checks that the caller has to do with it and that it is still waiting, and then
 * hands out the stored record itself. Both routes write to that record, so the lists and quotas
 * read from organisation.leaves show the change.
 */
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { employeeOf, type Organisation } from '../../organisation';
import { dayOf } from '../../organisation/days';
import { isLocked, type Leave } from '../../organisation/leaves';
import type { Employee } from '../../organisation/types';
import { employeeAsked } from '../asked';
import { apply } from './apply';
import { approvals } from './approvals';
import { holidayRoutes } from './holidays';
import { quotaOf } from './quota';

/** A waiting application of the caller or of the caller's people. */
function waitingLeave(organisation: Organisation, uuid: string, me: Employee): Leave {
  const leave = organisation.leaves.find((each) => each.uuid === uuid);
  // The applicant and the applicant's manager both pass, so either can cancel. Deciding needs a
  // further check.
  const isMine = leave && [leave.empId, employeeOf(organisation, leave.empId).reportsTo].includes(me.uuid);
  if (!leave || !isMine) throw new Refusal(404, 'There is no such application');
  // Cancelling leaves the status at PENDING, which is why the flag is tested too.
  if (leave.status !== 'PENDING' || leave.isCancelled) throw new Refusal(409, 'This request was decided already');
  return leave;
}

interface Decided {
  leaveAppliedIds?: string[];
  status?: Leave['status'];
  reason?: string;
}

export const leaveRoutes: Record<string, Answer> = {
  'GET /org/{orgId}/leaveMgmt-config': () => ({ isLeaveMgmtEnabled: true }),

  'GET /emp/leave-quota': (call, { organisation }, me) => quotaOf(employeeAsked(call, organisation, me), organisation),

  'POST /org/{orgId}/emp/{empId}/site/{siteId}/apply-leaves': apply,

  'POST /org/{orgId}/emp/{empId}/site/{siteId}/cancel-leave': (call, { organisation }, me) => {
    // The leave is marked and not removed: the history still shows it, and new ids, numbered by
    // the length of the list, don't repeat.
    waitingLeave(organisation, call.json<{ uuid?: string }>().uuid ?? '', me).isCancelled = true;
    return {};
  },

  'POST /org/{orgId}/leave/approvals': approvals,

  'POST /org/{orgId}/leave/approve-reject': (call, { organisation, clock }, me) => {
    const { leaveAppliedIds: [uuid = ''] = [], status = 'PENDING', reason } = call.json<Decided>();
    const leave = waitingLeave(organisation, uuid, me);
    // The lookup lets one's own leave through, so this keeps employees from approving themselves.
    if (leave.empId === me.uuid) throw new Refusal(403, 'Somebody else decides your requests');
    // Concerns approvals alone; a locked leave can still be rejected.
    if (status === 'APPROVED' && isLocked(leave, dayOf(clock.now()))) throw new Refusal(409, 'Exceeds date for approval');
    Object.assign(leave, { status, decidedOn: clock.now(), rejectReason: status === 'REJECTED' ? reason : undefined });
    return {};
  },

  ...holidayRoutes,
};
