import type { Page } from '@playwright/test';
import { button, expect, goTo } from './journey';

/** The dashboard has no way in from the home page: it's opened by its address, once somebody is signed in. */
export async function openDashboard(page: Page) {
  await goTo(page, '/home/Tavrel');
  await expect(page.getByRole('heading', { name: 'Attendance and Shifts' })).toBeVisible();
}

export async function pickSite(page: Page, from: string, to: string) {
  await button(page, from).click();
  await page.getByRole('radio', { name: to }).click();
  await button(page, 'Continue').click();
}
