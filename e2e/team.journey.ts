/*
 * Plays what supervisors and managers do on the Team tab: going from sites to shifts and people,
 * searching, filtering, scrolling long lists and coming back. Most journeys prepare the sandbox or
 * the page, enter through openTeam and then check the screen or the calls that the sandbox has
 * noted. Several hold answers back or stop the clock, to force an order of events that would
 * otherwise depend on luck. Where a count of zero is expected, something else is often awaited
 * first, since an unfinished page would pass as well.
 */
import type { Locator, Page } from '@playwright/test';
import { journey } from './attendance';
import { button, callsTo, expect, forgive, goOffline, holdAnswers, signIn, tab, unanswered } from './journey';
import { drawn, settled, stopTime } from './waiting';
import { showWholeTeam } from './wholeTeam';

/**
 * What should affect the first load has to be set up before this call: permissions, init scripts,
 * added members or missing rights.
 */
const openTeam = async (page: Page, name = 'Ravi Menon') => {
  await signIn(page, name);
  await tab(page, 'Team').click();
};
const back = (page: Page) => button(page, 'Back').click();
/** Among what a search has found. */
const found = (page: Page, name: RegExp) => page.getByRole('dialog').getByRole('button', { name });
const scrollDown = async (page: Page) => {
  // The wheel turns whatever lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 5000);
};
/**
 * Scrolls again and again until the member is on screen, as rows further down may not be there
 * yet. The short timeout makes a miss lead quickly to the next turn. It never scrolls up, so a
 * member above the starting place isn't found.
 */
const scrollTo = (page: Page, member: Locator) =>
  expect(async () => {
    await scrollDown(page);
    await expect(member).toBeInViewport({ timeout: 500 });
  }).toPass();

/** A Wednesday without a holiday around it: people worked on it and on the day before. */
const midweek = journey.extend({ now: new Date('2027-02-10T11:00:00+05:30') });

midweek('a supervisor goes from a site to its shift, another day and the people behind a figure', async ({ page }) => {
  await openTeam(page);
  await expect(page.getByRole('heading', { name: "Ravi's Team" })).toBeVisible();
  await button(page, /^North Annexe/i).click();
  await button(page, 'Active Workers 1').click();
  await expect(tab(page, 'Active workers 1')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /^Priya Shah Cleaner E105/i)).toBeVisible();
  // Two steps back: from the people to the site, and from there to the home of the team.
  await back(page);
  await back(page);

  await button(page, /^North Gate/i).click();
  await button(page, /^Day shift/i).click();
  await expect(page.getByText('9:00 AM to 6:00 PM')).toBeVisible();
  // The days run backwards from today, so the second button is yesterday.
  const yesterday = button(page, /^\d\d \w{3}$/).nth(1);
  await yesterday.click();
  await expect(page.getByText('Shift Ended')).toBeVisible();
  await button(page, /^Total Present \d/).click();
  await expect(page.getByText('Day shift < North Gate')).toBeVisible();
  // The same person is missing under Absent and listed under Present, which shows that the tabs
  // really divide the people of that day.
  await tab(page, /^Absent/).click();
  await expect(button(page, /^Asha Rao/i)).toHaveCount(0);
  await tab(page, /^Present/).click();
  await button(page, /^Asha Rao/i).click();
  await expect(tab(page, /^Present/)).toBeHidden();
});

journey('the pages of a site and its shift that stay open over midnight go on to the new day', async ({ page, sandbox, time }) => {
  // Five minutes before midnight. The 15 minutes that pass below end at 00:10 on the next day,
  // with both pages still open.
  await time.startAt('23:55');
  await openTeam(page);
  await button(page, /^North Gate/i).click();
  await button(page, /^Night shift/i).click();
  await expect(page.getByText('10:00 PM to 6:00 AM')).toBeVisible();
  // The site's page lies behind that of the shift and may have a selected day of its own, so just
  // the visible one counts.
  const selected = page.locator('button[aria-selected=true]:visible');
  await expect(selected).toHaveText('10 Feb');
  await time.pass({ minutes: 15 });
  await expect(selected).toHaveText('11 Feb');
  // The page behind must have moved on too, though it was not in front at midnight.
  await back(page);
  await expect(selected).toHaveText('11 Feb');
  await expect(button(page, '10 Feb')).toBeVisible();
  // Looks at the latest call, since the earlier ones rightly asked for the old day.
  await expect.poll(() => callsTo(sandbox, /metrics\?date/).at(-1)!.path).toContain('2027-02-11');
});

journey('a supervisor reads on, searches and filters the team', async ({ page, sandbox }) => {
  await openTeam(page);
  await button(page, 'See all 13').click();
  await expect(page.getByText('13 Reportees')).toBeVisible();
  await expect(button(page, /^Tara Iyer .*2 Reportees/i)).toBeVisible();
  await scrollTo(page, button(page, /^Member Eight/i));
  await page.mouse.wheel(0, -5000);

  await button(page, 'Search employee name').click();
  await page.keyboard.type('member t');
  await expect(found(page, /^Member Three/i)).toBeVisible();
  // An ampersand would end the key in the address if it weren't encoded. The call below must carry
  // 'member t&' as member%20t%26, followed by the next parameter.
  await page.keyboard.type('&');
  await expect(page.getByText('No results found!')).toBeVisible();
  expect(callsTo(sandbox, /employee\/search.*key=member%20t%26&/)).not.toHaveLength(0);
  // The team's page has a Back as well; the last one belongs to the search.
  await button(page, 'Back').last().click();

  await button(page, 'Filter').click();
  await tab(page, 'Roles').click();
  await page.getByRole('checkbox', { name: 'Cleaner' }).click();
  await button(page, 'Apply').click();
  // Waiting for somebody who fits makes sure that the filtered list has come before the next line
  // looks for somebody who doesn't.
  await expect(button(page, /^Neha Das/i)).toBeVisible();
  await expect(button(page, /^Asha Rao/i)).toHaveCount(0);
  // A role alone keeps to the sites that the supervisor may see.
  expect(callsTo(sandbox, /employees\?.*function=role-cleaner&location=site-/)).not.toHaveLength(0);
  await button(page, 'Close Roles (1)').click();
  await expect(page.getByText('13 Reportees')).toBeVisible();
});

journey('with many sites and roles the filter searches them on the server', async ({ page, sandbox }) => {
  // Thirty more are enough to pass the limit of 20, beyond which the filter asks for a search.
  sandbox.control.setMoreTags(30);
  await openTeam(page);
  await button(page, 'See all 13').click();
  await button(page, 'Filter').click();
  await expect(page.getByText(/more than 20 sites/)).toBeVisible();
  await page.getByRole('searchbox').fill('more site 7');
  await page.getByRole('checkbox', { name: 'More site 7' }).click();
  // With the search emptied, the ticked site has to stay in sight and ticked, or the choice could
  // no longer be undone here.
  await page.getByRole('searchbox').fill('');
  await expect(page.getByRole('checkbox', { name: 'More site 7' })).toBeChecked();
  await expect(page.getByText(/more than 20 sites/)).toHaveCount(0);
});

journey('a manager finds all eleven sites', async ({ page }) => {
  await openTeam(page, 'Meera Nair');
  // The members have a 'See all' too, and the one for the sites comes last.
  await button(page, 'See all').last().click();
  await expect(page.getByRole('heading', { name: 'All 11 Sites' })).toBeVisible();
  await scrollDown(page);
  await expect(button(page, /^Far Site 7/i)).toBeVisible();
  await button(page, 'Search site name').click();
  await page.keyboard.type('office');
  await found(page, /^Head Office/i).click();
  await expect(page.getByRole('heading', { name: 'Head Office' })).toBeVisible();
  // Leads back to the list of sites, not to the search through which the site was found.
  await back(page);
  await expect(page.getByRole('heading', { name: 'All 11 Sites' })).toBeVisible();
});

midweek('a late answer fills no list but its own', async ({ page, sandbox }) => {
  await openTeam(page);
  await button(page, /^North Gate/i).click();
  const [today, yesterday] = [0, 1].map((place) => button(page, /^\d\d \w{3}$/).nth(place));
  await expect(page.getByText('Active Workers')).toBeVisible();
  // The figure read next is compared later, so it must be the final one and not one that is still
  // loading.
  await settled(page);
  const shown = await button(page, /^No Show/).textContent();
  // Set before the click, so that it catches yesterday's figures. They arrive after today has been
  // chosen again and must not replace today's.
  const answerStats = holdAnswers(sandbox, { path: '*/logs/stats' });
  await yesterday.click();
  await today.click();
  await expect(page.getByText('Active Workers')).toBeVisible();
  await answerStats();
  await expect(button(page, /^No Show/)).toHaveText(shown!);

  await yesterday.click();
  // The same trick with two tabs: the people present arrive while Absent is chosen. One of them
  // must not turn up there.
  const answerPresent = holdAnswers(sandbox, { path: '*/metrics/employee-list' });
  await button(page, /^Total Present/).click();
  await tab(page, /^Absent/).click();
  await answerPresent();
  await expect(button(page, /^Asha Rao/i)).toHaveCount(0);
  await back(page);
  await back(page);

  await button(page, 'See all 13').click();
  await button(page, 'Filter').click();
  await page.getByRole('checkbox', { name: 'North Gate' }).click();
  // Here the answers to the filtered question come after the filter has been taken off, and must
  // not shrink the whole list again.
  const answerEmployees = holdAnswers(sandbox, { path: '*/employees', times: 2 });
  await button(page, 'Apply').click();
  await button(page, 'Close Sites (1)').click();
  await expect(page.getByText('13 Reportees')).toBeVisible();
  await answerEmployees();
  await expect(button(page, /^Neha Das/i)).toBeVisible();
});

journey.extend({ hasFakedClock: true })('a search that was cleared or closed stays so', async ({ page, sandbox }) => {
  await openTeam(page);
  await button(page, 'See all 13').click();
  await button(page, 'Search employee name').click();
  const answer = holdAnswers(sandbox, { path: '*/employee/search', times: 2 });
  // Waiting for the request makes sure that the search is under way when it is cleared; otherwise
  // there might be no answer to come late.
  const asked = page.waitForRequest(/employee\/search/);
  await page.keyboard.type('asha');
  await asked;
  await button(page, 'Clear All').click();
  await answer();
  await expect(found(page, /^Asha Rao/i)).toHaveCount(0);
  // With the clock standing still, the sheet is closed before any delay between typing and asking
  // can run out.
  await stopTime(page);
  await page.keyboard.type('neha');
  await button(page, 'Back').last().click();
  // Gives such a delay a full second to run out. A search that outlived its sheet would now show
  // among the calls.
  await page.clock.runFor(1000);
  expect(callsTo(sandbox, /employee\/search.*neha/)).toHaveLength(0);
});

journey('without a position the sites say why, and the rest is there', async ({ page, context }) => {
  // Taken away before the app opens, so that its first question for the position is refused.
  await context.clearPermissions();
  await openTeam(page);
  await expect(page.getByText('Location access is denied')).toBeVisible();
  await expect(page.getByText(/Allow this app to use it/)).toBeVisible();
  await expect(button(page, 'See all 13')).toBeVisible();
  // A refused position must not look like having no sites.
  await expect(page.getByText('No sites assigned')).toHaveCount(0);
  await context.grantPermissions(['geolocation']);
  await button(page, 'Try again').click();
  await expect(button(page, /^North Gate/i)).toBeVisible();
});

journey('the members show while the phone still looks for its position', async ({ page }) => {
  // Neither success nor failure is ever reported, so the search for a position stays open. The
  // script runs again on the reload below.
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = () => undefined;
  });
  await openTeam(page);
  await button(page, 'See all 13').click();
  await expect(button(page, /^Asha Rao/i)).toBeVisible();
  await page.reload();
  await expect(button(page, /^Asha Rao/i)).toBeVisible();
});

journey('a position that is found late takes nobody back to the top of the list', async ({ page, sandbox }) => {
  sandbox.control.addMembers(40);
  // Holds the real lookup back until the page gets a 'found' event, so the journey decides when
  // the position arrives. The bind is needed because the browser's function works only on its own
  // geolocation object.
  await page.addInitScript(() => {
    const find = navigator.geolocation.getCurrentPosition.bind(navigator.geolocation);
    navigator.geolocation.getCurrentPosition = (...callbacks) => addEventListener('found', () => find(...callbacks));
  });
  await openTeam(page);
  await button(page, 'See all 53').click();
  const member = button(page, /^member x35 /i);
  await scrollTo(page, member);
  await page.evaluate(() => dispatchEvent(new Event('found')));
  // This call shows that the position has arrived and is in use. Checking the list sooner would
  // prove nothing.
  await expect.poll(() => callsTo(sandbox, /employee-site-list.*pageNumber/).length).toBeGreaterThan(0);
  await drawn(page);
  await expect(member).toBeInViewport();
});

journey('coming back from a member, the list is where it was, with the member as they are now', async ({ page, sandbox }) => {
  sandbox.control.addMembers(40);
  await openTeam(page);
  await button(page, 'See all 53').click();
  const member = button(page, /^member x35 /i);
  await scrollTo(page, member);
  // Left unawaited on purpose: it resolves at the press itself. Measuring earlier could be wrong,
  // as the click may first scroll the row into view. toJSON makes a plain object that can leave
  // the page.
  const place = member.evaluate((row) => new Promise((resolve) => (row.onpointerdown = () => resolve(row.getBoundingClientRect().toJSON()))));
  await member.click();
  await expect(page.getByText('Attendance summary')).toBeVisible();
  // Counted while the member's page is open, so that calls made on the way there don't matter.
  const before = callsTo(sandbox, /employees\?.*pageNumber/).length;
  await back(page);
  await expect(member).toBeInViewport();
  // Exactly one more call: coming back refreshes one page of the list and doesn't load all of it
  // again.
  await expect.poll(() => callsTo(sandbox, /employees\?.*pageNumber/).length).toBe(before + 1);
  await drawn(page);
  // Compares the whole rectangle, so a shift by a single pixel fails.
  expect(await member.evaluate((row) => row.getBoundingClientRect().toJSON())).toEqual(await place);
});

journey('the home of the team, opened without a network, is whole once it is back', async ({ page, problems }) => {
  await signIn(page, 'Ravi Menon');
  await goOffline(page);
  await tab(page, 'Team').click();
  // Several parts of the page may say so, hence the first.
  await expect(page.getByText('No internet connection').first()).toBeVisible();
  await page.context().setOffline(false);
  // Nothing is pressed to get here: the parts load by themselves when the network returns.
  await expect(button(page, /^Leave Approval pending 4/)).toBeVisible();
  await expect(button(page, /^Optional Holiday 1/)).toBeVisible();
  await expect(page.getByText('No internet connection')).toHaveCount(0);
  forgive(problems, unanswered);
});

journey('what could not be loaded is not called empty, and comes with a retry', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/emp/*/employees', status: 503, times: 'always' });
  await openTeam(page);
  await expect(page.getByText('Our server is feeling a little down.')).toBeVisible();
  // The failure is confined to the members; the other tiles must still come up.
  await button(page, /^Face Registration|^Leave Approval/).first().waitFor();
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await button(page, 'See all 13').click();
  await expect(button(page, /^Asha Rao/i)).toBeVisible();

  await goOffline(page);
  await button(page, 'Filter').click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await button(page, 'Cancel').click();
  // The home now shows both the message and the number of members it had loaded before.
  await back(page);
  await expect(page.getByText('No internet connection').first()).toBeVisible();
  await expect(button(page, 'See all 13')).toBeVisible();
  forgive(problems, unanswered);
  forgive(problems, /503/);
});

journey('each missing right takes away what it is for', async ({ page, sandbox }) => {
  sandbox.control.setMissingRights(['MY_TEAM_EMPLOYEES_PROFILE:VIEW', 'LEAVE_APPROVAL:L1MOBILE', 'EMP_PROFILE:GET_RESIGNATIONS_LIST']);
  sandbox.control.setOrgConfig({ isHierarchicalViewEnabled: false });
  await openTeam(page);
  // These two remain without the rights taken away. Seeing them first means that the tiles have
  // been drawn, so the counts of zero below tell something.
  await expect(button(page, /^Regularisation pending/)).toBeVisible();
  await expect(button(page, /^Optional Holiday/)).toBeVisible();
  for (const name of [/^See all/, /^Leave Approval/, /^Separation/, /^Face Registration/]) await expect(button(page, name)).toHaveCount(0);
  // Hiding the buttons isn't enough: the data behind them must not be asked for either.
  expect(callsTo(sandbox, /\/employees|resignations/)).toHaveLength(0);
});

journey('a page that was reloaded leads back to where it can be opened', async ({ page }) => {
  await openTeam(page);
  await button(page, 'See all 13').click();
  await expect(page.getByText('13 Reportees')).toBeVisible();
  await page.reload();
  await expect(page.getByText('13 Reportees')).toBeVisible();
  await expect(button(page, /^Asha Rao/i)).toBeVisible();
  await expect(button(page, /^Tara Iyer .*2 Reportees/i)).toBeVisible();

  // After the reload Back has to lead to the home of the team, where the next button is.
  await back(page);
  await button(page, /^Face Registration 3/).click();
  await expect(button(page, /^Neha Das/i)).toBeVisible();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Face registration' })).toBeVisible();
  await expect(button(page, /^Neha Das/i)).toBeVisible();
  // The reloaded list is still the narrow one of face registration and not the whole team.
  await expect(button(page, /^Asha Rao/i)).toHaveCount(0);
});

journey('of a team of two thousand only those around the screen are drawn', async ({ page, sandbox }) => {
  sandbox.control.addMembers(2000);
  // Comes before the app is opened. The 2000 added members and the usual 13 make up the 2013
  // below.
  await showWholeTeam(page);
  await openTeam(page);
  await button(page, 'See all 2013').click();
  await expect(button(page, /^asha rao/i)).toBeVisible();
  // Rows are known by the employee number in their name. Inside this journey the name hides the
  // imported drawn.
  const drawn = page.getByRole('button', { name: /E\d+/ });
  for (let turn = 0; turn < 5; turn++) {
    await scrollDown(page);
    // count doesn't wait, and an empty list would pass the limit of 100, so at least one row has
    // to be there first.
    await expect(drawn.first()).toBeAttached();
    expect(await drawn.count()).toBeLessThanOrEqual(100);
  }
  // Shows that the list did move; otherwise the limit would have been checked five times on the
  // same rows.
  await expect(button(page, /^asha rao/i)).not.toBeInViewport();
});
