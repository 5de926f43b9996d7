/*
 * Drives the ways a message reaches a signed-in person: the notifications page with its unread
 * badge, and a push message drawn inside the page. Both journeys steer the sandbox first and then
 * check what the page makes of it.
 */
import { button, callsTo, expect, forgive, journey, push, signIn, tab } from './journey';

journey('two pages of notifications, and the badge goes once they are seen', async ({ page, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  const notifications = tab(page, /Notifications/);
  await expect(notifications).toContainText('2');

  // Matches the list's calls with limit=10 but not those with limit=0, which are counted further
  // down.
  sandbox.control.addFault({ path: '/comms/v1/org/*/notifications?limit=10*', status: 500 });
  await notifications.click();
  await expect(page.getByRole('alert')).toContainText('Our server is feeling a little down.');
  // A list that failed to load has not been seen, so the badge must stay.
  await expect(notifications).toContainText('2');
  await button(page, 'Try again').click();
  forgive(problems, /status of 500/);

  await expect(page.getByText('Your shift starts soon').first()).toBeVisible();
  await expect(notifications).not.toContainText('2');
  await page.getByText('Correction decided').first().scrollIntoViewIfNeeded();
  await expect(page.getByText('Correction decided')).toHaveCount(2);
  await tab(page, 'Home').click();
  // Waits for a repeated limit=0 call, so that the missing badge below is not just left over from
  // before.
  await expect.poll(() => callsTo(sandbox, /notifications\?limit=0/).length).toBeGreaterThan(1);
  await expect(notifications).not.toContainText('2');
});

journey('a push message shows inside the page where the browser shows none, and its tap opens the link on the home page', async ({ page, sandbox }) => {
  await page.addInitScript(() => void Reflect.deleteProperty(window, 'Notification'));
  await signIn(page, 'Asha Rao');
  // Leaves Home first; otherwise the last check would hold without the tap.
  await tab(page, 'Profile').click();
  const branchIoLink = 'https://links.sandbox.invalid/shift?page=shifts';
  await push(sandbox, { title: 'A new shift', body: 'See when it starts', branchIoLink });
  await button(page, /A new shift/).click();
  await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
});
