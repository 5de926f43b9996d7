/*
 * Follows holiday requests from the manager's side: refusing, approving, paging, filtering, and
 * failures that arrive late. The first journey changes between manager and applicant in one
 * browser, so each has to sign out before the other is picked. Decisions are made either in the
 * sheet that a request opens or directly on its card. The number on the tab is checked along the
 * way, since it does not drop with a decision made on the spot.
 */
import { openHolidays, openHolidayApprovals } from './holidays';
import { button, callsTo, expect, forgive, holdAnswers, journey, pick, signOut, tab } from './journey';
import { memberCards, scrollToSee } from './leaves';

journey('a refused holiday says why, is applied for again and then approved', async ({ page }) => {
  await page.goto('/');
  await openHolidayApprovals(page);
  await expect(tab(page, 'Pending(1)')).toBeVisible();
  // A locator looks its element up anew at each use, so this one still works after the changes of
  // person below.
  const asha = page.getByRole('button', { name: 'asha rao' });
  await asha.click();
  await expect(page.getByText(/Pending for [45] days/)).toBeVisible();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Reject request' }).click();
  await page.getByLabel('Reason').fill('Too many are away');
  // The reason is asked for in a second dialog above the first, and both have a button of this
  // name; last() takes the upper one.
  await sheet.last().getByRole('button', { name: 'Reject request' }).click();
  await expect(page.getByRole('img', { name: 'Rejected' })).toBeVisible();
  await expect(tab(page, 'Pending(1)')).toBeVisible();
  await button(page, 'Back').click();
  await signOut(page);

  await pick(page, 'Asha Rao');
  await openHolidays(page);
  await button(page, 'View Winter Festival').click();
  await expect(page.getByText('Too many are away')).toBeVisible();
  await button(page, 'Re-Apply').click();
  await expect(page.getByText('North Gate')).toBeVisible();
  await page.getByLabel('Message').fill('My sister visits');
  await button(page, 'Re-Apply').click();
  await expect(button(page, 'Cancel Winter Festival')).toBeVisible();
  await button(page, 'Back').click();
  await signOut(page);

  await openHolidayApprovals(page);
  await asha.click();
  await expect(page.getByText('My sister visits')).toBeVisible();
  await sheet.getByRole('button', { name: 'Approved' }).click();
  await expect(page.getByRole('img', { name: 'Approved' })).toBeVisible();
  await asha.click();
  // A request that is approved must not offer approval a second time.
  await expect(sheet.getByRole('button', { name: 'Approved' })).toHaveCount(0);
});

journey('many requests are all seen once, with decisions in between, and can be narrowed', async ({ page, sandbox }) => {
  sandbox.control.addHolidayRequests(24);
  await page.goto('/');
  await openHolidayApprovals(page);
  // Counts how often the list was loaded from its beginning. It has to stay at one after three
  // approvals: a decision changes its own card and does not fetch the list again.
  const firstPages = () => callsTo(sandbox, /holiday\/approvals\?.*pageNumber=1&/);
  for (const name of ['member x1', 'member x2', 'member x3']) {
    // Without exact, 'member x1' would also find 'member x10'. The step to the parent is needed
    // because the decision buttons stand beside the button with the name, not inside it.
    const card = page.getByRole('button', { name, exact: true }).locator('..');
    await card.getByRole('button', { name: 'Approved' }).click();
    await expect(card.getByRole('img', { name: 'Approved' })).toBeVisible();
  }
  expect(firstPages()).toHaveLength(1);
  await scrollToSee(page, 24);
  // 24 added requests and the one that was there make 25; the three approvals have not lowered it.
  await expect(tab(page, 'Pending(25)')).toBeVisible();

  const sheet = page.getByRole('dialog');
  await button(page, 'Filter').click();
  await expect(sheet.getByRole('button', { name: 'Apply' })).toBeDisabled();
  await sheet.getByRole('combobox').click();
  await sheet.getByRole('option', { name: '24 Dec - Winter Festival' }).click();
  await sheet.getByRole('tab', { name: 'Sites' }).click();
  await sheet.getByRole('searchbox').fill('site 12');
  await sheet.getByRole('checkbox', { name: 'Site 12' }).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(button(page, 'Close 24 Dec')).toBeVisible();
  await expect(memberCards(page)).toHaveCount(2);
  // The tabs give way to the filtered list and come back once both filters are closed.
  await expect(page.getByRole('tab')).toHaveCount(0);
  await button(page, 'Close Site (1)').click();
  await button(page, 'Close 24 Dec').click();
  await expect(tab(page, 'Pending(10)')).toBeVisible();
});

journey('what fails says why, and no late answer shows under another tab', async ({ page, sandbox, problems }) => {
  await page.goto('/');
  await openHolidayApprovals(page);
  const card = page.getByRole('button', { name: 'asha rao' }).locator('..');
  sandbox.control.addFault({ path: '*approve-reject*', status: 409, body: { errorMessage: 'The year is closed' } });
  await card.getByRole('button', { name: 'Approved' }).click();
  await expect(page.getByText('The year is closed')).toBeVisible();
  await button(page, 'Ok').click();

  await card.getByRole('button', { name: 'Reject request' }).click();
  await page.getByLabel('Reason').fill('Too many are away');
  // Held, so that the sheet can be closed first; the refusal then has to show in a dialog of its
  // own.
  const refuse = holdAnswers(sandbox, { path: '*approve-reject*', status: 409, body: { errorMessage: 'The year is over' } });
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('button', { name: 'Reject request' }).click();
  await page.keyboard.press('Escape'); // nobody has to wait for the answer
  await expect(sheet).toHaveCount(0);
  await refuse();
  await expect(page.getByRole('alertdialog')).toContainText('The year is over');
  await button(page, 'Ok').click();

  // The fault catches the first list asked for, that of 'Approved', while 'Rejected' loads
  // normally. The late answer must not replace what the open tab shows.
  const answer = holdAnswers(sandbox, { path: '*holiday/approvals?*pageNumber*' });
  await tab(page, 'Approved').click();
  await tab(page, 'Rejected').click();
  await expect(page.getByText('member three')).toBeVisible();
  // Returns after the pages have taken the answer; otherwise the check for absence below would
  // pass too early to mean anything.
  await answer();
  await expect(page.getByText('imran sheikh')).toHaveCount(0);

  sandbox.control.addFault({ path: '*holiday/approvals*', lose: 'request', times: 'always' });
  await tab(page, 'Pending').click();
  await expect(page.getByText('No internet connection').filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/No requests/)).toHaveCount(0);
  sandbox.control.clearFaults();
  // 60 days of 24 hours, in milliseconds: from 10 February to 11 April, which is too late to
  // approve the request.
  sandbox.control.shiftClock(60 * 24 * 3600_000);
  await button(page, 'Try again').filter({ visible: true }).click();

  await card.getByRole('button', { name: 'Approved' }).click();
  await expect(page.getByText('Exceeds date for approval')).toBeVisible();
  await button(page, 'Ok').click();
  // The two refused decisions are the only ones sent. The approval that came too late was stopped
  // before any call.
  expect(callsTo(sandbox, /holiday\/approve-reject/)).toHaveLength(2);
  forgive(problems, /status of (409|401)|ERR_EMPTY_RESPONSE/);
});
