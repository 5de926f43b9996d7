/*
 * Takes the separation pages through refusals, lost answers, a missing network and sessions that
 * end midway, and checks what the person is told and what is kept. Faults are laid into the
 * sandbox just before the step they should hit, and one without `times` is used up by a single
 * call. Journeys therefore often press the same button twice, first to fail and then to succeed.
 * The failures the browser reports on the way are forgiven at the end of a journey.
 */
import { button, callsTo, expect, forgive, goOffline, goTo, holdAnswers, journey, pick, signIn, tab, unanswered } from './journey';
import { change, fillContacts, fillRequest, openOfficialDetails, openRequests, pickDay, section } from './separation';
import { declared, openSection, saveButton } from './tax';
import { told } from './waiting';

journey.use({ guardsTaps: true });

const wentWrong = 'Something went wrong. Please try again later!';
const contactsLost = 'Unable to capture the communication information';
/**
 * Joins the expected status codes with the pattern for calls that got no answer. Another status,
 * such as 404, isn't covered and so isn't forgiven.
 */
const failures = new RegExp(`status of (401|409|500)|${unanswered.source}`);

journey('a resignation stands without its contacts, and one without an answer is looked up', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await goTo(page, '/profile/SeparationRequest');
  await fillRequest(page);
  // The answer is held back until `refuse` is called. That leaves time to see that the sheet can't
  // be cancelled while the request is under way.
  const refuse = holdAnswers(sandbox, { path: '*/initiate-resignation', status: 500 });
  await button(page, 'Submit').click();
  await button(page, 'Yes').click();
  await expect(button(page, 'Cancel')).toBeDisabled();
  await refuse();
  await told(page, wentWrong);
  // The request arrives but its answer is lost each time, so the app has to find out in another
  // way that the resignation stands.
  sandbox.control.addFault({ path: '*/initiate-resignation', lose: 'answer', times: 'always' });
  // The contacts are written after the resignation. Their failure is told, yet the thanks must
  // still appear, because the resignation itself went through.
  sandbox.control.addFault({ method: 'PUT', path: '*/employee/emp-asha', status: 500 });
  await button(page, 'Yes').click();
  await told(page, contactsLost);
  await expect(page.getByText('Thank you for submitting your resignation')).toBeVisible();
  await button(page, 'Done').click();

  // The address that showed the form of a new request now shows the one for updating contacts,
  // since a request exists.
  await goTo(page, '/profile/SeparationRequest');
  await fillContacts(page);
  sandbox.control.addFault({ method: 'PUT', path: '*/employee/emp-asha', status: 500 });
  await button(page, 'Update contacts').click();
  await told(page, contactsLost);
  // What was typed must outlast the failure, so that a second press is enough.
  await expect(page.getByLabel('Contact Number')).toHaveValue('9876543210');
  await button(page, 'Update contacts').click();
  await expect(page.getByText('Updated successfully!')).toBeVisible();
  forgive(problems, failures);
});

journey('a withdrawal that names nobody is none, and one that has arrived counts', async ({ page, sandbox, problems }) => {
  const withdraw = { path: '*/withdraw-resignation' };
  await signIn(page, 'Joseph Pinto');
  await openOfficialDetails(page);
  // The status says success, but the empty list names nobody who was withdrawn. The app has to
  // treat that as a failure.
  sandbox.control.addFault({ ...withdraw, status: 200, body: [] });
  await button(page, 'Withdraw').click();
  await button(page, 'Yes').click();
  await told(page, wentWrong);
  await expect(page.getByText('In Review')).toBeVisible();
  // The employee record may not be touched before the withdrawal is certain.
  expect(callsTo(sandbox, /employee\/emp-joseph/).filter(({ method }) => method === 'PUT')).toEqual([]);
  // Now the withdrawal arrives and its answer is lost, and the PUT that follows fails too. The
  // page must still show that the request is gone, without an open sheet.
  sandbox.control.addFault({ ...withdraw, lose: 'answer', times: 'always' });
  sandbox.control.addFault({ method: 'PUT', path: '*/employee/emp-joseph', status: 500 });
  await button(page, 'Yes').click();
  await expect(page.getByText('Apply for separation from the organisation')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  forgive(problems, failures);
});

journey('a refused acceptance says why, and a count that failed presets nothing', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Ravi Menon');
  await openRequests(page);
  await button(page, 'Joseph Pinto').click();
  await button(page, /^Approved LWD/).click();
  await pickDay(page, 10);
  // The reason given in the body has to be shown in place of the general message.
  sandbox.control.addFault({ path: '*/update-resignation', status: 409, body: { errorMessage: 'The month is closed' } });
  await button(page, 'Accept').click();
  await button(page, 'Yes').click();
  await expect(page.locator(':popover-open')).toHaveText('The month is closed'); // above the sheet
  // The fault is used up, so this press succeeds. The two calls counted below are the refused one
  // and a single one from the double click.
  await button(page, 'Yes').dblclick();
  await expect(tab(page, 'Pending')).toBeVisible();
  expect(callsTo(sandbox, /update-resignation/)).toHaveLength(2);

  await tab(page, 'Approved').click();
  // Two calls fail and the next ones are answered, which is what "Try again" needs further down.
  sandbox.control.addFault({ path: '*/logs/get-approvals', status: 500, times: 2 });
  await button(page, 'Edit Clearance Form').last().click();
  const settled = page.getByRole('radiogroup', { name: 'Attendance and Leave Approved' });
  // The exact name leaves no room for a number in brackets, so a count that failed isn't shown as
  // 0. Neither answer may be preset from it.
  await expect(page.getByRole('link', { name: 'ATTENDANCE TO APPROVE', exact: true })).toBeVisible();
  await expect(settled.getByRole('radio', { checked: true })).toHaveCount(0);
  await button(page, 'Try again').click();
  await expect(settled.getByRole('radio', { checked: true })).toHaveCount(1);

  await page.reload(); // without the row
  await expect(tab(page, /Pending/)).toBeVisible();
  // Opened by its bare address, the clearance form has no row to work on either, and the list must
  // appear in its place.
  await goTo(page, '/team/SeparationRequest');
  await expect(tab(page, /Pending/)).toBeVisible();
  forgive(problems, failures);
});

journey('without a network nobody reads that there is nothing', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Ravi Menon');
  await tab(page, 'Team').click();
  // The team page has to be there before the network goes, so that the cut hits the list of
  // requests and nothing earlier.
  await expect(button(page, /^Separation Requests/)).toBeVisible();
  await goOffline(page);
  await button(page, /^Separation Requests/).click();
  await expect(page.getByText('No internet connection').filter({ visible: true })).toBeVisible();
  // An empty list would be a false statement here, as the requests could not be read at all.
  await expect(page.getByText(/^No request/)).toHaveCount(0);
  await page.context().setOffline(false);
  // Nothing is pressed in between: the list must load by itself once the network is back.
  await expect(button(page, 'Joseph Pinto')).toBeVisible();
  await tab(page, 'Withdrawn').click();
  await expect(button(page, 'Karan Gill')).toBeVisible();

  await goTo(page, '/profile');
  await expect(button(page, /Official Details/)).toBeVisible();
  await page.context().setOffline(true);
  await button(page, /Official Details/).click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByText('Separation request')).toBeVisible();

  sandbox.control.addFault({ path: '*/employee/emp-info', status: 500, times: 'always' });
  await page.goto('/profile/SeparationRequest');
  await expect(button(page, 'Try again')).toBeVisible();
  // While the person's record can't be read, nobody knows whether a request exists already, so no
  // new one may be offered.
  await expect(button(page, 'Submit')).toHaveCount(0);
  // A fault laid for 'always' doesn't run out and has to be cleared before the retry.
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(button(page, 'Submit')).toBeVisible();
  forgive(problems, failures);
});

journey('the next person sees nothing of the last, and rules and rights are kept', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Joseph Pinto');
  await openOfficialDetails(page);
  await expect(page.getByText('In Review')).toBeVisible();
  // An expired request can be followed by a new one at once, whereas 5 days after a rejection
  // "Re-apply" is still missing.
  sandbox.control.endResignation({ empId: 'emp-joseph', status: 'EXPIRED' });
  await page.reload();
  await expect(page.getByText('Expired')).toBeVisible();
  await button(page, 'Re-apply').click();
  await expect(button(page, 'Submit')).toBeVisible();
  sandbox.control.endResignation({ empId: 'emp-joseph', status: 'REJECTED', daysAgo: 5 });
  await page.goto('/profile/OfficialDetail');
  await expect(page.getByText('Rejected')).toBeVisible();
  await expect(button(page, 'Re-apply')).toHaveCount(0);

  // The rules are set before Asha signs in, so that her pages load with them. `fillRequest` could
  // not be used here, as it presses the reason that is now gone.
  sandbox.control.setResignationRules({ noticePeriodConfigs: [{ noticePeriod: 7 }], reasonRequired: false });
  await change(page, 'Asha Rao');
  await openOfficialDetails(page);
  await expect(page.getByText('Apply for separation from the organisation')).toBeVisible();
  await section(page).click();
  await expect(button(page, /^Requested LWD/)).toBeVisible();
  await expect(page.getByText('Reason for leaving')).toHaveCount(0);

  sandbox.control.setMissingRights(['EMP_PROFILE:APPLY_OR_UPDATE_SELF_RESIGNATION']);
  await change(page, 'Karan Gill');
  // `openOfficialDetails` would wait for the very section that must be missing, so the page is
  // opened directly and recognised by another heading.
  await goTo(page, '/profile/OfficialDetail');
  await expect(page.getByText('My Role Details')).toBeVisible();
  await expect(page.getByText('Separation request')).toHaveCount(0);
  forgive(problems, failures);
});

journey('whoever is signed out in the middle of a change hears of it when he is back, and nobody else', async ({ page, sandbox, problems }) => {
  const cutOff = 'You were signed out while your last change was being sent';
  await signIn(page, 'Joseph Pinto');
  // In the first round Joseph comes back himself and is told. In the second Asha signs in instead,
  // and the loop ends with her at the page.
  for (const next of ['Joseph Pinto', 'Asha Rao']) {
    await openOfficialDetails(page);
    await button(page, 'Withdraw').click();
    // The session ends while the question is open, so it is the withdrawal itself that meets the
    // refusal. That "Withdraw" is there again in the second round shows the first one didn't take
    // effect.
    sandbox.control.endSessions();
    await button(page, 'Yes').click();
    await pick(page, next);
    if (next === 'Asha Rao') break;
    await told(page, cutOff);
    await page.reload(); // the notice stays for a while
    await expect(tab(page, 'Profile')).toBeVisible();
  }
  // The absence of the notice means something only once Asha's page is up, hence the wait for a
  // tab first.
  await expect(tab(page, 'Profile')).toBeVisible();
  await expect(page.getByText(cutOff)).toHaveCount(0);
  await tab(page, 'Profile').click();
  await expect(page.getByText('Asha Rao').filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/Joseph|In Review|Something went wrong/)).toHaveCount(0);
  await openOfficialDetails(page);
  await expect(page.getByText('Apply for separation from the organisation')).toBeVisible();
  // The notice withheld from Asha must have been kept for Joseph and reach him at his next
  // sign-in.
  await change(page, 'Joseph Pinto');
  await told(page, cutOff);
  forgive(problems, failures);
});

journey('so does whoever was signed out before the record to change could be read', async ({ page, sandbox, problems }) => {
  const cutOff = /You were signed out while your last change/;
  await signIn(page, 'Joseph Pinto');
  await goTo(page, '/profile/SeparationRequest');
  await fillContacts(page);
  // Here the session is gone before the app can read the record it wants to change, so no change
  // was sent yet. The person must be told all the same.
  sandbox.control.endSessions();
  await button(page, 'Update contacts').click();
  await pick(page, 'Joseph Pinto');
  await told(page, cutOff);

  // The same holds for a tax declaration, which is saved on a different page.
  await change(page, 'Asha Rao');
  await goTo(page, '/home/ITDeclaration');
  await openSection(page, 'investments');
  await declared(page, '80C - life insurance premium').fill('5000');
  sandbox.control.endSessions();
  await saveButton(page).click();
  await pick(page, 'Asha Rao');
  await told(page, cutOff);
  forgive(problems, failures);
});
