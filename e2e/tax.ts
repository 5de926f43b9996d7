/*
 * Leads journeys around the tax screens and finds their fields. openTax comes first; openSection
 * and chooseYear then work on the screen it has opened.
 */
import type { Page } from '@playwright/test';
import { button, expect, goTo, signIn } from './journey';

/**
 * Open at its end, so that paths going on with a year or a query match too.
 */
export const declarationCalls = /^\/payroll\/v1\/investment-declarations/;

/** Opens a screen of the home tab from its address. */
export async function openTax(page: Page, person: string, screen = 'ITDeclaration'): Promise<void> {
  await signIn(page, person);
  await goTo(page, `/home/${screen}`);
}

const sections = {
  rent: 'HRA',
  incomes: 'Other Income',
  investments: 'Income from other Source (section 80C)',
  deductions: 'Other Deductions',
  employer: 'Add Income from previous employer',
};

/**
 * Returns once the section reports itself open, so its fields can be used next.
 */
export async function openSection(page: Page, section: keyof typeof sections): Promise<void> {
  const title = page.getByRole('button', { name: sections[section], exact: true });
  await title.click();
  await expect(title).toHaveAttribute('aria-expanded', 'true');
}

/**
 * The suffix tells the two amounts of a caption apart, as in 'LTA, declared' and 'LTA, approved'.
 */
export const declared = (page: Page, caption: string) => page.getByLabel(`${caption}, declared`, { exact: true });
export const approved = (page: Page, caption: string) => page.getByLabel(`${caption}, approved`, { exact: true });

export const saveButton = (page: Page) => button(page, 'Save');

export async function chooseYear(page: Page, year: string): Promise<void> {
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: year }).click();
}
