/*
 * Takes requests to create, change or delete a log and puts them into effect or turns them down.
 * The route checks the caller, the log and the times, then hangs a correction on the log, where
 * the approvals find it. applyCorrection and rejectCorrection end that waiting; the route calls
 * the first itself when nobody has to decide. A new log is stored at once but doesn't count until
 * it is approved, whereas a stored log keeps its old times and carries the new ones as a proposal.
 */
import type { PreviousLog } from '../../../src/store/types';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { employeeOf, teamOf, type Organisation } from '../../organisation';
import { dateRecord, parseUtc } from '../../organisation/days';
import type { Correction, CorrectionAction, Log, LogTimes } from '../../organisation/logs';
import { roleOf, shiftOf, siteOf } from '../../organisation/sites';
import type { Employee } from '../../organisation/types';
import { seconds } from './logs';

interface EditRequest {
  action: CorrectionAction;
  _id?: string;
  siteId: string;
  shiftId?: string;
  loginTime: string;
  logoutTime: string;
  regularisationReason: string;
  othersRemark?: string;
  roleId?: string;
  isSelfRegularised?: boolean;
  isOthersLogRegularised?: boolean;
}

/**
 * Returns times that are complete and past; the role is the one asked for if it is known, else the
 * one passed in.
 */
function proposedTimes(request: EditRequest, roleId: string, now: number): LogTimes {
  const [start, end] = [request.loginTime, request.logoutTime].map((time) => parseUtc(time ?? ''));
  // One NaN makes the sum NaN, so a single test covers both times. Equal times are refused too.
  if (Number.isNaN(start + end) || end <= start) throw new Refusal(400, 'The end has to be after the start');
  // The start is before the end by now, so this check covers it as well.
  if (end > now) throw new Refusal(400, 'The times lie in the future');
  return {
    siteId: siteOf(request.siteId).id,
    shiftId: shiftOf(request.shiftId)?.id,
    start,
    end,
    roleId: roleOf(request.roleId)?.id ?? roleId,
  };
}

/**
 * Times that merely touch don't collide: a log from 9:00 to 17:00 leaves room for one from 17:00,
 * but not from 16:59. A running log reaches up to now, and waiting requests block as well as logs
 * that count. The log being corrected is left out through ownId, or it would block its own change.
 */
const overlapping = ({ logs }: Organisation, { uuid }: Employee, { start, end }: LogTimes, ownId = '', now: number) =>
  logs
    .filter(
      (log) =>
        log.empId === uuid &&
        log.id !== ownId &&
        (log.counts || log.correction?.status === 'AWAITING_APPROVAL') &&
        log.start < end! &&
        start < (log.end ?? now),
    )
    .sort((one, other) => one.start - other.start);

/**
 * A running log is given now as its end, yet its elapsedTime is 0, because seconds counts nothing
 * without an end.
 */
const previousLog = (log: Log, now: number): PreviousLog => ({
  _id: log.id,
  siteId: log.siteId,
  siteName: siteOf(log.siteId).name,
  shiftId: log.shiftId ?? '',
  loginTime: dateRecord(log.start),
  logoutTime: dateRecord(log.end ?? now),
  elapsedTime: seconds(log),
  regularisationStatus: log.correction?.status,
  regularisationReason: log.correction?.reason,
  othersRemark: log.correction?.othersRemark,
});

/** Puts an approved correction into effect. */
export function applyCorrection(organisation: Organisation, log: Log, { action, proposal }: Correction) {
  // The list is replaced, not changed in place, so an array taken from organisation.logs earlier
  // still holds the log. For a new log the proposal is undefined and Object.assign copies nothing
  // from it; the log just starts to count.
  if (action === 'DELETE') organisation.logs = organisation.logs.filter((each) => each !== log);
  else Object.assign(log, proposal, { counts: true, correction: undefined });
}

/** A new log that isn't wanted is gone; any other stays as it was. */
export function rejectCorrection(organisation: Organisation, log: Log, correction: Correction) {
  // The rejected correction stays on the log with its reason, and whether the log counts is left
  // untouched.
  if (correction.action === 'CREATE') organisation.logs = organisation.logs.filter((each) => each !== log);
  else Object.assign(correction, { status: 'REJECTED', proposal: undefined });
}

export const correctionRoutes: Record<string, Answer> = {
  'POST /org/{orgId}/emp/{empId}/edit-logs': (call, { organisation, clock, switches }, me) => {
    const employee = employeeOf(organisation, call.params.empId);
    const isOwn = employee === me;
    if (!isOwn && !teamOf(organisation, me.uuid).includes(employee)) throw new Refusal(403, 'This is not your team');
    const request = call.json<EditRequest>();
    const { action, _id: id } = request;
    const now = clock.now();

    const isNew = action === 'CREATE';
    // The employee has to match too, so an id from somebody else's log ends in the 404.
    const stored = isNew ? undefined : organisation.logs.find((log) => log.id === id && log.empId === employee.uuid);
    if (!isNew && !stored) throw new Refusal(404, 'This log no longer exists');
    if (stored?.correction?.status === 'AWAITING_APPROVAL') throw new Refusal(400, 'A correction of this log waits already');

    // A deletion needs no times and so skips the search for overlaps.
    const times = action === 'DELETE' ? undefined : proposedTimes(request, stored?.roleId ?? employee.defaultRole, now);
    const inTheWay = times ? overlapping(organisation, employee, times, id, now) : [];
    if (inTheWay.length) {
      const previousLogs = inTheWay.map((log) => previousLog(log, now));
      // An ordinary answer and not a Refusal, as it has to carry the logs that are in the way.
      return { status: 'failure', message: 'There is already a log at this time', previousLogs };
    }

    const log: Log = stored ?? {
      ...times!, id: `log-${employee.uuid.slice(4)}-new-${now}`, empId: employee.uuid, counts: false,
    };
    // Stored only after the checks above, so a refused request leaves no log behind.
    if (!stored) organisation.logs.push(log);
    // Replaces an earlier rejected correction, if there is one. The request goes to the person
    // above the caller, who needn't be the one above the employee.
    log.correction = {
      action,
      kind: request.isOthersLogRegularised ? 'supervisorRegularisation' : 'employeeRegularisation',
      status: 'AWAITING_APPROVAL',
      reason: request.regularisationReason,
      othersRemark: request.othersRemark ?? '',
      modifiedOn: now,
      waitsFor: me.reportsTo,
      proposal: stored && times,
    };
    // Along the reporting line a supervisor's change holds at once, and nobody decides over the head of the firm.
    if ((!isOwn && switches.orgConfig.isHierarchicalViewEnabled) || !me.reportsTo) applyCorrection(organisation, log, log.correction);
    return { status: 'success', message: 'Sent' };
  },
};
