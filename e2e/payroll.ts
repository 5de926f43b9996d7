import type { Page } from '@playwright/test';
import { button, signIn } from './journey';
import { drawn } from './waiting';

export const payslipCalls = /\/payroll\/v1\/payrolls/;

export async function openSalary(page: Page, person: string): Promise<void> {
  await signIn(page, person);
  await button(page, 'Salary').click();
}

async function pull({ mouse }: Page) {
  await mouse.move(180, 200);
  await mouse.wheel(0, -5000);
  await mouse.down();
  await mouse.move(180, 500, { steps: 10 });
  await mouse.up();
}

/**
 * Pulls the page down with a mouse until it asks again. It can be pulled only at its top, and what was just opened or typed
 * into may still be scrolling into sight.
 */
export async function pullDown(page: Page, question: RegExp) {
  let isAsked = false;
  const asked = page.waitForRequest(question).then(() => (isAsked = true));
  while (!isAsked) {
    await pull(page);
    await drawn(page);
  }
  await asked;
}

export async function chooseMonth(page: Page, month: string): Promise<void> {
  await page.getByRole('combobox').click();
  await page.getByRole('option', { name: month }).click();
}
