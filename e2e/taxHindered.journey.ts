/*
 * Plays the tax declaration when something stands in the way: a refused or unanswered save, a
 * failing refresh, a late answer, a closed window, no network, or the turn of the financial year.
 * Faults are set in the sandbox just before the step they should hit, and the journeys then check
 * that typed amounts and the chosen year survive. Errors caused on purpose are forgiven at the
 * end.
 */
import { button, expect, forgive, goOffline, goTo, holdAnswers, journey, signIn, unanswered } from './journey';
import { pullDown } from './payroll';
import { chooseYear, declared, openSection, openTax, saveButton } from './tax';

const [lastYear, thisYear] = ['2025-2026', '2026-2027'];
const premium = '80C - life insurance premium';

journey('a refused save shows why, keeps the edits and can be sent again', async ({ page, sandbox, problems }) => {
  await openTax(page, 'Asha Rao');
  await openSection(page, 'investments');
  await declared(page, premium).fill('5,000');
  sandbox.control.addFault({ method: 'PUT', path: '/payroll/*', status: 400, body: { message: 'The window has closed' } });
  await saveButton(page).click();
  await expect(page.getByText('The window has closed')).toBeVisible();
  // Still with its comma: this is the typed text, untouched by the refusal.
  await expect(declared(page, premium)).toHaveValue('5,000');

  // Now the answers to the save get lost, and for good, so that sending it again doesn't help
  // either.
  sandbox.control.addFault({ method: 'PUT', path: '/payroll/*', lose: 'answer', times: 'always' });
  await saveButton(page).click();
  await expect(saveButton(page)).toBeDisabled();
  await openSection(page, 'investments');
  // Without the comma, as a loaded amount reads: the typed text has given way to the saved amount
  // although no answer to the save came.
  await expect(declared(page, premium)).toHaveValue('5000');
  forgive(problems, /status of 400|ERR_/);
});

journey('a refresh takes no typed amount away, and another year no edit along', async ({ page, sandbox, problems }) => {
  await openTax(page, 'Asha Rao');
  await openSection(page, 'investments');
  await declared(page, premium).fill('77');
  // Lasts until clearFaults, so the refresh can't recover before the message has been checked.
  sandbox.control.addFault({ path: `*/investment-declarations/${thisYear}`, status: 500, times: 'always' });
  await pullDown(page, /investment-declarations/);
  await expect(page.getByText('Our server is feeling a little down.')).toBeVisible();
  await expect(declared(page, premium)).toHaveValue('77');
  sandbox.control.clearFaults();
  await button(page, 'Try again').click();
  // Waits for the retry to succeed; the check below then tells that fresh data has not replaced
  // the typed 77 either.
  await expect(button(page, 'Try again')).toHaveCount(0);
  await expect(declared(page, premium)).toHaveValue('77');

  // The year before answers only after this one has been chosen again.
  const answer = holdAnswers(sandbox, { path: `*/investment-declarations/${lastYear}` });
  await chooseYear(page, lastYear);
  await chooseYear(page, thisYear);
  await openSection(page, 'investments');
  // The typed 77 is gone, since changing the year drops the edit.
  await expect(declared(page, premium)).toHaveValue('12000');
  await answer();
  await expect(declared(page, premium)).toHaveValue('12000');
  forgive(problems, /status of 500/);
});

journey('a closed window and the new regime leave nothing to edit', async ({ page, sandbox }) => {
  const body = { enabled: true, status: 'CLOSE', nextDate: '2027-04-01' };
  sandbox.control.addFault({ path: '*/eligibility', status: 200, body, times: 'always' });
  await openTax(page, 'Asha Rao');
  await expect(page.getByText('New Declaration starts from 01st Apr')).toBeVisible();
  await openSection(page, 'rent');
  // Something of the open section must show first, or the counts of zero below would also hold for
  // a page not yet drawn.
  await expect(page.getByText('Suresh Kumar')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await expect(saveButton(page)).toHaveCount(0);
});

journey('without a network the page says so, and loads when it is back', async ({ page, problems }) => {
  await signIn(page, 'Asha Rao');
  // Comes after signing in, which needs the network.
  await goOffline(page);
  await goTo(page, '/home/ITDeclaration');
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.context().setOffline(false);
  // Nothing is pressed here: the page loads by itself once the network is back.
  await expect(page.getByText('Details')).toBeVisible();
  forgive(problems, unanswered);
});

// The faked clock is what lets the journey set the date twice, at noon on either side of the
// year's end.
journey.extend({ hasFakedClock: true })('the financial year ends on 31 March, also while the app stays open', async ({ page, problems }) => {
  await page.clock.setFixedTime('2027-03-31T12:00:00+05:30');
  await openTax(page, 'Asha Rao');
  await expect(page.getByRole('combobox')).toContainText('2026-2027');
  await button(page, 'Back').click();
  await page.clock.setFixedTime('2027-04-01T12:00:00+05:30');
  // Goes to the address without loading the page anew, so the app really stays open. pushState
  // fires no popstate of its own, hence the event sent by hand.
  await page.evaluate(() => {
    history.pushState(null, '', '/home/ITDeclaration');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await expect(page.getByRole('combobox')).toContainText('2027-2028');
  forgive(problems, /status of 404/);
});
