/*
 * Checks how a month is split into weeks and which days receive which mark, with the clock held at
 * one moment. The mark tests collect the dates of January 2027 that carry a mark and compare them
 * with a list.
 */
import { dayjs } from '@/services/dates';
import { createMarker, firstOfMonth, monthCount, weeksOf, type CalendarChoice, type DayMarks } from './month';

// The marker reads the clock when it is created, so the time must be set before each test. This
// moment is 18:00 in UTC, so it is the 15th there as well as at +05:30.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-15T23:30:00+05:30') }));
afterEach(() => jest.useRealTimers());

// February 2026 starts on a Sunday and fills exactly 4 rows. May 2027 starts on a Saturday: 6 gaps
// and 31 days make 37 cells, which need 6 rows.
test.each([
  [2026, 2, 4, 28, 0],
  [2028, 2, 5, 29, 2],
  [2027, 5, 6, 31, 6],
])('%i-%i has %i weeks and %i days from weekday %i', (year, month, weeks, days, firstWeekday) => {
  const rows = weeksOf(firstOfMonth(monthCount(year, month)));
  expect(rows).toHaveLength(weeks);
  expect(rows[0].findIndex(Boolean)).toBe(firstWeekday);
  expect(rows.flat().flatMap((day) => day?.date() ?? [])).toEqual(Array.from({ length: days }, (_, index) => index + 1));
});

/** The days of January 2027 with a mark. */
const marked = (choice: CalendarChoice, mark: keyof DayMarks) => {
  const marksOf = createMarker(choice);
  return weeksOf(dayjs('2027-01-01'))
    .flat()
    .flatMap((day) => (day && marksOf(day)[mark] ? day.date() : []));
};

// A case lists only the marks it is about; the others go unchecked. In the span into February, the
// 30th is a Saturday and the 31st a Sunday, so the band ends and begins again at the week's edge.
test.each<[string, CalendarChoice, Partial<Record<keyof DayMarks, number[]>>]>([
  ['nothing chosen', {}, { isToday: [15], isSelected: [], isDisabled: [], isInSpan: [] }],
  ['a day', { selectedDateValue: '2027-01-04' }, { isToday: [15], isSelected: [4] }],
  ['no day after today', { disableFutureDateFrom: '2027-01-15' }, { isDisabled: Array.from({ length: 16 }, (_, index) => index + 16) }],
  ['no day before the 3rd', { disablePastDateFrom: '2027-01-03' }, { isDisabled: [1, 2] }],
  ['only a start', { isSelectRange: true, selectedDateRange: ['2027-01-15', ''] }, { isToday: [], isSelected: [15], isInSpan: [] }],
  [
    'a span into the next month',
    { isSelectRange: true, selectedDateRange: ['2027-01-28', '2027-02-03'] },
    { isSelected: [28], isInSpan: [28, 29, 30, 31], beginsBand: [28, 31], endsBand: [30] },
  ],
  [
    'a span whose start comes last',
    { isSelectRange: true, selectedDateRange: ['2027-01-20', '2027-01-10'] },
    { isSelected: [10, 20], isInSpan: [] },
  ],
])('marks for %s', (_, choice, expected) => {
  for (const [mark, days] of Object.entries(expected)) {
    // The mark's name is compared along with the days so that a failure shows which mark differs.
    expect([mark, marked(choice, mark as keyof DayMarks)]).toEqual([mark, days]);
  }
});
