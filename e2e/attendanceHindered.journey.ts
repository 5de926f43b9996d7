/*
 * Plays what can keep a guard from marking a shift: the wrong place or hour, a wrong clock, a
 * refused permission. A hindrance that is there from the start is set up before signing in, so the
 * app meets it at its first look; once it is lifted, the same page has to let the guard go on. The
 * later journeys turn to double taps, the back button and a clock set back after a shift, where
 * one touch may have one effect and no wait may grow.
 */
import type { Page } from '@playwright/test';
import { camera, chooseSite, comeBack, journey, markings, openAttendance, showFace, startShift, timer } from './attendance';
import { button, expect, forgive, signIn } from './journey';
import { phone } from './phone';

journey.use({ guardsTaps: true });

/**
 * The place where a start is allowed. The street adds 0.00225 degrees of latitude to it, which at
 * about 111 km a degree makes the 250 metres.
 */
const gate = phone.geolocation;
/** 250 metres north of it, where the annexe still is in reach. */
const street = { ...gate, latitude: gate.latitude + 0.00225 };

/**
 * Waits for the reason first: a disabled button alone doesn't tell which hindrance is at work, or
 * whether the page is still loading.
 */
async function cannotStart(page: Page, reason: string) {
  await expect(page.getByText(reason)).toBeVisible();
  await expect(button(page, 'Verify face')).toBeDisabled();
}

journey('250 metres from the gate a guard is told so, and can start once there', async ({ page, context, time }) => {
  await time.startAt('09:05');
  await context.setGeolocation(street);
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  // The annexe is still in reach of the street, so the gate has to be chosen before the distance
  // can matter.
  await chooseSite(page, 'North Annexe', 'North Gate');
  await cannotStart(page, "Sorry you're on different location");

  await context.setGeolocation(gate);
  await comeBack(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('a shift opens by itself 15 minutes before its start', async ({ page, time }) => {
  // 08:43 plus 2 minutes is 08:45, a quarter of an hour before a start at 09:00. Nothing is tapped
  // in between: the open page has to notice the time by itself.
  await time.startAt('08:43');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await chooseSite(page, 'North Annexe', 'North Gate');
  await cannotStart(page, 'Start Shift 15 min prior');
  await time.pass({ minutes: 2 });
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('after the end of a shift there is one at another site', async ({ page, time }) => {
  await time.startAt('18:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await chooseSite(page, 'North Annexe', 'North Gate');
  await cannotStart(page, 'The selected shift has ended');
  // The minute is the same and the site another one: the ended shift at the gate mustn't block the
  // one at the annexe.
  await chooseSite(page, 'North Gate', 'North Annexe');
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('a phone with a wrong time has to be set right first', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  // Moves the page's clock alone, so the phone shows 11:05 while the service stays at 09:05.
  await page.clock.fastForward('02:00:00');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await cannotStart(page, 'Please enable automatic time');
  // Takes the service's own time, so the two agree again. Setting the system time fires no timers,
  // hence the return to the app that follows.
  await page.clock.setSystemTime(sandbox.control.state().time);
  await comeBack(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('whoever has refused the camera learns what to allow, and goes on', async ({ page, context, time }) => {
  await time.startAt('09:05');
  // Clearing takes away all permissions at once; the location is granted again so that the camera
  // is the one thing refused.
  await context.clearPermissions();
  await context.grantPermissions(['geolocation']);
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await button(page, 'Verify face').click();
  await expect(camera(page).getByRole('alert')).toContainText('Camera access is denied');
  await context.grantPermissions(['geolocation', 'camera']);
  await showFace(page, 'Try again');
  await expect(page.getByText('Your shift has started')).toBeVisible();
});

journey('whoever takes the camera’s permission back under the open camera reads so', async ({ page, context, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await button(page, 'Verify face').click();
  // The camera has to be open before its permission goes, or this would be the refusal at opening
  // that the journey before it plays.
  await expect(button(page, 'Take the picture')).toBeVisible();
  await context.clearPermissions();
  await context.grantPermissions(['geolocation']);
  await expect(camera(page).getByRole('alert')).toContainText('Camera access is denied');
});

journey('whoever has refused the location learns what to allow, at the start and at the end', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await context.clearPermissions();
  await context.grantPermissions(['camera']);
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(page.getByText('Location access is denied')).toBeVisible();
  await context.grantPermissions(['camera', 'geolocation']);
  await button(page, 'Try again').click();
  await showFace(page, 'Verify face');
  await expect(timer(page)).toBeVisible();

  await time.pass({ hours: 9 });
  await context.clearPermissions();
  await context.grantPermissions(['camera']);
  // At the start the refusal stands on the page before a camera opens; at the end it comes as a
  // dialog, after the face was shown.
  await showFace(page, 'End Shift');
  await expect(page.getByRole('alertdialog')).toContainText('Please switch it on for this app');
  await button(page, 'Ok').click();
  await context.grantPermissions(['camera', 'geolocation']);
  await showFace(page, 'End Shift');
  await expect(page.getByText('Shift ended successfully')).toBeVisible();
  // A single LOG_OUT: the attempt without a location has left no marking.
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '18:05 LOG_OUT']);
  forgive(problems, /status of 400/);
});

journey('two quick taps open one camera', async ({ page, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await button(page, 'Verify face').dblclick();
  // Cameras are counted here and again after Cancel, as a second one under the first would then
  // still be there.
  await expect(camera(page)).toHaveCount(1);
  await button(page, 'Cancel').click();
  await expect(camera(page)).toHaveCount(0);
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('the back button closes what lies over the page, then the page', async ({ page, time }) => {
  // No page follows where something else is closed: the button is never waited for.
  const pressBack = () => void page.goBack().catch(() => undefined);
  const sheet = page.getByRole('heading', { name: 'Select site' });
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  // One press may close just what lies on top; if it left the page too, the next button would be
  // missing. Without "as const" the name and the locator of a pair would share one mixed type.
  for (const [opener, cover] of [['change North Gate', sheet], ['Verify face', camera(page)]] as const) {
    await button(page, opener).click();
    await expect(cover).toBeVisible();
    pressBack();
    await expect(cover).toBeHidden();
  }
  await expect(button(page, 'Verify face')).toBeEnabled();
  pressBack();
  await expect(button(page, 'Attendance logs')).toBeVisible();
});

journey('the back button leads from an ended shift to the home page, and not a step too far', async ({ page, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await startShift(page);
  await time.pass({ hours: 9 });
  await showFace(page, 'End Shift');
  await expect(page.getByText('Shift ended successfully')).toBeVisible();
  // The home page's button doesn't tell how many steps were taken, but the index in the history
  // does: from 3 it has to be 2, and 1 would be too far.
  const place = () => page.evaluate(() => window.navigation!.currentEntry!.index);
  const before = await place();
  await page.goBack();
  await expect(button(page, 'Attendance logs')).toBeVisible();
  expect(await place()).toBe(before - 1);
});

journey('after the clock was set back nobody waits longer than ever', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await startShift(page);
  await time.pass({ hours: 9 });
  await showFace(page, 'End Shift');
  await button(page, 'Close').click();
  const { control } = sandbox;
  // Two hours in milliseconds, so 18:05 becomes 16:05. The page's clock is set from the service
  // afterwards; the other way round it would get the old time.
  control.shiftClock(control.state().clockShift - 2 * 3600_000);
  await page.clock.setSystemTime(control.state().time);
  await openAttendance(page);
  // A wait reckoned from the old 18:05 would now last over two hours. The countdown may begin with
  // 00 or 01 and has to be over once two minutes have passed.
  await expect(button(page, /^Verify face 0[01]:/)).toBeDisabled();
  await time.pass({ minutes: 2 });
  await expect(button(page, 'Verify face')).toBeEnabled();
});
