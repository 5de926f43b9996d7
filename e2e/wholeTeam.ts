import type { BrowserContext, Page } from '@playwright/test';

/** Lets the team's list come in one page, as if somebody had scrolled through two hundred. */
export async function showWholeTeam(browser: Page | BrowserContext): Promise<void> {
  await browser.route(/employees\?.*pageSize=10&/, (route) => route.continue({ url: route.request().url().replace('pageSize=10&', 'pageSize=2020&') }));
  await browser.route(/\/face-registration/, (route) => route.fulfill({ json: {} }));
}
