/*
 * Feeds small records through the formatter and checks what the list gets: the sides of each log,
 * the days pending, the order of days and the faces. The same items go on to the chips, so a
 * change in the shape of a side shows up there too. The clock is fixed for each test, since the
 * days pending are counted from now.
 */
import type { ApprovalRecord } from '@/store/types';
import { formatApprovalLogs } from './formatApprovalLogs';
import { chipsOf } from './list/ChangeChips';
import { getElapsedHours } from './logTexts';

/**
 * From 03:30 to 12:30 is nine hours, which is 32,400 seconds.
 */
const times = { loginTime: '2027-01-04 03:30:00', logoutTime: '2027-01-04 12:30:00', elapsedTime: 32_400 };
const roles = { roleId: 'r2', roleName: 'Guard', defaultRole: 'r1', defaultRoleName: 'Cleaner' };
const record: ApprovalRecord = { _id: 'log', empId: 'asha', ...times, ...roles, shiftDetails: { shiftName: 'Day' }, modifiedOn: '2027-01-05 03:30:00' };
/**
 * Ends an hour later than the stored log and was changed a day after it, so tests can tell which
 * of the two dates is counted from.
 */
const later = { ...times, logoutTime: '2027-01-04 13:30:00', modifiedOn: '2027-01-06 03:30:00', roleId: 'r2', roleName: 'Guard' };

const format = (...records: ApprovalRecord[]) => formatApprovalLogs({ '2027-01-04': records });
const only = (changes: Partial<ApprovalRecord>) => format({ ...record, ...changes }).logsSectionList[0].data[0];

// This is an hour short of three days after the record's change and of two days after the later
// one, so whole days give 2 and 1.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2027-01-08T02:30:00Z') }));
afterEach(() => void jest.useRealTimers());

// The deletion counts 2 days although its regularisation has the later date, because a deletion
// goes by the record's own. In the last case the default role wins over the r2 that the
// regularisation names.
test.each<[string, Partial<ApprovalRecord>, object, string]>([
  ['a new log', { action: 'CREATE', regularisation: {} }, { regularisedLog: { ...times, roleName: 'Guard' }, daysPending: 2 }, ''],
  ['a deletion', { action: 'DELETE', regularisation: later }, { oldLog: times, daysPending: 2 }, 'log delete'],
  [
    'a later end',
    { action: 'UPDATE', regularisation: { ...later, regualrisedshiftDetails: { shiftName: 'Day' } } },
    { oldLog: times, regularisedLog: { logoutTime: later.logoutTime }, daysPending: 1 },
    'time update',
  ],
  [
    'the usual role and another shift',
    { action: 'UPDATE', regularisation: { ...later, ...times, isRoleCaptureByDefault: true, regualrisedshiftDetails: { shiftName: 'Night' } } },
    { oldLog: { roleName: 'Guard' }, regularisedLog: { roleId: 'r1', roleName: 'Cleaner', shiftName: 'Night' } },
    'role, shift',
  ],
])('%s shows its two sides and what changes', (_, changes, expected, chips) => {
  const item = only(changes);
  expect(item).toMatchObject(expected);
  // toMatchObject ignores extra keys, so the sides are compared by name: a new log must have no
  // old side, and a deletion no regularised one.
  expect(Object.keys(item).filter((side) => /Log$/.test(side))).toEqual(Object.keys(expected).filter((side) => /Log$/.test(side)));
  expect(chipsOf(item).map(({ words }) => words.join(' ')).join(', ')).toBe(chips);
});

test('days come oldest first, with one face for each person', () => {
  const withFace = (regFaceUrl: string) => ({ ...record, employeeDetails: [{ regFaceUrl }] });
  // The null entry must be dropped without taking its day along. Both days have a face for the
  // same person, and the one of the earlier day is kept although it is given second.
  const { logsSectionList, empFaceRegPic } = formatApprovalLogs({ '2027-01-05': [withFace('a.jpg')], '2027-01-04': [withFace('b.jpg'), null as never] });
  expect(logsSectionList.map(({ regualrisedDate, data }) => [regualrisedDate, data.length])).toEqual([['2027-01-04', 1], ['2027-01-05', 1]]);
  expect(empFaceRegPic).toEqual({ asha: 'b.jpg' });
  expect(formatApprovalLogs(undefined)).toEqual({ logsSectionList: [], empFaceRegPic: {} });
});

test('a vendor that sends its own people is named once', () => {
  expect(only({ vendorName: 'Shield', origin_org_name: 'Shield' })).toMatchObject({ vendorName: 'Shield', subVendorName: '' });
});

// Hours run on past a day, so 93,600 seconds read 26:00, and a missing or negative time reads as
// zero.
test.each([[undefined, '00:00 Hrs'], [3900, '01:05 Hrs'], [93_600, '26:00 Hrs'], [-60, '00:00 Hrs']])('%s seconds read %s', (seconds, text) =>
  expect(getElapsedHours(seconds)).toBe(text),
);
