/*
 * Checks that a chosen language is taken, kept and shown, also when calls fail or the texts come
 * late. The first two journeys change it through the settings and through a new person's first
 * choice; those made from the table set it in the sandbox before sign-in. The buttons are looked
 * up in the language expected at that moment, so the lookups themselves test the change.
 */
import type { Page } from '@playwright/test';
import { button, chooseLanguage, expect, forgive, goOffline, journey, pick, signIn, tab, unanswered } from './journey';
import { told } from './waiting';

/**
 * Matches both labels, because the button is looked up before and after the app turns to Hindi.
 */
const current = (page: Page) => button(page, /^Language|^भाषा/);

async function choose(page: Page, language: string) {
  await current(page).click();
  await page.getByRole('radio', { name: language }).click();
}

journey('the app speaks Hindi after its restart, though the record could not be read again, and without a network', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/mgmt/*/configs?names=APP_PREFERRED*', status: 500 });
  await signIn(page, 'Asha Rao');
  await tab(page, 'Profile').click();
  await button(page, 'Setting').click();
  await expect(current(page)).toContainText('English(India)');

  // Limited to PUT, so that saving the choice is what fails.
  sandbox.control.addFault({ method: 'PUT', path: '/auth/user/*/preferred-language', status: 500 });
  await choose(page, 'हिन्दी');
  await expect(page.getByText('Our server is feeling a little down.')).toBeVisible();
  await button(page, 'Ok').click();
  await expect(page.getByRole('radio', { name: 'English(India)' })).toBeChecked();

  // From here on the person's record can't be read, so Hindi after the restart must come from
  // elsewhere.
  sandbox.control.addFault({ path: '/auth/user/info', status: 500, times: 'always' });
  // The list is still open after the failure, so choose, which opens it first, is not used.
  await page.getByRole('radio', { name: 'हिन्दी' }).click();
  await told(page, /Relaunch application in [1-5]s/);
  const confirmation = page.getByRole('dialog', { name: 'सफलतापूर्वक लागू किया गया' });
  await expect(confirmation).toBeVisible();
  await confirmation.getByRole('button').click();
  await expect(current(page)).toContainText('हिन्दी');
  await button(page, 'वापस').click();
  await expect(page.getByText('लॉग आउट करें')).toBeVisible();

  await goOffline(page);
  await page.reload();
  await expect(page.getByText('लॉग आउट करें')).toBeVisible();
  forgive(problems, /status of 500/);
  forgive(problems, unanswered);
});

journey('a new person without a network learns why the language was not taken, and goes on with it', async ({ page, problems }) => {
  await page.goto('/');
  await pick(page, 'Neha Das');
  await page.getByRole('radio', { name: 'हिन्दी' }).click();
  await goOffline(page);
  await button(page, 'Select Language & Continue').click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await button(page, 'Ok').click();
  await page.context().setOffline(false);
  // Hindi is not picked again: the refused choice has to survive the message.
  await button(page, 'Select Language & Continue').click();
  await expect(tab(page, 'होम')).toBeVisible();
  forgive(problems, unanswered);
});

const late = [
  ['a running shift', 'priya', 'Priya Shah', 'Your shift has started', 'आपकी शिफ्ट शुरू हो गई है'],
  ['a day off', 'm4', 'Member Four', /^Hurray! Its a weekoff/, /^हुर्रे! आज साप्ताहिक छुट्टी है/],
] as const;
for (const [what, person, name, english, hindi] of late)
  journey(`${what} speaks a language whose texts arrive after its page`, async ({ page, sandbox }) => {
    await chooseLanguage(sandbox, person, 'hi_IN');
    let letCome = () => {};
    // The promise's callback runs at once, so letCome is the real resolver before the route or the
    // page uses it.
    const coming = new Promise<void>((resolve) => (letCome = resolve));
    // Keeps requests with hi_IN in their address waiting until letCome is called. It is set before
    // sign-in, so that none slips through.
    await page.route(/hi_IN/, (route) => coming.then(() => route.continue()));
    await signIn(page, name);
    await button(page, 'Attendance').first().click();
    await expect(page.getByText(english).first()).toBeVisible();
    letCome();
    await expect(page.getByText(hindi).first()).toBeVisible();
    await expect(page.getByText(english)).toHaveCount(0);
  });
