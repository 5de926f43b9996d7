/*
 * Checks what becomes of a session when its tokens run out, when the service ends it, and when
 * renewal gets no answer. Each journey signs in, changes the sandbox's sessions or tokens and
 * reloads, so that the app starts with what it has kept. The sandbox's record of calls then shows
 * what was refused, repeated or renewed.
 */
import { button, callsTo, expect, forgive, holdAnswers, journey, pick, signIn, signInPage, tab, tokenCalls } from './journey';
import { settled } from './waiting';

journey('tokens that have run out are renewed once, and every call is answered', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await settled(page); // a refused call of a page that is gone isn't sent again
  const before = sandbox.control.requests().length;
  sandbox.control.expireTokens();
  const answer = holdAnswers(sandbox, { path: '/auth/token' });
  await page.reload();
  await tab(page, 'Notifications').click();

  const calls = () => sandbox.control.requests().slice(before);
  const refused = () => calls().filter(({ status }) => status === 401);
  // Gives the status of the latest call with the same method and path. A call refused with 401 and
  // repeated with 200 counts as answered; one never repeated stays at 401.
  const lastAnswer = ({ method, path }: ReturnType<typeof calls>[number]) =>
    calls().filter((call) => call.method === method && call.path === path).at(-1)?.status;
  // The renewal is held until at least eight calls have been refused, so that many wait for the
  // same new token.
  await expect.poll(() => refused().length).toBeGreaterThanOrEqual(8);
  await answer();
  await expect.poll(() => refused().filter((call) => lastAnswer(call) !== 200)).toEqual([]);
  // One token call belongs to the sign-in and one to the renewal, however many calls were refused.
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(2);
  forgive(problems, /status of 401/);
});

journey('a session that the service has ended leads to the sign-in page, where somebody else finds nothing of it', async ({
  page,
  sandbox,
  problems,
}) => {
  await signIn(page, 'Asha Rao');
  sandbox.control.endSessions();
  await page.reload();
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  // Counted after Asha's last page, so her own calls stay out of the check below.
  const before = sandbox.control.requests().length;
  await pick(page, 'Ravi Menon');
  await tab(page, 'Profile').click();
  await expect(page.getByText('Ravi Menon')).toBeVisible();
  await expect(page.getByText('Asha Rao')).toHaveCount(0);
  await settled(page);
  // The whole of localStorage becomes one text, so a trace in a key or a value is found, in
  // capitals or not.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/asha/i);
  expect(sandbox.control.requests().slice(before).filter(({ path }) => path.includes('asha'))).toEqual([]);
  forgive(problems, /status of 401/);
});

journey('a renewal without an answer keeps the session: quit, start again, and go on', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  await settled(page);
  sandbox.control.expireTokens();
  sandbox.control.addFault({ path: '/auth/token', status: 503, times: 'always' });
  await page.reload();
  await expect(button(page, 'try again later')).toBeVisible();
  await settled(page);
  // One call from the sign-in and twenty failed tries. toHaveLength does not wait, hence settled
  // before it.
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(1 + 20);
  sandbox.control.clearFaults();
  await button(page, 'try again later').click();
  await expect(page.getByRole('heading', { name: 'Zelvora Business is closed' })).toBeVisible();
  await button(page, 'Start again').click();
  await expect(tab(page, 'Home')).toBeVisible();
  expect(callsTo(sandbox, /^\/auth\/authorize/)).toHaveLength(2);
  forgive(problems, /status of (401|503)/);
});
