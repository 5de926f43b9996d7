/*
 * Checks what remains in the browser when a person leaves, by their own choice or because the
 * service ended the session, and what the next person gets to see. Pictures, cookies, stored
 * values and analytics events are looked at directly, since the page alone wouldn't show a
 * leftover. The last journey does the same with two windows that share one session.
 */
import type { Page } from '@playwright/test';
import { button, callsTo, expect, forgive, journey, pick, signIn, signInPage, signOut, tab, tokenCalls } from './journey';
import { settled } from './waiting';

// Lets the journeys run the page's timers forward with `page.clock` instead of waiting.
journey.use({ hasFakedClock: true });

/** The kinds of pictures in the browser's store, beside a capture that waits. */
const storedPictures = (page: Page) =>
  page.evaluate(async () => {
    const done = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve) => (request.onsuccess = () => resolve(request.result)));
    // Opening a database that doesn't exist would create it, so an empty answer is given first and
    // the poll asks again.
    if (!(await indexedDB.databases()).length) return '';
    const database = await done(indexedDB.open('files'));
    const pictures = database.transaction('blobs', 'readwrite').objectStore('blobs');
    // Written under a fixed key, so repeated polls replace the capture and don't add to it.
    await done(pictures.put(new Blob(['face']), '/documents/capture-1_0.jpg'));
    const paths = await done(pictures.getAllKeys());
    database.close();
    // The name's first run of word characters is its kind: '/documents/capture-1_0.jpg' becomes
    // 'capture'. Sorting makes the result independent of the order of storing.
    return paths.map((path) => /\w+/.exec(String(path).split('/').at(-1) ?? '')?.[0]).sort().join(' ');
  });

for (const [road, leave] of [
  ['a sign-out', signOut],
  ['the end of the session at the service', (page: Page) => page.reload()],
] as const)
  journey(`after ${road} no picture and no cookie of the person stays, and their events are nobody's`, async ({ page, sandbox, problems }) => {
    await signIn(page, 'Asha Rao');
    await expect.poll(() => storedPictures(page)).toBe('capture empPic profilePic');
    await page.evaluate(() => void (document.cookie = 'access_token=asha; path=/'));
    // A sign-out ends the session itself. On the other road the service ends it first, and the
    // reload then finds out.
    if (leave !== signOut) sandbox.control.endSessions();
    await leave(page);
    await expect(signInPage(page).getByRole('list')).toBeVisible();
    await expect.poll(() => storedPictures(page)).toBe('capture');
    await expect.poll(() => page.evaluate(() => document.cookie)).toBe('');

    await pick(page, 'Ravi Menon');
    await expect(tab(page, 'Team')).toBeVisible();
    const signIns = () =>
      (sandbox.control.received().analytics.flat() as { name: string; profile?: object }[]).filter(
        ({ name }) => name === 'ZV_tavrel_App_signIn',
      );
    await page.clock.runFor(10_000); // by then events are sent
    // Asha's sign-in and Ravi's make two events. The later one must not carry a profile.
    await expect.poll(signIns).toHaveLength(2);
    expect(signIns().at(-1)?.profile).toBeUndefined();
    forgive(problems, /status of 401/);
  });

journey('whoever signs in right after a sign-out keeps what is theirs', async ({ page }) => {
  await signIn(page, 'Asha Rao');
  await signOut(page);
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  // The clearing may still be going on when the sign-in page appears, hence the poll.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/asha|access_token|refresh_token/i);

  await pick(page, 'Ravi Menon');
  await expect(tab(page, 'Team')).toBeVisible();
  await expect(button(page, 'Help & Support').first()).toBeVisible();
  await page.clock.runFor(5000); // the last person's data would go by now
  await tab(page, 'Profile').click();
  await expect(page.getByText('Ravi Menon')).toBeVisible();
});

journey('two windows share one session: its renewal, its end and its next person', async ({ page, context, sandbox, problems }) => {
  await signIn(page, 'Asha Rao');
  const other = await context.newPage();
  await other.goto('/');
  await expect(tab(other, 'Home')).toBeVisible();

  // Both windows find their tokens expired at the same moment. The two token calls counted below
  // are the sign-in and one renewal for both.
  sandbox.control.expireTokens();
  await Promise.all([tab(page, 'Notifications').click(), tab(other, 'Notifications').click()]);
  await settled(page);
  await settled(other);
  await Promise.all([tab(page, 'Profile').click(), tab(other, 'Profile').click()]);
  await expect(other.getByText('Asha Rao')).toBeVisible();
  expect(callsTo(sandbox, tokenCalls)).toHaveLength(2);

  await button(page, 'Logout').click();
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  // Nothing was pressed in the other window; it has to follow the sign-out, and then the next
  // sign-in, by itself.
  await expect(signInPage(other).getByRole('list')).toBeVisible();

  await pick(page, 'Ravi Menon');
  await tab(other, 'Profile').click();
  await expect(other.getByText('Ravi Menon')).toBeVisible();
  forgive(problems, /status of 401/);
});
