/*
 * Covers the earnings of people whose firm uses a pay partner, whose pages appear in iframes
 * titled after the chosen entry. setPayPartner comes before sign-in and decides between a menu and
 * a single page. Choosing an entry leads to a sign-on call, which the journeys count, fail or hold
 * back.
 */
import { button, callsTo, expect, forgive, goOffline, holdAnswers, journey, signIn, unanswered } from './journey';

const signOn = /\/sso\/init\//;
const partner = 'iframe[title="Payslips"]';

journey("a pay partner's menu, page and document take the place of the salary", async ({ page, sandbox }) => {
  sandbox.control.setPayPartner('menu');
  await signIn(page, 'Asha Rao');
  await button(page, 'Earnings').click();
  await expect(page.getByText('Earnings Summary')).toBeVisible();
  await button(page, 'Payslips').click();
  // toMatchObject also compares the array's length, so a second sign-on would fail here.
  await expect
    .poll(() => callsTo(sandbox, signOn))
    .toMatchObject([{ body: { nextURL: expect.stringContaining('?org=org-demo&employee=emp-asha') } }]);
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  const download = page.waitForEvent('download');
  await page.frameLocator(partner).getByRole('link', { name: 'Download' }).click();
  expect((await download).suggestedFilename()).toBe('Document');
  // The download must leave the partner's page standing in its frame.
  await expect(page.frameLocator(partner).getByText('Pages of the pay partner.')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Earnings Summary')).toBeVisible();
});

journey('a refused sign-on says so, and is forgotten with the next choice', async ({ page, sandbox, problems }) => {
  sandbox.control.setPayPartner('menu');
  await signIn(page, 'Asha Rao');
  await button(page, 'Earnings').click();
  sandbox.control.addFault({ path: '*/sso/init/*', status: 500 });
  await button(page, 'Payslips').click();
  await expect(page.getByText('Our server is feeling a little down.')).toBeVisible();
  await button(page, 'Back').click();

  // The first answer comes after another page has been chosen.
  const answer = holdAnswers(sandbox, { path: '*/sso/init/*' });
  await button(page, 'Payslips').click();
  await button(page, 'Back').click();
  await button(page, 'Tax declaration').click();
  const shown = page.frameLocator('iframe[title="Tax declaration"]').getByRole('heading', { name: 'Declaration' });
  // The declaration is up while the sign-on for Payslips is still held, so the answer released
  // next belongs to a page already left. It must neither replace the declaration nor bring back
  // the Payslips frame.
  await expect(shown).toBeVisible();
  await answer();
  await expect(shown).toBeVisible();
  await expect(page.locator(partner)).toHaveCount(0);
  await button(page, 'Back').click();
  await button(page, /^Reimbursements/).click();
  await expect(button(page, 'Try again')).toBeVisible();
  forgive(problems, /status of 500/);
});

journey('a partner with a single page shows it at once, or that there is no network, and back leaves it', async ({ page, sandbox, problems }) => {
  sandbox.control.setPayPartner('page');
  await signIn(page, 'Asha Rao');
  await button(page, 'Earnings').click();
  const partnerPage = page.frameLocator('iframe[title="Earnings"]').getByText('Pages of the pay partner.');
  await expect(partnerPage).toBeVisible();
  await page.reload();
  await expect(partnerPage).toBeVisible();
  await button(page, 'Back').click();
  // The network goes before the entry is opened, so the partner's page can't load at first.
  await goOffline(page);
  await button(page, 'Earnings').click();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.context().setOffline(false);
  // No retry is tapped: the network's return alone has to bring the page.
  await expect(partnerPage).toBeVisible();
  forgive(problems, unanswered);
});
