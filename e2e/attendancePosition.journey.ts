/*
 * Takes the position away at two moments, during the end of a shift and after the place was
 * checked, and expects the marking to arrive all the same.
 */
import type { Page } from '@playwright/test';
import { journey, markings, openAttendance, showFace, startShift, timer } from './attendance';
import { button, expect, signIn } from './journey';

/** The phone looks for its position in vain, for ever or until it gives up. */
const loseSignal = (page: Page, { isEndless = false } = {}) =>
  page.evaluate((hangs) => {
    // Replaces the function in the loaded document, so it has to be called after the page has
    // opened and is gone with the next load. A hanging search calls neither callback; otherwise
    // code 2, position unavailable, comes a moment later, as from a real phone.
    navigator.geolocation.getCurrentPosition = (_, onFailure) => {
      if (!hangs) setTimeout(() => onFailure?.({ code: 2 } as GeolocationPositionError));
    };
  }, isEndless);

journey('a marking outlives the closing of the app while the position is looked for', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await startShift(page);
  await time.pass({ hours: 9 });
  await loseSignal(page, { isEndless: true });
  await showFace(page, 'End Shift');
  await expect(page.getByText('Looking for your location')).toBeVisible();
  // Leaves while the search still hangs. The new document has the real search again, and the end
  // keeps its 18:05.
  await page.goto('/');
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '18:05 LOG_OUT']);
});

journey('a signal that goes after the place was checked keeps nobody from marking', async ({ page, sandbox, time }) => {
  await time.startAt('09:05');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  // Comes after the button is enabled: earlier, the check of the place itself would fail.
  await loseSignal(page);
  await showFace(page, 'Verify face');
  await expect(timer(page)).toBeVisible();
  await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN']);
});
