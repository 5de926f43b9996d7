/*
 * Checks that the dashboard and the home page's marking screen know the same shift: one started on
 * either can be ended on the other, with or without a network. Time is passed between start and
 * end, the timer shows that the shift was taken over, and the sandbox's markings show that each
 * step was counted once. The last journeys use two tabs of one context, where a page must follow
 * what was marked in the other.
 */
import { comeBack, journey, markings, openAttendance, showFace, startShift, startShiftOffline, timer } from './attendance';
import { openDashboard, pickSite } from './dashboard';
import { button, expect, forgive, goOffline, signIn, unanswered } from './journey';
import { told } from './waiting';

journey('a shift started on the dashboard is ended from the home page', async ({ page, sandbox, time }) => {
  await time.startAt('08:50');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await showFace(page, 'Start Shift');
  await told(page, 'Logged in successfully!');
  await expect(button(page, 'End Shift')).toBeDisabled(); // back by itself
  await expect(page.getByText(/^Shift can be ended in \d+s$/)).toBeVisible();

  // 08:50 plus 9 hours gives the 17:50 below. The timer's pattern allows up to 09:09, since the
  // clock runs on during the steps.
  await time.pass({ hours: 9 });
  await page.goto('/');
  await openAttendance(page);
  await expect(timer(page)).toHaveText(/^09:0\d:/);
  await showFace(page, 'End Shift');
  await expect(page.getByText('Shift ended successfully')).toBeVisible();
  await expect.poll(() => markings(sandbox)).toEqual(['08:50 LOG_IN', '17:50 LOG_OUT']);
});

journey('a shift started from the home page is ended on the dashboard', async ({ page, sandbox, time }) => {
  await time.startAt('08:50');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await showFace(page, 'Verify face');
  await expect(timer(page)).toBeVisible();
  await time.pass({ hours: 9 });
  await openDashboard(page);
  await expect(timer(page)).toHaveText(/^09:0\d:/);
  await showFace(page, 'End Shift');
  await told(page, 'Logged out successfully!');
  // Right after an end the next start is locked, as the end was after the start in the journey
  // before.
  await expect(button(page, 'Start Shift')).toBeDisabled();
  await expect.poll(() => markings(sandbox)).toEqual(['08:50 LOG_IN', '17:50 LOG_OUT']);
});

journey('a shift started on the dashboard without a network is ended from the home page', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  // The site has to be recognised while the network is there; without it the dashboard couldn't
  // tell where the guard is.
  await expect(button(page, 'Start Shift')).toBeEnabled();
  await goOffline(page);
  await showFace(page, 'Start Shift');
  await expect(page.getByText('Attendance Captured')).toBeVisible();
  await expect(page.locator('img[src*="greenRoundTick"]')).toBeAttached(); // never shown before, but kept
  await button(page, 'Back').click();
  await expect(page.getByText('Pending Logs')).toBeVisible();
  await expect(button(page, 'End Shift')).toBeVisible();

  await time.pass({ hours: 9 });
  await page.goBack();
  await openAttendance(page);
  await expect(timer(page)).toHaveText(/^09:0\d:/);
  await showFace(page, 'End Shift');
  await expect(page.getByText('Shift ended successfully')).toBeVisible();
  // Looked at before the network returns: both captures must still be on the phone, or they
  // wouldn't show that it had kept them.
  expect(markings(sandbox)).toEqual([]);
  await context.setOffline(false);
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '18:05 LOG_OUT']);
  forgive(problems, unanswered);
});

journey('a shift started from the home page without a network is ended on the dashboard', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await startShiftOffline(page);
  await time.pass({ hours: 9 });
  // Opened without a network, so the running time can come from the phone alone.
  await openDashboard(page);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await expect(timer(page)).toHaveText(/^09:0\d:/);
  await expect(button(page, 'End Shift')).toBeDisabled(); // nobody knows whether this is the site

  await context.setOffline(false);
  // The page isn't loaded again: once the network is back, the button has to become usable by
  // itself, and the stored start has to arrive along with the end.
  await showFace(page, 'End Shift');
  await told(page, 'Logged out successfully!');
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '18:05 LOG_OUT']);
  forgive(problems, unanswered);
});

journey('a night shift is ended on the dashboard that was left open', async ({ page, sandbox, time }) => {
  await time.startAt('21:40');
  await signIn(page, 'Imran Sheikh');
  await openDashboard(page);
  await pickSite(page, 'North Annexe', 'North Gate');
  await expect(page.getByText('Start Shift 15 min prior from the shift timing')).toBeVisible();
  // 21:40 is too early and 21:50 is not, so the shift opens in these ten minutes.
  await time.pass({ minutes: 10 });
  await showFace(page, 'Start Shift');
  await expect(button(page, 'End Shift')).toBeVisible();
  // 21:50 plus 8:15 is 06:05 on the next day. The shift must still count as running although the
  // date has changed.
  await time.pass({ hours: 8, minutes: 15 });
  await comeBack(page);
  await expect(timer(page)).toHaveText(/^08:1\d:\d\d/);
  await showFace(page, 'End Shift');
  await told(page, 'Logged out successfully!');
  await expect.poll(() => markings(sandbox)).toEqual(['21:50 LOG_IN', '06:05 LOG_OUT']);
});

journey('a shift that nobody ends runs out on the dashboard left in front', async ({ page, time }) => {
  await time.startAt('05:00');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await showFace(page, 'Start Shift');
  await expect(button(page, 'End Shift')).toBeVisible();
  // 05:00 plus 18:05 is 23:05, still the same day, so it isn't midnight that ends the shift. There
  // is no reload or return to the app: the page has to let go of it by itself.
  await time.pass({ hours: 18, minutes: 5 });
  await expect(button(page, 'Start Shift')).toBeVisible();
});

journey('a marking screen that was open before a start on the dashboard leads to the running shift', async ({ page, context, sandbox, time }) => {
  await time.startAt('08:50');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();

  // The new tab opens the marking screen before the dashboard, so that going back later leads to a
  // screen from before the start.
  const tab = await context.newPage();
  await tab.goto('/');
  await openAttendance(tab);
  await expect(button(tab, 'Verify face')).toBeEnabled();
  await openDashboard(tab);
  await showFace(tab, 'Start Shift');
  await told(tab, 'Logged in successfully!');
  await expect(button(tab, 'End Shift')).toBeVisible();

  // Nothing was touched in the first tab since it offered a start; it has to change over to the
  // running shift on its own.
  await expect(timer(page)).toHaveText(/^00:0\d:\d\d/);
  await tab.goBack();
  await expect(timer(tab)).toBeVisible();
  await expect.poll(() => markings(sandbox)).toEqual(['08:50 LOG_IN']);
});

journey('a running shift that was ended in another tab is not ended again', async ({ page, context, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await startShift(page);
  await time.pass({ hours: 9 });
  const tab = await context.newPage();
  // Opened by its address, as the tab shares the sign-in of the first page.
  await tab.goto('/home/Tavrel');
  await showFace(tab, 'End Shift');
  await told(tab, 'Logged out successfully!');

  await time.pass({ minutes: 10 });
  // The first page still had the shift running when the other tab ended it. Within ten minutes it
  // has to offer a new start, and the single LOG_OUT shows that it hasn't sent an end of its own.
  await expect(button(page, /^Verify face/)).toBeVisible();
  await expect(timer(page)).toBeHidden();
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '18:05 LOG_OUT']);
});
