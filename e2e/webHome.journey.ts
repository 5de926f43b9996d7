/*
 * Follows the web pages that the app shows inside itself, and what passes between the two: screens
 * to open, links, files, the language and the sign-out. Most journeys start from `openHome`, press
 * something in the page and look at the app around it, or the other way round. The sandbox stands
 * behind both: its list of calls shows what was loaded again, and its controls bring on faults,
 * lost rights and old tokens.
 */
import type { Page } from '@playwright/test';
import { button, callsTo, expect, forgive, journey, pick, pressInPage, push, signIn, signInPage, tab, tokenCalls, webPage } from './journey';

const heading = (page: Page, name: string | RegExp) => webPage(page).getByRole('heading', { level: 1, name });

/** Opens the web app as its home page. */
async function openHome(page: Page) {
  await signIn(page, 'Imran Sheikh');
  await expect(heading(page, 'Home')).toBeVisible();
}

/**
 * Names in the page, and the last part of the address each must lead to. Several names may share
 * one screen.
 */
const destinations = {
  'My leaves': 'Leaves',
  'This week': 'Logs',
  'All my logs': 'Logs',
  'Next shift': 'Roster',
  'All my shifts': 'Roster',
  'My pay': 'Payroll',
  'My documents': 'DocumentCentre',
  'Get help': 'HelpAndSupport',
  'Mark attendance': 'TavrelScreen',
  'Register your face': 'TavrelScreen',
};

journey('the home page opens the screens of the app, and loads again after some of them', async ({ page, sandbox }) => {
  // Each round has to end on the home page, as the next name is pressed there.
  const goBack = async () => {
    await expect(page.getByRole('progressbar')).toHaveCount(0); // some screens hold the back key until they have loaded
    await page.goBack();
    await expect(page).toHaveURL(/home\/Home$/);
  };
  await openHome(page);
  for (const [name, route] of Object.entries(destinations)) {
    await pressInPage(page, name);
    // Help lies one step deeper, at `/home/help/HelpAndSupport`, hence the optional part. The `$`
    // keeps a screen further down from passing.
    await expect(page).toHaveURL(new RegExp(`/home/(help/)?${route}$`));
    await goBack();
  }
  await pressInPage(page, 'Get help');
  await expect(button(page, /^Leaves/)).toBeVisible();
  await goBack();
  await pressInPage(page, 'My details'); // no screen of this tab
  await expect(page).toHaveURL(/home\/Home$/);
  // One load is from the opening, so four of the eleven returns loaded the page again. The last
  // load may start after the address has changed, hence the poll.
  await expect.poll(() => callsTo(sandbox, /^\/pwa\/home\//).length).toBe(5);
});

journey('a page inside the web app has the screen to itself, and the back key leads out of it', async ({ page, context }) => {
  await openHome(page);
  await expect(tab(page, 'Home')).toBeVisible();
  await pressInPage(page, 'My course');
  await expect(heading(page, 'My course')).toBeVisible();
  await expect(tab(page, 'Home')).toBeHidden();
  // Going back in the top window walks the history it shares with its frames, so this can close a
  // page inside the web app without leaving the home screen.
  await page.evaluate(() => history.back());
  await expect(heading(page, 'Home')).toBeVisible();
  await expect(tab(page, 'Home')).toBeVisible();

  // Listening starts before the click, or a page that opens fast would be missed.
  const opened = context.waitForEvent('page');
  await webPage(page).getByRole('link', { name: 'Platform' }).click();
  await expect((await opened).getByText('offers')).toBeVisible();
  await expect(heading(page, 'Home')).toBeVisible();
});

journey('a pull loads the home page and the rights again, but not a page inside it', async ({ page, sandbox }) => {
  const loads = () => callsTo(sandbox, /^\/pwa\/home\//).length;
  const pull = async () => {
    // The pull is made of raw touch events over the DevTools protocol, which ties this journey to
    // Chromium.
    const finger = await page.context().newCDPSession(page);
    // Without `y` the list of touch points is empty, as the end of a touch requires.
    const move = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints: y ? [{ x: 180, y }] : [] });
    await move('touchStart', 60);
    // Thirteen steps of 20 pixels take the finger from 60 to 320, so the app sees a drag and not a
    // jump.
    for (let y = 80; y <= 320; y += 20) await move('touchMove', y);
    await move('touchEnd');
  };
  await openHome(page);
  await pressInPage(page, 'My course');
  await expect(tab(page, 'Home')).toBeHidden();
  await pull();
  await page.evaluate(() => history.back());
  await expect(tab(page, 'Home')).toBeVisible();
  // Still the load from the opening: the pull inside the course asked for nothing.
  expect(loads()).toBe(1);
  await pull();
  await expect.poll(loads).toBe(2);
  // The next pull must not fall into a load that is still going on.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(heading(page, 'Home')).toBeVisible();

  sandbox.control.setMissingRights(['UPSKILL_APP:ENABLE']);
  // The right is gone on the server alone. The tab stays until a pull asks for the rights again.
  await expect(tab(page, 'Feeds')).toBeVisible();
  await pull();
  await expect(tab(page, 'Feeds')).toBeHidden();
});

journey('the page saves a PDF and shows a picture, and a file that does not come is told of', async ({ page, context, sandbox, problems }) => {
  await openHome(page);
  const saved = page.waitForEvent('download');
  await pressInPage(page, 'Save a PDF');
  expect((await saved).suggestedFilename()).toBe('Certificate.pdf');

  const shown = context.waitForEvent('page');
  await pressInPage(page, 'Show a picture');
  await shown;

  // The earlier save has shown that the button works, so what is told next comes from the refused
  // file.
  sandbox.control.addFault({ path: '/files/signed/*', status: 403 });
  await pressInPage(page, 'Save a PDF');
  await expect(page.getByText("couldn't download the document")).toBeVisible();
  forgive(problems, /status of 403/);
});

journey('a tapped link reaches the home page, from anywhere in the app and at its start', async ({ page, context, sandbox }) => {
  await context.clearPermissions(); // the app shows messages itself then
  await openHome(page);
  await tab(page, 'Notifications').click();
  // The course decodes to `42; path=/x`. Put into a cookie as it is, the value would end at the
  // semicolon and the rest would be read as an attribute. The heading below shows that it arrives
  // whole.
  await push(sandbox, { title: 'Your course', body: 'It is there', branchIoLink: 'https://links.sandbox.invalid/?course=42%3B%20path%3D/x' });
  await page.getByText('Your course').click();
  await expect(heading(page, 'Link: course 42; path=/x')).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(tab(page, 'Home')).toBeVisible();
  // Once the page has taken the link, the cookie holds an empty object and no link to open a
  // second time.
  await expect.poll(() => page.evaluate(() => document.cookie)).toContain('deeplink_data={}');

  await pressInPage(page, 'This week');
  // Counted while another screen is in front, so that a load brought on by the link would show.
  const loads = callsTo(sandbox, /^\/pwa\/home\//).length;
  await push(sandbox, { title: 'Your offer', body: 'It is there', branchIoLink: 'https://links.sandbox.invalid/?offer=5' });
  await page.getByText('Your offer').click();
  await expect(heading(page, 'Link: offer 5')).toBeVisible();
  expect(callsTo(sandbox, /^\/pwa\/home\//)).toHaveLength(loads); // a page that is replaced would take the link along

  // The link has a query of its own, so it is encoded to stay one value of `link`.
  await page.goto(`/?link=${encodeURIComponent('https://links.sandbox.invalid/?offer=7')}`);
  await expect(heading(page, 'Link: offer 7')).toBeVisible();
});

journey('the page signs out, and the next person finds nothing of the last one', async ({ page, sandbox, problems }) => {
  await openHome(page);
  // This fault is not cleared, yet the second sign-out gets through: it is used up by the first
  // request.
  sandbox.control.addFault({ path: '/auth/logout', status: 503 });
  await pressInPage(page, 'Sign out');
  // The request must have gone out before the next line means anything, since the home page is in
  // view already.
  await expect.poll(() => callsTo(sandbox, /logout/).length).toBe(1);
  await expect(heading(page, 'Home')).toBeVisible();
  forgive(problems, /status of 503/);

  await pressInPage(page, 'Sign out');
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  await expect.poll(() => page.evaluate(() => document.cookie)).toBe('');
  // Counted before the next person comes in. A higher number afterwards shows that the app asked
  // who they are, and did not go by what it had kept.
  const { length } = callsTo(sandbox, /user\/info/);
  await pick(page, 'Asha Rao');
  await expect(button(page, 'Attendance').first()).toBeVisible();
  expect(callsTo(sandbox, /user\/info/).length).toBeGreaterThan(length);
  await expect(page.locator('iframe')).toHaveCount(0);
});

journey('the feeds load afresh each time they are opened, and open no screen', async ({ page, sandbox }) => {
  await openHome(page);
  for (const count of [1, 2]) {
    await tab(page, 'Feeds').click();
    await expect(heading(page, 'Feeds')).toBeVisible();
    // The first opening makes one call and the second makes two, so a page kept from the last time
    // would fail here.
    await expect.poll(() => callsTo(sandbox, /^\/pwa\/feeds\//)).toHaveLength(count);
    await tab(page, 'Home').click();
    await expect(heading(page, 'Home')).toBeVisible();
  }
  await tab(page, 'Feeds').click();
  await pressInPage(page, 'My leaves');
  // This press also shows that `My leaves` opened nothing: the feeds page is still there to be
  // pressed.
  await pressInPage(page, 'Sign out');
  await expect(signInPage(page).getByRole('list')).toBeVisible();
});

journey('another language chosen on the page is there after the restart', async ({ page, sandbox, problems }) => {
  await openHome(page);
  sandbox.control.expireTokens(); // the app renews them, and the page goes on with the new ones
  await tab(page, 'Notifications').click();
  // The renewal has to be through before the page is used again.
  await expect.poll(() => callsTo(sandbox, tokenCalls).length).toBe(2);
  await tab(page, 'Home').click();
  await pressInPage(page, 'हिन्दी');
  await expect(tab(page, 'होम')).toBeVisible();
  // The tab belongs to the app and changes its language. The heading comes from the sandbox's page
  // and stays as it was.
  await expect(heading(page, 'Home')).toBeVisible();
  forgive(problems, /status of 401/);
});

/**
 * Asks by each way a page could reach the app: the bridge of a native web view, the window around
 * it and the topmost one. Those two differ only for a frame within the page. The bridge is looked
 * for first, since using a missing one would throw and skip the other two. Asking goes on, in case
 * nobody listens yet.
 */
const signingOut = `<h1>Foreign</h1><script>setInterval(() => {
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage('logout');
  parent.postMessage('logout', '*');
  top.postMessage('logout', '*');
}, 50)</script>`;

// The first address leads to the same machine under another origin. The second is on the right
// host but has the start page only in its query, so a mere search for that text would accept it.
// The third case has no address, and puts a frame into the real start page.
for (const [name, addressOf] of [
  ['a page of another host', (host: string) => `${host.replace('localhost', '127.0.0.1')}/pwa/home/`],
  ['a page whose address only contains a start page', (host: string) => `${host}/web/x?${host}/pwa/home/`],
  ['a frame inside the page', undefined],
] as const)
  journey.extend({ hasFakedClock: true })(`${name} asks for a sign-out in vain`, async ({ page, sandbox }) => {
    const foreign = addressOf?.(sandbox.url) ?? `${sandbox.url}/web/frame`;
    await page.route(foreign, (route) => route.fulfill({ contentType: 'text/html', body: signingOut }));
    const body = addressOf ? `<script>location.replace('${foreign}')</script>` : `<iframe src="${foreign}"></iframe>`;
    // Of two routes that match, Playwright takes the later one. The pattern therefore asks for
    // `?var=`, which the foreign addresses lack; otherwise the first of them would be sent on to
    // itself without end.
    await page.route(/pwa\/home\/\?var=/, (route) => route.fulfill({ contentType: 'text/html', body }));
    await signIn(page, 'Imran Sheikh');
    const inPage = addressOf ? webPage(page) : webPage(page).frameLocator('iframe');
    await expect(inPage.getByText('Foreign')).toBeVisible();
    // One second at 50 milliseconds makes about twenty rounds of asking.
    await page.clock.runFor(1000);
    expect(callsTo(sandbox, /logout/)).toEqual([]);
  });

journey('the web profile opens the screens that its tab has', async ({ page }) => {
  await openHome(page);
  await tab(page, 'Profile').click();
  await expect(heading(page, 'My profile')).toBeVisible();
  // These screens are not in the profile tab, so the address must be the same after all three
  // presses.
  for (const name of ['My pay', 'Mark attendance', 'Register your face']) await pressInPage(page, name);
  await expect(page).toHaveURL(/profile\/Profile$/);
  for (const [name, route] of Object.entries({ 'My details': 'OfficialDetail', 'My documents': 'DocumentCentre', 'My leaves': 'Leaves' })) {
    await pressInPage(page, name);
    await expect(page).toHaveURL(new RegExp(`/profile/${route}$`));
    await page.goBack();
    await expect(heading(page, 'My profile')).toBeVisible();
  }
  await pressInPage(page, 'Certificates');
  await expect(tab(page, 'Profile')).toBeHidden();
});

journey('the web app tells the last shift by the clock on the wall', async ({ page }) => {
  await openHome(page);
  // The stored 12:30 comes out as 6:00 pm, five and a half hours later: it is not kept in the time
  // of the wall clock, and has to be shifted before it is shown.
  await page.evaluate(() => localStorage.setItem('app:logoutTime', '2027-02-10 12:30:00'));
  await page.reload();
  await expect(webPage(page).getByText('10 Feb 2027, 6:00 pm')).toBeVisible();
});
