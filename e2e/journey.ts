import { expect, test as base, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox';
import { moveDates } from './dates';

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** An ordinary Wednesday: no journey depends on the day or the hour at which it runs. */
export const today = new Date('2027-02-10T10:00:00+05:30');

interface Fixtures {
  /** The time at the start, for the services and the browser. */
  now: Date;
  /** A journey that moves its time needs the browser's faked clock. Under it pages learn nothing of their own loads. */
  hasFakedClock: boolean;
  sandbox: Sandbox;
  /** What the page wrote as an error. A journey that expects some forgives them. */
  problems: string[];
}

/** A journey: a sandbox of its own, and no error in the console that nobody expected. */
export const journey = base.extend<Fixtures>({
  now: [today, { option: true }],
  hasFakedClock: [false, { option: true }],
  sandbox: async ({ now }, provide) => {
    const sandbox = await startSandbox({ port: 0, appFolder: process.env.APP_FOLDER, now });
    await provide(sandbox);
    await sandbox.close();
  },
  context: async ({ context, now, hasFakedClock }, provide) => {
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

export async function signOut(page: Page): Promise<void> {
  await tab(page, 'Profile').click();
  await button(page, 'Logout').click();
}

/** Lets the next answers from a path wait until the journey lets them go, and then gives the page a moment to take them. */
export function holdAnswers({ control }: Sandbox, fault: Parameters<typeof control.addFault>[0]) {
  let letGo = () => {};
  control.addFault({ ...fault, until: new Promise<void>((resolve) => (letGo = resolve)) });
  return async () => {
    letGo();
    await new Promise((resolve) => setTimeout(resolve, 500));
  };
}

/** Takes the network away once the app has kept what it needs to open without one. */
export async function goOffline(page: Page): Promise<void> {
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
