import type { Page } from '@playwright/test';
import { button, signIn } from './journey';

export const payslipCalls = /^\/payroll\/v1\/payrolls/;

export async function openSalary(page: Page, person: string): Promise<void> {
  await signIn(page, person);
  await button(page, 'Salary').click();
}

/** Pulls the page down with a mouse. */
export async function pullDown(page: Page): Promise<void> {
  await page.mouse.move(180, 200);
  await page.mouse.down();
  await page.mouse.move(180, 500, { steps: 10 });
  await page.mouse.up();
}

export async function chooseMonth(page: Page, month: string): Promise<void> {
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: month }).click();
}
