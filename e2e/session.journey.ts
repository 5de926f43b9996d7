/*
 * Signs a person in and reloads: the session must survive, with the sign-in's token call remaining
 * the only one.
 */
import { expect, journey, pick, signIn } from './journey';

journey('a person signs in, reloads, and is still signed in', async ({ page, sandbox }) => {
  await signIn(page, 'Asha Rao');
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(sandbox.control.requests().filter(({ path }) => path.startsWith('/auth/token'))).toHaveLength(1);
});
