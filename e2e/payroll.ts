import type { Page } from '@playwright/test';
import { button, expect, signIn } from './journey';

export const payslipCalls = /\/payroll\/v1\/payrolls/;

export async function openSalary(page: Page, person: string): Promise<void> {
  await signIn(page, person);
  await button(page, 'Salary').click();
}

async function pull({ mouse }: Page) {
  await mouse.move(180, 200);
  await mouse.down();
  await mouse.move(180, 500, { steps: 10 });
  await mouse.up();
}

/** Pulls the page down with a mouse until it asks again: for a moment after a tap or a typed letter it can't be pulled. */
export const pullDown = (page: Page, question: RegExp) =>
  expect(() => Promise.all([page.waitForRequest(question, { timeout: 1000 }), pull(page)])).toPass();

export async function chooseMonth(page: Page, month: string): Promise<void> {
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: month }).click();
}
