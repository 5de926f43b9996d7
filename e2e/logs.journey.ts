/*
 * Follows attendance logs through looking back, adding, changing, deleting and taking back, and
 * through the errors on the way. The demo's days are fixed in February 2027, with the 12th as the
 * current day, and several journeys rely on what a certain day holds: the 9th has no log, the 10th
 * has a request waiting and the 11th an ordinary day shift. The helpers of ./logs fill in times
 * and close the message that ends a submission.
 */
import { button, callsTo, expect, forgive, goOffline, goTo, signIn, tab, unanswered } from './journey';
import { choose, day, editLog, enterNewLog, field, finish, journey, setTime } from './logs';

const badAnswers = /status of (400|403|500)/;

journey('a guard looks back on weeks and months, by arrow and by date', async ({ page }) => {
  await signIn(page, 'Asha Rao');
  await page.getByText('Attendance logs').click();
  await expect(day(page, '08')).toHaveText('08 | Mon09 H');
  await expect(day(page, '07')).toBeDisabled(); // a day off
  // The arrows are named after the week they lead to. This one is still to come, so there is no
  // way forward.
  await expect(button(page, '14 Feb 2027 - 20 Feb 2027')).toBeDisabled();

  await button(page, '31 Jan 2027 - 06 Feb 2027').click();
  await expect(day(page, '06')).toHaveText('06 | Sat09 H + 2 OT');
  await day(page, '06').click();
  // The 9 hours and the 2 of overtime from the week's line, added up.
  await expect(page.getByText('11h 00m')).toBeVisible();

  // The same label as before in another role: it now names the week on show, and pressing it opens
  // the calendar.
  await button(page, '31 Jan 2027 - 06 Feb 2027').click();
  await button(page, 'January 2027').click();
  await button(page, 'Wednesday, 20 January 2027').click();
  await button(page, 'Continue').click();
  await expect(day(page, '20')).toBeVisible();

  await tab(page, 'Monthly').click();
  // The monthly view starts in February although a week of January was chosen, and that week is
  // there again on the return to the weekly view. Each view keeps its own place.
  await expect(page.getByLabel('Thursday, 11 February, Present')).toBeVisible();
  await button(page, 'January 2027').click();
  await expect(page.getByLabel('Tuesday, 5 January, Present')).toBeVisible();
  // January 2027 has 31 days with 5 Sundays, which leaves 26 days of work. The pattern is anchored
  // so that longer texts around this one don't count.
  await expect(page.locator('div', { hasText: /^26Present$/ })).toHaveCount(1); // of 31 days, with those around of 37
  await tab(page, 'Weekly').click();
  await expect(button(page, '17 Jan 2027 - 23 Jan 2027')).toBeVisible();
});

journey('a missing day is added, a log changed, one deleted and a request taken back', async ({ page, sandbox }) => {
  await signIn(page, 'Asha Rao');
  await page.getByText('Attendance logs').click();

  await day(page, '09').click();
  await enterNewLog(page, { from: '09:00 AM', to: '06:00 PM', reason: 'Others' });
  // With "Others" as the reason a comment is required, and the button waits for it.
  await expect(button(page, 'Submit')).toBeDisabled();
  await page.getByLabel('Comments').fill('The gate was shut');
  await button(page, 'Submit').dblclick();
  await finish(page, 'Congrats! Successfully submitted the logs for approval');
  await expect(page.getByText('Pending for approval')).toBeVisible();
  // Comparing with a list of one also checks the length, so the double click has sent a single
  // request.
  expect(callsTo(sandbox, /edit-logs/)).toMatchObject([{ body: { action: 'CREATE', othersRemark: 'The gate was shut' } }]);

  await day(page, '11').click();
  await editLog(page);
  // Picks the minutes alone: 06:00 PM becomes 06:30 PM.
  await choose(page, 'Logout Time', '30');
  await expect(field(page, 'Logout Time')).toHaveText('06:30 PM');
  await button(page, 'Submit').click();
  await finish(page, 'Congrats! Successfully submitted the logs for approval');
  await expect(page.getByText('06:30 pm')).toBeVisible();

  await day(page, '08').click();
  await editLog(page);
  await button(page, 'Delete').click();
  // The first press asks, the second one confirms.
  await button(page, 'Delete').click();
  await finish(page, 'Your request to delete log has been sent for approval');

  await day(page, '10').click();
  // While a request waits, the day shows the time asked for and the fields are locked. Taking the
  // request back brings the recorded 01:10 pm into view again.
  await expect(page.getByText('06:00 pm')).toBeVisible(); // as asked for
  await editLog(page);
  await expect(field(page, 'Logout Time')).toBeDisabled();
  await button(page, 'Cancel Request').click();
  await finish(page, 'is cancelled');
  await expect(page.getByText('01:10 pm')).toBeVisible();
});

journey('a log that overlaps others is mended on either side', async ({ page, sandbox }) => {
  await signIn(page, 'Asha Rao');
  await page.getByText('Attendance logs').click();

  // In the way of one log: the new one gives way.
  await day(page, '11').click();
  // Overlaps the log of 09:00 AM to 06:00 PM by one hour. Moving the start to 06:00 PM lets the
  // two touch, which is allowed.
  await enterNewLog(page, { from: '05:00 PM', to: '08:00 PM' });
  await button(page, 'Submit').click();
  await button(page, /Previous log/).click();
  await expect(field(page, 'Login Time')).toHaveText('09:00 AM');
  await button(page, /New log/).click();
  await setTime(page, 'Login Time', '06:00 PM');
  await button(page, 'Send for Approval').click();
  await finish(page, 'Congrats! Successfully submitted the logs for approval');

  // In the way of two: the one that doesn't wait can be changed.
  await enterNewLog(page, { from: '05:30 PM', to: '07:00 PM' });
  await button(page, 'Submit').click();
  await button(page, /Previous log/).click();
  await expect(button(page, /^Log [12] \| North Gate/)).toHaveCount(2);
  // Two logs are in the way, the one until 06:00 PM and the one just sent from 06:00 PM on. The
  // second still waits for approval, so there is a single Edit button, and it belongs to the
  // first.
  await button(page, 'Edit').click();
  await setTime(page, 'Logout Time', '05:00 PM');
  await choose(page, 'Reason for regularisation', 'early out');
  await button(page, 'Update').click();
  await finish(page, 'Congrats! Successfully submitted the logs for approval');
  // Looks at the last call, as the earlier one of this journey created a log. This one must change
  // the existing log under its own id.
  expect(callsTo(sandbox, /edit-logs/).at(-1)).toMatchObject({ body: { action: 'UPDATE', _id: 'log-asha-2027-02-11' } });
});

journey('a night shift belongs to the day on which it begins', async ({ page }) => {
  await signIn(page, 'Imran Sheikh');
  await goTo(page, '/home/Logs');
  await day(page, '10').click();
  await expect(page.getByText('10:00 pm')).toBeVisible();
  await button(page, /Night shift/).click();
  await page.getByRole('radio', { name: /Check in/ }).click();
  await button(page, 'Continue').click();
  await expect(page.getByText('next day')).toBeVisible();
  await setTime(page, 'Logout Time', '05:00 AM');
  // From 10:00 PM to 05:00 AM are 7 hours. A logout earlier on the clock than the login counts for
  // the next day and is no error here.
  await expect(page.getByText('07h 00m')).toBeVisible();
  await button(page, 'Submit').click();
  await finish(page, 'Congrats! Successfully submitted the logs for approval');
  await expect(page.getByText('05:00 am')).toBeVisible();
});

journey('what is wrong with a log is told, and it can be sent again', async ({ page, sandbox, problems }) => {
  const refuse = (status: number, body: unknown) =>
    sandbox.control.addFault({ method: 'POST', path: '*/edit-logs', status, body });
  await signIn(page, 'Asha Rao');
  await page.getByText('Attendance logs').click();
  await day(page, '12').click();
  await enterNewLog(page, { from: '09:00 AM', to: '06:00 PM' });
  // The 12th is today and 06:00 PM is still to come.
  await expect(page.getByText('Logout time should not be after current time')).toBeVisible();
  await expect(button(page, 'Submit')).toBeDisabled();
  // The login goes first, since a logout at 08:00 AM would lie before the 09:00 AM still in the
  // field. Then 08:30 AM is set on purpose to pass the logout and bring up the other message.
  await setTime(page, 'Login Time', '07:00 AM');
  await setTime(page, 'Logout Time', '08:00 AM');
  await setTime(page, 'Login Time', '08:30 AM');
  await expect(page.getByText('can’t be less than login time')).toBeVisible();
  await setTime(page, 'Login Time', '07:00 AM');

  // A 400 shows its reason and the form can be sent again directly. The 403 and the 500 below open
  // a server error instead, with the reason taken from a plain text in one case and from a field
  // in the other.
  refuse(400, { errorMessage: 'This month is closed' });
  await button(page, 'Submit').click();
  await expect(page.getByText('This month is closed')).toBeVisible();
  for (const [status, body, text] of [
    [403, 'Not from this phone', 'Not from this phone'],
    [500, { errorMessage: 'Out of order' }, 'Out of order'],
  ] as const) {
    refuse(status, body);
    await button(page, 'Submit').click();
    await expect(page.getByText('Server error')).toBeVisible();
    await expect(page.getByText(text)).toBeVisible();
    // Leads back to the filled form without sending it, which is why Submit is pressed again each
    // time.
    await button(page, 'Try again').click();
  }
  sandbox.control.addFault({ method: 'POST', path: '*/edit-logs', lose: 'request', times: 'always' });
  await button(page, 'Submit').click();
  await expect(page.getByRole('dialog').getByText('No internet connection')).toBeVisible();
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await button(page, 'Submit').click();
  await finish(page, 'Congrats! Successfully submitted the logs for approval');
  forgive(problems, new RegExp(`${badAnswers.source}|${unanswered.source}`));
});

journey('logs that fail to load can be asked for again, and come back with the network', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/tavrel/emp/logs-info', status: 500, body: {} });
  await signIn(page, 'Asha Rao');
  await page.getByText('Attendance logs').click();
  await expect(page.getByText('Oops, Page not found')).toBeVisible();
  // The fault is used up by the first load, so asking again is enough.
  await button(page, 'Try again').click();
  await expect(day(page, '11')).toBeVisible();

  await goOffline(page);
  await expect(page.getByText('Please check your internet and try again.')).toBeVisible();
  await page.context().setOffline(false);
  // Nothing is pressed here: the logs have to return by themselves once the network does.
  await expect(day(page, '11')).toBeVisible();
  forgive(problems, new RegExp(`${badAnswers.source}|${unanswered.source}`));
});

journey("without the organisation's leave nothing can be corrected", async ({ page, sandbox }) => {
  // Set before the sign-in, so that the app starts with the changed setting.
  sandbox.control.setOrgConfig({ isEmpRegularisationEnabled: false });
  await signIn(page, 'Asha Rao');
  await page.getByText('Attendance logs').click();
  await expect(day(page, '09')).toBeDisabled();
  await day(page, '11').click();
  await expect(page.getByText('Day shift | 09:00AM - 06:00PM')).toBeVisible();
  // The shift is still shown as text but no longer as a button, so it opens no form.
  await expect(button(page, /Day shift/)).toHaveCount(0);
  await expect(button(page, 'Add new log')).toHaveCount(0);
});
