/*
 * Steps that the separation journeys share: reaching the pages, filling the form, picking a day
 * and changing the person. `fillRequest` relies on `pickDay` and `fillContacts`, and expects the
 * form of a new request to be open already. Several helpers end by waiting for what the next step
 * needs, so callers can go on at once.
 */
import type { Page } from '@playwright/test';
import { button, expect, goTo, pick, signOut, tab } from './journey';

const dayLength = 24 * 3600_000;

/** A day so far ahead of the page's own clock, as a calendar calls it. */
async function dayAhead(page: Page, days: number) {
  // The page's clock is asked because a journey may have moved it far from the one the tests run
  // by.
  const time = (await page.evaluate(() => Date.now())) + days * dayLength;
  const part = (options: Intl.DateTimeFormatOptions) => new Date(time).toLocaleDateString('en-GB', { timeZone: 'Asia/Kolkata', ...options });
  const month = part({ month: 'long', year: 'numeric' });
  return { month, label: `${part({ weekday: 'long' })}, ${part({ day: 'numeric' })} ${month}` };
}

/** Chooses a day up to a month ahead in the open calendar. */
export async function pickDay(page: Page, days: number) {
  const { month, label } = await dayAhead(page, days);
  const sheet = page.getByRole('dialog');
  // Day names contain the month, as in "Monday, 5 May 2025", so the month's own button "May 2025"
  // has to be matched exactly. It is pressed if the wanted day isn't in view yet.
  if (!(await sheet.getByRole('button', { name: label }).isVisible())) await sheet.getByRole('button', { name: month, exact: true }).click();
  await sheet.getByRole('button', { name: label }).click();
  await expect(sheet).toHaveCount(0);
}

export async function openOfficialDetails(page: Page) {
  await goTo(page, '/profile/OfficialDetail');
  await expect(page.getByText('Separation request')).toBeVisible();
}

export const section = (page: Page) => button(page, 'Separation request');

export async function fillContacts(page: Page, { phone = '9876543210', email = 'home@mail.invalid', address = '12 Lake Road' } = {}) {
  await page.getByLabel('Contact Number').fill(phone);
  await page.getByLabel('Personal email ID').fill(email);
  await page.getByLabel('Contact address').fill(address);
}

/** Fills the open form of a new request. */
export async function fillRequest(page: Page, days = 20) {
  await button(page, /^Requested LWD/).click();
  await pickDay(page, days);
  await button(page, /^Reason for leaving/).click();
  await page.getByRole('radio', { name: 'Health' }).click();
  // Choosing a reason closes its sheet without a further press. The contacts lie beneath it, so
  // this has to be awaited.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await fillContacts(page);
  await page.getByRole('checkbox', { name: /declare/ }).click();
}

export async function openRequests(page: Page) {
  await tab(page, 'Team').click();
  await button(page, /^Separation Requests/).click();
  await expect(tab(page, /Pending/)).toBeVisible();
}

/** Signs out, and somebody else in. */
export async function change(page: Page, name: string) {
  await goTo(page, '/profile');
  await signOut(page);
  await pick(page, name);
  await expect(tab(page, 'Home')).toBeVisible();
}
