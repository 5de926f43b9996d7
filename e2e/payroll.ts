import type { Page } from '@playwright/test';
import { button, signIn } from './journey';

export const payslipCalls = /^\/payroll\/v1\/payrolls/;

export async function openSalary(page: Page, person: string): Promise<void> {
  await signIn(page, person);
  await button(page, 'Salary').click();
}

export async function chooseMonth(page: Page, month: string): Promise<void> {
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: month }).click();
}
