/*
 * Checks that `formatRosterData` regroups rosters from sites to days, sorts the days and collects
 * the shifts.
 */
import type { RosterSite } from '@/store/types';
import { formatRosterData } from './rosterData';

// Grouping sends nothing, so an empty module stands in for the requests that `rosterData` imports.
jest.mock('@/services/requests', () => ({}));

test('the roster is told by day, whatever the order of its sites', () => {
  const on = (assignDate: string, more = {}) => ({ assignDate, ...more });
  const gate: RosterSite = { siteName: 'Gate', rosterData: [on('2027-02-01'), on('2027-01-31', { type: 'WEEKLY_OFF' })] };
  const depot: RosterSite = { siteName: 'Depot', rosterData: [on('2027-02-01')], shiftData: [{ _id: 'day', shiftName: 'Day' }] };
  // "Bare" has neither assignments nor shifts and must add nothing. Gate's later date comes first,
  // so the order expected below proves the sorting.
  const { rosterLogs, shiftList } = formatRosterData([gate, { siteName: 'Bare' }, depot]);
  expect(rosterLogs.map(({ date, data }) => [date, ...data.map(({ siteName }) => siteName)])).toEqual([
    ['2027-01-31', 'Gate'],
    ['2027-02-01', 'Gate', 'Depot'],
  ]);
  expect(shiftList).toEqual(depot.shiftData);
  expect(formatRosterData()).toEqual({ rosterLogs: [], shiftList: [] });
});
