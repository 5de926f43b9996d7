import { expect, type BrowserContext, type Page, type Request } from '@playwright/test';

// A busy machine answers late, and looks late: these wait for what has come, or came and has gone again.

declare global {
  interface Window {
    told: string[];
  }
}

const openCalls = new WeakMap<Page, Set<Request>>();

/** Follows what the pages of a window ask. The stream of push messages never ends. */
export const followCalls = (context: BrowserContext) =>
  context.on('page', (page) => {
    const open = new Set<Request>();
    openCalls.set(page, open);
    page.on('request', (call) => call.resourceType() !== 'eventsource' && open.add(call));
    page.on('requestfinished', (call) => open.delete(call));
    page.on('requestfailed', (call) => open.delete(call));
  });

/** Settles when a page has shown what it has heard, and has nothing else to do. One that moves on a busy machine is never idle. */
export const drawn = (page: Page) =>
  page.evaluate(() => {
    const whenIdle = (then: () => void) => requestIdleCallback(then, { timeout: 5000 });
    return new Promise<void>((resolve) => whenIdle(() => requestAnimationFrame(() => whenIdle(resolve))));
  });

/** Settles when a page waits for no answer any more, and has shown them all. */
export const settled = (page: Page) =>
  expect
    .poll(async () => {
      const calls = openCalls.get(page)!;
      if (!calls.size) await drawn(page);
      return [...calls].map((call) => call.url());
    })
    .toEqual([]);

/** Lets time stand still in a page with a faked clock: what goes on only for a moment waits for the journey. */
export async function stopTime(page: Page) {
  const now = await page.evaluate(() => Date.now());
  await page.clock.pauseAt(now + 1000);
}

/** Runs in the page, and keeps every text that comes up. */
export function keepTold() {
  window.told = [];
  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes)
      for (const node of type === 'characterData' ? [target] : addedNodes) {
        const holder = node instanceof Element ? node : node.parentElement;
        if (holder?.checkVisibility()) window.told.push(node.textContent ?? '');
      }
  }).observe(document, { childList: true, characterData: true, subtree: true });
}

/** Waits for words that go by themselves, maybe before anybody has looked. They count once, as does what came up before them. */
export const told = (page: Page, words: string | RegExp) =>
  page.waitForFunction((sought) => {
    const place = window.told.findIndex((text) => (typeof sought === 'string' ? text.includes(sought) : sought.test(text)));
    window.told.splice(0, place + 1);
    return place >= 0;
  }, words);
