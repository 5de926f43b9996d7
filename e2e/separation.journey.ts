/*
 * Plays a resignation from both sides of the desk, in the browser and against a sandbox whose
 * recorded calls are checked beside the page. It goes from the request through the manager's
 * answer to a second request, then through a request taken back by its owner, and ends with the
 * clearance form filed for people who leave. The steps of a journey build on the state the earlier
 * ones left in the sandbox, so they can't be reordered. Whoever acts next is signed in with
 * `change`, and the forms are filled by the helpers of `./separation`.
 */
import { journey as atTime } from './attendance';
import { button, callsTo, expect, forgive, journey, signIn, tab } from './journey';
import { change, fillContacts, fillRequest, openOfficialDetails, openRequests, pickDay, section } from './separation';

journey.use({ guardsTaps: true });

atTime('a guard resigns, the manager accepts and revokes it, and she asks again once she may', async ({ page, sandbox, time, problems }) => {
  // The journey needs a clock it can move, because 17 days have to pass before its end.
  await time.startAt('10:00');
  await signIn(page, 'Asha Rao');
  await openOfficialDetails(page);
  await expect(page.getByText('Ravi Menon')).toBeVisible();
  await section(page).click();
  await expect(button(page, 'Submit')).toBeDisabled();
  await fillRequest(page);
  await button(page, 'Submit').click();
  await button(page, 'Yes').dblclick();
  await expect(page.getByText('Thank you for submitting your resignation')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByText('In Review')).toBeVisible();
  // Matching an array also compares its length, so a second request sent by the double click above
  // would fail here.
  expect(callsTo(sandbox, /initiate-resignation/)).toMatchObject([{ body: [{ empId: 'emp-asha', resignationReason: 'Health' }] }]);

  await section(page).click();
  await expect(page.getByLabel('Contact Number')).toHaveValue('9876543210');
  // With a request under review the same form lets her change her contacts, but no longer the
  // requested day.
  await expect(button(page, /^Requested LWD/)).toHaveCount(0);
  await fillContacts(page, { phone: '9000000001' });
  await button(page, 'Update contacts').click();
  await expect(page.getByText('Updated successfully!')).toBeVisible();
  // Submitting a request writes the contacts with a PUT as well, so the last PUT is the one that
  // belongs to "Update contacts".
  const updates = callsTo(sandbox, /employee\/emp-asha/).filter(({ method }) => method === 'PUT');
  // Contacts without a `source` are left aside. What remains must be the new phone and the
  // unchanged email, in this order.
  const left = (updates.at(-1)!.body as { contacts: { contact: string; source?: string }[] }).contacts.filter(({ source }) => source);
  expect(left.map(({ contact }) => contact)).toEqual(['9000000001', 'home@mail.invalid']);

  await change(page, 'Ravi Menon');
  await openRequests(page);
  // Her request is one of two that wait. Accepting it must bring the number down to 1.
  await expect(tab(page, 'Pending (2)')).toBeVisible();
  await button(page, 'Asha Rao').click();
  await expect(page.getByLabel('Contact Number')).toHaveValue('9000000001');
  await expect(button(page, 'Accept')).toBeDisabled();
  await button(page, /^Approved LWD/).click();
  // The manager grants 25 days where she asked for 20, and Accept was disabled until he chose a
  // day.
  await pickDay(page, 25);
  await button(page, 'Accept').click();
  await button(page, 'Yes').click();
  await expect(tab(page, 'Pending (1)')).toBeVisible();
  await tab(page, 'Approved').click();
  await expect(button(page, 'Asha Rao')).toBeVisible();
  // The first row is taken without a look at its name. That it was hers is proved by her name
  // under "Withdrawn" afterwards.
  await button(page, 'Withdraw').first().click();
  await button(page, 'Yes').click();
  await tab(page, 'Withdrawn').click();
  await expect(button(page, 'Asha Rao')).toBeVisible();

  await change(page, 'Asha Rao');
  await openOfficialDetails(page);
  await expect(page.getByText('Manager Revoked Resignation')).toBeVisible();
  // Right after the revocation she can neither ask again nor open the section.
  await expect(button(page, 'Re-apply')).toHaveCount(0);
  await expect(section(page)).toBeDisabled();
  // 17 days are 408 hours. The journey shows that she may ask again by then, not on which day that
  // begins.
  await time.pass({ hours: 17 * 24 });
  await page.reload();
  await button(page, 'Re-apply').click();
  // The form starts from the number she changed to, not from the one of her first request.
  // `fillRequest` then overwrites it with its default.
  await expect(page.getByLabel('Contact Number')).toHaveValue('9000000001');
  await fillRequest(page, 10);
  await button(page, 'Submit').click();
  await button(page, 'Yes').click();
  await button(page, 'Done').click();
  await expect(page.getByText('In Review')).toBeVisible();
  forgive(problems, /status of 401/); // the tokens are as old as the request
});

journey('one takes his request back, another asks anew', async ({ page, sandbox }) => {
  await signIn(page, 'Joseph Pinto');
  await openOfficialDetails(page);
  await button(page, 'Withdraw').click();
  // "No" must leave the request standing, or the form opened next would have no "Withdraw
  // request".
  await button(page, 'No').click();
  await section(page).click();
  await button(page, 'Withdraw request').click();
  await button(page, 'Yes').dblclick();
  await expect(page.getByText('Apply for separation from the organisation')).toBeVisible();
  expect(callsTo(sandbox, /withdraw-resignation/)).toHaveLength(1);

  await change(page, 'Karan Gill');
  await openOfficialDetails(page);
  await section(page).click();
  // Karan's new form already names a reason, before anything has been filled in.
  await expect(button(page, /^Reason for leaving, Health/)).toBeVisible();
  await fillRequest(page, 5);
  await button(page, 'Submit').click();
  await button(page, 'Yes').click();
  await button(page, 'Done').click();
  await button(page, 'Withdraw').click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Apply for separation from the organisation')).toBeVisible();
  // Taking a request back writes the employee record too, so the last PUT is the one after the
  // withdrawal. It is searched as text, which finds the word at whatever depth it might sit.
  const { body } = callsTo(sandbox, /employee\/emp-karan/).filter(({ method }) => method === 'PUT').at(-1)!;
  expect(JSON.stringify(body)).not.toContain('RESIGNATION_INPUT');
});

const yes = { name: 'Yes' };

journey('clearance is filed for whoever leaves, once nothing waits any more', async ({ page, sandbox }) => {
  await signIn(page, 'Ravi Menon');
  await openRequests(page);
  await tab(page, 'Approved').click();
  // `nth` counts from 0, so this opens the second row. The body checked below shows that it is
  // Lata's.
  await button(page, 'Edit Clearance Form').nth(1).click();
  const fill = async () => {
    await page.getByRole('radiogroup', { name: 'Claims Approved' }).getByRole('radio', yes).click();
    await page.getByRole('radiogroup', { name: 'ID Card Submitted' }).getByRole('radio', yes).click();
    await page.getByLabel('Recovery Amount').fill('250');
    await page.getByLabel('Separation Remarks').fill('All returned');
  };
  // A locator looks its element up anew at each use, so this one serves for both forms.
  const settled = page.getByRole('radiogroup', { name: 'Attendance and Leave Approved' });
  await expect(page.getByText('Date of Termination *')).toBeVisible();
  // Nothing waits for her, so the answer is preset to "Yes". Submit still needs the fields that
  // `fill` completes.
  await expect(settled.getByRole('radio', yes)).toBeChecked();
  await expect(button(page, 'Submit')).toBeDisabled();
  await fill();
  await button(page, 'Submit').dblclick();
  await expect(button(page, 'View Clearance Form')).toBeVisible();
  // One entry despite the double click, and the amount typed as '250' must arrive as the number
  // 250.
  expect(callsTo(sandbox, /update-termination-form/)).toMatchObject([
    { body: [{ empId: 'emp-lata', terminationMetaData: { terminationClearanceFormData: { recoveryAmount: 250, claimsApproved: true } } }] },
  ]);

  // Without `first` or `nth` the click would fail on two matches, so it also shows that the filed
  // form can't be edited any more.
  await button(page, 'Edit Clearance Form').click();
  await expect(settled.getByRole('radio', { name: 'No' })).toBeChecked();
  await page.getByRole('link', { name: 'LEAVES TO APPROVE (1)' }).click();
  // The step up to the parent ties the "Approved" button to priya shah's entry.
  await page.getByRole('button', { name: 'priya shah' }).locator('..').getByRole('button', { name: 'Approved' }).click();
  await expect(page.getByRole('img', { name: 'Approved' })).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByRole('link', { name: 'LEAVES TO APPROVE (0)' })).toBeDisabled();
  // No leave waits now, but 2 attendances still do, so the answer has to stay "No".
  await expect(settled.getByRole('radio', { name: 'No' })).toBeChecked();
  await page.getByRole('link', { name: 'ATTENDANCE TO APPROVE (2)' }).click();
  await page.getByRole('searchbox').fill('priya');
  await expect(button(page, 'priya shah')).toHaveCount(2);
  // The entries go from 2 to 1 to 0. Waiting for the count after each press keeps the next press
  // off an entry that is about to vanish.
  for (const left of [1, 0]) {
    await button(page, 'Approved').first().click();
    await expect(button(page, 'priya shah')).toHaveCount(left);
  }
  await button(page, 'Back').click();
  // Both counts are at 0 now, and the preset turns to "Yes" by itself.
  await expect(settled.getByRole('radio', yes)).toBeChecked();
  await fill();
  await button(page, 'Submit').click();
  await expect(button(page, 'View Clearance Form')).toHaveCount(2);
  await button(page, 'View Clearance Form').last().click();
  await expect(page.getByLabel('Separation Remarks')).toHaveValue('All returned');
  await expect(page.getByLabel('Separation Remarks')).not.toBeEditable();
  await expect(button(page, 'Submit')).toHaveCount(0);
});
