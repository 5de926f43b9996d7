/*
 * Plays what an employee does with a tax declaration when the services mostly answer: editing,
 * saving, choosing a regime or year, handing in proofs and downloading the computation. A journey
 * signs in and reaches the screen through openTax, works on it with the helpers of the tax module,
 * and then checks the page, often after a reload, or the calls that the sandbox has noted.
 * Journeys that meet an expected 400 or 404 forgive it at their end.
 */
import type { Page } from '@playwright/test';
import { button, callsTo, expect, forgive, journey } from './journey';
import { approved, chooseYear, declarationCalls, declared, openSection, openTax, saveButton } from './tax';

const lastYear = '2025-2026';

/**
 * Hands in a small PDF for the first item on the screen that offers an upload. The documents must
 * be open already.
 */
async function uploadProof(page: Page) {
  // Listening starts before the click and is awaited after it, or the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload more').first().click();
  await (await chooser).setFiles({ name: 'rent.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
}

journey('all five sections are edited, saved together and there after a reload', async ({ page, sandbox }) => {
  await openTax(page, 'Asha Rao');
  await expect(saveButton(page)).toBeDisabled();

  await openSection(page, 'rent');
  await button(page, 'is metro Yes').click();
  await page.getByRole('option', { name: 'No' }).click();
  // Amounts are typed here with Indian grouping or a trailing zero and come back plain after the
  // reload: 1,200 as 1200, 1,50,000 as 150000 and 700.50 as 700.5.
  await declared(page, 'LTA').fill('1,200');
  await openSection(page, 'incomes');
  await declared(page, 'Income from other sources').fill('700.50');
  await openSection(page, 'investments');
  await declared(page, '80C - life insurance premium').fill('1,50,000');
  await openSection(page, 'deductions');
  await declared(page, '80U - disability ( allowed declared 75,000 )').fill('10');
  await openSection(page, 'employer');
  await button(page, 'Start date').click();
  // No day is picked: Continue takes the date picker as it opened.
  await button(page, 'Continue').click();
  await button(page, 'End date').click();
  await button(page, 'Continue').click();
  // Two dates without an employer's name are not enough. The page names the missing field and Save
  // stays off until it is filled.
  await expect(page.getByText('Add Income from previous employer: Employer name')).toBeVisible();
  await expect(saveButton(page)).toBeDisabled();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByLabel('Employer name').fill('Orchid');
  await saveButton(page).click();
  await expect(saveButton(page)).toBeDisabled();
  // One PUT carries the edits of all five sections. Waiting for it also keeps the reload below
  // from cutting the save off.
  await expect.poll(() => callsTo(sandbox, declarationCalls).filter(({ method }) => method === 'PUT')).toHaveLength(1);

  await page.reload();
  await openSection(page, 'rent');
  await expect(button(page, 'is metro No')).toBeVisible();
  await expect(declared(page, 'LTA')).toHaveValue('1200');
  await expect(declared(page, 'monthly rental')).toHaveValue('9000');
  await openSection(page, 'incomes');
  await expect(declared(page, 'Income from other sources')).toHaveValue('700.5');
  await openSection(page, 'investments');
  await expect(declared(page, '80C - life insurance premium')).toHaveValue('150000');
  await openSection(page, 'deductions');
  await expect(declared(page, '80U - disability ( allowed declared 75,000 )')).toHaveValue('10');
  await openSection(page, 'employer');
  await expect(page.getByLabel('Employer name')).toHaveValue('Orchid');
});

journey("last year's approved amounts stand beside the declared ones", async ({ page }) => {
  await openTax(page, 'Asha Rao');
  await chooseYear(page, lastYear);
  await openSection(page, 'investments');
  // The declared amount is the plain value of a field, the approved one is text with grouping
  // commas.
  await expect(declared(page, '80C - life insurance premium')).toHaveValue('12000');
  await expect(approved(page, '80C - life insurance premium')).toHaveText('10,000');
  await openSection(page, 'rent');
  await expect(approved(page, 'monthly rental')).toHaveText('8,000');
});

// Registers one journey per regime, with the regime in its title so that the two differ.
for (const regime of ['New Regime', 'Old Regime'])
  journey(`a year without a declaration begins with the ${regime}`, async ({ page, problems }) => {
    await openTax(page, 'Ravi Menon');
    await page.getByRole('radio', { name: new RegExp(`^${regime}`) }).click();
    await saveButton(page).click();
    await expect(page.getByText(regime, { exact: true })).toBeVisible();
    await openSection(page, 'investments');
    // The 80C amounts exist under the old regime alone, so the same field is expected once or not
    // at all.
    await expect(declared(page, '80C - life insurance premium')).toHaveCount(regime === 'Old Regime' ? 1 : 0);
    forgive(problems, /status of 404/);
  });

journey('somebody without a client can declare too', async ({ page, sandbox, problems }) => {
  await openTax(page, 'Sam Lobo');
  await saveButton(page).click();
  await expect(page.getByText('Old Regime', { exact: true })).toBeVisible();
  // Keeps what follows the question mark. The set folds repeated calls into one entry, so their
  // number doesn't matter, but a single call with another query, or none, would add an entry and
  // fail.
  const queries = callsTo(sandbox, declarationCalls).map(({ path }) => path.split('?')[1]);
  expect(new Set(queries)).toEqual(new Set(['clientId=-1']));
  forgive(problems, /status of 404/);
});

journey('a proof is handed in for its item, and opens', async ({ page, sandbox, problems }) => {
  await openTax(page, 'Asha Rao');
  await button(page, 'Upload Documents').click();
  // Without times the fault is used up by the first upload, so the second one below goes through.
  sandbox.control.addFault({ method: 'POST', path: '*/bulk-file-upload/*', status: 400, body: { message: 'This file is too large' } });
  await uploadProof(page);
  await expect(page.getByText('This file is too large')).toBeVisible();
  await uploadProof(page);
  await expect(page.getByText('This file is too large')).toHaveCount(0);
  const proof = page.getByRole('link', { name: 'Proof 1' });
  // Exactly one proof: the refused upload has left none behind.
  await expect(proof).toHaveCount(1);
  const opened = page.waitForEvent('popup');
  await proof.click();
  expect((await opened).url()).toContain('/rent.pdf');

  forgive(problems, /status of 400/);
});

journey('an earlier year stays chosen over a reload, and its proofs are handed in for it', async ({ page, sandbox }) => {
  const regime = { internalName: 'OLD_REGIME', displayName: 'Old Regime' };
  const body = { selectedRegimeName: regime, isProofSubmissionOpen: true, declaration: {} };
  // Has to last, because the page asks for that year again after the reload.
  sandbox.control.addFault({ path: `*/investment-declarations/${lastYear}`, status: 200, body, times: 'always' });
  await openTax(page, 'Asha Rao');
  await chooseYear(page, lastYear);
  await button(page, 'Upload Documents').click();
  await expect(button(page, 'Upload more').first()).toBeVisible();
  await page.reload();
  await expect(page.getByRole('combobox')).toContainText(lastYear);
  await button(page, 'Upload Documents').click();
  await uploadProof(page);
  await expect(page.getByRole('link', { name: 'Proof 1' })).toHaveCount(1);
  // One upload in all, and its path carries the chosen year rather than the current one.
  expect(callsTo(sandbox, /bulk-file-upload/).map(({ path }) => path)).toEqual([expect.stringContaining(`/${lastYear}?`)]);

  // The first Back leads from the documents to the declaration, still in the earlier year, and the
  // second to the home tab.
  await button(page, 'Back').click();
  await expect(page.getByRole('combobox')).toContainText(lastYear);
  await button(page, 'Back').click();
  await expect(button(page, 'Salary')).toBeVisible();
});

journey('the computation of the year shows its totals and saves the sheet', async ({ page }) => {
  await openTax(page, 'Asha Rao', 'ITComputation');
  await expect(page.getByRole('row', { name: 'Basic' })).toContainText('1,80,000');
  // The name matches as part of a longer one too, so several rows may fit and the first is meant.
  await expect(page.getByRole('row', { name: 'Total' }).first()).toContainText('2,94,000');
  const download = page.waitForEvent('download');
  await button(page, 'Download detailed view').click();
  expect((await download).suggestedFilename()).toBe('IT_Computation.pdf');
});
