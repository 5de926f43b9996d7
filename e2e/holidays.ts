import type { Page } from '@playwright/test';
import { button, expect, tab } from './journey';
import { openApprovals, openLeaves } from './leaves';

/** From the home page to one's own holidays. */
export async function openHolidays(page: Page) {
  await openLeaves(page);
  await button(page, 'View all').click();
  await expect(page.getByText('Winter Festival')).toBeVisible();
}

/** The manager's list of requests, from the sign-in page. */
export async function openHolidayApprovals(page: Page) {
  await openApprovals(page, 'HolidaysApproval');
  await expect(tab(page, /^Pending\(/)).toBeVisible();
}
