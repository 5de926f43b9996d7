import { expect, test as base, type Page } from '@playwright/test';
import { startSandbox } from '../sandbox';

type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

interface Fixtures {
  sandbox: Sandbox;
  /** What the page wrote as an error. A journey that expects some empties it. */
  problems: string[];
}

/** A journey: a sandbox of its own, and no error in the console that nobody expected. */
export const journey = base.extend<Fixtures>({
  sandbox: async ({}, use) => { // eslint-disable-line no-empty-pattern
    const sandbox = await startSandbox({ port: 0 });
    await use(sandbox);
    await sandbox.close();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.url),
  problems: [
    async ({ page }, use) => {
      const problems: string[] = [];
      page.on('pageerror', (error) => problems.push(error.message));
      page.on('console', (message) => message.type() === 'error' && problems.push(message.text()));
      await use(problems);
      expect(problems).toEqual([]);
    },
    { auto: true },
  ],
});

/** Picks a person on the sign-in page. */
export async function pick(page: Page, name: string): Promise<void> {
  await page.frameLocator('iframe').getByRole('button', { name }).click();
}

/** Opens the app and signs a person in. */
export async function signIn(page: Page, name: string): Promise<void> {
  await page.goto('/');
  await pick(page, name);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
}

export { expect };
