import { button, callsTo, expect, forgive, journey, pick, signIn, signInPage, signOut, tab, tokenCalls } from './journey';

journey('whoever signs in right after a sign-out keeps what is theirs', async ({ page }) => {
  await signIn(page, 'Asha Rao');
  await signOut(page);
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/asha|access_token|refresh_token/i);

  await pick(page, 'Ravi Menon');
  await expect(tab(page, 'Team')).toBeVisible();
  await page.waitForTimeout(4500); // the last person's data would go by now
  await tab(page, 'Profile').click();
  await expect(page.getByText('Ravi Menon')).toBeVisible();
});

journey('two windows share one session: its renewal, its end and its next person', async ({ page, context, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  const other = await context.newPage();
  await other.goto('/');
  await expect(tab(other, 'Home')).toBeVisible();

  sandbox.control.expireTokens();
  await Promise.all([tab(page, 'Notifications').click(), tab(other, 'Notifications').click()]);
  await page.waitForLoadState('networkidle');
  await other.waitForLoadState('networkidle');
  await Promise.all([tab(page, 'Profile').click(), tab(other, 'Profile').click()]);
  await expect(other.getByText('Asha Rao')).toBeVisible();
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(2);

  await button(page, 'Logout').click();
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  await expect(signInPage(other).getByRole('list')).toBeVisible();

  await pick(page, 'Ravi Menon');
  await tab(other, 'Profile').click();
  await expect(other.getByText('Ravi Menon')).toBeVisible();
  forgive(problems, /status of 401/);
});
