/*
 * Covers how days are cut into rows and what `bandOf` writes above a site. The first table counts
 * the assignments and the remainder of three days under different expansions. The others go
 * through the precedence of shift, overtime and day off, the fallbacks for unnamed leave, and the
 * translation of days off.
 */
import { setKeyTranslate } from '@/languages';
import type { RosterAssignment } from '@/store/types';
import { bandOf } from './bandOf';
import { rowsOf } from './rosterRows';

// Loads just the module with the leave names in place of the whole feature.
jest.mock('@/features/leaves', () => jest.requireActual('@/features/leaves/leaveNames'));

const day = (date: string, count: number) => ({
  date,
  data: Array.from({ length: count }, () => ({ assignDate: date, siteName: 'Gate' })),
});

test.each([
  ['', '3 assignments; 3 assignments, +1; 3 assignments, +2'],
  ['2027-02-02', '3 assignments; 4 assignments; 3 assignments, +2'],
  ['2027-02-03', '3 assignments; 3 assignments, +1; 5 assignments'],
])('with %p expanded the days show %s', (expanded, shown) => {
  // Three, four and five assignments lie at the limit, one above it and two above it. Unexpanded,
  // they leave no remainder, "+1" and "+2".
  const days = [day('2027-02-01', 3), day('2027-02-02', 4), day('2027-02-03', 5)];
  const rows = rowsOf(days, expanded);
  const described = days.map(({ date }) => {
    // Row ids begin with their day's date, which is how the flat list is split by day again.
    const own = rows.filter(({ id }) => id.startsWith(date));
    const more = own.flatMap((row) => (row.kind === 'more' ? [`+${row.count}`] : []));
    return [`${own.filter(({ kind }) => kind === 'assignment').length} assignments`, ...more].join(', ');
  });
  expect(described.join('; ')).toBe(shown);
});

test.each<[Partial<RosterAssignment>, string | undefined]>([
  [{ siteId: 'gate', shiftId: 'day', overTime: { hours: 2, minutes: 0 } }, 'Day shift'],
  [{ siteId: 'gate', shiftId: 'gone' }, 'NA'],
  [{ siteId: 'gate', overTime: { hours: 1 } as RosterAssignment['overTime'] }, 'OT - 1h : 0min'],
  [{ siteId: 'gate' }, undefined],
  [{ siteId: 'gate', type: 'WEEKLY_OFF' }, 'weekly off'],
  [{ siteId: 'gate', type: 'REST_DAY' }, 'rest day'],
  [{ type: 'LEAVE', leaveName: 'ANNUAL leaves' }, 'annual leaves'],
  [{ type: 'LEAVE', leaveName: 'Maternity Leave' }, 'Maternity Leave'],
  [{ type: 'LEAVE', leaveName: '', compOffName: 'COMP_OFF' }, 'comp off'],
  [{ type: 'LEAVE' }, 'Leave'],
])('above the site of %j stands %p', (assignment, text) => {
  // The list holds a single shift, so the id "gone" finds nothing and must give "NA".
  const shifts = [{ _id: 'day', shiftName: 'Day shift' }];
  expect(bandOf({ assignDate: '2027-02-01', ...assignment }, shifts, setKeyTranslate)?.text).toBe(text);
});

test.each<Partial<RosterAssignment>>([
  { type: 'WEEKLY_OFF' },
  { type: 'REST_DAY' },
  { type: 'LEAVE', leaveName: 'Sick leaves' },
  { type: 'LEAVE', compOffName: 'COMP_OFF' },
  { type: 'LEAVE' },
])('%j is named in the person’s language', (dayOff) => {
  // The translator returns the key itself, so a text that starts like a key proves that it was
  // looked up and not just put into lower case.
  expect(bandOf({ assignDate: '2027-02-01', ...dayOff }, [], (key) => key)?.text).toMatch(/^fendra_app\./);
});
