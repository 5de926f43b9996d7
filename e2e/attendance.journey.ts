/*
 * Takes guards through shifts in the browser, under a clock that the sandbox services share.
 * time.startAt comes before signIn, because the clock has to be installed before the app opens;
 * time.pass then moves both sides on. Each journey ends by comparing the captures the service has
 * counted, with their times cut down to five minutes.
 */
import type { Page } from '@playwright/test';
import { camera, journey, markings, openAttendance, showFace, startShift, timer } from './attendance';
import { button, expect, pressInPage, signIn } from './journey';

journey.use({ findsFaces: true });

journey('a guard starts the day shift with two taps, and ends it early', async ({ page, sandbox, time }) => {
  await time.startAt('08:50');
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await button(page, 'Verify face').click();
  await expect(camera(page)).toBeVisible();
  await expect(page.getByText('Your shift has started')).toBeVisible(); // after a blink, no button
  await expect(timer(page)).toHaveText(/^00:0\d:/);
  await expect(button(page, /^End Shift 0[01]:/)).toBeDisabled();

  // 08:50 and four hours make the 12:50 of the LOG_OUT. The few seconds that run on by themselves
  // put the timer just above four hours and the rest just below.
  await time.pass({ hours: 4 });
  await expect(timer(page)).toHaveText(/^04:0\d:/);
  await button(page, 'End Shift').click();
  await expect(page.getByText(/^03:5\d:\d\d hrs remaining/)).toBeVisible();
  await showFace(page, 'End Shift Before Time');
  await expect(page.getByText('Shift ended successfully')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'Attendance').first()).toBeVisible();
  await expect.poll(() => markings(sandbox)).toEqual(['08:50 LOG_IN', '12:50 LOG_OUT']);
});

const openFromWebHome = (page: Page) => pressInPage(page, 'Mark attendance');

journey('a night shift is started before midnight and ended in the morning', async ({ page, sandbox, time }) => {
  await time.startAt('21:50');
  await signIn(page, 'Imran Sheikh');
  await startShift(page, openFromWebHome);
  // 21:50 and 8:15 hours give 06:05 on the next day.
  await time.pass({ hours: 8, minutes: 15 });
  await showFace(page, 'End Shift');
  await expect(page.getByText('Shift ended successfully')).toBeVisible();
  await expect.poll(() => markings(sandbox)).toEqual(['21:50 LOG_IN', '06:05 LOG_OUT']);
});

journey('whoever comes late to a night shift starts it after midnight', async ({ page, sandbox, time }) => {
  // The 1 puts 00:30 on the day after today, so the shift is the one of the evening before.
  await time.startAt('00:30', 1);
  await signIn(page, 'Imran Sheikh');
  await startShift(page, openFromWebHome);
  await expect.poll(() => markings(sandbox)).toEqual(['00:30 LOG_IN']);
});
