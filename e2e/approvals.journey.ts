/*
 * Works through attendance change requests in the browser as an approver, and compares what the
 * page shows with what the sandbox services were sent. The journeys sign in, reach the list,
 * mostly through openApprovals, and press what the short locators below find; decisions then turns
 * the recorded calls into text to compare. Faults and held answers settle how and when a reply
 * comes, so they are placed before the step that causes the call. Journeys that provoke failed
 * calls end with forgive, which is given the messages to expect.
 */
import type { Locator, Page } from '@playwright/test';
import { button, callsTo, expect, forgive, goOffline, goTo, holdAnswers, pick, signIn, signOut, tab, unanswered, type Sandbox } from './journey';
import { day, journey } from './logs';
import { stopTime, told } from './waiting';

journey.use({ guardsTaps: true });

/**
 * Without `exact`, Playwright would also take a part of a longer name. A person with two requests
 * has two cards, so a count here is the number of requests, not of people.
 */
const card = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * On the page this is the topmost request, and in the sheet its own button. The locator is looked
 * up anew at each use: once a request has left the list, the same call means the next one.
 */
const approve = (place: Page | Locator) => place.getByRole('button', { name: 'Approved' }).first();
const reject = (place: Page | Locator) => place.getByRole('button', { name: 'Reject request' }).first();
const sheet = (page: Page) => page.getByRole('dialog');
const search = (page: Page) => page.getByRole('searchbox', { name: 'Search by employee name' });

/**
 * A decision without a comment leaves an empty last part, and trim takes off the space before it:
 * the entry is 'log-joseph-2027-02-02 APPROVED', with nothing after the status.
 */
const decisions = (sandbox: Sandbox) =>
  callsTo(sandbox, /approve\/logs/).map(({ body }) => {
    const { logId, regularisationStatus, comment } = (body as { data: Record<string, string> }).data;
    return [logId, regularisationStatus, comment].join(' ').trim();
  });

/**
 * Starts wherever the Team tab can be seen. The button's label ends in a count that changes with
 * every decision, so only its words are matched.
 */
async function openApprovals(page: Page) {
  await tab(page, 'Team').click();
  await button(page, /Regularisation pending/).click();
}

journey.extend({ hasFakedClock: true })('a request is approved with a comment, after a second thought, and whoever asked sees it', async ({ page, sandbox }) => {
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  // The spaces are there on purpose: the field must keep them as typed, while the last call for
  // the list has to carry the bare 'asha'.
  await search(page).fill(' asha ');
  await expect(card(page, 'joseph pinto')).toHaveCount(0);
  await card(page, 'asha rao').click();
  await expect(sheet(page)).toContainText('missed out punch');
  await page.getByLabel('Add Comments').fill('Seen at the gate');
  // Time stands still before the tap. On a slow machine the two seconds for Undo could otherwise
  // be over before the button is pressed.
  await stopTime(page);
  await approve(sheet(page)).click();
  await expect(page.getByText('Request has been approved')).toBeVisible();
  await page.clock.runFor(1000); // of two
  await button(page, 'Undo').click();
  // The second approval has to wait out its own two seconds before it is sent, so the clock must
  // run again.
  await page.clock.resume();
  await expect(page.getByLabel('Add Comments')).toHaveValue('Seen at the gate');
  await approve(sheet(page)).click();
  await expect(sheet(page)).toHaveCount(0);
  // The whole list is compared, so an approval that was sent in spite of Undo would show up as an
  // extra entry.
  await expect.poll(() => decisions(sandbox)).toEqual(['log-asha-2 APPROVED Seen at the gate']);
  await expect(card(page, 'asha rao')).toBeHidden();
  await expect(search(page)).toHaveValue(' asha ');
  expect(callsTo(sandbox, /get-approvals/).at(-1)).toMatchObject({ body: { key: 'asha' } });

  await button(page, 'Back').click();
  // One decision leaves 15 here, and two leave 14 in the next journey: both count down from 16.
  await expect(button(page, 'Regularisation pending 15')).toBeVisible();
  await signOut(page);
  await pick(page, 'Asha Rao');
  await page.getByText('Attendance logs').click();
  await expect(day(page, '10')).toHaveText('10 | Wed09 H');
});

// Leaving the page right after the rejection must not drop either decision. They are sorted before
// they are compared, as the order in which they arrive doesn't matter here.
journey('two decisions within two seconds both arrive, also when the page is left', async ({ page, sandbox }) => {
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  await expect(page.getByText('02/02/2027')).toBeVisible();
  // The first tap removes Joseph's request and the next one moves up under the pointer. That one,
  // log-m3, must still be open for the rejection below, which proves that the second tap decided
  // nothing.
  await approve(page).dblclick(); // the second tap would be on the next request
  await expect(page.getByText('02/02/2027')).toBeHidden();
  await reject(page).click();
  await told(page, 'Request has been rejected');
  await button(page, 'Back').click();
  // Each is sent once its own request has been looked at again.
  await expect.poll(() => decisions(sandbox).sort()).toEqual(['log-joseph-2027-02-02 APPROVED', 'log-m3-2027-02-03 REJECTED']);
  await expect(button(page, 'Regularisation pending 14')).toBeVisible();
});

journey('an approval arrives though the app is loaded anew at once, and one that fails is told wherever he is', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  await approve(page).click();
  await told(page, 'Request has been approved');
  // A reload empties the page's memory, so an approval that waited only there would be lost.
  await page.reload();
  await expect.poll(() => decisions(sandbox)[0]).toBe('log-joseph-2027-02-02 APPROVED');
  await expect(card(page, 'joseph pinto')).toHaveCount(1); // of two

  // Holds the failure back until `refuse` is called. By then the list has been left, so the
  // message has to reach him on another page and name the person concerned.
  const refuse = holdAnswers(sandbox, { path: '*/approve/logs', status: 500, body: {} });
  await approve(page).click();
  await button(page, 'Back').click();
  await refuse();
  await expect(page.getByRole('alertdialog')).toContainText('Member Three');
  await button(page, 'Ok').click();
  forgive(problems, /status of 500|ERR_FAILED/);
});

journey('the list never shows under another filter, and a decision is of the kind of its request', async ({ page, sandbox }) => {
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  // The label names the kind that is shown now; pressing it switches from requests of employees to
  // those of supervisors.
  await button(page, 'change Employee').click();
  await expect(card(page, 'member one')).toBeVisible();
  await approve(page).click();
  // Slow answers give a list left over from the other filter time to be seen. The page opens with
  // employees again, so 'member one' must not appear while it waits.
  sandbox.control.addFault({ path: '*/get-approvals', delay: 1500, times: 3 });
  await button(page, 'Back').click();
  await expect.poll(() => decisions(sandbox)).toHaveLength(1);
  await button(page, /Regularisation pending/).click();
  await expect(button(page, 'change Employee')).toBeVisible();
  await expect(approve(page)).toBeVisible();
  await expect(card(page, 'member one')).toHaveCount(0);
  await approve(page).click();
  // The first approval is sent after its page was left. It must still carry the kind of its own
  // request, not the one the filter has gone back to.
  await expect.poll(() => callsTo(sandbox, /approve\/logs/).map(({ body }) => (body as Record<string, string>).regularisationType)).toEqual([
    'supervisorRegularisation',
    'employeeRegularisation',
  ]);
});

journey('whoever may not approve hands a request on to the next level', async ({ page }) => {
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  await button(page, 'change Employee').click();
  await card(page, 'member one').click();
  await expect(sheet(page)).toContainText('No logs exist');
  await page.getByLabel('Add Comments').fill('New since Monday');
  await approve(sheet(page)).click();
  await told(page, 'Request send for next level approval');
  await expect(sheet(page)).toHaveCount(0);
  await button(page, 'Back').click();
  await signOut(page);

  // The second approver sees who approved first and with which comment. She has two cards for
  // 'member one'; the last is the one handed on, and after her rejection one is left.
  await pick(page, 'Meera Nair');
  await openApprovals(page);
  await button(page, 'change Employee').click();
  await card(page, 'member one').last().click();
  await expect(sheet(page)).toContainText('Approved by: Ravi Menon');
  await expect(sheet(page)).toContainText('New since Monday');
  await reject(sheet(page)).click();
  await told(page, 'Request has been rejected');
  await expect(sheet(page)).toHaveCount(0);
  await expect(card(page, 'member one')).toHaveCount(1);
});

journey('requests are found by vendor and place, and further ones load at the end', async ({ page }) => {
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  await expect(card(page, 'joseph pinto').first()).toBeVisible();
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await card(page, 'joseph pinto').first().hover();
  // Further requests load only near the end, so one turn of the wheel may not be enough. The block
  // repeats until the later date is in view, with half a second for each try.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(page.getByText('10/02/2027')).toBeInViewport({ timeout: 500 });
  }).toPass();

  await button(page, 'Filters').click();
  // Sub-vendors depend on a vendor: the tab opens once one is ticked, and then offers just two
  // entries.
  await expect(tab(page, 'Sub-vendor')).toBeDisabled();
  await page.getByRole('tab', { name: 'Vendor', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Shield Guards' }).click();
  await tab(page, 'Sub-vendor').click();
  await expect(page.getByRole('checkbox')).toHaveCount(2);
  await page.getByRole('checkbox', { name: 'Shield West' }).click();
  await button(page, 'Apply').click();
  await expect(card(page, 'member four')).toHaveCount(2);
  await expect(card(page, 'member six')).toHaveCount(0);

  // Removing the vendor must take its sub-vendor along, or the list would stay narrowed by a
  // choice whose vendor is gone.
  await button(page, 'Close Shield Guards').click();
  await expect(button(page, 'Close Shield West')).toBeHidden();
  await button(page, 'Filters').click();
  await tab(page, 'Location').click();
  await page.getByRole('searchbox', { name: 'Search by Location' }).fill('annexe');
  await page.getByRole('checkbox', { name: '2 (North Annexe)' }).click();
  await button(page, 'Apply').click();
  await expect(card(page, 'priya shah')).toHaveCount(2);
  await expect(card(page, 'joseph pinto')).toHaveCount(0);
});

journey('a decision that fails brings its request back, and a list that fails is asked for again', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  const refuse = holdAnswers(sandbox, { path: '*/approve/logs', status: 500, body: {} });
  await approve(page).click();
  // The request leaves the list before the service has answered, and comes back only when the
  // refusal arrives.
  await expect(card(page, 'joseph pinto')).toHaveCount(1); // of two
  await refuse();
  await told(page, 'Something went wrong, please try later');
  await expect(card(page, 'joseph pinto')).toHaveCount(2);
  // The same words are waited for again at the end, so this message has to be gone or it could
  // pass for the later one.
  await expect(page.getByText('Something went wrong, please try later')).toBeHidden();

  const answer = holdAnswers(sandbox, { path: '*/get-approvals' });
  // Listening starts before the typing, as the call could otherwise go out unnoticed. Waiting for
  // it makes sure that the held answer is the one for 'karan' and not for 'tara'.
  const asked = page.waitForRequest((call) => /get-approvals/.test(call.url()) && /karan/.test(call.postData()!));
  await search(page).fill('karan');
  await asked;
  await search(page).fill('tara'); // its answer comes first
  await expect(card(page, 'tara iyer')).toBeVisible();
  // The older answer arrives last and must not replace the list of the newer search.
  await answer();
  await expect(card(page, 'karan gill')).toBeHidden();

  sandbox.control.addFault({ path: '*/get-approvals', status: 500, body: {} });
  await search(page).fill('');
  await button(page, 'Try again').click();
  await expect(card(page, 'joseph pinto').first()).toBeVisible();

  await goOffline(page);
  await approve(page).click();
  await told(page, 'Something went wrong, please try later');
  await page.context().setOffline(false);
  forgive(problems, new RegExp(`status of 500|${unanswered.source}`));
});

journey('an organisation without requests of employees shows those of supervisors', async ({ page, sandbox }) => {
  // Set before signing in, so that the app finds the setting when it first asks.
  sandbox.control.setOrgConfig({ isEmpRegularisationEnabled: false });
  await signIn(page, 'Ravi Menon');
  await goTo(page, '/team/Team');
  await page.getByText('Approve attendance changes').click();
  await expect(card(page, 'member two')).toBeVisible();
  await expect(button(page, 'change Supervisor')).toBeVisible();
  await page.reload();
  await expect(card(page, 'member two')).toBeVisible();
  // Looks at every call so far, from the first visit and from the reload: requests of employees
  // must not be asked for even while the settings are still on their way.
  expect(callsTo(sandbox, /get-approvals/).map(({ body }) => (body as { regularisationType: string }).regularisationType)).not.toContain('employeeRegularisation');
});

journey('of 2,000 requests only those around the screen are drawn', async ({ page, sandbox }) => {
  const requests = Array.from({ length: 2000 }, (_, index) => ({ _id: `log-${index}`, nameInLowerCase: `person ${index}`, action: 'CREATE' }));
  // The fault serves as a plain answer with status 200. Its total equals the number of requests it
  // holds, so one answer is the whole list.
  sandbox.control.addFault({ path: '*/get-approvals', status: 200, body: { totalCount: 2000, logs: { '2027-02-01': requests } }, times: 'always' });
  await signIn(page, 'Ravi Menon');
  await openApprovals(page);
  await card(page, 'person 0').hover();
  const drawn = page.getByRole('button', { name: /^person/ });
  for (let turn = 0; turn < 5; turn++) {
    await page.mouse.wheel(0, 5000);
    // `count` doesn't wait, and a list that is blank for a moment after a jump would pass with 0.
    // At least one row has to be there first.
    await expect(drawn.first()).toBeAttached();
    expect(await drawn.count()).toBeLessThanOrEqual(100);
  }
  // Shows that the list did scroll; otherwise the limit of 100 would prove little.
  await expect(card(page, 'person 0')).not.toBeInViewport();
});
