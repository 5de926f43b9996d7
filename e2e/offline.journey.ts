/*
 * Checks what the app can do when the network, one service or part of its own code is missing. The
 * journeys cut something off through the browser context, the sandbox's faults or an aborted
 * route, look at the page, then mostly restore it and expect recovery. Failures caused on purpose
 * are forgiven at the end through the problems fixture.
 */
import { button, callsTo, expect, forgive, goOffline, journey, pick, signIn, signInPage, tab, unanswered } from './journey';

journey.use({ keepsItself: true });

journey('without a network nobody new gets in; with it sign-in begins by itself', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/probe', lose: 'request', times: 'always' });
  await page.goto('/');
  await expect(page.getByText('Please check your internet')).toBeVisible();
  await button(page, 'quit app').click();
  await button(page, 'Start again').click();
  await expect(page.getByText('Please check your internet')).toBeVisible();
  // Nothing is tapped between this and the pick, so the app has to notice the network by itself.
  sandbox.control.clearFaults();
  await pick(page, 'Asha Rao');
  await expect(tab(page, 'Home')).toBeVisible();
  forgive(problems, unanswered);
});

journey('a known person opens the app without a network', async ({ page, context, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await goOffline(page);
  await page.reload();
  await expect(tab(page, 'Home')).toBeVisible();
  await tab(page, 'Profile').click();
  await expect(page.getByText('Asha Rao')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Asha Rao')).toBeVisible();

  // Counts the calls made so far, so that the slice below holds just those sent after the network
  // came back. Their order and further calls don't matter to arrayContaining.
  const before = sandbox.control.requests().length;
  await context.setOffline(false);
  await expect
    .poll(() => sandbox.control.requests().slice(before).map(({ path }) => path))
    .toEqual(expect.arrayContaining(['/auth/user/info', '/emp/employee/emp-info']));
  forgive(problems, unanswered);
});

journey.extend({ hasFakedClock: true })('an app that lost the network right after its first start opens without one the next time', async ({ page, context, problems }) => {
  await signIn(page, 'Asha Rao');
  await context.setOffline(true);
  await page.clock.runFor(3000); // by then the app's files would be fetched
  // No worker is registered here, so the try made without a network has left nothing behind. The
  // offline reload below relies on what happens after the network's return.
  await expect.poll(() => page.evaluate(() => navigator.serviceWorker.getRegistrations())).toEqual([]);
  await context.setOffline(false);
  await goOffline(page);
  await page.reload();
  await expect(tab(page, 'Home')).toBeVisible();
  forgive(problems, new RegExp(`${unanswered.source}|fetching the script`));
});

journey('a service that is away does not take the app offline', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  sandbox.control.addFault({ path: '/comms/*', lose: 'request', times: 'always' });
  await tab(page, 'Profile').click();
  // A lost request is recorded with status 0. Waiting for one makes sure that the app has met the
  // failure before Logout is tapped.
  await expect.poll(() => callsTo(sandbox, /^\/comms/).some(({ status }) => status === 0)).toBe(true);
  await button(page, 'Logout').click();
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  forgive(problems, unanswered);
});

journey('a first start that was cut off leaves a store that can be written', async ({ page }) => {
  await page.goto('/sandbox');
  await page.evaluate(async () => {
    // Storage belongs to the origin, so a page of it is opened first. The folder then holds one
    // empty file before sign-in starts the app.
    const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite', { create: true });
    await folder.getFileHandle('first', { create: true });
  });
  await signIn(page, 'Asha Rao');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('app:table'))).toBe('true');
});

journey('a screen whose code got lost together with the shared code opens at the next try', async ({ page, problems }) => {
  // The part after the hyphen changes with the build, hence \w+. The same pattern later removes
  // the route.
  const code = /(__common|ProfileWrapper)-\w+\.js/;
  await page.route(code, (route) => route.abort());
  await signIn(page, 'Asha Rao');
  await tab(page, 'Profile').click();
  await expect(button(page, 'Try again')).toBeVisible();
  await page.unroute(code);
  // Both files must be fetched anew here; an app that held on to the failed import would fail
  // again.
  await button(page, 'Try again').click();
  await expect(button(page, 'Logout')).toBeVisible();
  forgive(problems, unanswered);
});
