import type { Locator, Page } from '@playwright/test';
import { expect } from './journey';

/** Makes the page as slow as a cheap phone. */
export async function slowPhone(page: Page): Promise<void> {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
}

/** Notes on the page how long the next key takes to the next picture on screen. */
function listen() {
  delete document.body.dataset.wait;
  const measure = () => {
    const start = performance.now();
    requestAnimationFrame(() => setTimeout(() => (document.body.dataset.wait = String(performance.now() - start))));
  };
  document.addEventListener('keydown', measure, { once: true, capture: true });
}

/** Milliseconds from a digit to the next picture. The best of three: whatever else runs on this machine delays some. */
export async function timeTyping(field: Locator): Promise<number> {
  const page = field.page();
  await field.press('End');
  const waits: number[] = [];
  for (const digit of '123') {
    await page.evaluate(listen);
    await page.keyboard.press(digit);
    await expect.poll(() => page.evaluate(() => document.body.dataset.wait)).toBeDefined();
    waits.push(Number(await page.evaluate(() => document.body.dataset.wait)));
  }
  return Math.min(...waits);
}
