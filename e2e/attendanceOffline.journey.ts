/*
 * Follows captures that can't be delivered at once, because the network is gone, the service fails
 * or its answer is lost, until they have arrived or been refused. The journeys mark shifts while
 * the trouble lasts, read what the app lists as records or updates, and compare that with what the
 * sandbox has received. Trouble has to be set up before the capture or the delivery it is meant
 * for. The errors it causes are forgiven at the end of each journey.
 */
import { comeBack, endShiftOffline, journey, markings, openAttendance, showFace, startShift, startShiftOffline, timer } from './attendance';
import { button, expect, forgive, signIn, unanswered } from './journey';
import { hurry } from './silence';

journey('a shift started and ended without a network arrives with it', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await startShiftOffline(page);

  await time.pass({ hours: 9 });
  // The network is still off: the app has to open anew and know the running shift from what the
  // phone has kept.
  await page.goto('/');
  await openAttendance(page);
  await expect(timer(page)).toHaveText(/^09:0\d:/);
  await endShiftOffline(page);
  expect(markings(sandbox)).toEqual([]);

  await context.setOffline(false);
  await expect(button(page, '2 records')).toBeHidden();
  // Both arrive after 18:05, yet the start counts as 09:05: a marking bears the time of its
  // capture, not that of its arrival.
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '18:05 LOG_OUT']);
  await expect.poll(() => sandbox.control.received().pictures).toHaveLength(2);
  forgive(problems, unanswered);
});

journey('the stored end of a shift whose start is refused begins no other one', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await startShiftOffline(page);
  await time.pass({ hours: 9 });
  await endShiftOffline(page);

  // Set before the network returns, so the first answer that the stored start gets is the refusal.
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  await context.setOffline(false);
  await button(page, /^2 update/).click();
  await expect(page.getByText(/The start of this shift was refused/)).toBeVisible();
  // One entry for two captures: the end isn't sent on its own, where it could pass for a marking
  // of another shift.
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 FACE_NOT_FOUND']);
  forgive(problems, unanswered);
});

journey('captures wait for a service that fails, and each arrives once', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // Stands until it is cleared, so all three captures pile up: 09:05, four hours later 13:05, and
  // one more hour later 14:05.
  sandbox.control.addFault({ path: '/tavrel/mark-attendance', status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await startShift(page);
  await time.pass({ hours: 4 });
  await showFace(page, 'End Shift');
  await button(page, 'Close').click();
  await time.pass({ hours: 1 });
  await startShift(page);
  await button(page, 'Back').click();

  await button(page, /^3 records/).click();
  await expect(page.getByText('North Gate')).toHaveCount(3);
  // A list of patterns asks for exactly these three in this order, oldest first. The minute's last
  // digit is left open because the clock runs on during the steps.
  await expect(page.getByText(/\d\d:0\d [AP]M$/)).toHaveText([/09:0\d AM$/, /01:0\d PM$/, /02:0\d PM$/]);
  expect(markings(sandbox)).toEqual([]);

  sandbox.control.clearFaults();
  await comeBack(page);
  await expect(button(page, 'Attendance').first()).toBeVisible();
  // Comparing the whole list proves the order as well, and that no capture was sent on twice.
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '13:05 LOG_OUT', '14:05 LOG_IN']);
  await expect(button(page, /records/)).toHaveCount(0);
  forgive(problems, /status of 500/);
});

journey('an answer that gets lost counts its capture once', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  sandbox.control.addFault({ path: '/tavrel/mark-attendance', lose: 'answer' });
  await signIn(page, 'Asha Rao');
  await startShift(page);
  await page.goto('/');
  // One entry with a count of 2: the same capture came twice, since its first answer was lost, and
  // the service knew it again.
  await expect.poll(() => sandbox.control.received().markings.map(({ times }) => times)).toEqual([2]);
  await expect(button(page, /records/)).toHaveCount(0);
  forgive(problems, unanswered);
});

journey('a start that is refused later leaves no shift to end', async ({ page, sandbox, time, problems }) => {
  await time.startAt('09:05');
  // A failure, not a refusal: the shift starts on the phone and its capture waits. The refusal set
  // after the start meets a later attempt.
  sandbox.control.addFault({ path: '/tavrel/mark-attendance', status: 500 });
  await signIn(page, 'Asha Rao');
  await startShift(page);
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  await time.pass({ hours: 9 }); // the app tries again meanwhile
  await comeBack(page);
  await expect(page.getByRole('alertdialog')).toContainText('Your last log got rejected');
  await button(page, 'Ok').click();
  // The button is that of a new start, not of an end. The pattern leaves the rest of its name
  // open, as a countdown may follow.
  await expect(button(page, /^Verify face/)).toBeVisible();
  await button(page, 'Back').click();
  await button(page, /^1 update/).click();
  await expect(page.getByText("The photo didn't match with any profile")).toBeVisible();
  forgive(problems, /status of 500/);
});

journey('a refused capture says why until it is dismissed', async ({ page, sandbox, time, problems }) => {
  // The colons are there on purpose for the check: the whole text has to be found, so a reason cut
  // at one of them fails.
  const reason = 'Closed until 14:00: ask the office: 080 1234';
  await time.startAt('09:05');
  sandbox.control.addFault({ path: '/tavrel/mark-attendance', status: 422, body: { errorMessage: reason } });
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await showFace(page, 'Verify face');
  await expect(page.getByText(reason)).toBeVisible();
  // The fault has been used up by the first attempt, so the second one goes through; the refused
  // capture still stays behind as an update.
  await showFace(page, 'Verify face again');
  await expect(page.getByText('Your shift has started')).toBeVisible();
  await button(page, 'Back').click();

  await button(page, /^1 update/).click();
  await expect(page.getByText(reason)).toBeVisible();
  await button(page, 'Close').last().click();
  await expect(button(page, 'Attendance').first()).toBeVisible();
  await expect(button(page, /^1 update/)).toHaveCount(0);
  forgive(problems, /status of 422/);
});

journey('captures arrive although the service takes long to tell the shifts', async ({ page, sandbox, time, problems }) => {
  await hurry(page);
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  await time.pass({ minutes: 3 }); // what the service has told is out of date
  // Added once the page has its shifts, so the slow answer meets the question asked at the
  // marking. 800 ms for 16 seconds is a ratio of 1 to 20.
  sandbox.control.addFault({ path: '/tavrel/emp/logs-info', delay: 800, times: 'always' }); // 16 seconds
  await showFace(page, 'Verify face');
  await expect(page.getByText('Your attendance recorded')).toBeVisible();
  await time.pass({ minutes: 1 });
  // The capture is made three minutes after 09:05 and still expected as 09:05, so these times
  // can't be read to the minute.
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
  forgive(problems, unanswered);
});
