import { chromium, type Browser, type BrowserContext, type Page } from '@playwright/test';
import path from 'node:path';
import { moveDates } from '../../e2e/dates';
import { phone } from '../../e2e/phone';
import type { Target } from './road';
import { clockAhead } from './services';

/** The functions of inPage.js. */
declare const bench: {
  shown(target: Target): Promise<number>;
  pressed(): Promise<number>;
  shownAfterPress(targets: readonly Target[], patience: number): Promise<(number | undefined)[]>;
  takePaint(): number;
  firstPaint(): number | undefined;
  scriptsUntil(time: number): string[];
};

const patience = 30_000;

export const openBrowser = () =>
  chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  });

/** What the apps of a phone have stored; nothing that a browser keeps to be quicker. */
export type Stored = Awaited<ReturnType<BrowserContext['storageState']>>;

export async function openPhone(browser: Browser, stored?: Stored): Promise<BrowserContext> {
  const context = await browser.newContext({ ...phone, storageState: stored });
  context.setDefaultTimeout(patience);
  await context.addInitScript({ path: path.join(__dirname, 'inPage.js') });
  await context.addInitScript(moveDates(clockAhead));
  return context;
}

/** Opens an address on a processor that is so many times slower, and waits for nothing: a page can be used before it is whole. */
export async function openPage(context: BrowserContext, url: string, slowdown: number): Promise<Page> {
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.goto(url, { waitUntil: 'commit' });
  return page;
}

export const find = (page: Page, { role, name }: Target) =>
  page.getByRole(role, { name, exact: role === 'button' }).filter({ visible: true }).first();

export const isThere = (page: Page, target: Target) =>
  find(page, target).waitFor().then(
    () => true,
    () => false,
  );

/** Waits until the last press has been followed by a paint and its time was told. */
const settle = (page: Page) => page.waitForTimeout(300);

export const timeShown = (page: Page, target: Target) => page.evaluate((target) => bench.shown(target), target);

/** Presses a button of a page inside the page, and tells when, in milliseconds since the outer one was opened. */
export async function pressInside(page: Page, name: string): Promise<number> {
  const button = page.frameLocator('iframe').getByRole('button', { name });
  const pressed = button.evaluate(() => bench.pressed());
  await button.tap();
  return (await pressed) - (await page.evaluate(() => performance.timeOrigin));
}

export async function firstPaint(page: Page): Promise<number> {
  const time = await page.waitForFunction(() => bench.firstPaint());
  return (await time.jsonValue())!;
}

export const scriptsUntil = (page: Page, time: number) => page.evaluate((time) => bench.scriptsUntil(time), time);

/** From the press, or from a digit typed into a field, to the next paint. */
export async function timePress(page: Page, target: Target): Promise<number> {
  const isField = target.role === 'textbox';
  if (isField) await find(page, target).press('End');
  await settle(page);
  await page.evaluate(() => bench.takePaint());
  if (isField) await page.keyboard.press('1');
  else await find(page, target).tap();
  await settle(page);
  return page.evaluate(() => bench.takePaint());
}

/** From the press until each of these can be used. */
export async function timeOpening(page: Page, target: Target, opens: readonly Target[]) {
  const shown = page.evaluate(([opens, patience]) => bench.shownAfterPress(opens, patience), [opens, patience] as const);
  await find(page, target).tap();
  return shown;
}
