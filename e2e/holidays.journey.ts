/*
 * Checks how a person applies for and cancels optional holidays, and what the page says when the
 * service refuses or cannot be reached. The balance text serves as the measure: it has to move
 * with each accepted step and stay put after a refused one. Faults last for one answer unless they
 * are set to 'always', so their order has to follow the order of the taps.
 */
import { openHolidays } from './holidays';
import { button, callsTo, expect, forgive, goOffline, goTo, journey, signIn, tab, unanswered } from './journey';

journey.use({ guardsTaps: true });

journey('an optional holiday is applied for and cancelled, and none is left when all are taken', async ({ page }) => {
  await signIn(page, 'Asha Rao');
  await openHolidays(page);
  await expect(page.getByText('Balance Left 1/2')).toBeVisible();
  await button(page, 'Apply').first().click();
  await expect(page.getByText('21 March - Spring Festival')).toBeVisible();
  // The form opens without a site, and cannot be sent until one is picked.
  await expect(button(page, 'Apply')).toBeDisabled();
  await page.getByRole('combobox', { name: 'Site' }).click();
  await page.getByRole('option', { name: 'North Gate' }).click();
  await page.getByLabel('Message').fill('Family visit');
  await button(page, 'Apply').dblclick();

  await expect(page.getByText('Balance Left 0/2')).toBeVisible();
  // Winter Festival was pending from the start, which is why the balance began at 1/2; the new
  // application makes two.
  await expect(page.getByText('Pending').filter({ visible: true })).toHaveCount(2);
  // Of two holidays open to apply for, one is left. Its button still works but leads to a message,
  // as the balance is used up.
  await button(page, 'Apply').click();
  await expect(page.getByText('No balance left to apply!')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Cancel Spring Festival').click();
  await expect(page.getByText('Balance Left 1/2')).toBeVisible();
  await expect(button(page, 'Apply')).toHaveCount(2);

  await tab(page, 'Regional').click();
  await expect(page.getByText('City Day')).toBeVisible();
  await expect(page.getByText('Balance Left')).toHaveCount(0);
});

journey('a refused application leaves the form, and one without an answer can be sent again', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await openHolidays(page);
  const open = async () => {
    await button(page, 'Apply').first().click();
    await page.getByRole('combobox', { name: 'Site' }).click();
    await page.getByRole('option', { name: 'North Gate' }).click();
  };
  await open();
  // A failure without a message from the service gets the general text and keeps the form open, so
  // Apply can be pressed again with the site still picked.
  sandbox.control.addFault({ path: '*apply-optional*', status: 500 });
  await button(page, 'Apply').click();
  await expect(page.getByText('Something went wrong, please try later')).toBeVisible();
  await button(page, 'Ok').click();
  // A refusal with a message is final: its words are shown, the form closes, and the balance is
  // still 1/2.
  sandbox.control.addFault({ path: '*apply-optional*', status: 409, body: { errorMessage: 'Too many are away' } });
  await button(page, 'Apply').click();
  await expect(page.getByRole('alert')).toHaveText('Too many are away');
  await button(page, 'OK').click();
  await expect(page.getByText('Balance Left 1/2')).toBeVisible();

  sandbox.control.addFault({ path: '*cancel-holiday*', status: 409, body: { errorMessage: 'It was decided already' } });
  await button(page, 'Cancel Winter Festival').click();
  await expect(page.getByText('It was decided already')).toBeVisible();
  forgive(problems, /status of (409|500)/);
});

journey('without a network nobody reads that there are no holidays', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '*holiday-config*', lose: 'request', times: 'always' });
  await signIn(page, 'Asha Rao');
  await goTo(page, '/home/OptionalHoldiday');
  await expect(page.getByText('No internet connection')).toBeVisible();
  // An empty list and a list that never arrived must not look the same.
  await expect(page.getByText('No optional holiday available')).toHaveCount(0);
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  await expect(page.getByText('Balance Left 1/2')).toBeVisible();

  await goOffline(page);
  await button(page, 'Cancel Winter Festival').click();
  await expect(page.getByText('No internet connection').first()).toBeVisible();
  await button(page, 'Ok').click();
  await expect(page.getByText('Winter Festival')).toBeVisible();
  // The cancelling never reached the sandbox, so the holiday has to stay on the page.
  expect(callsTo(sandbox, /cancel-holiday/)).toHaveLength(0);
  forgive(problems, unanswered);
});
