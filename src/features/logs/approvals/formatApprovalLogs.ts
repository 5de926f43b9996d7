/*
 * Turns a page of requests, keyed by date, into the sections and items that the list draws. Each
 * record is given one or two sides, the log as stored and as it would become, and both go through
 * the same function so that they can be compared field by field. Along the way the page's face
 * paths are collected by employee. Missing fields mostly become empty strings or zero, which later
 * code treats as nothing to show.
 */
import { dayjs, readDate } from '@/services/dates';
import { readEntries } from '@/services/requests';
import type {
  ApprovalLog,
  ApprovalLogItem,
  ApprovalRecord,
  ApprovalSection,
  ApprovalsPage,
  LogRole,
  RegularisationType,
  ShiftTimes,
  WorkedTimes,
} from '@/store/types';

/**
 * Builds one side of a request. The record is passed as well as the times because the default role
 * is found there, whichever side is being built.
 */
function formatLog(times: Partial<WorkedTimes> & LogRole, shift: ShiftTimes = {}, record: ApprovalRecord): ApprovalLog {
  const { loginTime = '', logoutTime = '', elapsedTime = 0, isRoleCaptureByDefault = false } = times;
  const { shiftName = '', startTime, endTime } = shift;
  // A log with its role taken by default ignores its own role fields. With r1 as the record's
  // default and r2 in the log, the side gets r1. The function's id and name also have other field
  // names on the record than on the log.
  const [roleId, roleName, functionId, functionName] = isRoleCaptureByDefault
    ? [record.defaultRole, record.defaultRoleName, record.functionId, record.functionName]
    : [times.roleId, times.roleName, times.functionRoleId, times.functionRoleName];
  return {
    loginTime, logoutTime, elapsedTime, shiftName, startTime, endTime,
    roleId: roleId ?? '', roleName: roleName ?? '', functionId: functionId ?? '', functionName: functionName ?? '',
  };
}

function formatSides(record: ApprovalRecord): Pick<ApprovalLogItem, 'oldLog' | 'regularisedLog'> {
  // An update without a regularisation still gets a second side, made of empty strings and a zero
  // elapsed time.
  const { action, regularisation = {} } = record;
  const stored = formatLog(record, record.shiftDetails, record);
  if (action === 'CREATE') return { regularisedLog: stored };
  if (action === 'DELETE') return { oldLog: stored };
  // A side is left out for an unknown action, not set to undefined, so the item has no key for it.
  if (action !== 'UPDATE') return {};
  return { oldLog: stored, regularisedLog: formatLog(regularisation, regularisation.regualrisedshiftDetails, record) };
}

/** When the request was made or last changed. */
export const changedOn = ({ action, regularisation, modifiedOn }: ApprovalRecord) =>
  (action !== 'DELETE' && regularisation?.modifiedOn) || modifiedOn;

/** In whole days. */
function countDaysPending(record: ApprovalRecord) {
  // A difference of 47 hours counts as 1 day, since diff cuts off the fraction. Without a readable
  // date the count is 0.
  const changed = readDate(changedOn(record));
  return changed ? dayjs().diff(changed, 'day') : 0;
}

type Place = Pick<ApprovalLogItem, 'regularisationType' | 'date'>;

function formatRecord(record: ApprovalRecord, { regularisationType, date }: Place, position: number): ApprovalLogItem {
  // The origin is the organisation that sent the person. If it equals the vendor, the sub-vendor
  // is left empty so that one name isn't shown twice.
  const { contacts = [], employeeDetails = [], vendorName = '', origin_org_name: origin = '' } = record;
  const { oldLog, regularisedLog } = formatSides(record);
  return {
    logId: record._id,
    regularisationType,
    defaultRole: record.defaultRoleName ?? '',
    empId: record.empId ?? '',
    employeeId: record.employeeId ?? '',
    empName: record.nameInLowerCase ?? '',
    action: record.action,
    contactNumber: contacts.find(({ type, isPrimary }) => type === 'MOBILE' && isPrimary)?.contact ?? '',
    defaultSiteName: employeeDetails[0]?.defaultSiteName ?? '',
    siteName: record.siteName,
    regularisationReason: record.regularisationReason,
    changedOn: changedOn(record),
    daysPending: countDaysPending(record),
    escalatedByName: record.escalatedByName ?? '',
    escalateComment: record.escalateComment ?? '',
    vendorName,
    subVendorName: origin === vendorName ? '' : origin,
    date,
    ...(oldLog && { oldLog }),
    ...(regularisedLog && { regularisedLog }),
    index: `${position}${date}`,
    othersRemark: record.othersRemark ?? '',
  };
}

/** The requests of a page by date, oldest first, and the path of each employee's registered face. */
export function formatApprovalLogs(logs: ApprovalsPage['logs'] = {}, regularisationType: RegularisationType = 'employeeRegularisation') {
  const empFaceRegPic: Record<string, string> = {};
  const logsSectionList: ApprovalSection[] = [];
  for (const date of Object.keys(logs).sort()) {
    // A day whose value isn't a list counts as empty.
    const records = Array.isArray(logs[date]) ? readEntries<ApprovalRecord>(logs[date], '_id') : [];
    // Skipping the day here keeps sections from being empty, so each section has a first item to
    // carry its date.
    if (records.length === 0) continue;
    logsSectionList.push({
      regualrisedDate: date,
      data: records.map((record, position) => formatRecord(record, { regularisationType, date }, position)),
    });
    for (const { empId, employeeDetails } of records) {
      const faceUrl = employeeDetails?.[0]?.regFaceUrl;
      // The first face found for an employee stays. As the days are walked from the oldest on,
      // that is the one from the earliest day with a face.
      if (empId && faceUrl) empFaceRegPic[empId] ??= faceUrl;
    }
  }
  return { logsSectionList, empFaceRegPic };
}
