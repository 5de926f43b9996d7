/*
 * Checks in a real browser how people move through the app: which tabs they get, how the browser's
 * history keys and odd addresses behave, and whether small buttons are easy to hit. Most journeys
 * sign in first and then compare the address or the page with what is expected. The last group is
 * made from the app's own list of routes, so a new route is covered without a change here.
 */
import type { Page } from '@playwright/test';
import { stackRoutes } from '../src/shell/navigation/routes';
import { button, expect, forgive, journey, signIn, tab } from './journey';

const tabsOf = {
  'Asha Rao': ['Home', 'Notifications', 'Profile'],
  'Imran Sheikh': ['Home', 'Feeds', 'Notifications', 'Profile'],
  'Ravi Menon': ['Home', 'Team', 'Notifications', 'Profile'],
  'Meera Nair': ['Home', 'Team', 'Notifications', 'Profile'],
};

for (const [name, tabs] of Object.entries(tabsOf))
  journey(`${name} has the tabs ${tabs.join(', ')}`, async ({ page }) => {
    await signIn(page, name);
    for (const label of tabs) {
      await tab(page, label).click();
      await expect(tab(page, label)).toHaveAttribute('aria-selected', 'true');
    }
    // The loop above finds the expected tabs, and the count makes sure there are no others.
    await expect(page.getByRole('tab')).toHaveCount(tabs.length);
  });

journey('without the attendance product there is no team', async ({ page, sandbox, problems }) => {
  // Comes before the sign-in, so the app never sees the product switched on.
  sandbox.control.setAttendanceOff(true);
  await signIn(page, 'Ravi Menon');
  await expect(tab(page, 'Team')).toHaveCount(0);
  // The sandbox's refusals with status 426 are expected here and mustn't fail the journey.
  forgive(problems, /status of 426/);
});

journey("the browser's back and forward keys work like the phone's, also after a reload", async ({ page }) => {
  await signIn(page, 'Ravi Menon');
  await page.getByText('Attendance logs').click();
  await expect(page).toHaveURL(/home\/Logs$/);
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Attendance logs' })).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/home\/Home$/);
  await page.goForward();
  await expect(page.getByRole('heading', { name: 'Attendance logs' })).toBeVisible();
  // The app's own key leads back to Home, so the browser's step back from Profile has to end there
  // too.
  await button(page, 'Back').click();
  await tab(page, 'Profile').click();
  await page.goBack();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});

journey('an address with slashes too many opens the app all the same', async ({ page, sandbox }) => {
  await signIn(page, 'Asha Rao');
  // Read as a link, two leading slashes would make `x` or `home` the name of a host.
  for (const address of ['//x?y=1', '//home/Logs']) {
    await page.goto(sandbox.url + address);
    await expect(tab(page, 'Home')).toBeVisible();
  }
  // The word character before the slash proves that just one slash is left: `//home/Logs` after
  // the host would not match.
  await expect(page).toHaveURL(/\w\/home\/Logs$/);
});

/** Whether a finger that lands up to 21 points above or below the middle still hits the button. */
const isEasyToHit = (page: Page, name: string) =>
  button(page, name)
    .first()
    .evaluate((control) => {
      const { left, top, width, height } = control.getBoundingClientRect();
      // A button 24 points high ends 12 from its middle, so these points lie 9 outside it. They
      // count only if the element found there is the button or lies within it. Outside the window
      // nothing is found, which counts as a miss.
      return [-21, 21].every((off) =>
        control.contains(document.elementFromPoint(left + width / 2, top + height / 2 + off)),
      );
    });

journey('small buttons take a press beside them', async ({ page }) => {
  await signIn(page, 'Asha Rao');
  await expect(button(page, 'Help & Support').first()).toBeVisible();
  // Asked repeatedly, since the layout may still be moving when the button first appears.
  await expect.poll(() => isEasyToHit(page, 'Help & Support')).toBe(true);
  await page.getByText('Attendance logs').click();
  await expect(button(page, 'Back')).toBeVisible();
  await expect.poll(() => isEasyToHit(page, 'Back')).toBe(true);
});

const folders = { AppStack: 'home', TeamStack: 'team', ProfileStack: 'profile', HelpAndSupportStack: 'home/help' } as const;

/** As the browser's own keys do, without loading the app again. */
const openAddress = (page: Page, path: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', address);
    // `pushState` changes the address without telling the page, so the event that a router listens
    // for is sent by hand.
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);

for (const [stack, folder] of Object.entries(folders))
  journey(`every screen under /${folder} opens from its address`, async ({ page }) => {
    // Everything of a person's own is there for Asha, a team only for Ravi.
    await signIn(page, stack === 'AppStack' ? 'Asha Rao' : 'Ravi Menon');
    for (const route of stackRoutes[stack as keyof typeof folders]) {
      // This entry is a stack of its own inside another, and its screens have their own journey
      // under `home/help`.
      if (route === 'HelpAndSupportStack') continue;
      await openAddress(page, `/${folder}/${route}`);
      // A screen that breaks is told of in the console.
      await expect(page.getByRole('progressbar', { name: 'loading...' })).toHaveCount(0); // a list's next page has no name
      // One letter or digit is enough: the check is against an empty page, not for certain
      // content.
      await expect(page.locator('#root')).toContainText(/\w/);
    }
  });
