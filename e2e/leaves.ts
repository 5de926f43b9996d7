import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { button, expect, goTo, pick, tab, today } from './journey';

/** A day of next month, beyond the leaves that the demo has. */
export const dayOf = (date: number) => dayjs(today).add(1, 'month').date(date);

/** From the home page to one's own leaves. */
export async function openLeaves(page: Page) {
  await tab(page, 'Home').click();
  await button(page, 'Leaves & Holidays').click();
  await expect(button(page, 'Apply')).toBeEnabled();
}

async function choose(page: Page, field: string, value: string) {
  await page.getByRole('combobox', { name: field }).click();
  await page.getByRole('option', { name: value }).click();
}

async function pickDay(page: Page, field: 'From*' | 'To*', date: number) {
  await button(page, field).click();
  await button(page, dayOf(date).format('MMMM YYYY')).click();
  await button(page, dayOf(date).format('dddd, D MMMM YYYY')).click();
  await button(page, 'Continue').click();
}

interface Leave {
  type: string;
  first: number;
  last?: number;
  message?: string;
  half?: 'First Half' | 'Second Half';
  file?: { name: string; mimeType: string; buffer: Buffer };
}

/** Fills the form from the leaves screen and sends it. */
export async function apply(page: Page, { type, first, last = first, message = '', half, file }: Leave) {
  await button(page, 'Apply').click();
  await choose(page, 'Type of Leave*', type);
  await choose(page, 'Site*', 'North Gate');
  await pickDay(page, 'From*', first);
  await pickDay(page, 'To*', last);
  if (half) {
    await choose(page, 'Leave Session', 'Half Day');
    await choose(page, 'Period of Day*', half);
  }
  await page.getByLabel('Message').fill(message);
  if (file) {
    await expect(button(page, 'Apply')).toBeDisabled();
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Browse').click();
    await (await chooser).setFiles(file);
  }
  await button(page, 'Apply').click();
}

/** The manager's list of requests, from the sign-in page. */
export async function openApprovals(page: Page, route = 'LeaveApproval') {
  await pick(page, 'Ravi Menon');
  await expect(tab(page, 'Team')).toBeVisible();
  await goTo(page, `/team/${route}`);
  await expect(tab(page, /^Pending/)).toBeVisible();
}

/** The requests on show of people whom a journey has added. */
export const memberCards = (page: Page) => page.locator('[aria-label^="member x" i]');

/** Scrolls through the requests until so many of those people were seen. */
export async function scrollToSee(page: Page, count: number) {
  const seen = new Set<string>();
  await page.mouse.move(180, 400);
  await expect
    .poll(
      async () => {
        const names = await memberCards(page).evaluateAll((cards) => cards.map((card) => card.getAttribute('aria-label')!));
        names.forEach((name) => seen.add(name));
        await page.mouse.wheel(0, 500);
        return seen.size;
      },
      { intervals: [100] },
    )
    .toBe(count);
}
