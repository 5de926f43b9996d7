/*
 * Plays through what can come between a capture and its answer: a lost network, an ended session,
 * a refusal, or a marking made by someone else. The sandbox is told how to answer before the step
 * that matters, and markings then shows what the service has counted. Markings from elsewhere go
 * straight to the service, past the browser, and take their time from the service's clock.
 */
import { comeBack, journey, markings, openAttendance, showFace, startShiftOffline, timer } from './attendance';
import { openDashboard } from './dashboard';
import { mark, signIn as signInElsewhere } from '../sandbox/testing';
import { button, callsTo, expect, forgive, goOffline, holdAnswers, pick, signIn, tab, unanswered, type Sandbox } from './journey';

const marking = '/tavrel/mark-attendance';

/**
 * Name for the title, way to open, and label of the button that starts. The loop runs both of its
 * journeys for each row; `as const` keeps the rows as tuples, so `open` stays a function for the
 * compiler.
 */
const ways = [
  ['marking page', openAttendance, 'Verify face'],
  ['dashboard', openDashboard, 'Start Shift'],
] as const;

for (const [name, open, start] of ways) {
  journey(`whoever opens the ${name} on the way can start as soon as they are at the site`, async ({ page, context, time }) => {
    await time.startAt('09:05');
    // About twelve kilometres from the second position: 0.07 degrees of latitude and 0.09 of
    // longitude.
    await context.setGeolocation({ latitude: 12.9, longitude: 77.5 });
    await signIn(page, 'Asha Rao');
    await open(page);
    await expect(page.getByText(/different location/).first()).toBeVisible();
    await context.setGeolocation({ latitude: 12.97, longitude: 77.59 });
    // The new position has to be noticed by the open page itself, without a reload or another tap.
    await time.pass({ minutes: 1 });
    await expect(button(page, start)).toBeEnabled();
  });

  journey(`a refusal that comes when the person has left the ${name}’s result is told, and stands among the refused captures`, async ({ page, sandbox, time }) => {
    await time.startAt('09:05');
    sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
    // The refusal is held until the result has been left, so it has to find the person on another
    // page.
    const answer = holdAnswers(sandbox, { path: marking });
    // A handler that neither continues nor answers leaves the call hanging, so the code for the
    // result never arrives.
    await page.route(/Status\w*-\w+\.js/, () => undefined); // it needs no code that isn't there yet
    await signIn(page, 'Asha Rao');
    await open(page);
    await showFace(page, start);
    await expect(button(page, start)).toBeHidden();
    await page.goBack();
    await answer();
    await expect(page.getByRole('alertdialog')).toContainText('Your face was not found');
    await button(page, 'Ok').click();
    await tab(page, 'Home').click();
    await button(page, /^1 update/).click();
    await expect(page.getByText("The photo didn't match with any profile")).toBeVisible();
  });
}

journey('a role that was chosen without a network counts, however late the organisation’s settings come', async ({ page, sandbox, time, context, problems }) => {
  await time.startAt('09:05');
  sandbox.control.setOrgConfig({ isRoleUpdateEnabled: true });
  await signIn(page, 'Asha Rao');
  await startShiftOffline(page);
  // Set while still offline, so that the capture can go out before the settings are there.
  sandbox.control.addFault({ path: '*org-level-config-app', delay: 3000 });
  await context.setOffline(false);
  await page.goto('/');
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
  // Any text of at least one character will do: what matters is that the chosen role went along.
  expect(callsTo(sandbox, /mark-attendance\?/).at(-1)).toMatchObject({ body: { roleSiteMapId: expect.stringMatching(/./) } });
  forgive(problems, unanswered);
});

journey('a session that ends under the camera keeps the picture for its person', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  // The screen is ready and the camera not yet open, so the capture is the step that meets the
  // ended session.
  sandbox.control.endSessions();
  await showFace(page, 'Verify face');
  await expect(page.getByRole('alertdialog')).toContainText('It will be sent once you have signed in again.');
  await button(page, 'Ok').click();
  await pick(page, 'Karan Gill');
  await expect(button(page, 'Attendance').first()).toBeVisible();
  // Another person signs in on the same phone: the waiting picture must neither be listed for him
  // nor be sent in his session.
  await expect(button(page, /records/)).toHaveCount(0);
  expect(markings(sandbox)).toEqual([]);
  forgive(problems, /status of 401/);
});

journey('whoever comes back while the start is on its way waits for it, and isn’t offered another', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  sandbox.control.addFault({ path: marking, delay: 7000 });
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await showFace(page, 'Verify face');
  await page.goBack();
  await openAttendance(page);
  // Waits for whichever of the two comes first, then looks once. Waiting for the timer alone would
  // miss a button that is offered for a moment while the start is on its way.
  await expect(timer(page).or(button(page, 'Verify face'))).toBeVisible();
  expect(await timer(page).isVisible()).toBe(true);
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
});

journey('an end that is refused with its start can’t be tried again', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // Every marking fails, so the start is still waiting on the phone when the end is taken nine
  // hours later.
  sandbox.control.addFault({ path: marking, status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await showFace(page, 'Start Shift');
  await expect(page.getByText('Attendance Captured')).toBeVisible();
  await page.goBack();
  await time.pass({ hours: 9 });
  await button(page, 'End Shift').click();
  await expect(button(page, 'Take the picture')).toBeVisible();
  // Cleared only under the open camera, so that the refusal meets the start when the end is about
  // to follow. The service counts that one refused marking and never gets the end.
  sandbox.control.clearFaults();
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  await button(page, 'Take the picture').click();
  await expect(page.getByRole('alert')).toContainText('The start of this shift was refused');
  await expect(button(page, 'Try Again')).toHaveCount(0);
  await button(page, 'Back').last().click();
  await expect(button(page, 'Start Shift')).toBeVisible();
  expect(markings(sandbox)).toEqual(['09:05 FACE_NOT_FOUND']);
  forgive(problems, /status of 500/);
});

/**
 * Signs in apart from the browser, so it works while the page is offline. The time is the
 * service's, which a journey has moved away from the machine's own.
 */
async function markElsewhere({ url, control }: Sandbox) {
  const time = Date.parse(control.state().time);
  await mark(await signInElsewhere(url, 'emp-asha'), 'elsewhere', time);
}

journey('a shift that another phone has started shows once there is a network', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await goOffline(page);
  await openAttendance(page);
  await expect(page.getByText('No internet connection')).toBeVisible();
  await markElsewhere(sandbox);
  await context.setOffline(false);
  await expect(timer(page)).toBeVisible();
  forgive(problems, unanswered);
});

journey('a start that is refused as a shift runs already leads to that shift', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  // The page must have seen that no shift runs before the other phone starts one; otherwise it
  // could show the timer straight away and there would be no start to refuse.
  await expect(button(page, 'Verify face')).toBeEnabled();
  await markElsewhere(sandbox);
  await showFace(page, 'Verify face');
  await expect(page.getByRole('alertdialog')).toContainText('You have just started your shift');
  await button(page, 'Ok').click();
  await expect(timer(page)).toBeVisible();
});

journey('a shift that the supervisor starts under the open camera is not ended by the picture, and one that he ends is over', async ({ page, sandbox, time }) => {
  const { url, control } = sandbox;
  // `ago` is in milliseconds and puts the marking before the service's present time.
  const markByRavi = async (id: string, ago = 0) =>
    mark(await signInElsewhere(url, 'emp-ravi'), id, Date.parse(control.state().time) - ago, { supervisor: true });
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await button(page, 'Verify face').click();
  // The camera has been opened for a start, and only then does the supervisor start the shift.
  await expect(button(page, 'Take the picture')).toBeVisible();
  await markByRavi('start', 3000);
  // With the 3 seconds above this makes 117 seconds since the start, still under two minutes. The
  // picture is therefore refused and doesn't count as the end.
  await time.pass({ minutes: 1.9 }); // the service refuses a second marking for nearly two
  await button(page, 'Take the picture').click();
  await expect(page.getByRole('alertdialog')).toContainText('Already Logged In');
  await button(page, 'Ok').click();
  await expect(timer(page)).toBeVisible();

  await time.pass({ hours: 2 });
  await markByRavi('end');
  await comeBack(page);
  await expect(button(page, 'Verify face')).toBeVisible();
  // Both markings are the supervisor's, so the picture from the open camera has added none.
  expect(control.received().markings.map(({ sentBy, reply }) => [sentBy, reply.type])).toEqual([['emp-ravi', 'LOG_IN'], ['emp-ravi', 'LOG_OUT']]);
});
