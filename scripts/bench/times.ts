/*
 * Times the use of the app by people who have signed in before, at full and at reduced processor
 * speed. Two browser contexts stay open for all runs, one for an employee and one for a
 * supervisor, so that their sign-in and the stored app last from page to page. Each walk opens its
 * own page and hands its times to a stopwatch under a label. The empty app has a second stopwatch,
 * and the rows are joined by label at the end.
 */
import type { Browser, BrowserContext } from '@playwright/test';
import { showWholeTeam } from '../../e2e/wholeTeam';
import * as phone from './phonePage';
import { cameraRoad, fullPages, homeTile, mainPresses, siteSheet } from './road';
import { startServices } from './services';
import { slowdowns, Stopwatch, type Slowdown } from './stopwatch';

/**
 * Each label gets five times for each speed, and the median is the third when they are sorted, so
 * one or two slow runs don't move it much.
 */
const runs = 5;

async function signIn(context: BrowserContext, url: string, person: string) {
  // Signing in is only preparation, so it runs at full speed and takes no time. Closing the page
  // afterwards keeps what the context has stored.
  const page = await phone.openPage(context, url, 1);
  await page.frameLocator('iframe').getByRole('button', { name: person }).tap();
  await phone.find(page, homeTile).waitFor();
  // From now on the app starts from what the browser keeps.
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.close();
}

/** Opens the app as somebody who has used it before, and walks to the camera. */
async function walkToCamera(context: BrowserContext, url: string, slowdown: Slowdown, watch: Stopwatch) {
  const page = await phone.openPage(context, url, slowdown);
  const ready = await phone.timeShown(page, homeTile);
  // The last argument is only text for the "at most" column; the time isn't compared with it.
  watch.take('first paint', slowdown, await phone.firstPaint(page), '1.6 times the empty app');
  watch.take('home page ready', slowdown, ready);
  const firstScripts = await phone.scriptsUntil(page, ready);
  let taps: number | undefined = 0;
  for (const { press, opens } of cameraRoad) {
    // A button that isn't there gives an empty list, so each title of this step is still taken,
    // without a time, and its row shows that it is missing.
    const times = (await phone.isThere(page, press)) ? await phone.timeOpening(page, press, opens) : [];
    opens.forEach(({ title }, index) => watch.take(title, slowdown, times[index], '200 slowed'));
    // Counts a tap only if the last thing that it should open came. Two good steps give 2; once a
    // step fails, the count stays undefined, even if a later step works.
    taps = times.at(-1) && taps !== undefined ? taps + 1 : undefined;
  }
  await page.close();
  return { firstScripts, taps };
}

async function pressAround(context: BrowserContext, url: string, slowdown: Slowdown, watch: Stopwatch) {
  const page = await phone.openPage(context, url, slowdown);
  for (const target of mainPresses) {
    await phone.find(page, homeTile).waitFor();
    const time = (await phone.isThere(page, target)) ? await phone.timePress(page, target) : undefined;
    watch.take(`press on "${target.name}" to next paint`, slowdown, time, '100, 200 slowed');
    // The next press starts from the home page again. Without a press there was no page to leave,
    // and going back would lead out of the app.
    if (time !== undefined) await page.goBack();
  }
  await page.close();
}

async function pickSite(context: BrowserContext, url: string, slowdown: Slowdown, watch: Stopwatch) {
  const { address, step, press } = siteSheet;
  const page = await phone.openPage(context, url + address, slowdown);
  await phone.find(page, step.press).waitFor();
  const [opened] = await phone.timeOpening(page, step.press, step.opens);
  watch.take(step.opens[0].title, slowdown, opened, '200 slowed');
  watch.take('press on one of them to next paint', slowdown, await phone.timePress(page, press), '200 slowed');
  await page.close();
}

async function workOnFullPages(context: BrowserContext, url: string, slowdown: Slowdown, watch: Stopwatch) {
  for (const { title, address, way, target } of fullPages) {
    const page = await phone.openPage(context, url + address, slowdown);
    // A step that isn't found is passed over after the wait. If the target can't be reached then,
    // that is recorded as a missing time instead of ending the whole run.
    for (const step of way) if (await phone.isThere(page, step)) await phone.find(page, step).tap();
    const time = (await phone.isThere(page, target)) ? await phone.timePress(page, target) : undefined;
    watch.take(`${title} to next paint`, slowdown, time, '200 slowed');
    await page.close();
  }
}

async function openEmptyApp(context: BrowserContext, url: string, slowdown: Slowdown, watch: Stopwatch) {
  const page = await phone.openPage(context, url, slowdown);
  // The label has to be the same as in the walk to the camera, or the two apps' first paints
  // wouldn't stand in one row.
  watch.take('first paint', slowdown, await phone.firstPaint(page));
  await page.close();
}

/** Opens and uses both apps several times: the rows to print, the taps to the camera, the scripts of the first screen. */
export async function measureTimes(browser: Browser, appFolder: string, emptyFolder: string) {
  const app = await startServices(appFolder);
  const empty = await startServices(emptyFolder);
  app.control.setMoreSites(302);
  // The road to the full team page presses a button named "See all 2013", so this number and that
  // name have to change together.
  app.control.addMembers(2000);
  const [watch, emptyWatch] = [new Stopwatch(), new Stopwatch()];
  const [context, supervisor] = [await phone.openPhone(browser), await phone.openPhone(browser)];
  await showWholeTeam(supervisor);
  // Each walk replaces the one before, so the taps and scripts given back are those of the last
  // run at the last speed, 4. The times of all walks are kept in the stopwatch.
  let road: Awaited<ReturnType<typeof walkToCamera>> = { firstScripts: [], taps: 0 };

  await signIn(context, app.url, 'Asha');
  await signIn(supervisor, app.url, 'Ravi');
  for (let run = 1; run <= runs; run += 1) {
    console.log(`Presses, ${run} of ${runs}…`);
    // Both speeds and both apps take turns within each run, so a spell in which the machine is
    // busy doesn't fall on one column alone.
    for (const slowdown of slowdowns) {
      await openEmptyApp(context, empty.url, slowdown, emptyWatch);
      road = await walkToCamera(context, app.url, slowdown, watch);
      await pressAround(context, app.url, slowdown, watch);
      await pickSite(context, app.url, slowdown, watch);
      await workOnFullPages(supervisor, app.url, slowdown, watch);
    }
  }

  await Promise.all([context.close(), supervisor.close()]);
  await Promise.all([app.close(), empty.close()]);
  return { times: watch.rowsBeside(emptyWatch), ...road };
}
