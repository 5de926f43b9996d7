/*
 * Browser journeys against sandbox services that take a request and never reply. The first group
 * opens pages by address, tab by tab, expects a retry button instead of a spinner, then lets the
 * services answer and expects the page to load. The other two hold back single services during
 * sign-in and during token renewal. All of them use hurry to shorten the app's long timeouts, and
 * clearFaults has to run before the step that is meant to succeed.
 */
import { routes, stackRoutes, type RouteName } from '../src/shell/navigation/routes';
import { button, expect, forgive, journey, pick, signIn, tab } from './journey';
import { calm, hurry, silence } from './silence';
import { settled } from './waiting';

/** They ask for nothing, or show what there is without the answer. */
const contentWithout: readonly RouteName[] = [
  'Home', 'Selfie', 'DateSelection', 'ProductInWebview', 'Setting', 'OfflineDBScreen', 'LogsRejectedPage', 'Profile', 'HelpAndSupport', 'ApiFailure',
];

const opensByAddress = (name: string): name is RouteName => name in routes && !('reopensAs' in routes[name as RouteName]);
/**
 * Filled while tabs is built, from top to bottom, so a page that several stacks share is tested
 * under the first of them only. Set.add returns the set, which is truthy, so the add in pagesOf
 * also lets the name through.
 */
const shownFirst = new Set<string>();

/** Each page once, though several tabs have it. */
const pagesOf = (stack: readonly string[]) =>
  stack.filter(opensByAddress).filter((name) => !contentWithout.includes(name) && !shownFirst.has(name) && shownFirst.add(name));

const tabs = {
  home: pagesOf(stackRoutes.AppStack),
  'home/help': pagesOf(stackRoutes.HelpAndSupportStack),
  team: pagesOf(stackRoutes.TeamStack),
  profile: pagesOf(stackRoutes.ProfileStack),
};

for (const [address, pages] of Object.entries(tabs))
  journey(`services that never answer keep nobody waiting under ${address}: each page says so, and loads at the next try`, async ({ page, sandbox, problems }) => {
    // Five pages, for instance, get 180 + 5 × 20 = 280 seconds.
    journey.setTimeout(180_000 + pages.length * 20_000);
    await signIn(page, 'Ravi Menon');
    await hurry(page);
    // A page may show the shift that another one has loaded.
    await page.addInitScript(() => localStorage.removeItem('app:loginTime'));
    for (const name of pages) {
      // The previous round ended with clearFaults, so the faults are set anew, before the page
      // sends its first request.
      silence(sandbox);
      await page.goto(`/${address}/${name}`);
      const again = button(page, 'Try again').filter({ visible: true });
      await expect(again.first(), name).toBeVisible();
      await expect(page.getByRole('progressbar'), name).toHaveCount(0);
      // Without this a shortened timeout could cut off the retry. It lasts for the open document
      // only: the next goto loads a new one, where the init script hurries again.
      await calm(page);
      sandbox.control.clearFaults();
      await expect(async () => {
        if (await again.count()) await again.first().click();
        await expect(again, name).toHaveCount(0, { timeout: 2000 });
      }).toPass();
    }
    forgive(problems, /status of 404/); // a year without a declaration
  });

journey('a sign-in that gets no answer ends, and can be tried again; without the customisation it goes on', async ({ page, sandbox }) => {
  await hurry(page);
  const silent = (path: string) => sandbox.control.addFault({ path, lose: 'request', isSilent: true, times: 'always' });
  silent('/auth/token');
  await page.goto('/');
  await pick(page, 'Asha Rao');
  // The click waits for the button, so it also proves that the silent sign-in has ended.
  await button(page, 'login again').click();
  sandbox.control.clearFaults();

  silent('/auth/user/info');
  await pick(page, 'Asha Rao');
  await expect(button(page, 'try again')).toBeVisible();
  sandbox.control.clearFaults();
  silent('/files/*');
  await button(page, 'try again').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

journey('a renewal that gets no answer holds up neither a page nor the way out', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await settled(page);
  await hurry(page);
  sandbox.control.expireTokens();
  sandbox.control.addFault({ path: '/auth/token', lose: 'request', isSilent: true, times: 'always' });
  await button(page, 'Salary').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await tab(page, 'Profile').click();
  await button(page, 'Logout').click();
  await expect(button(page, 'Logout')).toBeEnabled();
  await calm(page);
  sandbox.control.clearFaults();
  await button(page, 'Logout').click();
  await pick(page, 'Ravi Menon');
  await expect(tab(page, 'Team')).toBeVisible();
  forgive(problems, /status of 401/);
});
