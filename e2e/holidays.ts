import type { Page } from '@playwright/test';
import { button, expect } from './journey';
import { openLeaves } from './leaves';

/** From the home page to one's own holidays. */
export async function openHolidays(page: Page) {
  await openLeaves(page);
  await button(page, 'View all').click();
  await expect(page.getByText('Winter Festival')).toBeVisible();
}
