/*
 * Moves a resignation through its states on the employee's record: asked for by the employee,
 * approved by a manager, withdrawn by either. Each route reads the first entry of what was sent,
 * checks who asks and which state the record is in, and only then writes. A refusal therefore
 * leaves the record as it was.
 */
import { Refusal } from '../http/reply';
import type { Answer } from '../http/router';
import { employeeOf, teamOf, type Organisation } from '../organisation';
import { dayOf, type Day } from '../organisation/days';
import { mayApplyFrom, recordStatus } from '../organisation/resignations';
import type { Employee } from '../organisation/types';

type Update = Pick<Employee, 'resignationStatus' | 'approvedLastWorkingDate' | 'resignationMetaData'> & { empId: string };

/**
 * The employee has to be in the team that teamOf gives for the caller. includes compares by
 * identity, so both lookups must hand out the same record object, not copies.
 */
function reportee(organisation: Organisation, me: Employee, empId?: string): Employee {
  const employee = employeeOf(organisation, empId ?? '');
  if (!teamOf(organisation, me.uuid).includes(employee)) throw new Refusal(403, 'This is not your team');
  return employee;
}

/**
 * A missing day counts as past, so a request without a date is refused. Days are compared as text,
 * and today itself is still allowed.
 */
const isPast = (day: Day | undefined, now: number) => !day || day < dayOf(now);

/** What moves a resignation on. Whoever is looked at finds it in the record and in the manager's lists. */
export const resignationRoutes: Record<string, Answer> = {
  'POST /org/{orgId}/initiate-resignation': (call, { clock, switches }, me) => {
    const [{ empId, requestedLastWorkingDate, resignationReason = '' }] =
      call.json<Pick<Employee, 'requestedLastWorkingDate' | 'resignationReason' | 'empId'>[]>();
    const now = clock.now();
    if (empId !== me.uuid) throw new Refusal(403, 'Only the own resignation can be asked for');
    // A record without a status, or with a withdrawn request, may go on to the next check.
    if (['PENDING', 'APPROVED'].includes(me.resignationStatus ?? '')) throw new Refusal(409, 'There is a request already');
    if (dayOf(now) < mayApplyFrom(me, switches.resignationRules)) throw new Refusal(409, 'It is too early for a new request');
    if (isPast(requestedLastWorkingDate, now)) throw new Refusal(400, 'The last working day has passed');
    Object.assign(me, { requestedLastWorkingDate, resignationReason, resignationInitiatedOn: dayOf(now) });
    recordStatus(me, 'PENDING', dayOf(now));
    return {};
  },

  'PUT /org/{orgId}/update-resignation': (call, { organisation, clock }, me) => {
    const [{ empId, resignationStatus, approvedLastWorkingDate, resignationMetaData }] = call.json<Update[]>();
    const employee = reportee(organisation, me, empId);
    // The call has two uses: without resignationMetaData it approves a pending request, with it it
    // completes one that is approved already.
    const expected = resignationMetaData ? 'APPROVED' : 'PENDING';
    if (resignationStatus !== 'APPROVED' || employee.resignationStatus !== expected) {
      throw new Refusal(409, 'This request no longer waits');
    }
    if (!resignationMetaData && isPast(approvedLastWorkingDate, clock.now())) {
      throw new Refusal(400, 'The last working day has passed');
    }
    // Spreading undefined adds no key, so an approval does not overwrite metadata on the record.
    // The status is recorded only on approval, since the second use leaves it at APPROVED.
    Object.assign(employee, { approvedLastWorkingDate, ...(resignationMetaData && { resignationMetaData }) });
    if (!resignationMetaData) recordStatus(employee, 'APPROVED', dayOf(clock.now()));
    return {};
  },

  'POST /org/{orgId}/withdraw-resignation': (call, { organisation, clock }, me) => {
    const { empIds = [] } = call.json<{ empIds?: string[] }>();
    // Who asks decides what can be withdrawn: employees take back their own request while it is
    // PENDING, a manager takes back one that is APPROVED. An employee whose request is approved
    // gets a 409 here.
    const isOwn = empIds[0] === me.uuid;
    const employee = isOwn ? me : reportee(organisation, me, empIds[0]);
    if (employee.resignationStatus !== (isOwn ? 'PENDING' : 'APPROVED')) throw new Refusal(409, 'There is nothing to withdraw');
    employee.resignationWithdrawnBy = me.uuid;
    recordStatus(employee, 'WITHDRAWN', dayOf(clock.now()));
    return [{ uuid: employee.uuid }];
  },

  'POST /org/{orgId}/update-termination-form': (call, { organisation }, me) => {
    const [{ empId, terminationMetaData }] = call.json<Pick<Employee, 'empId' | 'terminationMetaData'>[]>();
    const employee = reportee(organisation, me, empId);
    if (!employee.terminationDate) throw new Refusal(409, 'This employee has not left');
    employee.terminationMetaData = terminationMetaData;
    return {};
  },
};
