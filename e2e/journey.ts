import { expect, test as base, type BrowserContext, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox';
import { signIn as signInToServices } from '../sandbox/testing';
import { moveDates } from './dates';
import { keepAppWhenAsked, liftTapGuard, loseFaceFinder } from './spared';
import { drawn, followCalls, keepTold } from './waiting';

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** An ordinary Wednesday: no journey depends on the day or the hour at which it runs. */
export const today = new Date('2027-02-10T10:00:00+05:30');

interface Fixtures {
  /** The time at the start, for the services and the browser. */
  now: Date;
  /** A journey that moves its time needs the browser's faked clock. Under it pages learn nothing of their own loads. */
  hasFakedClock: boolean;
  /** The app keeps itself for a start without a network, as for everybody; else only `goOffline` has it do so. */
  keepsItself: boolean;
  /** The camera looks for faces and takes the picture at a blink; else it has a button. */
  findsFaces: boolean;
  /** The second of two taps does nothing, as for everybody; a single one has to wait for it after each change of the screen. */
  guardsTaps: boolean;
  sandbox: Sandbox;
  /** What the page wrote as an error. A journey that expects some forgives them. */
  problems: string[];
}

/** A journey: a sandbox of its own, and no error in the console that nobody expected. */
export const journey = base.extend<Fixtures>({
  now: [today, { option: true }],
  hasFakedClock: [false, { option: true }],
  keepsItself: [false, { option: true }],
  findsFaces: [false, { option: true }],
  guardsTaps: [false, { option: true }],
  sandbox: async ({ now }, provide) => {
    const sandbox = await startSandbox({ port: 0, appFolder: process.env.APP_FOLDER, now });
    await provide(sandbox);
    await sandbox.close();
  },
  context: async ({ context, sandbox, now, hasFakedClock, keepsItself, findsFaces, guardsTaps }, provide) => {
    windows.set(sandbox, context);
    followCalls(context);
    await context.addInitScript(keepTold);
    if (!keepsItself) await context.addInitScript(keepAppWhenAsked);
    if (!findsFaces) await context.addInitScript(loseFaceFinder);
    if (!guardsTaps) await context.addInitScript(liftTapGuard);
    if (hasFakedClock) await context.clock.install({ time: now });
    else await context.addInitScript(moveDates(now.getTime() - Date.now()));
    await provide(context);
  },
  baseURL: async ({ sandbox }, provide) => provide(sandbox.url),
  problems: [
    async ({ page }, provide) => {
      const problems: string[] = [];
      page.on('pageerror', (error) => problems.push(error.message));
      page.on('console', (message) => message.type() === 'error' && problems.push(message.text()));
      await provide(problems);
      expect(problems).toEqual([]);
    },
    { auto: true },
  ],
});

/** The web page that is in front inside the app. */
export const webPage = (page: Page) => page.locator('iframe:visible').contentFrame();
export const signInPage = webPage;

const inFront = () => document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.tagName;

/** Presses a button of that page, once the app lets presses through to it. */
export async function pressInPage(page: Page, name: string) {
  await expect.poll(() => page.evaluate(inFront)).toBe('IFRAME');
  await webPage(page).getByRole('button', { name, exact: true }).click();
}

/** Picks a person on the sign-in page. */
export const pick = (page: Page, name: string) => signInPage(page).getByRole('button', { name }).click();

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
export const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });

/** Opens the app and signs a person in. */
export async function signIn(page: Page, name: string): Promise<void> {
  await page.goto('/');
  await pick(page, name);
  await expect(tab(page, 'Home')).toBeVisible();
}

/** The language in which the app will greet a person. */
export async function chooseLanguage({ url }: Sandbox, person: string, code: string): Promise<void> {
  const { token } = await signInToServices(url, `emp-${person}`);
  await fetch(`${url}/auth/user/user-${person}/preferred-language`, {
    method: 'PUT',
    headers: { Authorization: `Bearer ${token}` },
    body: JSON.stringify({ code, name: code }),
  });
}

/** Opens an address as the browser's own buttons do: the app goes on, without another start. */
export const goTo = (page: Page, address: string) =>
  page.evaluate((path) => {
    history.pushState(null, '', path);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);

export async function signOut(page: Page): Promise<void> {
  await tab(page, 'Profile').click();
  await button(page, 'Logout').click();
}

const windows = new WeakMap<Sandbox, BrowserContext>();

/** Lets the next answers from a path wait until the journey lets them go, and then waits until the pages have taken them. */
export function holdAnswers(sandbox: Sandbox, fault: Parameters<Sandbox['control']['addFault']>[0]) {
  let letGo = () => {};
  sandbox.control.addFault({ ...fault, until: new Promise<void>((resolve) => (letGo = resolve)) });
  const answered = () => callsTo(sandbox, new RegExp(fault.path.replace(/[*?]/g, '.*'))).length;
  return async () => {
    const before = answered();
    letGo();
    await expect.poll(answered).toBeGreaterThan(before);
    await Promise.all(windows.get(sandbox)!.pages().map(drawn));
  };
}

/** Sends a push message as soon as the app listens. */
export const push = ({ control }: Sandbox, message: Parameters<Sandbox['control']['push']>[0]) =>
  expect.poll(() => control.push(message)).toBe(1);

/** Takes the network away once the app has kept what it needs to open without one. */
export async function goOffline(page: Page): Promise<void> {
  await page.evaluate(() => window.keepApp?.());
  await expect.poll(() => page.evaluate(() => navigator.serviceWorker.controller?.state)).toBe('activated');
  await page.context().setOffline(true);
}

/** What the browser writes of calls that nobody answers. */
export const unanswered = /ERR_INTERNET_DISCONNECTED|ERR_FAILED|ERR_EMPTY_RESPONSE/;

/** Takes the failures that a journey has brought about itself out of its problems. */
export function forgive(problems: string[], expected: RegExp): void {
  problems.splice(0, Infinity, ...problems.filter((problem) => !expected.test(problem)));
}

/** The paths that the sandbox was asked for, with their methods and answers. */
export const callsTo = (sandbox: Sandbox, path: RegExp) => sandbox.control.requests().filter((call) => path.test(call.path));

export const tokenCalls = /^\/auth\/token/;

export { expect };
