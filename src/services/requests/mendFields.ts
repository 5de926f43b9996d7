type Reader = (value: unknown) => unknown;

/** A list or a plain record, unlike the bytes of a picture. */
const hasFields = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || Object.prototype.toString.call(value) === '[object Object]';

const asText: Reader = (value) => (typeof value === 'object' ? undefined : String(value));

const asNumber: Reader = (value) => {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return Number.isFinite(number) ? number : undefined;
};

/** Some answers count several things. */
const asCount: Reader = (value) => (hasFields(value) ? value : asNumber(value));

const asList: Reader = (value) => (Array.isArray(value) ? value : undefined);

const read = (reader: Reader, names: string) => names.split(/\s+/).map((name) => [name, reader] as const);

/** Fields that are of one kind in every answer. A name that means different things in different answers isn't here. */
export const readers = new Map([
  ...read(
    asText,
    `accountNumber address addressLine1 addressLine2 bankName branchName category city clientName contact country
    dayOfHoliday defaultLocation defaultRole defaultRoleName displayName documentType email empId employeeId
    firstName gender holderName holidayName ifscCode lastName leaveName leaveSlot middleName mobileNumber name
    nameInLowerCase orgId orgName pfNumber phoneNumber pincode policyNumber prmId reason rejectReason relation
    resignationReason roleName sectionDisplayName shiftId shiftName siteId siteName state userId uuid workState`,
  ),
  ...read(
    asNumber,
    `accuredLeavePerMonth compOffCount count holidayBalance leaveCount maxValue noticePeriod punchTimeTolerance remaining
    remainingLeavesAccured sumInsured totalLeaves totalLeavesAccured totalOptionalHolidays`,
  ),
  ...read(asCount, 'totalCount'),
  ...read(asList, 'addresses appliedHolidays contacts deployedTo resignationReasons shifts suggestedRoles suggestedShift tags'),
]);

/**
 * Gives the answer with odd fields put right: a number where a text belongs becomes a text, and the other way round. A
 * field that can't be read counts as missing, which the screens can show. Records without odd fields aren't copied.
 */
export function mendFields<Answer>(answer: Answer): Answer {
  if (!hasFields(answer)) return answer;
  let mended: typeof answer = answer;
  for (const [field, received] of Object.entries(answer)) {
    const reader = readers.get(field);
    const value = mendFields(reader ? reader(received) : received);
    if (value === received) continue;
    if (mended === answer) mended = (Array.isArray(answer) ? [...answer] : { ...answer }) as typeof answer;
    if (value === undefined) delete mended[field];
    else (mended as Record<string, unknown>)[field] = value;
  }
  return mended;
}
