/*
 * Puts obstacles in the way of the member pages and checks what the person is told and what the
 * page still shows. Faults, held answers and missing rights are set in the sandbox, the network
 * and the camera's permission in the browser context. An obstacle must be in place before the tap
 * that sends the call, so the order of the lines matters. Journeys that provoke errors end by
 * handing forgive the patterns of just those errors.
 */
import type { Page } from '@playwright/test';
import { camera, showFace } from './attendance';
import { button, callsTo, expect, forgive, goOffline, goTo, holdAnswers, journey, signIn, tab, unanswered } from './journey';
import { back, box, confirmTermination, fillTermination, openMember, openRow, visitMember } from './member';
import { told } from './waiting';

journey.use({ guardsTaps: true, hasFakedClock: true });

/**
 * Finds "status of 403" but not "status of 404", so an answer that no journey here has asked for
 * isn't covered. Its source is joined with that of `unanswered` by a "|" to make one pattern.
 */
const badAnswers = /status of (400|403|500)/;

/**
 * Needs an open profile of somebody who isn't a cleaner yet. It returns right after the tap on
 * Save & Close without waiting for the answer, which lets callers make that answer fail, get lost
 * or come late.
 */
async function addCleaner(page: Page) {
  await openRow(page, /^Roles/);
  await box(page, 'Search other roles').click();
  await page.getByRole('searchbox').fill('clean');
  await page.getByRole('checkbox', { name: 'Cleaner' }).click();
  await button(page, 'Save & Close').click();
}

journey('a save that fails says whose it was, and one without an answer is looked up', async ({ page, sandbox, problems }) => {
  const put = { method: 'PUT', path: '*/employee/emp-asha' };
  await visitMember(page, 'Asha Rao');
  // Without `times` a fault hits a single call; with 'always' it stays until the faults are
  // cleared.
  sandbox.control.addFault({ ...put, status: 400, body: { errorMessage: 'The month is closed' } });
  await addCleaner(page);
  await expect(page.getByText('The month is closed')).toBeVisible();
  await expect(page.getByRole('alertdialog').or(page.getByRole('dialog'))).toContainText(/asha rao/i);
  await button(page, 'OK').click();
  // The pattern ends at Guard, so a Cleaner left over from the refused save would fail it.
  await expect(button(page, /^Roles.*Guard$/)).toBeVisible();

  // The change arrives and only its answer is lost. The app has to find out by itself that Cleaner
  // was saved, and show the role with no error to confirm.
  sandbox.control.addFault({ ...put, lose: 'answer', times: 'always' });
  await addCleaner(page);
  await expect(button(page, /^Roles.*Guard.*Cleaner/)).toBeVisible();
  await expect(button(page, 'OK')).toHaveCount(0);
  forgive(problems, new RegExp(`${badAnswers.source}|${unanswered.source}`));
});

journey('a refused termination can be sent again, and one that has arrived shows', async ({ page, sandbox, problems }) => {
  const put = { method: 'PUT', path: '*/employee/terminate' };
  await visitMember(page, 'Asha Rao');
  await openRow(page, 'Terminate employee');
  await fillTermination(page);
  sandbox.control.addFault({ ...put, status: 403, body: { errorMessage: 'Not on a holiday' } });
  await confirmTermination(page);
  await expect(page.getByText('Something went wrong. Please try again later!')).toBeVisible();
  await expect(page.getByText('Not on a holiday')).toBeVisible();
  sandbox.control.addFault({ ...put, lose: 'answer', times: 'always' });
  // Nothing is filled in again: the form must have kept its entries after the refusal. This time
  // the termination arrives without an answer, and the page must turn into the view that can't be
  // saved any more.
  await confirmTermination(page);
  await expect(page.getByText('Reason for termination')).toBeVisible();
  await expect(button(page, 'Save & Close')).toHaveCount(0);
  forgive(problems, new RegExp(`${badAnswers.source}|${unanswered.source}`));
});

journey('a refused face and a refused SMS tell why', async ({ page, sandbox, problems }) => {
  await visitMember(page, 'Neha Das');
  await button(page, /Register Now/).click();
  sandbox.control.addFault({ path: '*/trigger-face-registration-sms', status: 400, body: { errorMessage: 'No credit' } });
  await button(page, 'Send SMS alert').click();
  await expect(page.getByText('No credit')).toBeVisible();
  await told(page, 'Closing in 3 secs...');
  // The refusal goes away by itself, whereas the messages of success below are closed by hand.
  await expect(page.getByText(/Closing in/)).toHaveCount(0);
  await button(page, 'Send SMS alert').click();
  await expect(page.getByText('SMS sent to the employee')).toBeVisible();
  await button(page, 'Close').click();
  // Keeps the answer back until answerSms is called, so that the message can be closed and the
  // button tapped again while the SMS is still on its way.
  const answerSms = holdAnswers(sandbox, { path: '*/trigger-face-registration-sms' });
  await button(page, 'Send SMS alert').click();
  await button(page, 'Close').click();
  await button(page, 'Send SMS alert').click();
  await answerSms();
  await expect(page.getByText('SMS sent to the employee')).toBeVisible();
  // One call was refused, one succeeded and one was held. The tap during the held call must not
  // have sent a fourth.
  expect(callsTo(sandbox, /registration-sms/)).toHaveLength(3);
  await button(page, 'Close').click();

  const post = { method: 'POST', path: '*/face-registration' };
  // Here the message lies one level deeper than in the other faults, in an object instead of a
  // plain string, and must be found all the same.
  sandbox.control.addFault({ ...post, status: 400, body: { errorMessage: { message: 'Two faces are in the picture' } } });
  await showFace(page, 'Capture photo');
  await expect(page.getByText('Two faces are in the picture')).toBeVisible();
  sandbox.control.addFault({ ...post, lose: 'request', times: 'always' });
  await showFace(page, 'Try again');
  await expect(page.getByText('No internet connection')).toBeVisible();
  // The fault before was set for 'always', so without this the next try would fail too.
  sandbox.control.clearFaults();
  await showFace(page, 'Try again');
  await expect(page.getByText('Face Registration Successful')).toBeVisible();
  forgive(problems, new RegExp(`${badAnswers.source}|${unanswered.source}`));
});

journey('whoever refuses the camera or leaves it finds the page as it was', async ({ page, context }) => {
  // This takes away every permission, so the location is granted again and the camera alone stays
  // refused.
  await context.clearPermissions();
  await context.grantPermissions(['geolocation']);
  await visitMember(page, 'Neha Das');
  await button(page, /Register Now/).click();
  // Even after a double tap, a single Cancel must be enough to get rid of the camera.
  await button(page, 'Capture photo').dblclick();
  await expect(camera(page).getByRole('alert')).toContainText('Camera access is denied');
  await button(page, 'Cancel').click();
  await expect(camera(page)).toBeHidden();
  await context.grantPermissions(['geolocation', 'camera']);
  await showFace(page, 'Capture photo');
  await expect(page.getByText('Face Registration Successful')).toBeVisible();
});

journey("a late answer about one member changes nothing on another's profile", async ({ page, sandbox }) => {
  await signIn(page, 'Ravi Menon');
  await tab(page, 'Team').click();
  await button(page, /^See all/).click();
  const answer = holdAnswers(sandbox, { path: '*/employee/emp-asha' });
  // A plain click, since openMember would go on to wait for the heading of a profile whose answer
  // is being held.
  await button(page, /^Asha Rao/i).click();
  await back(page);
  await openMember(page, 'Imran Sheikh');
  await expect(button(page, /^Sites.*North Gate/)).toBeVisible();
  // Asha's details arrive only now, with Imran's profile open, and must not take its place.
  await answer();
  await expect(page.getByRole('heading', { name: 'Imran Sheikh' })).toBeVisible();

  // The same with a change: Imran's new role is confirmed while Asha's profile is open, whose
  // roles must still end at Guard.
  const answerChange = holdAnswers(sandbox, { method: 'PUT', path: '*/employee/emp-imran' });
  await addCleaner(page);
  await back(page);
  await openMember(page, 'Asha Rao');
  await answerChange();
  await expect(page.getByRole('heading', { name: 'Asha Rao' })).toBeVisible();
  await expect(button(page, /^Roles.*Guard$/)).toBeVisible();
});

journey('without a network a profile says so, and keeps what it had', async ({ page, sandbox, problems }) => {
  await visitMember(page, 'Neha Das');
  await expect(page.getByText('Face is not registered')).toBeVisible();
  await goOffline(page);
  await openRow(page, 'Terminate employee');
  await back(page);
  await expect(page.getByText('No internet connection')).toBeVisible();
  // The notice comes on top of what was loaded before and doesn't replace it.
  await expect(page.getByText('Default role')).toBeVisible();
  await back(page);
  await button(page, /^Asha Rao/i).click();
  await expect(button(page, 'Try again')).toBeVisible();
  // Nothing of Asha was loaded here, so the page can only offer another try. What it knew of Neha
  // must not show under Asha's name.
  await expect(page.getByText('Face is not registered')).toHaveCount(0);
  await page.context().setOffline(false);
  // Being online again is enough; nobody taps Try again.
  await expect(button(page, /^Sites.*North Gate/)).toBeVisible();

  sandbox.control.addFault({ path: '/cust/tag', status: 500 });
  await back(page);
  await button(page, /^Asha Rao/i).click();
  // With this one call failed the profile opens, but its sites can't be changed. The fault is used
  // up by then, so Try again brings the row back to life.
  await expect(button(page, /^Sites/)).toBeDisabled();
  await button(page, 'Try again').click();
  await expect(button(page, /^Sites.*North Gate/)).toBeEnabled();
  forgive(problems, new RegExp(`${badAnswers.source}|${unanswered.source}`));
});

journey('without a right a supervisor sees, but changes nothing', async ({ page, sandbox }) => {
  // Set before visitMember signs in, so that the rights are missing from the start.
  sandbox.control.setMissingRights(['EMP_PROFILE:EDIT', 'EMP_MGMT:TERMINATE', 'EMP_PROFILE_FACE:EDIT']);
  await visitMember(page, 'Neha Das');
  await openRow(page, /^Sites/);
  await expect(page.getByText('Other sites assigned (1)')).toBeVisible();
  await expect(page.getByRole('combobox')).toHaveCount(0);
  await expect(button(page, 'Save & Close')).toHaveCount(0);
  await back(page);
  await openRow(page, 'Terminate employee');
  await expect(page.getByText('Type of exit')).toBeVisible();
  await expect(page.getByRole('combobox')).toHaveCount(0);
  await back(page);
  await button(page, /Register Now/).click();
  await expect(page.getByText("You don't have edit face permission.")).toBeVisible();
  await expect(button(page, 'Capture photo')).toHaveCount(0);

  await goTo(page, '/home/CompleteFaceRegistration'); // one's own
  // The missing right to edit faces concerns other people. One's own photo depends on the
  // organisation's setting, which is switched off next and takes effect with the reload.
  await expect(button(page, 'Edit photo')).toBeVisible();
  sandbox.control.setOrgConfig({ fendraApp: { isSelfFaceRegEnabled: false } });
  await page.reload();
  await expect(page.getByText('Can not register face')).toBeVisible();
});
