/*
 * Turns a submitted form into a leave record. The checks run from who may apply for whom, through
 * type, document and clashing days, to the balance. Each failure ends the call before anything is
 * stored, so the single push at the end is the sole change to the shared organisation.leaves.
 */
import { Refusal, Reply } from '../../http/reply';
import type { Answer } from '../../http/router';
import { employeeOf } from '../../organisation';
import { daysBetween } from '../../organisation/days';
import { compOff, daysLeft, leaveTypes, type Leave } from '../../organisation/leaves';

/** What a manager applies for is approved at once. */
export const apply: Answer = (call, { organisation, clock }, me) => {
  const { fields, files } = call.form();
  const employee = employeeOf(organisation, call.params.empId);
  const isForOthers = fields.isApplyLeaveOthers === 'true';
  // For others, the employee in the path must report to the caller; otherwise the path must name
  // the caller.
  if (isForOthers ? employee.reportsTo !== me.uuid : employee !== me) throw new Refusal(403, 'This is not your team');
  const type = fields.compOffName ? compOff : leaveTypes.find(({ name }) => name === fields.leaveName);
  if (!type || !fields.startDate || fields.endDate < fields.startDate) throw new Refusal(400, 'A leave has a type and its days');
  if (type.rules.isDocumentMandate && !files.file) throw new Refusal(400, 'This leave needs a document');

  // Rejected and cancelled leaves free their days again, while pending ones still hold them.
  const own = organisation.leaves.filter(({ empId, status, isCancelled }) => empId === employee.uuid && status !== 'REJECTED' && !isCancelled);
  // Both ends count, so a leave ending on the 10th clashes with one starting on the 10th.
  if (own.some(({ startDate, endDate }) => startDate <= fields.endDate && fields.startDate <= endDate)) {
    throw new Refusal(409, 'You have already applied for leave on these days');
  }
  const isHalf = fields.leaveDuration === 'HALF_DAY';
  // First and last day both count: the 3rd to the 5th is 2 + 1 = 3 days, or 1.5 as halves.
  const count = (daysBetween(fields.startDate, fields.endDate) + 1) * (isHalf ? 0.5 : 1);
  // As plain text: some refusals come so.
  if (count > daysLeft(organisation.leaves, employee.uuid, type)) return new Reply(400, 'You do not have so many days left');

  const now = clock.now();
  const uuid = `leave-${employee.uuid.slice(4)}-${organisation.leaves.length + 1}`;
  // A started day gets a whole id, so a count of 1.5 makes two.
  const grants = Array.from({ length: Math.ceil(count) }, (_, index) => `co-${uuid}-${index + 1}`);
  organisation.leaves.push({
    uuid,
    empId: employee.uuid,
    typeId: type.id,
    startDate: fields.startDate,
    endDate: fields.endDate,
    count,
    slot: isHalf ? (fields.leaveSlot as Leave['slot']) : undefined,
    status: isForOthers ? 'APPROVED' : 'PENDING',
    reason: fields.reason ?? '',
    siteId: call.params.siteId,
    appliedOn: now,
    decidedOn: isForOthers ? now : undefined,
    createdBy: me.userId,
    compOffIds: type === compOff ? grants : undefined,
    file: files.file && { fileUrl: `leaves/${uuid}`, fileName: files.file.name, type: files.file.type, bytes: files.file.bytes },
  });
  return {};
};
