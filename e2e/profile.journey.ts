/*
 * Checks what the profile tells three people, and how Logout behaves when the service fails or is
 * slow. Faults and held answers are set before the tap they are meant for, since a call may leave
 * at once.
 */
import { button, callsTo, expect, forgive, holdAnswers, journey, signIn, signInPage, tab, webPage } from './journey';

journey.use({ guardsTaps: true });

journey('Asha sees who she is to the firm, also after the service has failed her', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await tab(page, 'Profile').click();
  // exact keeps Guard from matching longer texts, and last() settles on one element where a text
  // stands more than once.
  for (const text of ['Asha Rao', 'Guard', 'Semi Skilled', 'Female', '6000000101', 'Bengaluru', 'Demo Services', 'Demo Client'])
    await expect(page.getByText(text, { exact: true }).last()).toBeVisible();

  sandbox.control.addFault({ path: '/auth/logout', status: 503 });
  sandbox.control.addFault({ path: '/auth/user/info', status: 503 });
  await button(page, 'Logout').click();
  await expect(page.getByRole('alert')).toContainText('Our server is feeling a little down.');
  await button(page, 'Try again').click();
  await expect(page.getByText('Semi Skilled')).toBeVisible();
  forgive(problems, /status of 503/);

  const answer = holdAnswers(sandbox, { path: '/auth/logout' });
  // The answer is held, so the second tap falls while the first logout is still under way.
  await button(page, 'Logout').dblclick();
  await expect(button(page, 'Logout')).toHaveAttribute('aria-busy', 'true');
  await answer();
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  // One call is the failed logout and one comes from the double tap; neither Try again nor the
  // second tap may add another.
  expect(callsTo(sandbox, /^\/auth\/logout/)).toHaveLength(2);
});

journey('whoever has no client has no recruiter, and the firm shows its own profile where it has one', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/emp/employee/emp-info', status: 500 });
  await signIn(page, 'Sam Lobo');
  await tab(page, 'Profile').click();
  await expect(page.getByText('Sam  Lobo')).toBeVisible();
  forgive(problems, /status of 500/);
  await expect(page.getByText('Demo Services').last()).toBeVisible();
  // Checked after the firm's name is visible, as a page still empty would pass too.
  await expect(page.getByText('About Recruiter')).toBeHidden();
  await expect.poll(() => callsTo(sandbox, /employee-profiles.clientId=-1$/).length).toBeGreaterThan(0);
  await button(page, 'Logout').click();

  await signInPage(page).getByRole('button', { name: 'Imran Sheikh' }).click();
  await tab(page, 'Profile').click();
  await expect(webPage(page).getByRole('heading').first()).toBeVisible();
  await expect(page.getByText('About Company')).toBeHidden();
});
