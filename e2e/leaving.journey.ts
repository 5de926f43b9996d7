/*
 * Checks that nothing of a person outlives their session, however it ends. For each way of
 * leaving, a journey loses a save of the tax declaration, leaves, signs in as the same person and
 * saves again, then leaves once more and signs in as somebody else. The calls seen by the sandbox
 * and the browser's storage show whether anything was carried over.
 */
import type { Page } from '@playwright/test';
import { button, callsTo, expect, forgive, journey, pick, signInPage, signOut, tab, type Sandbox } from './journey';
import { declarationCalls, declared, openSection, saveButton } from './tax';
import { settled, told } from './waiting';

const saves = (sandbox: Sandbox) => callsTo(sandbox, declarationCalls).filter(({ method }) => method === 'PUT');

/** Changes the tax declaration, without a reload on the way. */
async function declare(page: Page, amount: string) {
  await tab(page, 'Home').click();
  await button(page, 'Salary').click();
  await button(page, 'Tax declaration').click();
  await openSection(page, 'rent');
  await declared(page, 'LTA').fill(amount);
  await saveButton(page).click();
}

/**
 * Each way ends at the sign-in and returns the page to go on with, which is a new one where the
 * old was closed.
 */
const ways: Record<string, (page: Page, sandbox: Sandbox) => Promise<Page>> = {
  async 'a sign-out'(page) {
    await signOut(page);
    return page;
  },
  async 'the end of the session at the service'(page, { control }) {
    control.endSessions();
    await tab(page, 'Notifications').click();
    return page;
  },
  async 'a sign-out in another tab'(page) {
    const other = await page.context().newPage();
    await other.goto('/');
    await signOut(other);
    // Waits until the sign-out is through before the tab closes.
    await expect(signInPage(other).getByRole('list')).toBeVisible();
    await other.close();
    return page;
  },
  async 'the app was closed, and its session has run out'(page, { control }) {
    const next = await page.context().newPage();
    await page.close();
    control.endSessions();
    await next.goto('/');
    return next;
  },
};

for (const [way, leave] of Object.entries(ways))
  journey(`after ${way} the same person finds everything working, and the next one nothing of them`, async ({ page, sandbox, problems }) => {
    await page.goto('/');
    await pick(page, 'Asha Rao');
    await page.evaluate(() => localStorage.setItem('app:currentTimeOfMarkAttendance', JSON.stringify(new Date())));
    sandbox.control.addFault({ method: 'PUT', path: '/payroll/*', lose: 'request', isSilent: true });
    await declare(page, '1,200');
    await page.keyboard.press('Escape'); // nobody has to wait for the answer
    await told(page, 'You can go on');

    const left = await leave(page, sandbox);
    await pick(left, 'Asha Rao');
    await declare(left, '1,300');
    await expect(saveButton(left)).toBeDisabled();
    await expect(left.getByRole('dialog')).toHaveCount(0);
    // Status 0 is the lost save of 1,200 and 200 the save of 1,300. A third entry would mean that
    // the lost one was sent again after the new sign-in.
    await expect.poll(() => saves(sandbox).map(({ status }) => status)).toEqual([0, 200]);

    const empty = await leave(left, sandbox);
    await pick(empty, 'Ravi Menon');
    await expect(tab(empty, 'Team')).toBeVisible();
    await settled(empty);
    // Runs inside the browser, so it can use nothing but what the page itself has.
    const traces = () => JSON.stringify([localStorage, sessionStorage, document.cookie]);
    expect(await empty.evaluate(traces)).not.toMatch(/asha|currentTimeOfMarkAttendance/i);
    await expect(empty.getByText(/asha/i)).toHaveCount(0);
    forgive(problems, /status of 401/);
  });
