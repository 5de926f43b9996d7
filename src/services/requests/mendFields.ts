type Reader = (value: unknown) => unknown;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  Array.isArray(value) || Object.prototype.toString.call(value) === '[object Object]';

const asText: Reader = (value) => (typeof value === 'object' ? undefined : String(value));

const asNumber: Reader = (value) => {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return Number.isFinite(number) ? number : undefined;
};

/** Some answers count several things. */
const asCount: Reader = (value) => (isRecord(value) ? value : asNumber(value));

const asList: Reader = (value) => (Array.isArray(value) ? value : undefined);

const read = (reader: Reader, names: string) => names.split(/\s+/).map((name) => [name, reader] as const);

/** What a field is in every answer that has it. A name that means several things isn't here. */
const readers = new Map([
  ...read(
    asText,
    `address addressLine1 addressLine2 category city contact country dayOfHoliday defaultLocation defaultRole
    defaultRoleName displayName documentType email empId employeeId firstName gender holidayName lastName leaveName
    leaveSlot middleName mobileNumber name nameInLowerCase orgId orgName pfNumber phoneNumber pincode policyNumber prmId
    reason rejectReason relation resignationReason roleName sectionDisplayName shiftId shiftName siteId siteName state
    userId uuid workState`,
  ),
  ...read(
    asNumber,
    `accuredLeavePerMonth compOffCount holidayBalance leaveCount maxValue noticePeriod punchTimeTolerance remaining
    remainingLeavesAccured sumInsured totalLeaves totalLeavesAccured totalOptionalHolidays`,
  ),
  ...read(asCount, 'totalCount'),
  ...read(asList, 'addresses appliedHolidays contacts deployedTo resignationReasons shifts suggestedRoles suggestedShift tags'),
]);

/**
 * A copy of an answer, put right for the screens: a number where a text belongs becomes one, and the other way round. What
 * can't be read as its kind counts as missing, which they can show. What is right already is shared with the answer.
 */
export function mendFields<Answer>(answer: Answer): Answer {
  if (!isRecord(answer)) return answer;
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
