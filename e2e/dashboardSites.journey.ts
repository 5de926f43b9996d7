/*
 * Plays the choice of a site and a shift: a site out of reach, a list in pages with a search,
 * sites with and without shifts, a day off, and an organisation without role capture. The journeys
 * change the choice through the list of sites and then look at whether a start is offered. Where a
 * shift is started, they also check what was sent, because the request must carry the site that
 * was picked and leave out a shift or role that doesn't apply. Settings of the sandbox are made
 * before the sign-in, so that the first load already has them.
 */
import { comeBack, journey, markings, showFace } from './attendance';
import { openDashboard, pickSite } from './dashboard';
import { button, callsTo, expect, signIn, tab } from './journey';
import { told } from './waiting';

const gate = { latitude: 12.97, longitude: 77.59 };
/**
 * Keeps the longitude of the gate and lies 0.02 degrees further south, a little over 2 km away:
 * far enough to be out of reach from there.
 */
const depot = { ...gate, latitude: 12.95 };
/**
 * Names are matched in part unless `exact` is set: 'Far Site 7' would also find a 'Far Site 70'.
 */
const site = (name: string) => ({ name, exact: true });

journey('whoever picks a site out of reach is led there, and can start on arrival', async ({ page, context, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await button(page, 'North Gate').click();
  await button(page, 'View other sites').click();
  await page.getByRole('radio', site('South Depot')).click();
  await button(page, 'Continue').click();
  await expect(page.getByText(/^You’re not near to South Depot/)).toBeVisible();
  await expect(button(page, 'Navigate to site')).toBeEnabled();
  // The phone hasn't moved, so asking again must not change the verdict. Only the new position
  // below does.
  await button(page, 'Refresh location').click();
  await expect(page.getByText(/^You’re not near to South Depot/)).toBeVisible();
  await context.setGeolocation(depot);
  await comeBack(page);
  await expect(page.getByText('You’ve reached the site')).toBeVisible();
  await button(page, 'Continue').click();
  await showFace(page, 'Start Shift');
  await told(page, 'Logged in successfully!');
  // A list is matched with its length, so this also proves that there was one marking and no more.
  expect(sandbox.control.received().markings).toMatchObject([{ siteId: 'site-south', reply: { type: 'LOG_IN' } }]);
});

journey('sites are found page by page and by name, and the choice stays', async ({ page, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await button(page, 'North Gate').click();
  await button(page, 'View other sites').click();
  await button(page, 'View more').click();
  await expect(page.getByRole('radio', site('Far Site 7'))).toBeVisible();
  // With the last page loaded there is nothing more to ask for, and the button has to go.
  await expect(button(page, 'View more')).toHaveCount(0);

  const search = page.getByRole('searchbox', { name: 'Search site' });
  await search.fill('annexe');
  await expect(page.getByRole('radio')).toHaveText(['North Annexe']);
  await page.getByRole('radio').click();
  await button(page, 'Continue').click();
  await button(page, 'North Annexe').click();
  // The list opens as it was left, search included. The refresh below empties the search, but the
  // choice has to survive both.
  await expect(search).toHaveValue('annexe');
  await expect(page.getByRole('radio', { checked: true })).toHaveText('North Annexe');
  await button(page, 'Refresh site list').click();
  await expect(search).toHaveValue('');
  await expect(page.getByRole('radio', { checked: true })).toHaveText('North Annexe');
});

journey('a site without shifts is taken as it is, and one that suggests several asks for a choice', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  sandbox.control.setMoreSites(2);
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await pickSite(page, 'North Gate', 'Loading Bay');
  await expect(page.getByText('Shift selection required')).toBeVisible();
  // Several shifts are suggested here, and none may be taken silently: the start stays shut until
  // one is chosen.
  await expect(button(page, 'Start Shift')).toBeDisabled();
  await button(page, 'Select Shift').click();
  await expect(tab(page, /For/)).toHaveCount(0); // she may not mark others
  await page.getByRole('searchbox').fill('early');
  await expect(page.getByRole('radio')).toHaveText([/^Early shift/]);
  await page.getByRole('radio').click();
  await button(page, 'Continue').click();
  await expect(button(page, 'Start Shift')).toBeEnabled();

  // Goes on from a site with a chosen shift to one without any. The early shift chosen before must
  // not travel along.
  await pickSite(page, 'Loading Bay', 'Store Room');
  await showFace(page, 'Start Shift');
  await expect(button(page, 'End Shift')).toBeVisible();
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
  // If no such request was found, the value would be undefined, and `toHaveProperty` throws on
  // that even after `not`. A missing call can't pass for one without a shift.
  expect(sandbox.control.requests().find(({ path }) => path.startsWith('/tavrel/mark-attendance?'))?.body).not.toHaveProperty('shiftId');
});

journey('on a day off there is nothing to start, but at another site there is', async ({ page, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Member Four');
  await openDashboard(page);
  await expect(page.getByText('Hurray! Its a weekoff, Enjoy your best time.')).toBeVisible();
  await expect(page.getByText('Week off')).toBeVisible();
  await expect(button(page, 'Start Shift')).toHaveCount(0);
  // The day off belongs to the rostered site. Another site offers a start again.
  await pickSite(page, 'North Gate', 'North Annexe');
  await expect(button(page, 'Start Shift')).toBeEnabled();
});

journey('without role capture no role is asked for or sent, and the clock stands at nothing', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  sandbox.control.setOrgConfig({ isRoleUpdateEnabled: false });
  await signIn(page, 'Asha Rao');
  await openDashboard(page);
  await expect(page.getByRole('timer')).toHaveText('00:00:00');
  await expect(button(page, /Guard/)).toHaveCount(0);
  await showFace(page, 'Start Shift');
  await told(page, 'Logged in successfully!');
  // Looks for the key and not its value, so a role sent as null would be noticed too. The single
  // `false` also says that there was exactly one call.
  expect(callsTo(sandbox, /mark-attendance\?/).map(({ body }) => 'roleSiteMapId' in (body as object))).toEqual([false]);
});
