import type { Page } from '@playwright/test';
import { button, expect, pick, tab } from './journey';
import { openLeaves } from './leaves';

/** From the home page to one's own holidays. */
export async function openHolidays(page: Page) {
  await openLeaves(page);
  await button(page, 'View all').click();
  await expect(page.getByText('Winter Festival')).toBeVisible();
}

/** The manager's list of requests, from the sign-in page. */
export async function openHolidayApprovals(page: Page) {
  await pick(page, 'Ravi Menon');
  await expect(tab(page, 'Team')).toBeVisible();
  await page.goto('/team/HolidaysApproval');
  await expect(tab(page, /^Pending\(/)).toBeVisible();
}
