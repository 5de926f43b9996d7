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
    `address category contact dayOfHoliday defaultRoleName displayName documentType employeeId firstName gender
    holidayName lastName leaveName leaveSlot middleName name nameInLowerCase orgName pfNumber phoneNumber
    policyNumber reason rejectReason relation resignationReason roleName sectionDisplayName shiftId shiftName siteId
    siteName workState`,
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
 * Puts an answer right in place: a number where a text belongs becomes one, and the other way round. What can't be read as
 * its kind counts as missing, which the screens can show.
 */
export function mendFields(answer: unknown): void {
  if (!isRecord(answer)) return;
  for (const [field, value] of Object.entries(answer)) {
    const reader = readers.get(field);
    const mended = reader ? reader(value) : value;
    if (mended === undefined) delete answer[field];
    else if (mended !== value) answer[field] = mended;
    mendFields(mended);
  }
}
