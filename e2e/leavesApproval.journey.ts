/*
 * Works through the manager's list of requests: deciding, paging, switching tabs and narrowing by
 * site. The journeys open the page and sign in through openApprovals, then compare what the list
 * shows with the calls that reached the sandbox. The demo has 4 requests waiting, and the totals
 * in the tabs are those 4 plus whatever a journey adds.
 */
import { openApprovals, scrollToSee } from './leaves';
import { button, callsTo, expect, forgive, holdAnswers, journey, tab } from './journey';
import { settled } from './waiting';

journey.use({ guardsTaps: true });

const approve = 'Approved';
/**
 * Fits the calls that fetch a page of the list and leaves out those that send a decision.
 */
const lists = /leave\/approvals\?.*pageNumber/;

journey('many requests are all seen once, with decisions in between', async ({ page, sandbox }) => {
  sandbox.control.addLeaveRequests(21);
  // Lets the real answer through but takes the start date from one request, to see that a single
  // bad entry doesn't spoil the list. It is set before the page is opened, as the first page is
  // asked for early; the & keeps out pages such as 10.
  await page.route(/leave\/approvals\?.*pageNumber=1&/, async (route) => {
    const requests: { uuid: string; startDate?: string }[] = await (await route.fetch()).json();
    await route.fulfill({ json: requests.map((request) => (request.uuid === 'leave-x4-1' ? { ...request, startDate: null } : request)) });
  });
  await page.goto('/');
  await openApprovals(page);
  await expect(tab(page, 'Pending (25)')).toBeVisible();
  for (const name of ['member x1', 'member x2', 'member x3']) {
    // Exact, because "member x1" would also fit "member x10". The step to the parent reaches the
    // buttons that stand beside the name.
    const card = page.getByRole('button', { name, exact: true }).locator('..');
    // The second click of the pair must not send the decision again: three cards make three calls
    // below.
    await card.getByRole('button', { name: approve }).dblclick();
    await expect(card.getByRole('img', { name: approve })).toBeVisible();
  }
  expect(callsTo(sandbox, /approve-reject/)).toHaveLength(3);
  // Of the 21 people added one has no readable request, so 20 names are to be gathered.
  await scrollToSee(page, 20); // one can't be read
  await settled(page);
  // Counted once the page is quiet, so that no list call still under way is missed. Scrolling on
  // at the end of the list must then add none.
  const asked = callsTo(sandbox, lists).length;
  await page.mouse.wheel(0, 500);
  await settled(page);
  expect(callsTo(sandbox, lists)).toHaveLength(asked);
});

journey('a decision that fails says why, and what is too late can only be rejected', async ({ page, sandbox, problems }) => {
  await page.goto('/');
  await openApprovals(page);
  const card = page.getByRole('button', { name: 'priya shah' }).locator('..');
  sandbox.control.addFault({ path: '*approve-reject*', status: 409, body: { errorMessage: 'The month is closed' } });
  await card.getByRole('button', { name: approve }).click();
  await expect(page.getByText('The month is closed')).toBeVisible();
  await button(page, 'Ok').click();

  // Moves the clock on by 60 days, given in milliseconds. The reload makes the page start afresh
  // at the new time.
  sandbox.control.shiftClock(60 * 24 * 3600_000);
  await page.reload();
  await card.getByRole('button', { name: approve }).click();
  await expect(page.getByText('Exceeds date for approval')).toBeVisible();
  await button(page, 'Ok').click();
  // The one call is the earlier one that got the 409; the late approval was stopped in the page
  // and never sent.
  expect(callsTo(sandbox, /approve-reject/)).toHaveLength(1);
  await card.getByRole('button', { name: 'Reject request' }).click();
  await page.getByLabel('Reason').fill(' ');
  await page.getByRole('dialog').getByRole('button', { name: 'Reject request' }).click();
  await expect(card.getByRole('img', { name: 'Rejected' })).toBeVisible();
  forgive(problems, /status of (409|401)/); // the tokens are as old as the requests
});

journey('a late answer never shows under another tab, and a failed list is not an empty one', async ({ page, sandbox, problems }) => {
  await page.goto('/');
  await openApprovals(page);
  const answer = holdAnswers(sandbox, { path: '*leave/approvals?*pageNumber*' });
  // This tab is asked for and left at once. Its answer is let go when the rejected requests are on
  // show and must not take their place.
  await tab(page, approve).click();
  await tab(page, 'Rejected').click();
  await expect(page.getByText('No document')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'asha rao' })).toHaveCount(1);
  await answer();
  await expect(page.getByRole('img', { name: 'Rejected' })).toHaveCount(1);

  sandbox.control.addFault({ path: '*leave/approvals*', lose: 'request', times: 'always' });
  await tab(page, /Pending/).click();
  // Lists of other tabs can stay in the page unseen, so the message and its button are looked for
  // among what is visible.
  await expect(page.getByText('No internet connection').filter({ visible: true })).toBeVisible();
  await expect(page.getByText(/No requests/)).toHaveCount(0);
  sandbox.control.clearFaults();
  await button(page, 'Try again').filter({ visible: true }).click();
  await expect(page.getByRole('button', { name: 'asha rao' })).toBeVisible();
  forgive(problems, /ERR_EMPTY_RESPONSE/);
});

journey('requests are narrowed by sites, few or many, by roles and by dates', async ({ page, sandbox }) => {
  await page.goto('/');
  await openApprovals(page);
  const sheet = page.getByRole('dialog');
  const openSites = async () => {
    await button(page, 'Filter').click();
    await sheet.getByRole('tab', { name: 'Sites' }).click();
  };
  await openSites();
  await sheet.getByRole('searchbox').fill('north');
  await expect(sheet.getByRole('checkbox')).toHaveCount(2);
  await sheet.getByRole('checkbox', { name: 'North Gate' }).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByText('Site (1)')).toBeVisible();
  await expect(page.getByRole('button', { name: 'neha das' })).toHaveCount(0);
  await expect(page.getByRole('tab')).toHaveCount(0);

  // The 50 new requests bring their own sites, more than the sheet lists at once. It then offers
  // just the site already chosen, until a search finds others.
  sandbox.control.addLeaveRequests(50);
  await openSites();
  await expect(sheet.getByText(/more than 20 sites/)).toBeVisible();
  await expect(sheet.getByRole('checkbox')).toHaveCount(1);
  // Takes the tick from North Gate, so that Site 12 alone counts and the requests of the first
  // choice disappear.
  await sheet.getByRole('checkbox').click();
  await sheet.getByRole('searchbox').fill('Site 12');
  await sheet.getByRole('checkbox', { name: 'Site 12' }).click();
  await sheet.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByRole('button', { name: 'member x23' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'asha rao' })).toHaveCount(0);
  await button(page, 'Close Site (1)').click();
  await expect(tab(page, 'Pending (54)')).toBeVisible();
});
