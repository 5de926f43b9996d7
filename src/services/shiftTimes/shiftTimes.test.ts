/*
 * Checks the clock times of shifts, the window in which attendance may be marked, the labels, and
 * the choice of shift and site. All of it depends on the present moment, so the timers are faked
 * for the whole run and the tests that need a certain time set it first. The shifts `day` and
 * `night` are shared by the tests, one within a day and one over midnight.
 */
import { aSite } from '@/store/testing/records';
import type { ClockTime, Shift, Site, SiteReports } from '@/store/types';
import { filterAndSelectNearestShift, getFormattedShiftTime, getInitialSiteAndshift, getSelectedShiftVal, isValidTimeForShift } from '.';

const clock = (text: string): ClockTime => {
  // Hours and minutes stay texts, as `getFormattedShiftTime` turns them into numbers. A text that
  // doesn't match leaves every part undefined.
  const [, hours, minutes, period] = /(\d+):(\d+) (AM|PM)/.exec(text) ?? [];
  return { hours, minutes, period: period as 'AM' | 'PM' };
};
const shift = (name: string, from: string, to: string): Shift => ({
  _id: { $oid: name },
  shiftName: name,
  startTime: clock(from),
  endTime: clock(to),
});
const day = shift('Morning', '9:00 AM', '6:00 PM');
const night = shift('Night', '10:00 PM', '6:00 AM');

/**
 * Without a zone the text is read as local time. The date is fixed because the reports below are
 * compared with it.
 */
const setClock = (time: string) => jest.setSystemTime(new Date(`2027-01-01T${time}`));

// `setSystemTime` needs fake timers, so they must be in place before the first test.
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

it.each([
  [{ hours: 12, minutes: 5, period: 'AM' }, '00:05'],
  [{ hours: '12', minutes: '00', period: 'PM' }, '12:00'],
  [{ hours: 11, minutes: '30', period: 'PM' }, '23:30'],
  [undefined, '00:00'],
] as const)('reads the clock time %j as %s', (time, expected) => {
  // The 40 seconds show that the result starts from the beginning of the day: they must not turn
  // up in it.
  setClock('08:15:40');
  expect(getFormattedShiftTime(time).format('YYYY-MM-DD HH:mm:ss')).toBe(`2027-01-01 ${expected}:00`);
});

describe('the marking window', () => {
  const open = { isValid: true, isEnded: false };
  const closed = { isValid: false, isEnded: false };
  const ended = { isValid: true, isEnded: true };
  // Differences are cut to whole minutes towards zero, which shifts the edges. At 08:45:00 the
  // start is 15 minutes off, not less than 15; a second later it counts as 14. From 17:59:30 to
  // 18:00:30 the end is 0 minutes off, neither ahead nor past, so marking is closed until 18:01:00
  // gives -1. The night shift at 07:00 is 60 minutes past its end and 900 before its start, hence
  // closed.
  const cases = [
    { shift: day, at: '08:45:00', expected: closed },
    { shift: day, at: '08:45:01', expected: open },
    { shift: day, at: '17:58:59', expected: open },
    { shift: day, at: '17:59:30', expected: closed },
    { shift: day, at: '18:00:30', expected: closed },
    { shift: day, at: '18:01:00', expected: ended },
    { shift: day, at: '18:30:00', overtime: { hours: 1 }, expected: open },
    { shift: day, at: '18:30:00', overtime: {}, expected: ended },
    { shift: day, at: '09:00:30', tolerance: 0, expected: closed },
    { shift: day, at: '09:01:00', tolerance: 0, expected: open },
    { shift: night, at: '21:50:00', expected: open },
    { shift: night, at: '23:00:00', expected: open },
    { shift: night, at: '03:00:00', expected: open },
    { shift: night, at: '07:00:00', expected: closed },
    { shift: night, at: '12:00:00', expected: closed },
    { shift: day, at: '03:00:00', isSelf: false, expected: open },
    { shift: undefined, at: '03:00:00', expected: open },
  ];

  it.each(cases)('at $at (case $#)', ({ at, overtime, tolerance, isSelf = true, expected, ...chosen }) => {
    setClock(at);
    // A case without a tolerance passes undefined and gets the usual 15 minutes, while 0 is kept
    // as a value of its own.
    expect(isValidTimeForShift(chosen.shift, overtime, isSelf, { punchTimeTolerance: tolerance })).toEqual(expected);
  });
});

it('labels a shift by its name and times, and a site without shifts by its own name', () => {
  const site = { siteId: 'north', siteName: 'North Gate' };
  // The label ends in a blank, which belongs to the expected text.
  expect(getSelectedShiftVal(day, site)).toBe('Morning (09:00AM - 06:00PM) ');
  expect(getSelectedShiftVal('north', site)).toBe('North Gate');
  expect(getSelectedShiftVal(undefined, site)).toBe('North Gate');
});

it('finds the shift that starts nearest to now, the first of two', () => {
  setClock('09:00:00');
  const early = shift('Early', '8:00 AM', '4:00 PM');
  // Night starts 780 minutes from nine o'clock, the other two 60 each. Only a smaller gap replaces
  // the shift found so far, so the earlier in the list stays.
  expect(filterAndSelectNearestShift([night, early, shift('Late', '10:00 AM', '6:00 PM')])).toBe(early);
  expect(filterAndSelectNearestShift([])).toBeUndefined();
});

describe('the first choice of the dashboard', () => {
  const site = (siteId: string, more: Partial<Site>) => aSite(siteId, { shifts: [day, night], ...more });
  // Only the last report counts as a day off today: the first is of the day before, and the second
  // has a status on which work is done.
  const reports: SiteReports[] = [
    {
      siteId: 'rostered',
      0: { date: '2026-12-31', status: 'WEEKLY_OFF' },
      1: { date: '2027-01-01', status: 'PRESENT' },
      2: { date: '2027-01-01', status: 'HOLIDAY' },
    },
  ];
  const sites = [
    site('plain', {}),
    site('unsure', { autoSelectShift: true, suggestedShift: [day, night] }),
    site('sure', { autoSelectShift: true, suggestedShift: [night] }),
    site('rostered', { enforceRoster: true }),
  ];

  // Two suggestions leave the shift open, a single one is taken, and without automatic choice the
  // site's first shift is. An unknown id gives no site rather than the first one; only an empty id
  // or a reset falls back to that.
  it.each([
    { siteId: '', site: 'plain', shift: day },
    { siteId: 'unsure', site: 'unsure', shift: {} },
    { siteId: 'sure', site: 'sure', shift: night },
    { siteId: 'sure', shouldReset: true, site: 'plain', shift: day },
    { siteId: 'rostered', site: 'rostered', shift: day, daysOff: ['HOLIDAY'] },
    { siteId: 'gone', site: undefined, shift: {} },
  ])('is $site for "$siteId"', ({ siteId, shouldReset, daysOff = [], ...expected }) => {
    setClock('06:00:00');
    const choice = getInitialSiteAndshift(sites, reports, siteId, shouldReset);
    expect(choice.site?.siteId).toBe(expected.site);
    expect(choice.shift).toEqual(expected.shift);
    expect(choice.currentDateReport.map(({ status }) => status)).toEqual(daysOff);
  });
});
