import type { Page } from '@playwright/test';
import { button, expect, signIn, tab } from './journey';

/** Opens the profile of somebody in the signed-in supervisor's list. */
export async function openMember(page: Page, name: string) {
  await button(page, new RegExp(`^${name}`, 'i')).first().click();
  await expect(page.getByRole('heading', { name, exact: false })).toBeVisible();
}

/** Signs Ravi in and opens the profile of one of his people. */
export async function visitMember(page: Page, name: string) {
  await signIn(page, 'Ravi Menon');
  await tab(page, 'Team').click();
  await button(page, /^See all/).click();
  await openMember(page, name);
}

export const back = (page: Page) => button(page, 'Back').click();

/** A box whose list opens below it. */
export const box = (page: Page, name: string | RegExp) => page.getByRole('combobox', { name });

/** Opens one of the rows at the end of a profile. */
export const openRow = (page: Page, name: string | RegExp) => button(page, name).last().click();

export async function fillTermination(page: Page, { type = 'Absconded', reason = 'Did not come to work' } = {}) {
  await box(page, 'Type of exit').click();
  await page.getByRole('radio', { name: type }).click();
  await box(page, 'Enter your reason').click();
  await page.getByRole('textbox').fill(reason);
}

export async function confirmTermination(page: Page) {
  await button(page, 'Save & Close').click();
  await button(page, 'Yes').click();
}
