import { journey, markings, openAttendance, showFace, startShiftOffline } from './attendance';
import { openDashboard } from './dashboard';
import { button, callsTo, expect, forgive, pick, signIn, unanswered } from './journey';

const marking = '/tavrel/mark-attendance';

journey('whoever is on the way to the site can start as soon as they are there', async ({ page, context, time }) => {
  await time.startAt('09:05');
  await context.setGeolocation({ latitude: 12.9, longitude: 77.5 });
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(page.getByText(/different location/).first()).toBeVisible();
  await context.setGeolocation({ latitude: 12.97, longitude: 77.59 });
  await time.pass({ minutes: 1 });
  await expect(button(page, 'Verify face')).toBeEnabled();
});

journey('a refusal that comes when the person has left the result stands among the refused captures', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  sandbox.control.addFault({ path: marking, delay: 4000 });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await showFace(page, 'Start Shift');
  await page.goBack();
  await expect(button(page, 'Start Shift')).toBeEnabled();
  await page.goBack();
  await button(page, /^1 update/).click();
  await expect(page.getByText("The photo didn't match with any profile")).toBeVisible();
});

journey('a role that was chosen without a network counts, however late the organisation’s settings come', async ({ page, sandbox, time, context, problems }) => {
  await time.startAt('09:05');
  sandbox.control.setOrgConfig({ isRoleUpdateEnabled: true });
  await signIn(page, 'Asha Rao');
  await startShiftOffline(page);
  sandbox.control.addFault({ path: '*org-level-config-app', delay: 3000 });
  await context.setOffline(false);
  await page.goto('/');
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
  expect(callsTo(sandbox, /mark-attendance\?/).at(-1)).toMatchObject({ body: { roleSiteMapId: expect.stringMatching(/./) } });
  forgive(problems, unanswered);
});

journey('a session that ends under the camera keeps the picture for its person', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  sandbox.control.endSessions();
  await showFace(page, 'Verify face');
  await expect(page.getByRole('alertdialog')).toContainText('It will be sent once you have signed in again.');
  await button(page, 'Ok').click();
  await pick(page, 'Karan Gill');
  await expect(button(page, 'Attendance').first()).toBeVisible();
  await expect(button(page, /records/)).toHaveCount(0);
  expect(markings(sandbox)).toEqual([]);
  forgive(problems, /status of 401/);
});
