/*
 * Checks how the service worker passes from one build of the app to the next. A journey gets a
 * host of its own that serves the first build, and can ask for the folder of a second one. It then
 * points the host at that folder, stalls it or takes it down while pages are open. The
 * `data-build` mark on the body tells which build a page runs.
 */
import path from 'node:path';
import type { Page } from '@playwright/test';
import { button, expect, forgive, journey as plainJourney, signIn, tab, unanswered } from './journey';
import { makeNextBuild, removeBuild, startPlainHost } from './plainHost';

const firstBuild = process.env.APP_FOLDER ?? path.join(__dirname, '../dist');

const journey = plainJourney.extend<{ host: Awaited<ReturnType<typeof startPlainHost>>; nextBuild: string }>({
  // What follows `provide` runs after the journey. The host is built on the sandbox, so it closes
  // first.
  host: async ({ sandbox }, provide) => {
    const host = await startPlainHost(sandbox.url, firstBuild);
    await provide(host);
    host.close();
  },
  nextBuild: async ({}, provide) => { // eslint-disable-line no-empty-pattern
    const folder = makeNextBuild(firstBuild);
    await provide(folder);
    removeBuild(folder);
  },
  baseURL: async ({ host }, provide) => provide(host.url),
});

journey.use({ keepsItself: true });

/** Settles when the browser keeps the build whole that the host has now. */
const whenKept = (page: Page) =>
  page.evaluate(async () => {
    const registration = await navigator.serviceWorker.ready;
    await registration.update();
    // `update` can settle while the new worker is still installing. An install that fails ends
    // this wait too.
    while (registration.installing) await new Promise((resolve) => setTimeout(resolve, 50));
  });
const isNext = (page: Page) => expect(page.locator('body')).toHaveAttribute('data-build', 'next');

journey('a new build opens without a network, and a tab of the old one goes on', async ({ page, context, host, nextBuild, problems }) => {
  await signIn(page, 'Asha Rao');
  await whenKept(page);
  const old = await context.newPage();
  await old.goto('/');
  await expect(tab(old, 'Home')).toBeVisible();

  host.appFolder = nextBuild;
  await page.reload();
  await isNext(page);
  await expect(tab(page, 'Home')).toBeVisible();
  // Without this wait the host could go down before the new build is kept whole.
  await whenKept(page);

  await button(old, 'Attendance').first().click();
  await expect(button(old, 'Verify face')).toBeVisible();

  host.isDown = true;
  await page.reload();
  await isNext(page);
  await expect(tab(page, 'Home')).toBeVisible();
  await old.goto('/');
  await isNext(old);
  await expect(tab(old, 'Home')).toBeVisible();
  forgive(problems, unanswered);
});

journey('a new build that comes too slowly leaves the old one to open', async ({ page, host, nextBuild }) => {
  await signIn(page, 'Asha Rao');
  await whenKept(page);
  host.appFolder = nextBuild;
  host.hasStalled = true;
  await page.reload();
  await expect(tab(page, 'Home')).toBeVisible();
  await expect(page.locator('body')).not.toHaveAttribute('data-build');

  host.hasStalled = false;
  // One reload may still show the old build. The short timeout ends a failed try early, and the
  // next one reloads again.
  await expect(async () => {
    await page.reload();
    await expect(page.locator('body')).toHaveAttribute('data-build', 'next', { timeout: 1000 });
  }).toPass();
  await expect(tab(page, 'Home')).toBeVisible();
});
