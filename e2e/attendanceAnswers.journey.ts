/*
 * Checks what the marking screen does when an answer, the location or the picture is of no use.
 * Faults are set before signIn, so that the first calls already meet them. Whether Verify face is
 * enabled then tells if the person can go on.
 */
import { camera, comeBack, journey, openAttendance } from './attendance';
import { button, expect, forgive, signIn } from './journey';
import { phone } from './phone';

const serviceDown = /status of 500/;

journey('logs that hold nothing readable keep nobody at the door', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  // A list with one entry that is null: reading a field of it without a check would throw.
  sandbox.control.addFault({ path: '/tavrel/emp/logs-info', status: 200, body: [null], times: 'always' });
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('a roster that can not be loaded is no day without a shift', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  sandbox.control.addFault({ path: '/tavrel/org/*/roster', status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(page.getByRole('alert')).toContainText('Your shifts could not be loaded');
  // Looked at only after the alert has appeared, since an empty page would pass as well.
  await expect(page.getByText('no assigned shift today')).toHaveCount(0);
  // The fault holds for every call, so it has to go before the second try.
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(button(page, 'Verify face')).toBeEnabled();
  forgive(problems, serviceDown);
});

journey('whoever has a face isn’t sent to register one because the look-up failed', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  sandbox.control.addFault({ path: '/tavrel/org/*/face-registration', status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  forgive(problems, serviceDown);
});

journey('with the location refused nothing is taken that can’t count', async ({ page, context, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  await button(page, 'Back').click();
  // This takes away all permissions, so the camera's is given back at once and only the location
  // stays refused.
  await context.clearPermissions();
  await context.grantPermissions(['camera']);
  await openAttendance(page);
  await expect(button(page, 'Verify face Location access is denied')).toBeDisabled();
  await context.grantPermissions(phone.permissions);
  await comeBack(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('a picture that shows nothing isn’t taken', async ({ page, time }) => {
  // Runs before the app's own scripts, so the app gets this black canvas as its camera. It is
  // painted again every 50 ms because a canvas stream only delivers a frame when something is
  // drawn.
  await page.addInitScript(() => {
    const dark = Object.assign(document.createElement('canvas'), { width: 480, height: 640 });
    const paint = () => dark.getContext('2d')!.fillRect(0, 0, 480, 640);
    navigator.mediaDevices.getUserMedia = async () => {
      setInterval(paint, 50);
      return dark.captureStream();
    };
  });
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await button(page, 'Verify face').click();
  await button(page, 'Take the picture').click();
  await expect(camera(page).getByText('Too dark')).toBeVisible();
  // The shutter has to be usable again, so that another picture can be tried.
  await expect(button(page, 'Take the picture')).toBeEnabled();
});
