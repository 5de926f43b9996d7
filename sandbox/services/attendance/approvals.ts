/*
 * Lists the corrections that wait for the caller, offers the filters for that list and carries out
 * decisions on single requests. There is no separate store of requests: a request is a log whose
 * correction has the status AWAITING_APPROVAL, and it leaves the list when that status or the log
 * itself goes. The list and the filters both go through waitingFor. A decision first goes through
 * requestToDecide, which finds the log and checks the caller, and then changes the log in place or
 * passes it on to the corrections module.
 */
import type { ApprovalRecord } from '../../../src/store/types';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { employeeOf, faceUrlOf, isFoundBy, teamOf, type Organisation } from '../../organisation';
import { dayOf, utcText } from '../../organisation/days';
import type { Correction, Log, LogTimes } from '../../organisation/logs';
import { roleOf, shiftOf, siteOf } from '../../organisation/sites';
import type { Employee } from '../../organisation/types';
import { vendorOf } from '../../organisation/vendors';
import { applyCorrection, rejectCorrection } from './corrections';
import { defaultRoleRecord, timesRecord } from './logs';
import { shiftRecord } from './sites';

/**
 * Lets code behind isWaiting read the correction without checking for its absence.
 */
type Waiting = Log & { correction: Correction };

/**
 * The criteria are combined with "and", while the entries within one list are alternatives.
 */
interface ApprovalQuery {
  regularisationType?: string;
  key?: string;
  locations?: string[];
  functions?: string[];
  siteNames?: string[];
  vendor?: { orgId?: string };
  subVendor?: { orgId: string }[];
}

/**
 * A rejected correction stays on its log with another status, so the presence of a correction
 * alone proves nothing.
 */
const isWaiting = (log: Log): log is Waiting => log.correction?.status === 'AWAITING_APPROVAL';

/** An absent or empty filter lets everything through. */
const passes = (wanted: string[] | undefined, value?: string) => !wanted?.length || wanted.includes(value ?? '');

/**
 * The filters return a fresh array, so a caller may sort the result without reordering the
 * organisation's logs.
 */
function waitingFor(organisation: Organisation, me: Employee, query: ApprovalQuery): Waiting[] {
  return organisation.logs.filter(isWaiting).filter((log) => {
    const employee = employeeOf(organisation, log.empId);
    const { vendor, subVendor } = vendorOf(log.empId);
    return (
      log.correction.waitsFor === me.uuid &&
      passes(query.regularisationType ? [query.regularisationType] : [], log.correction.kind) &&
      passes(query.locations, log.siteId) &&
      passes(query.siteNames, siteOf(log.siteId).name) &&
      passes(query.functions, employee.defaultRole) &&
      passes(query.vendor?.orgId ? [query.vendor.orgId] : [], vendor?.id) &&
      passes(query.subVendor?.map(({ orgId }) => orgId), subVendor?.id) &&
      isFoundBy(query.key ?? '', employee)
    );
  });
}

const shiftInfo = ({ shiftId, siteId }: LogTimes) => {
  // A log without a known shift is shown with the times of the first shift of its site.
  const { shiftName, startTime, endTime } = shiftRecord(shiftOf(shiftId) ?? siteOf(siteId).shifts[0]);
  return { shiftName, startTime, endTime };
};

/**
 * The top level carries the log as it stands and regularisation the times wished for. A request
 * for a new log has no proposal, since the log itself already holds the wished times; a deletion
 * has none either.
 */
function approvalRecord(organisation: Organisation, log: Waiting): ApprovalRecord {
  const employee = employeeOf(organisation, log.empId);
  const { correction } = log;
  const { vendor, subVendor } = vendorOf(log.empId);
  return {
    _id: log.id,
    empId: employee.uuid,
    employeeId: employee.employeeId,
    nameInLowerCase: employee.nameInLowerCase,
    contacts: employee.contacts.filter(({ type }) => type === 'MOBILE'),
    employeeDetails: [
      { defaultSiteName: siteOf(employee.defaultLocation).name, regFaceUrl: faceUrlOf(organisation, employee) },
    ],
    action: correction.action,
    regularisationReason: correction.reason,
    othersRemark: correction.othersRemark,
    modifiedOn: utcText(correction.modifiedOn),
    siteName: siteOf(log.siteId).name,
    ...timesRecord(log, employee),
    ...defaultRoleRecord(employee),
    shiftDetails: shiftInfo(log),
    regularisation: correction.proposal && {
      ...timesRecord(correction.proposal, employee),
      modifiedOn: utcText(correction.modifiedOn),
      regualrisedshiftDetails: shiftInfo(correction.proposal),
    },
    escalatedByName: correction.escalatedByName,
    escalateComment: correction.escalateComment,
    vendorName: vendor?.name,
    origin_org_name: (subVendor ?? vendor)?.name,
  };
}

/**
 * empId matters only for taking back a request; the log is found by logId alone.
 */
interface Decision {
  empId?: string;
  data: { logId: string; regularisationStatus: 'APPROVED' | 'REJECTED' | 'ESCALATED'; comment?: string };
}

/** Who may decide: the one it waits for, and whoever takes back the own or a team member's request. */
function requestToDecide(organisation: Organisation, me: Employee, { empId, data }: Decision): Waiting {
  // Only waiting logs are searched, so a second decision on a settled request ends in the 404, as
  // does a body without data.
  const log = organisation.logs.filter(isWaiting).find(({ id }) => id === data?.logId);
  if (!log) throw new Refusal(404, 'This request no longer waits');
  // Taking back needs both the log's own empId in the body and a rejection. Somebody who sends
  // APPROVED for their own log, which waits for another, therefore gets the 403.
  const isWithdrawn = empId === log.empId && data.regularisationStatus === 'REJECTED';
  const isMine = log.empId === me.uuid || teamOf(organisation, me.uuid).some(({ uuid }) => uuid === log.empId);
  if (log.correction.waitsFor !== me.uuid && !(isWithdrawn && isMine)) {
    throw new Refusal(403, 'This request does not wait for you');
  }
  return log;
}

/**
 * The status stays AWAITING_APPROVAL and only the addressee changes, so the request moves from the
 * caller's list to that of the person above. The correction is the very object on the log, so
 * these assignments need no storing.
 */
function escalate({ correction }: Waiting, { firstName, lastName, reportsTo }: Employee, comment = '') {
  // Checked before anything is assigned, so a refused escalation leaves the request as it was.
  if (!reportsTo) throw new Refusal(400, 'There is nobody above you');
  correction.waitsFor = reportsTo;
  correction.escalatedByName = `${firstName} ${lastName}`;
  correction.escalateComment = comment;
}

/**
 * Repeated ids fall together into one key, so callers needn't remove duplicates first.
 */
const byName = (entries: [id: string, name: string][]) => Object.fromEntries(entries);

export const approvalRoutes: Record<string, Answer> = {
  'POST /org/{orgId}/approve/logs': (call, { organisation }, me) => {
    const decision = call.json<Decision>();
    const log = requestToDecide(organisation, me, decision);
    const { regularisationStatus, comment } = decision.data;
    // An escalation has to come from someone with reportsTo set, whereas the other two decisions
    // end the waiting.
    if (regularisationStatus === 'ESCALATED') escalate(log, me, comment);
    else if (regularisationStatus === 'APPROVED') applyCorrection(organisation, log, log.correction);
    else if (regularisationStatus === 'REJECTED') rejectCorrection(organisation, log, log.correction);
    else throw new Refusal(400, 'Unknown decision');
    return {};
  },

  'POST /org/{orgId}/logs/get-approvals': (call: Call, { organisation }, me) => {
    // Sorted before paging, so that the pages follow one another by start time.
    const waiting = waitingFor(organisation, me, call.json()).sort((one, other) => one.start - other.start);
    const logs: Record<string, object[]> = {};
    // Only the logs of this page are grouped under the day they start on, while totalCount covers
    // the whole match. A day that straddles two pages appears in both.
    for (const log of call.page(waiting)) (logs[dayOf(log.start)] ??= []).push(approvalRecord(organisation, log));
    return { totalCount: waiting.length, logs };
  },

  'POST /org/{orgId}/logs/getFiltersMobileFlow': (call, { organisation }, me) => {
    const { regularisationType } = call.json<ApprovalQuery>();
    // Just the type is passed on, so the choices offered don't shrink with the other filters a
    // user has already set.
    const waiting = waitingFor(organisation, me, { regularisationType });
    // Drops people without a vendor, which is what makes the vendor! further down hold.
    const sent = waiting.map(({ empId }) => vendorOf(empId)).filter(({ vendor }) => vendor);
    const siteCountResult: Record<string, number> = {};
    // Three waiting logs, two at site A and one at B, give A: 2 and B: 1.
    for (const { siteId } of waiting) siteCountResult[siteId] = (siteCountResult[siteId] ?? 0) + 1;
    return {
      roleFilters: byName(
        waiting.map(({ empId }) => roleOf(employeeOf(organisation, empId).defaultRole)!).map(({ id, name }) => [id, name]),
      ),
      siteFilters: byName(waiting.map(({ siteId }) => [siteId, siteOf(siteId).name])),
      vendorFilters: byName(sent.map(({ vendor }) => [vendor!.id, vendor!.name])),
      subVendorFilters: Object.fromEntries(
        sent
          .filter(({ subVendor }) => subVendor)
          .map(({ vendor, subVendor }) => [
            subVendor!.id,
            { subVendorName: subVendor!.name, vendorName: vendor!.name, vendorId: vendor!.id },
          ]),
      ),
      siteCountResult,
    };
  },
};
