import type { Page } from '@playwright/test';
import { button, expect, journey as plainJourney } from './journey';

/**
 * A Friday without a holiday around it. Asha's week: Sunday off, Monday worked, Tuesday absent, Wednesday half a day with
 * a change that waits, Thursday worked. The Saturday before has overtime.
 */
const now = new Date('2027-02-12T10:00:00+05:30');

export const journey = plainJourney.extend({ now, guardsTaps: true });

/** A day of the week, such as "09 | Tue". */
export const day = (page: Page, date: string) => button(page, new RegExp(`^${date} \\|`));
export const field = (page: Page, name: string) => page.getByRole('combobox', { name });
const option = (page: Page, name: string) => page.getByRole('option', { name, exact: true });

export async function choose(page: Page, name: string, ...options: string[]) {
  await field(page, name).click();
  for (const each of options) await option(page, each).first().click();
}

/** A clock time such as "09:30 AM". Minutes stand after the hours, and some of them read alike. */
export async function setTime(page: Page, name: string, time: string) {
  const [hours = '', minutes = '', half = ''] = time.split(/[: ]/);
  const isOpen = (await field(page, name).getAttribute('aria-expanded')) === 'true';
  if (!isOpen) await field(page, name).click();
  const columns = page.getByRole('listbox', { name });
  await columns.nth(0).getByRole('option', { name: hours }).click();
  await columns.nth(1).getByRole('option', { name: minutes }).click();
  await columns.nth(2).getByRole('option', { name: half }).click();
  await expect(field(page, name)).toHaveText(time);
}

interface NewLog {
  from: string;
  to: string;
  reason?: string;
}

/** Fills in a new log for the open day, up to the button that sends it. */
export async function enterNewLog(page: Page, { from, to, reason = 'network issue' }: NewLog) {
  await button(page, 'Add new log').click();
  await page.getByRole('radio', { name: 'North Gate' }).click();
  await button(page, 'Continue').click();
  await choose(page, 'Select Shift', 'Day shift (09:00AM - 06:00PM)');
  await choose(page, 'Select role', 'Guard (Default)');
  await setTime(page, 'Login Time', from);
  await setTime(page, 'Logout Time', to);
  await choose(page, 'Reason for regularisation', reason);
}

/** Opens the form of the only log of an open day. */
export async function editLog(page: Page) {
  await button(page, /Day shift/).click();
  await page.getByRole('radio', { name: /Check in/ }).click();
  await button(page, 'Continue').dblclick(); // the second tap would send the form
}

export async function finish(page: Page, message: string) {
  await expect(page.getByText(message)).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('dialog')).toBeHidden();
}
