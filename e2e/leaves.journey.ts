/*
 * Takes leaves from the application through approval, refusal and cancelling, and then through
 * refused, late and lost answers, a missing position and missing rights. The helpers of ./leaves
 * fill the form, while the sandbox or the browser context sets up the trouble before the step that
 * meets it. Results are read from the screen, often as days left: Asha Rao starts with 9 and Ravi
 * Menon with 11, so the number also tells whose leaves are on show.
 */
import { apply, dayOf, openApprovals, openLeaves } from './leaves';
import { button, callsTo, expect, forgive, goOffline, holdAnswers, journey, pick, signIn, signOut, tab, unanswered } from './journey';
import { told } from './waiting';

const note = { name: 'doctor’s note.txt', mimeType: 'text/plain', buffer: Buffer.from('Rest for two days') };

journey('leaves are applied for, approved, refused and cancelled', async ({ page, context }) => {
  await signIn(page, 'Asha Rao');
  await openLeaves(page);
  await apply(page, { type: 'annual leaves', first: 15, last: 17, message: 'Family visit' });
  // Both ends count, so the 15th to the 17th are 3 days, and the 9 days of the start become 6.
  await expect(page.getByText(`${dayOf(15).format('DD MMM YYYY')} - ${dayOf(17).format('DD MMM YYYY')} | 3 Day(s)`)).toBeVisible();
  await expect(page.getByText('6 Left')).toBeVisible();
  await expect(page.getByText('My Holidays')).toBeVisible(); // as when they were opened
  await apply(page, { type: 'casual leaves', first: 19, half: 'Second Half' });
  await apply(page, { type: 'sick leaves', first: 21, last: 22, file: note });
  await apply(page, { type: 'comp-off', first: 24 });
  // A locator is looked up anew at each use, so this one still serves after the sign-out and the
  // second sign-in. Four leaves were applied for above; the fifth button belongs to one that was
  // there before.
  const cancels = button(page, 'Cancel your request');
  await expect(cancels).toHaveCount(5);

  await signOut(page);
  await openApprovals(page);
  await expect(tab(page, 'Pending (8)')).toBeVisible();
  // Climbs from a text that is found on one request to the nearest element around it that also
  // holds the person's label. On the ancestor axis [1] is the innermost match; without it the
  // buttons of other requests would match as well.
  const card = (text: string) => page.getByText(text).locator('xpath=ancestor::*[.//*[@aria-label="asha rao"]][1]');
  await card('Half day Second').getByRole('button', { name: 'Approved' }).click();
  await expect(page.getByRole('img', { name: 'Approved' })).toBeVisible();

  await card('2 days | sick leaves').getByRole('button', { name: 'asha rao' }).click();
  // The wait begins before the click, since a page that opened sooner would be missed.
  const opened = context.waitForEvent('page');
  await page.getByText(note.name).click();
  const document = await opened;
  await expect(document.getByText('Rest for two days')).toBeVisible();
  await document.close();
  await page.getByRole('dialog').getByRole('button', { name: 'Reject request' }).click();
  await page.getByLabel('Reason').fill('Too many are away');
  // Two dialogs are open now, the request and the question for a reason, and both have this
  // button. The last one is the question.
  await page.getByRole('dialog').last().getByRole('button', { name: 'Reject request' }).click();
  // The question must be gone first: the next line expects a single dialog and would fail on two.
  await expect(page.getByLabel('Reason')).toHaveCount(0);
  await expect(page.getByRole('dialog').getByText('Too many are away')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Back').click();

  await signOut(page);
  await pick(page, 'Asha Rao');
  await openLeaves(page);
  await expect(page.getByText('Too many are away')).toBeVisible();
  // Of the 5 requests one was approved and one rejected, which leaves 3 to cancel. Cancelling one
  // more makes it 2.
  await expect(cancels).toHaveCount(3);
  await cancels.last().click();
  await button(page, 'Continue').click();
  await told(page, 'Your leave got cancelled successfully');
  await expect(cancels).toHaveCount(2);
  await expect(page.getByText('Your leave got cancelled successfully')).toHaveCount(0);
});

journey('a refused application says why, and one whose answer is lost shows in the history', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await openLeaves(page);
  // From the 15th to the 28th are 14 days, more than the 9 that are left, so the refusal comes
  // from the service without any fault being set.
  const day = { first: 15, last: 28 };
  await apply(page, { type: 'annual leaves', ...day });
  await expect(page.getByRole('alert')).toHaveText('You do not have so many days left');
  await button(page, 'OK').click();
  await expect(button(page, 'Apply')).toBeEnabled();

  sandbox.control.addFault({ path: '*apply-leaves*', status: 500 });
  await apply(page, { type: 'annual leaves', first: 15, message: 'My sister marries' });
  await expect(page.getByRole('alert')).toContainText('Our server is feeling a little down.');
  await button(page, 'OK').click();

  // A browser tries again by itself.
  sandbox.control.addFault({ path: '*apply-leaves*', lose: 'answer', times: 'always' });
  // The first press opens the form again and the second one, after the look at the message, sends
  // it.
  await button(page, 'Apply').click();
  await expect(page.getByLabel('Message')).toHaveValue('My sister marries'); // the form still holds what failed
  await button(page, 'Apply').click();
  // It is the answer that gets lost and not the request, so the leave can be stored although the
  // browser never hears of it. It has to turn up in the history, without an alert that would
  // invite a second application.
  await expect(page.getByText(dayOf(15).format('DD MMM YYYY'))).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  forgive(problems, /status of 400|status of 500|ERR_EMPTY_RESPONSE/);
});

journey('whoever looks at something else meanwhile stays there, and hears of a refusal', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await openLeaves(page);
  // Set before the application is sent, so that its answer waits until answer() is called, by
  // which time another tab is open.
  const answer = holdAnswers(sandbox, { path: '*apply-leaves*' });
  await apply(page, { type: 'annual leaves', first: 15 });
  await tab(page, 'Profile').click();
  await answer();
  // Logout stands on the profile, so seeing it means that the late success has not pulled the
  // person back to the leaves.
  await expect(button(page, 'Logout')).toBeVisible();
  await tab(page, 'Home').click();
  await expect(page.getByText(dayOf(15).format('DD MMM YYYY'))).toBeVisible();

  const refuse = holdAnswers(sandbox, { path: '*apply-leaves*', status: 400, body: { errorMessage: 'The month is closed' } });
  await apply(page, { type: 'annual leaves', first: 17 });
  // The form is left while the answer is still held, so the refusal has to show on another screen
  // than the one that asked.
  await page.goBack();
  await refuse();
  await expect(page.getByText('The month is closed')).toBeVisible();
  await button(page, 'Ok').click();

  const refuseCancel = holdAnswers(sandbox, { path: '*cancel-leave*', status: 400, body: { errorMessage: 'It has begun' } });
  await button(page, 'Cancel your request').last().click();
  await button(page, 'Continue').click();
  await tab(page, 'Profile').click();
  await refuseCancel();
  await expect(page.getByText('It has begun')).toBeVisible();
  forgive(problems, /status of 400/);
});

journey('the way to the leaves is back as soon as the home page shows again, after a failure at the start', async ({ page, sandbox, problems }) => {
  // Has to be in place before the sign-in, which is when the configuration is first asked for.
  // Nothing clears it later: the return to Home asks again and gets a proper answer.
  sandbox.control.addFault({ path: '*leaveMgmt-config', status: 500, body: {} });
  await signIn(page, 'Asha Rao');
  // Waits until the home page is drawn; on an empty page the count of 0 below would hold for no
  // good reason.
  await expect(page.getByText('Attendance logs')).toBeVisible();
  await expect(button(page, 'Leaves & Holidays')).toHaveCount(0);
  await tab(page, 'Profile').click();
  await tab(page, 'Home').click();
  await expect(button(page, 'Leaves & Holidays')).toBeVisible();
  forgive(problems, /status of 500/);
});

journey('without a network nobody reads that there are no leaves', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '*leave-quota*', lose: 'request', times: 'always' });
  await signIn(page, 'Asha Rao');
  await button(page, 'Leaves & Holidays').click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await expect(page.getByText(/utilized all/)).toHaveCount(0);
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(page.getByText('9 Left')).toBeVisible();

  // Remembers how often the quota was asked for, so that the check after going offline shows that
  // the 9 comes from what the page already has.
  const asked = callsTo(sandbox, /leave-quota/).length;
  await goOffline(page);
  await expect(page.getByText('9 Left')).toBeVisible();
  expect(callsTo(sandbox, /leave-quota/)).toHaveLength(asked);
  forgive(problems, unanswered);
});

journey('without a position the form says why there is no site', async ({ page, context }) => {
  // Comes before the sign-in, so that the app never has the position until it is granted further
  // down.
  await context.clearPermissions();
  await signIn(page, 'Asha Rao');
  await openLeaves(page);
  await button(page, 'Apply').click();
  await expect(page.getByText('Location access is denied')).toBeVisible();
  await context.grantPermissions(['geolocation']);
  await button(page, 'Try again').click();
  await expect(page.getByRole('combobox', { name: 'Site*' })).toBeVisible();
});

journey('a supervisor applies and cancels for a member, and finds their own leaves untouched', async ({ page }) => {
  await signIn(page, 'Ravi Menon');
  await openLeaves(page);
  await expect(page.getByText('11 Left')).toBeVisible();
  await tab(page, 'Team').click();
  await page.getByText('See all').click();
  await page.getByText('Asha Rao').click();
  await button(page, 'Leaves').click();
  await expect(page.getByText('9 Left')).toBeVisible();
  // The supervisor's own leaves may still be in the page behind this screen, so just what can be
  // seen is counted.
  await expect(page.getByText('My Holidays').filter({ visible: true })).toHaveCount(0);
  await apply(page, { type: 'annual leaves', first: 15, last: 16 });
  // Two days, the 15th and the 16th, bring 9 down to 7, and the cancelling below gives them back.
  await expect(page.getByText('7 Left')).toBeVisible();
  const cancels = button(page, 'Cancel your request');
  await expect(cancels).toHaveCount(1); // what the supervisor applies for is approved
  await cancels.click();
  await button(page, 'Continue').click();
  await expect(page.getByText('9 Left')).toBeVisible();

  // Undoes the three screens opened on the Team tab: the full list, the member and the member's
  // leaves.
  for (let step = 0; step < 3; step += 1) await button(page, 'Back').click();
  await tab(page, 'Home').click();
  await expect(page.getByText('11 Left')).toBeVisible();
});

journey('without the right to holidays the leaves have no way there', async ({ page, sandbox }) => {
  sandbox.control.setMissingRights(['ZELVORA_BUSINESS_TAVREL:HOLIDAY']);
  await signIn(page, 'Asha Rao');
  await openLeaves(page);
  await expect(page.getByText('My Holidays')).toHaveCount(0);
});
