/*
 * Puts hindrances in the way of the web home and checks what people are left with. Pages, code or
 * answers are lost, refused or late, mostly from before the sign-in, so that the first load meets
 * them. Whoever may mark attendance falls back to the dashboard; whoever has the web home alone
 * gets the tabs and a way to try again. The last journeys do the same to the learning service,
 * which can put a module before the whole app.
 */
import type { Page } from '@playwright/test';
import { button, expect, forgive, goOffline, journey, pick, pressInPage, push, signIn, tab, unanswered, webPage, type Sandbox } from './journey';
import { drawn } from './waiting';

const heading = (page: Page, name: string) => webPage(page).getByRole('heading', { level: 1, name });
const noInternet = (page: Page) => page.getByText('You are not connected to internet');
/**
 * More than one button can match, and Playwright refuses to check several at once, hence `first`.
 */
const dashboard = (page: Page) => button(page, 'Attendance').first();

/** Somebody who has the web home alone. */
const takeAttendance = ({ control }: Sandbox) =>
  control.setMissingRights(['MARK_ATTENDANCE:SELF', 'ZELVORA_BUSINESS_TAVREL:ROSTER', 'ZELVORA_BUSINESS_TAVREL:LEAVE', 'ZELVORA_BUSINESS_LOGS:LOGS']);

journey('without a network people mark attendance from the dashboard, and the home page comes back with it', async ({ page, context, problems }) => {
  await signIn(page, 'Imran Sheikh');
  await expect(heading(page, 'Home')).toBeVisible();
  const missing: string[] = [];
  // Set up before the network goes, so that it hears of each picture that the app asks for in
  // vain. A picture that was kept makes no failed request.
  page.on('requestfailed', (call) => {
    const isCutOff = call.failure()?.errorText === 'net::ERR_ABORTED'; // by the reload
    if (call.url().endsWith('.png') && !isCutOff) missing.push(call.url());
  });
  await goOffline(page);
  await expect(dashboard(page)).toBeVisible();
  await page.reload();
  await expect(dashboard(page)).toBeVisible();
  await tab(page, 'Notifications').click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  expect(missing).toEqual([]);
  await tab(page, 'Home').click();
  // Nothing is pressed or reloaded after this: the app has to notice the network by itself.
  await context.setOffline(false);
  await expect(heading(page, 'Home')).toBeVisible();
  forgive(problems, unanswered);
});

journey('a home page that the host does not have leaves people the dashboard', async ({ page, sandbox, problems }) => {
  // With `always`, a second try by the app meets the same fault and can not hide it.
  sandbox.control.addFault({ path: '/pwa/home/', status: 503, times: 'always' });
  await signIn(page, 'Imran Sheikh');
  await expect(dashboard(page)).toBeVisible();
  forgive(problems, /status of 503/);
});

journey('a home page whose code does not come leaves people the dashboard', async ({ page, problems }) => {
  // Here the host has the page, but the app's own code for showing it is lost.
  await page.route(/WebAppHost/, (route) => route.abort());
  await signIn(page, 'Imran Sheikh');
  await expect(dashboard(page)).toBeVisible();
  forgive(problems, unanswered);
});

journey.extend({ hasFakedClock: true })('nobody waits for a home page that does not come', async ({ page, sandbox }) => {
  sandbox.control.addFault({ path: '/pwa/home/', delay: 30_000 });
  await signIn(page, 'Imran Sheikh');
  // The frame shows that the app has begun to wait. Moved earlier, the clock could jump before
  // there was a timer to run out.
  await expect(page.locator('iframe')).toBeVisible();
  // Half of the 30 seconds that the answer takes, so the dashboard can only come from the app
  // giving up.
  await page.clock.fastForward(15_000);
  await expect(dashboard(page)).toBeVisible();
});

const linkTo = (offer: number) => `https://links.sandbox.invalid/?offer=${offer}`;
/**
 * The link comes in before anybody has signed in, so the app has to hold on to it through the
 * sign-in.
 */
const openByLink = async (page: Page) => {
  await page.goto(`/?link=${encodeURIComponent(linkTo(6))}`);
  await pick(page, 'Imran Sheikh');
};

journey('whoever has the web home alone can try it again, and a link waits for it', async ({ page, sandbox, problems }) => {
  takeAttendance(sandbox);
  sandbox.control.addFault({ path: '/pwa/home/', lose: 'request', times: 'always' });
  await openByLink(page);
  await expect(noInternet(page)).toBeVisible();
  await expect(tab(page, 'Profile')).toBeVisible();
  // The faults go first, or the new try would be lost like the others.
  sandbox.control.clearFaults();
  await button(page, 'Try Again').click();
  // The link has outlived the sign-in, the failed loads and the new try.
  await expect(heading(page, 'Link: offer 6')).toBeVisible();
  forgive(problems, unanswered);
});

journey('a link that the home page can not take leaves people the tabs', async ({ page, context, sandbox, problems }) => {
  await context.clearPermissions(); // the app shows messages itself then
  takeAttendance(sandbox);
  sandbox.control.addFault({ path: '/pwa/home/', status: 503, times: 'always' });
  await openByLink(page);
  await expect(tab(page, 'Profile')).toBeVisible();
  await push(sandbox, { title: 'Your offer', body: 'It is there', branchIoLink: linkTo(7) });
  // Nothing on the screen tells that the link was taken up, so the journey waits for the app's own
  // line in the console. It listens before the click, to miss nothing.
  const isOpened = page.waitForEvent('console', (message) => message.text().includes('setting deeplink data'));
  await page.getByText('Your offer').click();
  await isOpened;
  // The tab was visible all along. Only after the page has dealt with the link does finding it
  // there mean something.
  await drawn(page);
  await expect(tab(page, 'Profile')).toBeVisible();
  forgive(problems, /status of 503/);
});

journey('a module that comes first closes the app until its page says that it is finished', async ({ page, sandbox }) => {
  sandbox.control.setModule('unfinished');
  await page.goto('/');
  await pick(page, 'Imran Sheikh');
  await expect(heading(page, 'Module playlist/42')).toBeVisible();
  await expect(tab(page, 'Home')).toBeHidden();
  await pressInPage(page, 'Lesson 1');
  await expect(heading(page, 'Lesson 1')).toBeVisible();
  // Leads from the lesson back to the module and not out of it, as `Finish` is pressed there.
  await page.evaluate(() => history.back());
  await pressInPage(page, 'Finish');
  await expect(heading(page, 'Home')).toBeVisible();
  await expect(tab(page, 'Home')).toBeVisible();
  // A finished module must not come first again at the next start.
  await page.reload();
  await expect(heading(page, 'Home')).toBeVisible();
});

journey('a module that is not there for the person says so; one that nobody told of is asked for again', async ({ page, sandbox, problems }) => {
  // The service answers 404 here, which the app takes as a definite no and not as a failure.
  sandbox.control.setModule('unavailable');
  await page.goto('/');
  await pick(page, 'Imran Sheikh');
  await expect(page.getByText('You need access')).toBeVisible();
  await expect(tab(page, 'Home')).toBeHidden();
  forgive(problems, /status of 404/);

  sandbox.control.setModule('finished');
  // Now the request is lost and the app has learnt nothing, so it must offer another try and not
  // say that access is missing.
  sandbox.control.addFault({ path: '/upskill/*', lose: 'request', times: 'always' });
  await page.reload();
  await expect(noInternet(page)).toBeVisible();
  await expect(page.getByText('You need access')).toBeHidden();
  sandbox.control.clearFaults();
  await button(page, 'Try Again').click();
  await expect(heading(page, 'Home')).toBeVisible();
  forgive(problems, unanswered);
});

journey('a learning service that fails or hangs closes the app to nobody who has finished their module', async ({ page, sandbox, problems }) => {
  sandbox.control.setModule('finished');
  const failure = { path: '/upskill/*', status: 503, times: 'always' } as const;
  // At this first start the app does not know yet that the module is finished, so a failure holds
  // it up.
  sandbox.control.addFault(failure);
  await page.goto('/');
  await pick(page, 'Imran Sheikh');
  await expect(page.getByText('Please try again')).toBeVisible();
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(heading(page, 'Home')).toBeVisible();

  // By now the app has once heard that the module is finished. That must be enough to open it,
  // whether the service fails or leaves it waiting for 30 seconds.
  for (const fault of [failure, { path: '/upskill/*', delay: 30_000 }]) {
    sandbox.control.addFault(fault);
    await page.reload();
    await expect(heading(page, 'Home')).toBeVisible();
    sandbox.control.clearFaults();
  }
  forgive(problems, /status of 503/);
});

journey.extend({ hasFakedClock: true })('a module closes nothing to people without the web home', async ({ page, sandbox, problems }) => {
  sandbox.control.setModule('unfinished');
  await signIn(page, 'Asha Rao');
  await expect(dashboard(page)).toBeVisible();
  await goOffline(page);
  // Gives the app's timers a second to act on the lost network. Without it the dashboard would be
  // checked before anything could have taken its place.
  await page.clock.runFor(1000);
  await expect(dashboard(page)).toBeVisible();
  forgive(problems, unanswered);
});
