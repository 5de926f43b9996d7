/*
 * Checks what the phone keeps of a capture and who sends it, across a change of person, a reload,
 * a sleep and a second window. The service's marking or picture address is made to fail first, so
 * that something stays in the store; then the app is opened again and the sandbox tells what came
 * and how often. Windows of one context share sign-in and store, which is why they can get in each
 * other's way.
 */
import type { Page } from '@playwright/test';
import { journey, markings, openAttendance, showFace, startShift, timer } from './attendance';
import { button, callsTo, expect, forgive, holdAnswers, pick, signIn, signOut } from './journey';
import { settled } from './waiting';

const marking = '/tavrel/mark-attendance';
const upload = '/tavrel/mark-attendance-store-image';
/**
 * Fits the end of an address such as worker-Ab12.js, whatever the part after the hyphen is.
 */
const storeCode = /worker-\w+\.js$/;
const serviceDown = /status of 500/;

/** The window that sends whole pictures, and those that wait for their turn. */
const sendersOfPictures = (page: Page) =>
  page.evaluate(async () => {
    // Locks are shared by the windows of one origin, so asking one window counts both: one holding
    // and one waiting make 2.
    const { held = [], pending = [] } = await navigator.locks.query();
    return [...held, ...pending].filter(({ name }) => name === 'whole pictures').length;
  });

journey('captures wait for their own person while another one uses the phone', async ({ page, sandbox, time, problems }) => {
  // A function, not a value, so that polling reads the sandbox afresh each time.
  const senders = () => sandbox.control.received().markings.map(({ sentBy }) => sentBy);
  await time.startAt('09:05');
  sandbox.control.addFault({ path: marking, status: 500 });
  await signIn(page, 'Asha Rao');
  await startShift(page);
  await expect(page.getByText('Your attendance recorded')).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, /^1 records/)).toBeVisible();
  await signOut(page);

  await pick(page, 'Karan Gill');
  await openAttendance(page);
  await showFace(page, 'Verify face');
  await expect(timer(page)).toBeVisible();
  await button(page, 'Back').click();
  // Asha's capture is still on the phone, but neither shown to the next person nor sent in his
  // name: the service has heard of Karan alone.
  await expect(button(page, /records/)).toHaveCount(0);
  expect(senders()).toEqual(['emp-karan']);
  await signOut(page);

  await pick(page, 'Asha Rao');
  await expect.poll(senders).toEqual(['emp-karan', 'emp-asha']);
  forgive(problems, serviceDown);
});

journey('a stored capture and its picture outlive a reload, also with a second window', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  sandbox.control.addFault({ path: marking, status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await startShift(page);
  const second = await context.newPage();
  for (const window of [second, page]) {
    await window.goto('/');
    await button(window, /^1 records/).click();
    const face = window.locator('img[src^="blob:"]');
    // An image that can't be decoded has a natural width of 0, so this proves that the stored
    // bytes are still a picture.
    await expect.poll(() => face.evaluate((picture: HTMLImageElement) => picture.naturalWidth)).toBeGreaterThan(100);
  }
  sandbox.control.clearFaults();
  // Both windows start at once with the same capture in store; a count of 1 afterwards means that
  // one of them sent it.
  await Promise.all([page.goto('/'), second.goto('/')]);
  await expect.poll(() => sandbox.control.received().markings.map(({ times }) => times)).toEqual([1]);
  for (const window of [page, second]) await expect(button(window, /records/)).toHaveCount(0);
  forgive(problems, serviceDown);
});

journey('a phone that falls asleep while it opens its store keeps the picture', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  sandbox.control.addFault({ path: marking, status: 500, times: 'always' });
  await signIn(page, 'Asha Rao');
  await openAttendance(page);
  await expect(button(page, 'Verify face')).toBeEnabled();
  const second = await context.newPage(); // takes the store over
  await second.goto('/');
  await settled(second);
  let hasSlept = false;
  // Waiting begins before the taps, or the request could be over before anyone listens.
  const opening = page.waitForRequest(storeCode);
  // While hasSlept is false the handler neither continues nor aborts, so the request made before
  // the sleep hangs for good. Only one made after it gets through.
  await page.route(storeCode, (route) => hasSlept && route.continue());
  await page.clock.fastForward(1000);
  await button(page, 'Verify face').click();
  await button(page, 'Take the picture').click();
  await opening;
  hasSlept = true;
  await time.pass({ minutes: 10 });
  await expect(page.getByText('Your attendance recorded')).toBeVisible();
  await button(page, 'Back').click();
  await expect(button(page, /^1 records/)).toBeVisible();
  forgive(problems, serviceDown);
});

journey('a whole picture that failed is sent at the next start, and by one of two windows', async ({ page, context, sandbox, time, problems }) => {
  await time.startAt('09:05');
  sandbox.control.addFault({ path: upload, status: 500 });
  await signIn(page, 'Asha Rao');
  await startShift(page);
  // The failed upload has to be over first, so that the held answer belongs to the second attempt.
  await expect.poll(() => callsTo(sandbox, /store-image/)).toHaveLength(1);

  const answer = holdAnswers(sandbox, { path: upload });
  const second = await context.newPage();
  await Promise.all([page.goto('/'), second.goto('/')]);
  // Seen while the answer is held back: one window is sending and the other waits. Without the
  // hold the lock could be gone before it is counted.
  await expect.poll(() => sendersOfPictures(page)).toBe(2);
  await answer();
  await expect.poll(() => sandbox.control.received().pictures).toHaveLength(1);
  // The waiting window must have had its turn before the calls are counted. The 2 are the failed
  // upload and one repeat, so the second window has sent nothing.
  await expect.poll(() => sendersOfPictures(page)).toBe(0);
  expect(callsTo(sandbox, /store-image/)).toHaveLength(2);
  forgive(problems, serviceDown);
});

// 0 adds no fault and 403 refuses the list of shifts throughout, so the second window has to learn
// of the end in another way.
for (const [service, status] of [['tells of', 0], ['won’t tell of', 403]] as const)
  journey(`of two windows that end one shift, the second learns that it has ended, also if the service ${service} it`, async ({ page, context, sandbox, time, problems }) => {
    await time.startAt('09:05');
    if (status) sandbox.control.addFault({ path: '/tavrel/emp/logs-info', status, times: 'always' });
    await signIn(page, 'Asha Rao');
    await startShift(page);
    await time.pass({ hours: 9 });
    const second = await context.newPage();
    await second.goto('/');
    await openAttendance(second);
    // Both cameras are open before either window ends the shift; otherwise the second could notice
    // the end before its picture is taken.
    for (const window of [page, second]) {
      await button(window, 'End Shift').click();
      await expect(button(window, 'Take the picture')).toBeVisible();
    }
    await button(page, 'Take the picture').click();
    await expect(page.getByText('Shift ended successfully')).toBeVisible();
    await second.clock.fastForward(1000); // two pictures of one second pass for the same
    await button(second, 'Take the picture').click();
    await expect(second.getByRole('alertdialog')).toContainText('Already Logged Out');
    await button(second, 'Ok').click();
    await expect(button(second, /^Verify face/)).toBeVisible();
    expect(markings(sandbox)).toEqual(['09:05 LOG_IN', '18:05 LOG_OUT']);
    forgive(problems, /status of 403/);
  });
