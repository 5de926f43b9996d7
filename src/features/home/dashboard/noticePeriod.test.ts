/*
 * Checks the texts and the percentage of a notice period for days before, on and after today.
 */
import { toDay, today, dayjs } from '@/services/dates';
import { noticePeriod } from './noticePeriod';

/**
 * Counted from today, so the rows hold on whatever date the tests run.
 */
const day = (offset: number) => ({ $date: toDay(dayjs(today()).add(offset, 'day')) });

// In the first row 10 of 30 days have passed, which is 33%. In the second none has, but it counts
// as one: 1 of 30, or 3%.
test.each([
  [-10, 20, '20 days left', 33],
  [0, 30, '30 days left', 3],
  [-9, 1, '1 day left', 90],
  [-10, 0, '0 days left', 100],
  [-10, -5, '0 days left', 200],
  [0, 0, '0 days left', 100],
  [undefined, 5, '5 days left', 0],
])('given notice on day %s, leaving on day %s: %s, %s %% passed', (from, until, title, percentage) => {
  const resignationInitiatedOn = from === undefined ? undefined : day(from);
  const notice = noticePeriod({
    resignationStatus: 'APPROVED',
    resignationInitiatedOn,
    approvedLastWorkingDate: day(until),
  });
  expect(notice).toMatchObject({ title, subtitle: expect.stringMatching(/^Notice period ends on \d+(st|nd|rd|th) \w+$/) });
  expect(Math.round(notice!.percentage)).toBe(percentage);
});

// Approval and a last working day are both needed.
test('nobody else has a notice period', () => {
  expect(noticePeriod({})).toBeUndefined();
  expect(noticePeriod({ resignationStatus: 'PENDING', approvedLastWorkingDate: day(5) })).toBeUndefined();
  expect(noticePeriod({ resignationStatus: 'APPROVED' })).toBeUndefined();
});
