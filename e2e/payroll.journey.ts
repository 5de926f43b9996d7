/*
 * Follows the salary from the home tile to payslips, tax pages and downloaded files, with the
 * failures on the way. Most journeys start with openSalary or goTo, and payslipCalls picks the
 * payslip requests out of the sandbox's record. Answers are held back where a late one could land
 * in the wrong place, and released once the page has moved on.
 */
import { button, callsTo, expect, forgive, goOffline, goTo, holdAnswers, journey, pick, signIn, signOut, tab, unanswered } from './journey';
import { chooseMonth, openSalary, payslipCalls, pullDown } from './payroll';

journey("from the tile to last month's payslip, its lines and its file", async ({ page, sandbox }) => {
  await openSalary(page, 'Asha Rao');
  await expect(page.getByText('Payslip for last month has been released')).toBeVisible();
  await expect(page.getByText('₹ 23,000')).toBeVisible();
  // The wait starts before the click, or a quick download could be missed.
  const download = page.waitForEvent('download');
  await button(page, 'Download').click();
  expect((await download).suggestedFilename()).toBe('Payslip_2027-01.pdf');

  await button(page, 'View Details').click();
  await expect(page.getByText('January 2027 payslip')).toBeVisible();
  // The row's cells are read as one text without spaces between them: 15,000 and 500 give
  // 15,000500.
  await expect(page.getByRole('row', { name: 'Basic' })).toContainText('15,000500');
  await chooseMonth(page, 'Feb 2027');
  await expect(button(page, 'Download Feb Payslip')).toBeDisabled();
  await chooseMonth(page, 'Mar 2027');
  await expect(page.getByText('No data available')).toBeVisible();

  await button(page, 'Back').click();
  await expect(page.getByRole('combobox')).toContainText('Jan 2027');
  await expect(page.getByText('₹ 23,000')).toBeVisible();
  // The last seven characters tell the calls apart: a period ends in 2027-01, and a path ending in
  // documents leaves cuments. The list reads: salary page, download, details for January, February
  // and March, and January again after Back. A needless extra call would break it.
  await expect.poll(() => callsTo(sandbox, payslipCalls).map(({ path }) => path.slice(-7))).toEqual([
    '2027-01', 'cuments', '2027-01', '2027-02', '2027-03', '2027-01',
  ]);
});

journey('a payslip that comes after the sign-out is saved for nobody', async ({ page, sandbox }) => {
  const saved: string[] = [];
  page.on('download', (file) => saved.push(file.suggestedFilename()));
  await openSalary(page, 'Asha Rao');
  const answer = holdAnswers(sandbox, { path: '/files/signed/*' });
  const asked = page.waitForRequest(/files\/signed/);
  await button(page, 'Download').click();
  // Sign-out must come after the request has left, or no answer would be under way and the journey
  // would prove nothing.
  await asked;
  await signOut(page);
  await pick(page, 'Ravi Menon');
  await expect(tab(page, 'Team')).toBeVisible();
  // Released while Ravi is signed in, so a file saved now would be Asha's in his session.
  await answer();
  expect(saved).toEqual([]);
});

journey('a file that could not be downloaded is told of, wherever it was asked for', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  // Holds the screen, its button and the call that fails. ITComputation stands twice because its
  // download can fail at the tax report's documents or at the signed file.
  for (const [screen, name, path] of [
    ['Payroll', 'Download', '*/payrolls/*/documents'],
    ['ITComputation', 'Download detailed view', '*/tax-report/*/documents*'],
    ['ITComputation', 'Download detailed view', '*/signed/*'],
  ]) {
    await goTo(page, `/home/${screen}`);
    sandbox.control.addFault({ path: path!, status: 500 });
    // Without exact, the name Download would also match longer names that contain it.
    await page.getByRole('button', { name, exact: true }).click();
    await expect(page.getByText("Sorry, we couldn't download the document right now.")).toBeVisible();
  }
  forgive(problems, /status of 500/);
});

journey('the tax and the current salary open from the salary page', async ({ page }) => {
  await openSalary(page, 'Asha Rao');
  for (const [row, seen] of [
    ['IT computation', 'Download detailed view'],
    ['Tax declaration', 'Select Financial Year'],
    ['Current salary details', '₹24500/ month'],
  ]) {
    await button(page, row).click();
    await expect(page.getByText(seen)).toBeVisible();
    // The last page stays open, as the checks after the loop read it.
    if (row !== 'Current salary details') await button(page, 'Back').click();
  }
  // Two cells read as one text: 24,500 a month times 12 is 294,000, written 2,94,000 in Indian
  // grouping.
  await expect(page.getByRole('row', { name: 'Total CTC' })).toContainText('₹ 2,94,000₹ 24,500');
  await expect(page.getByText('PF no.: KA/BLR/101')).toBeVisible();
  await expect(page.getByText('DEMO0000001')).toBeVisible();
});

journey('with large letters amounts stand below their name, in one piece', async ({ page }) => {
  await signIn(page, 'Asha Rao');
  // The height shrinks by the same factor as the width: 740 / 555 and 360 / 270 are both 4/3.
  await page.setViewportSize({ width: 270, height: 555 }); // 360 points, zoomed by a third
  await goTo(page, '/home/CurrentSalaryRate');
  const cells = page.getByRole('row', { name: 'Total CTC' }).getByRole('cell');
  await expect(cells.nth(1)).toHaveText('₹ 2,94,000');
  const [name, amount] = [(await cells.nth(0).boundingBox())!, (await cells.nth(1).boundingBox())!];
  // The amount's top edge must not lie above the name's bottom edge: a name at y 100 with height
  // 20 needs an amount at 120 or lower.
  expect(amount.y).toBeGreaterThanOrEqual(name.y + name.height);
});

journey('a late answer never shows under another month', async ({ page, sandbox }) => {
  await signIn(page, 'Asha Rao');
  await goTo(page, '/home/PayrollDetails');
  await expect(page.getByText('January 2027 payslip')).toBeVisible();
  // Holds November's answer alone, so March can be shown before it arrives.
  const answer = holdAnswers(sandbox, { path: '*?clientId=*period=2026-11' });
  await chooseMonth(page, 'Nov 2026');
  await chooseMonth(page, 'Mar 2027');
  await expect(page.getByText('No data available')).toBeVisible();
  await answer();
  await expect(page.getByText('No data available')).toBeVisible();
});

journey('without a network the payslip says so, at first and at a refresh, and comes back by itself', async ({ page, problems }) => {
  const failure = page.getByText('No internet connection');
  await openSalary(page, 'Asha Rao');
  await goOffline(page);
  await button(page, 'View Details').click();
  await expect(failure).toBeVisible();
  await page.context().setOffline(false);
  await expect(page.getByText('Total Net Payable')).toBeVisible();

  await page.context().setOffline(true);
  // A request that fails for want of a network still counts as sent, so pullDown comes to its end.
  await pullDown(page, payslipCalls);
  await expect(failure).toBeVisible();
  forgive(problems, unanswered);
});

journey('a payslip that could not be loaded says so, and is asked for again by pulling', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/payroll/v1/payrolls', status: 500 });
  await openSalary(page, 'Asha Rao');
  await expect(button(page, 'View Details')).toBeDisabled();
  await expect(page.getByText('Our server is feeling a little down.')).toBeVisible();
  await pullDown(page, payslipCalls);
  await expect(button(page, 'Download')).toBeVisible();
  await expect(button(page, 'Try again')).toHaveCount(0);
  forgive(problems, /status of 500/);
});

/**
 * The offset is written out, so the moment is the same whatever the machine's time zone.
 */
const inJanuary = journey.extend({ now: new Date('2027-01-02T09:00:00+05:30') });

inJanuary('in January the payslip is that of December', async ({ page }) => {
  await openSalary(page, 'Ravi Menon');
  // The month before crosses the year: January 2027 leads to December 2026.
  await expect(page.getByRole('combobox')).toContainText('Dec 2026');
  await expect(page.getByText('Payslip for last month has been released')).toBeVisible();
});

journey('somebody without a client is paid too', async ({ page, sandbox }) => {
  await openSalary(page, 'Sam Lobo');
  await expect(button(page, 'Download')).toBeVisible();
  // The ampersand closes the number, so that -1 does not also match -10.
  expect(callsTo(sandbox, payslipCalls)[0].path).toContain('clientId=-1&');
});

journey('without the right there is no way to the salary', async ({ page, sandbox }) => {
  sandbox.control.setMissingRights(['PAYR_APP:ENABLE']);
  await signIn(page, 'Asha Rao');
  // Waits for another tile first; on a page not yet drawn, the missing Salary tile would prove
  // nothing.
  await expect(button(page, 'Attendance logs')).toBeVisible();
  await expect(button(page, 'Salary')).toHaveCount(0);
});
