/*
 * Checks the rules of the leaves feature that need no screen: balances, history, cancelled dates,
 * the application form and the translated names. The small builders below fill in the required
 * fields, so each case names only what matters to it. The expected values also fix the order and
 * the number format.
 */
import { setKeyTranslate } from '@/languages';
import type { LeaveHistoryEntry, LeaveTypeQuota } from '@/store/types';
import { leaveTypesOf } from './apply/leaveTypes';
import { toFormData, type Application } from './apply/application';
import { balancesOf, hasDaysLeft } from './balance/balances';
import { getDates, historyOf } from './history/history';
import { renderTranslationTypeLeave } from './leaveNames';

// Importing the application form would otherwise pull in the platform's file module, which these
// tests don't use.
jest.mock('@/platform/files', () => ({ files: {} }));

/**
 * The id equals the name, and the fields in more win over the defaults.
 */
const type = (leaveName: string, more: Partial<LeaveTypeQuota> = {}): LeaveTypeQuota => ({ uuid: leaveName, leaveName, logs: [], ...more });
const compOff = (remainingCompOff: number) => ({ remainingCompOff, totalCompOff: 2, logs: [] });
/**
 * Lasts one day and still waits, unless the case says otherwise.
 */
const entry = (uuid: string, startDate: string, more: Partial<LeaveHistoryEntry>): LeaveHistoryEntry => ({
  uuid, startDate, endDate: startDate, siteId: 'gate', type: 'APPLIED',
  ...more,
});

// 0.50 and 0.25 add up to 0.75, which is less than the one day needed. The comp-off count stays
// unformatted, hence "1" and not "1.00". For a type that is earned by the month the 9 is ignored
// and 1.5 counts.
test.each([
  ['less than a day', [type('a', { remaining: 0.5 }), type('b', { remaining: 0.25 })], undefined, false, ['0.50', '0.25']],
  ['a comp-off alone', [type('a', { remaining: 0 })], compOff(1), true, ['0', '1']],
  ['days earned by the month', [type('a', { isAccuredLeave: true, remainingLeavesAccured: 1.5, remaining: 9 })], undefined, true, ['1.50']],
])('a balance of %s', (_, leaves, off, canApply, left) => {
  const quota = { leaves, compOff: off };
  expect(balancesOf(quota).map((balance) => balance.left)).toEqual(left);
  expect(hasDaysLeft(quota)).toBe(canApply);
});

// Each of the three middle entries breaks one rule of the filter: it is cancelled, already
// decided, or granted without being rejected.
test('the history shows what waits or was decided, the earliest leave first', () => {
  const logs = [
    entry('late', '2027-03-02', { type: 'AVAILED' }),
    entry('waits', '2027-01-04', {}),
    entry('cancelled', '2027-01-05', { cancelled: true }),
    entry('left behind', '2027-01-05', { isApprovedOrRejected: true }),
    entry('granted', '2027-01-05', { type: 'GRANTED' }),
  ];
  const off = { ...compOff(1), logs: [entry('refused', '2027-01-04', { type: 'GRANTED', rejected: true })] };
  // "waits" and "refused" start on the same day. The sort is stable, so the leave keeps its place
  // before the comp-off.
  expect(historyOf({ leaves: [type('a', { logs })], compOff: off }).map(({ uuid }) => uuid)).toEqual(['waits', 'refused', 'late']);
});

// The first case crosses the end of a month and stops on reaching the end day. In the second the
// count of 2 runs out after one date, before the end is reached. In the third the range ends
// before the count of 3 does.
test.each([
  ['2027-01-30', '2027-02-01', 3, ['2027-01-30', '2027-01-31', '2027-02-01']],
  ['2027-01-01', '2027-01-03', 2, ['2027-01-01']],
  ['2027-01-01', '2027-01-02', 3, ['2027-01-01', '2027-01-02']],
])('a cancel from %s to %s of %i days names %j', (start, end, days, dates) => expect(getDates(start, end, days)).toEqual(dates));

test('the form offers what can be applied for, and how far back', () => {
  const leaves = [
    type('accrued', { isAccuredLeave: true, remainingLeavesAccured: 0.5 }),
    type('casual', { remaining: 0.5, backDatedLeaveDays: 3 }),
    type('none', { remaining: 0 }),
  ];
  const offered = (daysToEdit?: number) =>
    leaveTypesOf({ leaves, compOff: compOff(2) }, daysToEdit).map(({ name, backDatedDays }) => [name, backDatedDays]);
  // The accrued type with half a day is not offered, while the casual one with half a day is. With
  // 10 days to edit, the 3 back-dated days come out as 2.
  expect(offered(10)).toEqual([['casual', 2], ['comp-off', 0]]);
  // Without a number of days to edit, nothing can be dated back.
  expect(offered()).toEqual([['casual', 0], ['comp-off', 0]]);
  // A comp-off with nothing remaining drops out, which leaves the casual type alone.
  expect(leaveTypesOf({ leaves, compOff: compOff(0) })).toHaveLength(1);
});

// The duration and the slot are sent only when the type allows half days, even if HALF_DAY was
// chosen. The message is trimmed, so one of mere spaces becomes an empty reason. A comp-off sends
// compOffName in place of leaveName.
test.each<[string, Partial<Application>, string]>([
  ['a half day', { type: { name: 'casual', backDatedDays: 0, isHalfDayAllowed: true }, duration: 'HALF_DAY' }, 'leaveDuration=HALF_DAY&leaveSlot=SECOND_HALF&reason=Fever&leaveName=casual'],
  ['a type without half days', { duration: 'HALF_DAY', message: '  ' }, 'reason=&leaveName=annual'],
  ['a comp-off of a member', { type: { name: 'comp-off', backDatedDays: 0 }, isForOthers: true }, 'reason=Fever&compOffName=COMP_OFF&isApplyLeaveOthers=true'],
])('the form of %s', async (_, change, expected) => {
  const form = await toFormData({
    type: { name: 'annual', backDatedDays: 0 }, startDate: '2027-01-04', endDate: '2027-01-05', siteId: 'gate',
    duration: 'FULL_DAY', slot: 'SECOND_HALF', message: ' Fever ', isForOthers: false,
    ...change,
  } as Application);
  // React Native's FormData keeps its pairs in _parts, while the standard one is iterable. This
  // reads whichever the test environment has.
  const parts = (form as unknown as { _parts: [string, string][] })._parts ?? [...(form as unknown as Iterable<[string, string]>)];
  expect(parts.map((part) => part.join('=')).join('&')).toBe(`startDate=2027-01-04&endDate=2027-01-05&siteId=gate&${expected}`);
});

// The lookup ignores upper and lower case. A name without a translation comes back exactly as the
// service wrote it.
test.each([
  ['Sick Leaves', 'sick leaves'],
  ['COMP-OFF', 'Comp-Off'],
  ['Maternity Leave', 'Maternity Leave'],
])('the leave type %s reads %s', (name, text) =>
  expect(renderTranslationTypeLeave(name, setKeyTranslate)).toBe(text),
);
