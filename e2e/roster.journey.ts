/*
 * Walks through a guard's shifts by day and by week, and checks that the calendar, the list and
 * the calls sent agree. openShifts brings each journey to the page, where 7 February 2027 is the
 * day first shown. Later steps build on the month and day chosen before them, so their order
 * matters.
 */
import type { Page } from '@playwright/test';
import { button, callsTo, expect, forgive, holdAnswers, signIn, tab } from './journey';
import { journey } from './logs';

/**
 * Cuts the dates out of each address: one with Date=2027-02-07 and Date=2027-02-13 gives "02-07
 * 02-13". Dates of other years are left out.
 */
const daysAsked = (calls: { path: string }[]) =>
  calls.map(({ path }) => [...path.matchAll(/Date=2027-([\d-]+)/g)].map(([, day]) => day).join(' '));

async function openShifts(page: Page) {
  await signIn(page, 'Asha Rao');
  await button(page, 'Shifts').first().click();
  await expect(page.getByRole('heading', { name: 'Upcoming Shifts' })).toBeVisible();
}

async function scrollShifts(page: Page) {
  // The wheel acts on what lies under the pointer, so it is moved over the lower part of the
  // screen first.
  await page.mouse.move(180, 560);
  await page.mouse.wheel(0, 3000);
}

journey('a guard looks up her shifts by day and by week', async ({ page, sandbox }) => {
  await openShifts(page);
  await expect(page.getByRole('heading', { name: '07 February 2027' })).toBeVisible();
  await expect(page.getByText('weekly off')).toBeVisible();
  await button(page, 'Saturday, 13 February 2027').click();
  await expect(page.getByText('OT - 2h : 0min')).toBeVisible();
  await expect(page.getByText('Day shift')).toBeVisible();
  await expect(page.getByText('weekly off')).toHaveCount(0);
  await button(page, 'January 2027').click();
  await button(page, 'Saturday, 23 January 2027').click();
  await expect(page.getByText('Annual leaves')).toBeVisible();
  await button(page, 'Thursday, 28 January 2027').click();
  await expect(page.getByText('comp off')).toBeVisible();

  await tab(page, 'Weekly').click();
  // Weekly shows the week of 7 to 13 February, although a day in January was chosen last.
  await expect(page.getByRole('heading', { name: '08 February 2027' })).toBeVisible();
  await button(page, 'Wednesday, 17 February 2027').click();
  await expect(page.getByRole('heading', { name: '14 February 2027' })).toBeVisible();
  // Turning to January adds no call; choosing a day does. Wednesday the 17th asks for its week
  // from Sunday to Saturday, 02-14 to 02-20.
  await expect.poll(() => daysAsked(callsTo(sandbox, /roster-info/))).toEqual([
    '02-07 02-07',
    '02-13 02-13',
    '01-23 01-23',
    '01-28 01-28',
    '02-07 02-13',
    '02-14 02-20',
  ]);
});

journey('a day with many shifts is shown whole on demand, and scrolling folds the calendar up', async ({ page, sandbox }) => {
  sandbox.control.setMoreAssignments(4);
  await openShifts(page);
  await tab(page, 'Weekly').click();
  await button(page, '+2 more').first().click(); // Sunday, a day off and four shifts
  await expect(page.getByText('Far Site 1')).toHaveCount(0);
  await scrollShifts(page);
  // The 22nd lies in another week and goes when the calendar folds, while the 12th, in the week of
  // the 7th, can still be tapped.
  await expect(button(page, 'Monday, 22 February 2027')).toHaveCount(0);
  await button(page, 'Friday, 12 February 2027').click();
  await expect(button(page, 'Monday, 22 February 2027')).toBeVisible();
});

journey('days whose shifts can not be loaded are not days without any', async ({ page, sandbox, problems }) => {
  await openShifts(page);
  await expect(page.getByText('weekly off')).toBeVisible();
  sandbox.control.addFault({ path: '/tavrel/emp/roster-info', status: 500, times: 'always' });
  await button(page, 'January 2027').click();
  await button(page, 'Monday, 25 January 2027').click();
  // January 2027 begins on a Friday, so with weeks from Sunday the 31st falls into a sixth row.
  // Ratio 1 asks for the whole button to be in view.
  await expect(button(page, 'Try again')).toBeInViewport({ ratio: 1 }); // below the six weeks of a long month
  await expect(page.getByText('weekly off')).toHaveCount(0);
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(page.getByText('Day shift')).toBeVisible();
  await button(page, 'January 2026').click();
  await button(page, 'Monday, 12 January 2026').click();
  // A day answered without shifts says so in words, unlike the failed day above.
  await expect(page.getByText('No shifts assigned')).toBeVisible();

  // The answer for a day that was left comes last.
  const answer = holdAnswers(sandbox, { path: '/tavrel/emp/roster-info' });
  await button(page, 'January 2027').click();
  await button(page, 'February 2027').click();
  // The 7th is a weekly off and the 8th has a day shift, so a late answer for the 7th that won
  // would be seen.
  await button(page, 'Sunday, 7 February 2027').click();
  await button(page, 'Monday, 8 February 2027').click();
  await expect(page.getByText('Day shift')).toBeVisible();
  await answer();
  await expect(page.getByText('Day shift')).toBeVisible();
  forgive(problems, /status of 500/);
});
