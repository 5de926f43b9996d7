/*
 * Checks the rules of leave approvals that need no screen: the texts of a request, the grouping by
 * day, the picking of a date range, when a filter can be applied, and what is sent to the server.
 * Most cases call plain functions with small records made by one helper. The last one swaps the
 * locale and spies on the HTTP client to read the body of a decision.
 */
import { setBaseLocale, setKeyTranslate as translate } from '@/languages';
import { http } from '@/session';
import type { LeaveFilterOption } from '@/store/types';
import { canApply, noFilter, pickDay, toQuery } from './filter';
import { getDateRange, getFormattedLeaveList, getLeaveName, getLeaveString } from './requestTexts';
import { approveRejectLeave } from './service';
import type { LeaveApprovalRecord } from './types';

jest.mock('@/platform/files', () => ({ files: {} }));

/**
 * Fills in the fields that a record must have, a single day in January, so that a case names just
 * what it is about. Later fields win, so a case can also replace the dates.
 */
const leave = (more: Partial<LeaveApprovalRecord>): LeaveApprovalRecord => ({ uuid: 'a', empId: 'asha', startDate: '2027-01-05', endDate: '2027-01-05', ...more });

// The second row has neither slot nor name: the half then reads as the second one, and the name as
// dashes. The third shows that a comp-off takes 2 from its own field and ignores both the 9 and
// the "x".
test.each([
  [{ leaveCount: 0.5, leaveDuration: 'HALF_DAY', leaveSlot: 'FIRST_HALF', leaveName: 'Sick Leaves' }, 'Half day First', 'sick leaves'],
  [{ leaveCount: 0.5, leaveDuration: 'HALF_DAY' }, 'Half day Second', '--'],
  [{ category: 'COMP_OFF', compOffCount: 2, leaveCount: 9, leaveName: 'x' }, '2 days', 'Comp-Off'],
] as const)('a request reads %#', (more, days, name) => {
  expect([getLeaveString(leave(more), translate), getLeaveName(leave(more), translate)]).toEqual([days, name]);
});

test.each([
  ['2027-01-05', '2027-01-09', '5 - 9 Jan'],
  ['2027-01-28', '2027-02-02', '28 Jan - 2 Feb'],
  ['2027-01-05', '2027-01-05', '5 Jan'],
  ['2027-01-05', '2028-01-09', '5 - 9 Jan'],
  ['2027-01-05', '', ''],
])('from %s to %s reads "%s"', (start, end, text) => expect(getDateRange(start, end)).toBe(text));

test('requests stand under the local day on which they were made, the newest day first', () => {
  // The first and third fall on the same day with another between them, so the group has to
  // collect records that aren't neighbours. Noon keeps them clear of a change of day in most time
  // zones.
  const made = ['2027-05-03 12:00:00', '2026-12-31 12:00:00', '2027-05-03 11:00:00'];
  const groups = getFormattedLeaveList(made.map((timeStamp, index) => leave({ uuid: String(index), timeStamp })));
  expect(groups.map(({ leaveDate, data }) => [leaveDate, data.map(({ uuid }) => uuid)])).toEqual([
    ['2027-05-03', ['0', '2']],
    ['2026-12-31', ['1']],
  ]);
  expect(getFormattedLeaveList()).toEqual([]);
});

test('a range is picked day by day, and never turned around', () => {
  // Picking the start moves on to the end. An end before the start changes nothing and still waits
  // for an end, while the same day is accepted as a range of one day. Once both are set the step
  // is '', and a further tap does nothing.
  const [started, next] = pickDay(noFilter, 'FROM', '2027-01-10');
  expect(next).toBe('TO');
  expect(pickDay(started, 'TO', '2027-01-09')).toEqual([started, 'TO']);
  const [whole, none] = pickDay(started, 'TO', '2027-01-10');
  expect([none, pickDay(whole, none, '2027-01-20')]).toEqual(['', [whole, '']]);
  expect([started, whole].map((selection) => canApply(selection, noFilter))).toEqual([false, true]);
  // A range with just a start is sent as no range at all.
  expect(toQuery('PENDING', started)).toMatchObject({ startDate: '', endDate: '' });
});

test('the order of ticking is no change', () => {
  // Both filters hold the same two sites, so there is nothing to apply. Clearing them is a change,
  // though, and so an empty filter can be applied over a filled one.
  const [north, south] = ['north', 'south'].map((uuid): LeaveFilterOption => ({ uuid, name: uuid, type: 'site' }));
  const current = { ...noFilter, site: [north, south] };
  expect(canApply({ ...noFilter, site: [south, north] }, current)).toBe(false);
  expect(canApply(noFilter, current)).toBe(true);
  expect(toQuery('APPROVED', current)).toEqual({ status: 'APPROVED', startDate: '', endDate: '', siteIds: ['north', 'south'], roleIds: [] });
});

test('a decision names the days in English, whatever the manager reads', async () => {
  // The locale isn't set back afterwards, so a test added below this one would start with Hindi.
  await setBaseLocale('hi_IN');
  const send = jest.spyOn(http, 'request').mockResolvedValue({ data: {} });
  await approveRejectLeave(leave({ endDate: '2027-02-01' }), { status: 'APPROVED', comment: '' });
  expect(send.mock.calls[0][0].data).toMatchObject({ leaveDate: '05 Jan 2027 - 01 Feb 2027' });
});
