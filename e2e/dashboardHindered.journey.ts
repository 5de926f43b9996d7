/*
 * Plays an attendance dashboard whose surroundings let it down: a refused location, failing
 * services, a wrong clock, late answers, and captures that are stored or left halfway. The usual
 * path puts the clock at 09:05, sets a fault in the sandbox or the browser context, signs in and
 * opens the dashboard. The page must then name what really failed and not show a false state such
 * as "no site". After that the fault is lifted and the journey goes on to the state a healthy
 * start would have reached. Journeys that make the sandbox answer with an error status end by
 * forgiving exactly that status among the collected problems.
 */
import { comeBack, journey, markings, showFace, timer } from './attendance';
import { openDashboard, pickSite } from './dashboard';
import { button, expect, forgive, goTo, holdAnswers, signIn, unanswered } from './journey';
import { settled, told } from './waiting';

journey('a refused location is named, and once allowed the sites come', async ({ page, context, time }) => {
  await time.startAt('09:05');
  await context.clearPermissions();
  // Clearing takes away every granted permission, so the camera is given back here. The location
  // is then the one thing refused, and the message can be about nothing else.
  await context.grantPermissions(['camera']);
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await expect(page.getByText('Location access is denied')).toBeVisible();
  // An absence holds at once on a page that is still empty, so this check has to stand after the
  // wait for the message above it.
  await expect(page.getByText('Not assigned any site')).toHaveCount(0);
  await context.grantPermissions(['camera', 'geolocation']);
  await button(page, 'Try again').click();
  await expect(button(page, 'Start Shift')).toBeEnabled();
});

journey('a roster that can not be loaded is named, and asked for again', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // The fault is set before the sign-in so that the first load already meets it, and 'always'
  // keeps it failing however often the app asks, until the faults are cleared.
  sandbox.control.addFault({ path: '/tavrel/org/*/emp/*/roster', status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await expect(page.getByText('Your shifts could not be loaded')).toBeVisible();
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(button(page, 'Start Shift')).toBeEnabled();
  forgive(problems, /status of 500/);
});

journey('sites around the phone that can not be loaded are not a different location', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // Hits the calls with isRadius=true alone, wherever the parameter stands in the query. The list
  // of the other sites still answers, so the page could be tempted to conclude that the phone is
  // somewhere else.
  sandbox.control.addFault({ path: '/tavrel/site-details?*isRadius=true*', status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await expect(page.getByText('Our server is feeling a little down.')).toBeVisible();
  // A count of zero is also true while the page is loading. Once it has settled, the two absences
  // below really say that no wrong conclusion was drawn.
  await settled(page);
  await expect(page.getByText(/different location/)).toHaveCount(0);
  await expect(button(page, 'Start Shift')).toHaveCount(0);
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(button(page, 'Start Shift')).toBeEnabled();
  forgive(problems, /status of 500/);
});

journey('no site near, and the others not loaded, are not no site at all', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // More than half a degree north of the gate at 12.97 that the site journeys use, so over 50 km
  // away: the search around the phone works and finds nothing.
  await context.setGeolocation({ latitude: 13.5, longitude: 77.5 });
  // The reverse of the journey above: the search around the phone answers, and the list of the
  // other sites fails. The page has to keep both apart, first "not near" and then, once the list
  // is opened, the failure.
  sandbox.control.addFault({ path: '/tavrel/site-details?*isRadius=false*', status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await expect(page.getByText('You are not near to any assigned site')).toBeVisible();
  await button(page, 'NA').first().click();
  await expect(page.getByText('Our server is feeling a little down.')).toBeVisible();
  await expect(page.getByText('No site available')).toHaveCount(0);
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(page.getByRole('radio', { name: 'Far Site 7' })).toBeVisible();

  // What was found before isn't taken for what a failed search finds.
  const search = page.getByRole('searchbox', { name: 'Search site' });
  // Leaves a single hit in the list. It is what a failed search could wrongly go on showing.
  await search.fill('far site 7');
  await expect(page.getByRole('radio')).toHaveText(['Far Site 7']);
  // Without `times` the fault is used up by one failing answer: the retry below succeeds although
  // nobody clears the faults.
  sandbox.control.addFault({ path: '/tavrel/org/*/emp/*/roster', status: 500 });
  await search.fill('north');
  await expect(page.getByText('Your shifts could not be loaded').last()).toBeVisible();
  // If the earlier hit stayed, 'Far Site 7' would stand there as a result for "north".
  await expect(page.getByRole('radio')).toHaveCount(0);
  await button(page, 'Try again').last().click();
  await expect(page.getByRole('radio', { name: 'North Gate' })).toBeVisible();
  forgive(problems, /status of 500/);
});

journey('without the logs nobody starts a shift that may be running', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await expect(button(page, 'Start Shift')).toBeEnabled();
  // Set after a first good load, so it is the reload that meets it. Without the logs the page
  // can't know whether a shift runs, and must show the error instead of offering a start.
  sandbox.control.addFault({ path: '/tavrel/emp/logs-info', status: 500, times: 'always' });
  await page.reload();
  await expect(page.getByText('Oops, Page not found')).toBeVisible();
  sandbox.control.clearFaults();
  await button(page, 'Try Again').click();
  await expect(button(page, 'Start Shift')).toBeEnabled();
  forgive(problems, /status of 500/);
});

journey('with a wrong clock the dashboard is closed', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  // Moves the clock of the page alone: it shows about 11:05 while the sandbox stays near 09:05.
  await page.clock.fastForward('02:00:00');
  await comeBack(page);
  await expect(page.getByRole('alertdialog')).toContainText('The time of your phone is wrong');
  await expect(button(page, 'quit app')).toBeVisible();
  // Takes the time from the sandbox instead of writing 09:05 again, as both sides have to agree
  // for the box to go away. The return after it is needed too, just as the box was looked for
  // after a return.
  await page.clock.setSystemTime(sandbox.control.state().time);
  await comeBack(page);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

journey('a late answer for one site doesn’t replace the choice of another', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await expect(button(page, 'Start Shift')).toBeEnabled();
  await pickSite(page, 'North Gate', 'North Annexe');
  // Holds answers back by two seconds without failing them, so there is no problem to forgive at
  // the end. It is set after the first pick, which therefore runs at full speed.
  sandbox.control.addFault({ path: '/tavrel/site-details', delay: 2000, times: 2 });
  await button(page, 'North Annexe').click();
  await button(page, 'Refresh site list').click();
  await expect(button(page, 'Continue')).toBeEnabled();
  // Asks for the radio by its checked state and then compares its name, so a late answer that
  // moved the choice to another site would be seen.
  await expect(page.getByRole('radio', { checked: true })).toHaveText('North Annexe');
});

journey('the answer to a capture that was left counts, and doesn’t disturb the next', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  // Nothing sent to this path is answered until `answer()` is called. That lets the journey leave
  // the capture while its marking is still under way.
  const answer = holdAnswers(sandbox, { path: '/tavrel/mark-attendance' });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await showFace(page, 'Start Shift');
  await page.goBack();
  await expect(button(page, 'loading...')).toBeDisabled(); // a second capture would end the shift
  await answer();
  // The button has turned from start to end, which shows that the answer counted although the page
  // that asked for it was gone.
  await expect(button(page, 'End Shift')).toBeDisabled();
  // Allows anything below ten minutes: 00:09:59 would pass and 00:10:00 would not, so the timer
  // must have begun with this start.
  await expect(timer(page)).toHaveText(/^00:0\d:/);
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
});

journey('a stored start is sent again as it is, and its result follows whoever sends it', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // Two failures for three sendings: the first capture and the press on 'Try Again' both get a
  // 503, and the sending after the return gets through.
  sandbox.control.addFault({ path: '/tavrel/mark-attendance', status: 503, times: 2 });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await showFace(page, 'Start Shift');
  await expect(page.getByText('Attendance Captured')).toBeVisible();
  // A plain press and no `showFace`: the stored capture goes out again, so no new picture is
  // taken.
  await button(page, 'Try Again').click();
  await expect(page.getByText('Attendance Captured')).toBeVisible();
  await comeBack(page); // what waits is sent
  await told(page, 'Logged in successfully!');
  await expect(button(page, 'End Shift')).toBeVisible();
  // Exactly one marking after three sendings: neither the failed ones nor the retry left a second
  // start behind.
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
  forgive(problems, /status of 503/);
});

journey('after a stored start was refused, another try takes another picture', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // One 503 is enough to have the start stored. The next sending reaches the service and is judged
  // there.
  sandbox.control.addFault({ path: '/tavrel/mark-attendance', status: 503 });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await showFace(page, 'Start Shift');
  await expect(page.getByText('Attendance Captured')).toBeVisible();
  // The refusal is set only now, when the capture is already stored, so it strikes the sending
  // that the return sets off and not the first one.
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  await comeBack(page); // what waits is sent
  await expect(page.getByText('Your face was not found')).toBeVisible();
  // Here the camera has to open again, unlike after a 503: a refused picture would only be refused
  // once more.
  await showFace(page, 'Try Again');
  await told(page, 'Logged in successfully!');
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 FACE_NOT_FOUND', '09:05 LOG_IN']);
  forgive(problems, /status of 503/);
});

journey('a result has no page of its own after a reload', async ({ page, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  // Opens the address directly, without a marking before it. There is no result to show, so the
  // dashboard has to come instead.
  await goTo(page, '/home/LoginStatus');
  await expect(button(page, 'Start Shift')).toBeEnabled();
  // One step back must reach the home page. If the address of the result had stayed in the
  // history, this step would land on it and be sent on to the dashboard again.
  await page.goBack();
  await expect(button(page, 'Attendance').first()).toBeVisible();
  forgive(problems, unanswered);
});
