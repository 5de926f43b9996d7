import type { Page } from '@playwright/test';
import { button, expect, goOffline, journey as plainJourney, today, type Sandbox } from './journey';

const place = 'Asia/Kolkata';
const dayOf = (time: number) => new Date(time).toLocaleDateString('en-CA', { timeZone: place });

/** A journey takes a while, and its clock runs on: times count to five minutes. */
const grain = 5 * 60_000;
const clockOf = (time: number) =>
  new Date(time - (time % grain)).toLocaleTimeString('en-GB', { timeZone: place, hour: '2-digit', minute: '2-digit' });

/** A clock time at the demo organisation. */
const timeOf = (clock: string, daysAhead = 0) =>
  new Date(`${dayOf(today.getTime() + daysAhead * 24 * 3600_000)}T${clock}:00+05:30`);

/** The time of a journey, the same for the browser and the services. */
class Time {
  constructor(
    private page: Page,
    private sandbox: Sandbox,
  ) {}

  /** Before the app is opened. */
  async startAt(clock: string, daysAhead = 0) {
    const time = timeOf(clock, daysAhead);
    this.sandbox.control.setClock(time);
    await this.page.clock.install({ time });
  }

  async pass({ hours = 0, minutes = 0 }: { hours?: number; minutes?: number }) {
    const passed = (hours * 60 + minutes) * 60_000;
    const { control } = this.sandbox;
    control.shiftClock(control.state().clockShift + passed);
    await this.page.clock.fastForward(passed);
  }
}

export const journey = plainJourney.extend<{ time: Time }>({
  hasFakedClock: true,
  time: async ({ page, sandbox }, provide) => provide(new Time(page, sandbox)),
});

export const camera = (page: Page) => page.getByRole('dialog', { name: 'Camera' });
export const timer = (page: Page) => page.getByRole('timer');

/** From the home page to the marking screen, or to the shift that runs. */
export const openAttendance = (page: Page) => button(page, 'Attendance').first().click();

/**
 * Presses a button that opens the camera, which sees a blink by itself. Without its face finder, or on a machine too busy
 * for it, there is a button instead.
 */
export async function showFace(page: Page, opener: string | RegExp) {
  const shutter = button(page, 'Take the picture');
  await page.clock.fastForward(1000); // so long it doesn't open again
  await button(page, opener).click();
  await expect(camera(page)).toBeVisible();
  await expect
    .poll(async () => (await shutter.isVisible()) || !(await camera(page).isVisible()))
    .toBe(true);
  if (await shutter.isVisible()) await shutter.click();
  await expect(camera(page)).toBeHidden();
}

export async function chooseSite(page: Page, from: string, to: string) {
  await button(page, `change ${from}`).click();
  await page.getByRole('radio', { name: to }).click();
  await button(page, 'Confirm').click();
}

export async function startShift(page: Page, open = openAttendance) {
  await open(page);
  await showFace(page, 'Verify face');
  await expect(timer(page)).toBeVisible();
}

/** The network goes once the marking screen is ready. */
export async function startShiftOffline(page: Page) {
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  await goOffline(page);
  await showFace(page, 'Verify face');
  await expect(page.getByText('Your attendance recorded')).toBeVisible();
}

/** The second capture that waits for the network. */
export async function endShiftOffline(page: Page) {
  await showFace(page, 'End Shift');
  await expect(page.getByText('Shift ended successfully')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, '2 records')).toBeVisible();
}

/** Leaves the app for another one and comes back to it, which a browser without a screen never does. */
export async function comeBack(page: Page) {
  for (const state of ['hidden', 'visible'])
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
}

/** What the service has counted: when each capture was made, and what came of it. */
export const markings = ({ control }: Sandbox) =>
  control.received().markings.map(({ timestamp, reply }) => `${clockOf(Date.parse(`${timestamp}Z`))} ${reply.type}`);
