/*
 * Covers the way into the app: the sign-in page in its frame, the redirect that brings a code, the
 * exchange of that code for tokens, and the home page. Redirects, storage, services and the app's
 * own script are disturbed in turn, and the page must offer a way on. The number of token calls is
 * the usual proof, because it shows whether an answer was taken once, twice or not at all.
 */
import { button, callsTo, expect, forgive, journey, pick, signIn, signInPage, tab, tokenCalls } from './journey';
import { settled } from './waiting';

journey('a person signs in, reloads, and is still signed in, whatever their own record lacks', async ({ page, sandbox }) => {
  await signIn(page, 'Asha Rao');
  // Calls still under way would otherwise run into the fault laid next.
  await settled(page);
  // The record has another first name and no organisation. "Usha" on the profile proves that the
  // reload really used it.
  sandbox.control.addFault({ path: '*/employee/emp-info', status: 200, body: { firstName: 'Usha', orgId: null }, times: 'always' });
  await page.reload();
  await tab(page, 'Profile').click();
  await expect(page.getByText('Usha')).toBeVisible();
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(1);
});

journey('a redirect with a wrong state, or one that comes again, changes nothing', async ({ page, sandbox }) => {
  await page.goto('/');
  const list = signInPage(page).getByRole('list');
  // Runs inside the sign-in frame, so `parent` is the app's window, which gets the same kind of
  // message as from a real redirect.
  const post = (...urls: string[]) =>
    list.evaluate((_, links) => {
      for (const url of links) parent.postMessage(JSON.stringify({ type: 'redirect', url }), '*');
    }, urls);
  // One redirect carries a state the app never gave out, the other has none. Neither code may be
  // exchanged.
  await post('oauth2tavrelemployee://sandbox.invalid?code=stolen&state=abcd1234');
  await post('oauth2tavrelemployee://sandbox.invalid?code=stolen');
  await expect(list).toBeVisible();
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(0);

  // Gets a genuine redirect for Asha without following it, so that the same one can be posted
  // twice. The second must not cause another exchange.
  const url = await list.evaluate(async () => {
    const answer = await fetch(location.href, { method: 'POST', body: JSON.stringify({ person: 'emp-asha' }) });
    return ((await answer.json()) as { url: string }).url;
  });
  await post(url, url);
  await expect(tab(page, 'Home')).toBeVisible();
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(1);
});

journey('whoever leaves the sign-in page by the back key, or reloads it, finds a new one', async ({ page }) => {
  // Gives the back key a page to return to.
  await page.goto('/sandbox');
  await page.goto('/');
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/sandbox$/);
  await page.goForward();
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  await page.reload();
  await pick(page, 'Asha Rao');
  await expect(tab(page, 'Home')).toBeVisible();
  // Once she is signed in, the forward key must not lead back to a sign-in page.
  await page.goForward();
  await expect(tab(page, 'Home')).toBeVisible();
});

journey('a sign-in that can not begin, gets no tokens or no identity says so and can be tried again', async ({ page, sandbox, problems }) => {
  // Added before the page opens, as the script has to run ahead of the app's own code.
  await page.addInitScript(() => {
    const write = sessionStorage.setItem;
    Storage.prototype.setItem = function (key, value) {
      // Fails for this one key until the title contains 'works'. The title can be changed without
      // a reload, so "login again" is tried on the very page that failed.
      if (key === 'app:state' && !document.title.includes('works')) throw new Error('The disk is full');
      write.call(this, key, value);
    };
  });
  await page.goto('/');
  const again = button(page, 'login again');
  await expect(again).toBeVisible();
  await page.evaluate(() => {
    document.title = 'works';
  });
  await again.click();

  // One sign-in uses up all five refusals, since a 503 is tried again. The 401 below ends its
  // attempt at once. With the exchange that succeeds, this makes 5 + 1 + 1 = 7 token calls.
  sandbox.control.addFault({ path: '/auth/token', status: 503, times: 5 });
  await pick(page, 'Asha Rao');
  await again.click();

  sandbox.control.addFault({ path: '/auth/token', status: 401 });
  await pick(page, 'Asha Rao');
  await again.click();

  sandbox.control.addFault({ path: '/auth/user/info', status: 503 });
  await pick(page, 'Asha Rao');
  // The tokens are there already and just the identity is missing, so this press adds no token
  // call.
  await button(page, 'try again').click();
  await expect(tab(page, 'Home')).toBeVisible();
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(7);
  forgive(problems, /status of (401|503)/);
});

journey('a person signs in before the app itself has come, which then takes the answer once', async ({ page, sandbox }) => {
  // The executor of a promise runs at once, so `letCome` is the real release before anything can
  // call it.
  let letCome = () => undefined as void;
  const mayCome = new Promise<void>((resolve) => (letCome = resolve));
  await page.route(/\/index-\w+\.js$/, async (route) => {
    await mayCome;
    await route.continue();
  });
  // Waiting for the full load would never end, because the script held back above is part of it.
  await page.goto('/', { waitUntil: 'commit' });
  await pick(page, 'Asha Rao');
  // The frame has closed, but the code must lie unused until the app is there to exchange it.
  await expect(page.locator('iframe')).toHaveCount(0);
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(0);
  letCome();
  await expect(tab(page, 'Home')).toBeVisible();
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(1);
  // The app must take over the sign-in already made and not begin a second one.
  expect(callsTo(sandbox, /^\/auth\/authorize/).filter(({ method }) => method === 'GET')).toHaveLength(1);
});

journey('what the home page shows is fetched while the person signs in, and once', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('link[rel=preload][as=font]')).not.toHaveCount(0);
  await pick(page, 'Asha Rao');
  await expect(button(page, 'Attendance').first()).toBeVisible();
  // An entry with a transfer size of 0 came from the cache and doesn't count. If one name were
  // among three fetched files twice, the set would hold 2 and the comparison fail.
  const files = await page.evaluate(() =>
    performance.getEntriesByType('resource').filter((entry) => (entry as PerformanceResourceTiming).transferSize > 0 && /woff2|png/.test(entry.name)),
  );
  expect(new Set(files.map(({ name }) => name)).size).toBe(files.length);
});

journey.describe('without the service worker', () => {
  // Requests answered by a service worker can pass by `page.route`, and the cuts below depend on
  // seeing them.
  journey.use({ serviceWorkers: 'block' });

  journey('code that does not arrive says so and comes at a press, for whoever signs in meanwhile too', async ({ page, sandbox, problems }) => {
    let isCut = true;
    // `isCut` is read anew for each request, so the script can be cut off and let through without
    // another route.
    await page.route(/\/index-\w+\.js$/, (route) => (isCut ? route.abort() : route.continue()));
    const again = button(page, 'Try again');
    await page.goto('/');
    await pick(page, 'Asha Rao');
    await expect(page.getByRole('alert')).toContainText('could not be loaded');
    isCut = false;
    await again.click();
    await expect(tab(page, 'Home')).toBeVisible();
    // The sign-in made while the code was missing is kept and used, with a single exchange.
    expect(callsTo(sandbox, tokenCalls)).toHaveLength(1);

    isCut = true;
    await page.reload();
    // This press comes while the script is still cut off, so the button has to return and work a
    // second time.
    await again.click();
    await expect(again).toBeVisible();
    isCut = false;
    await again.click();
    await expect(tab(page, 'Home')).toBeVisible();
    forgive(problems, /ERR_FAILED/);
  });

  journey('with an address of its own to come back to, the browser leaves for the sign-in page, and no code stays behind', async ({ page, sandbox, problems }) => {
    // As a build with WEB_REDIRECT_URI has it.
    const setting = 'WEB_REDIRECT_URI\\":\\"';
    const start = await (await fetch(sandbox.url)).text();
    const body = start.replace(setting, `${setting}{host}/signed-in`);
    // The start page and the address to come back to are both answered with the changed page.
    await page.route(/\/($|signed-in)/, (route) => route.fulfill({ body, contentType: 'text/html' }));
    const person = button(page, 'Asha Rao');
    // The first sign-in fails in all its tries, so the second one has to work after a full round
    // through the browser's address.
    sandbox.control.addFault({ path: '/auth/token', status: 503, times: 5 });
    await page.goto('/');
    await person.click();
    await button(page, 'login again').click();
    await person.click();
    await expect(tab(page, 'Home')).toBeVisible();
    // The address must end at the home page, with no code left behind it.
    expect(page.url()).toMatch(/\/home\/Home$/);
    expect(callsTo(sandbox, tokenCalls).at(-1)?.body).toMatchObject({ redirect_uri: `${sandbox.url}/signed-in` });
    await page.reload();
    await expect(tab(page, 'Home')).toBeVisible();
    forgive(problems, /status of 503/);
  });
});
