/*
 * Checks the pure helpers behind the payslip pages at their edges: the turn of the year, the order
 * of pay components and the filling of address templates. Dates are passed in, so the results
 * don't depend on the day of the run.
 */
import { getLast24Months, getLastMonth, periodOf } from './payCycles';
import { strSub } from './partner/service';
import { sortDeductionComponents, sortEarningComponents } from './payslip/components';

test('January pays for December of the year before', () => {
  const january = new Date(2027, 0, 31);
  expect(periodOf(getLastMonth(january))).toBe('2026-12');
  // The 31st is deliberate: 31 February would roll over into March, so the day must not be carried
  // into the month before.
  expect(periodOf(getLastMonth(new Date(2027, 2, 31)))).toBe('2027-02');
  const months = getLast24Months(january).map(({ label }) => label);
  // Places 0 and 11 are the ends of this year, 12 and 23 those of the year before.
  expect([months.length, months[0], months[11], months[12], months[23]]).toEqual([24, 'Dec 2027', 'Jan 2027', 'Dec 2026', 'Jan 2026']);
});

// OVERTIME and FOOD aren't in the list of five, so both rank 5, and the stable sort keeps them in
// the order received.
test.each([
  [sortEarningComponents, 'SPECIAL_ALLOWANCE OVERTIME BASIC FOOD', 'BASIC SPECIAL_ALLOWANCE OVERTIME FOOD'],
  [sortDeductionComponents, 'TDS LOAN EMP_PF PT', 'EMP_PF PT TDS LOAN'],
])('the usual components come first (%#)', (sort, received, sorted) => {
  const items = received.split(' ').map((internalName) => ({ internalName, displayName: internalName }));
  expect(sort(items).map(({ internalName }) => internalName).join(' ')).toBe(sorted);
  // Sorting must leave the caller's list as it was.
  expect(items[0].internalName).toBe(received.split(' ')[0]);
});

// The slash in "org/1" is encoded as %2F. The placeholders stay for a name that is absent (page),
// empty (nothing) or merely inherited by every object (toString).
test.each([
  ['/{orgId}/{empId}?next={page}', '/org%2F1/emp?next={page}'],
  ['/{nothing}/{toString}', '/{nothing}/{toString}'],
])('in %s a name without a value stays', (template, filled) => {
  expect(strSub(template, { orgId: 'org/1', empId: 'emp', nothing: '' })).toBe(filled);
});
