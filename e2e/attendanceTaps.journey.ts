/*
 * Checks that the second tap of a hurried pair doesn't set off what has appeared under the thumb,
 * at Confirm, End Shift and Close in turn.
 */
import type { Locator } from '@playwright/test';
import { camera, journey, markings, openAttendance, showFace, startShift, timer } from './attendance';
import { button, expect, signIn, tab } from './journey';
import { stopTime } from './waiting';

journey.use({ guardsTaps: true });

/** Two taps as a hurried thumb makes them: the second one lands on whatever is there by then. */
async function tapTwice(target: Locator, pause: number) {
  await target.click({ trial: true }); // once it stands still
  // The middle is worked out once, as the target may be gone by the second tap: x 20 and width 100
  // give 70 for both.
  const { x, y, width, height } = (await target.boundingBox())!;
  const { clock, touchscreen } = target.page();
  // With the page's time stopped, its timers see exactly the pause between the taps, not the time
  // the test itself takes.
  await stopTime(target.page());
  await touchscreen.tap(x + width / 2, y + height / 2);
  await clock.runFor(pause);
  await touchscreen.tap(x + width / 2, y + height / 2);
  await clock.resume();
}

for (const pause of [60, 200])
  journey(`the second of two taps ${pause} ms apart does nothing`, async ({ page, sandbox, time }) => {
    await time.startAt('09:05');
    await signIn(page, 'Asha Rao');
    await openAttendance(page);
    await button(page, 'change North Gate').click();
    await tapTwice(button(page, 'Confirm'), pause);
    await expect(button(page, 'Confirm')).toBeHidden();
    // Gives a late camera half a second to appear; looking at once could miss it.
    await page.clock.runFor(500);
    await expect(camera(page)).toBeHidden();
    await button(page, 'Back').click();

    await startShift(page);
    await time.pass({ hours: 4 });
    await expect(timer(page)).toHaveText(/^04:/);
    await tapTwice(button(page, 'End Shift'), pause);
    await page.clock.runFor(500);
    // After four hours the end has to be confirmed. The button is still there to tap, so the
    // second tap before hasn't used it.
    await showFace(page, 'End Shift Before Time');
    await expect(page.getByText('Shift ended successfully')).toBeVisible();
    await tapTwice(button(page, 'Close'), pause);
    await expect(button(page, 'Attendance').first()).toBeVisible();
    await page.clock.runFor(500);
    // A second tap that went through to the home page could have led to another tab.
    await expect(tab(page, 'Home')).toHaveAttribute('aria-selected', 'true');
    await expect.poll(() => markings(sandbox)).toEqual(['09:05 LOG_IN', '13:05 LOG_OUT']);
  });
