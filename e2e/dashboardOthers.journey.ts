/*
 * Plays a supervisor who marks other people from one group picture, and checks what the page tells
 * her against what the sandbox received. The browser gets a group film as its camera, in which
 * three faces are counted. `turnToOthers` switches the dashboard from the own marking to that of
 * others and has to come before `showFaces`, unless the supervisor lacks the right to mark
 * herself. Each face becomes a marking of its own, so one picture can be partly refused, stored or
 * repeated.
 */
import type { Page } from '@playwright/test';
import { camera, journey, showFace, timer } from './attendance';
import { launchWith } from './browser';
import { openDashboard, pickSite } from './dashboard';
import { button, expect, forgive, signIn, tab } from './journey';
import { groupFilm } from './media/films';
import { settled, told } from './waiting';

// Launch options belong to the browser and not to a page, so this has to stand at the top level of
// the file, where it holds for all its journeys.
journey.use({ findsFaces: true, launchOptions: launchWith(groupFilm) });

/** The camera counts the faces on its button. */
async function showFaces(page: Page, opener: string) {
  await page.clock.fastForward(1000); // so long it doesn't open again
  await button(page, opener).click();
  const shutter = button(page, 'Take the picture');
  // The picture is taken only once all three faces are counted. An earlier press could catch
  // fewer, and the numbers of markings expected below would no longer hold.
  await expect(shutter).toHaveText('3');
  await shutter.click();
  await expect(camera(page)).toBeHidden();
}

/**
 * Opens the sheet of shifts through the button that bears the current shift, changes the tab and
 * closes the sheet again. The tab's choice outlasts the closing, which is what the callers rely
 * on.
 */
async function turnToOthers(page: Page, shift: RegExp) {
  await button(page, shift).click();
  await tab(page, 'For others').click();
  await button(page, 'Close').click();
}

journey('a supervisor marks three people elsewhere, one of them again, and then ends the own shift', async ({ page, sandbox }) => {
  await signIn(page, 'Ravi Menon');
  await openDashboard(page);
  await expect(button(page, 'End Shift')).toBeEnabled();
  await turnToOthers(page, /^Any hour/);
  await pickSite(page, 'North Annexe', 'North Gate');

  // Refuses one marking of the first picture: of three faces, two are logged in and one is not
  // found. The second picture logs in the third person and meets the other two as already logged
  // in.
  sandbox.control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
  await showFaces(page, 'Mark Attendance Others');
  await expect(page.getByText("The photo didn't match with any profile")).toBeVisible();
  await told(page, 'Logged in successfully!');
  await showFaces(page, 'Try Again');
  await expect(page.getByText('Please try again after 2 min')).toBeVisible(); // the other two
  await settled(page); // whoever leaves before all are known is told of the refused ones in a box
  await button(page, 'Back').click();

  await expect(button(page, 'North Annexe')).toBeVisible();
  // The timer still shows the own shift, which began earlier: up to 02:59:59 would pass.
  await expect(timer(page)).toHaveText(/^0[0-2]:/);
  const others = sandbox.control.received().markings;
  // Two pictures of three faces make six markings, all for the site picked for others and all made
  // as supervisor.
  expect(others.map(({ siteId, supervisor }) => [siteId, supervisor])).toEqual(Array(6).fill(['site-north', true]));
  // Sorted, because the markings of one picture may arrive in any order.
  expect(others.map(({ reply }) => reply.type).sort()).toEqual([
    ...['ALREADY_LOGGED_IN', 'ALREADY_LOGGED_IN', 'FACE_NOT_FOUND', 'LOG_IN', 'LOG_IN', 'LOG_IN'],
  ]);
  await showFace(page, 'End Shift');
  await told(page, 'Logged out successfully!');
  // The own end goes to the annexe, although North Gate was picked for the others: the two choices
  // of site are kept apart.
  expect(sandbox.control.received().markings.at(-1)).toMatchObject({ siteId: 'site-annexe', supervisor: false, reply: { type: 'LOG_OUT' } });
});

journey('three people whose marking is stored arrive later, and the result closes by itself', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/tavrel/mark-attendance', status: 503, times: 'always' });
  await signIn(page, 'Ravi Menon');
  await openDashboard(page);
  await turnToOthers(page, /^Any hour/);
  await showFaces(page, 'Mark Attendance Others');
  await told(page, 'Marked attendance status!');
  await expect(button(page, 'End Shift')).toBeVisible();
  await expect(page.getByText('Pending Logs')).toBeHidden(); // those of others don't stand among the own
  await turnToOthers(page, /^Any hour/);
  await expect(page.getByText('Pending Logs')).toBeVisible();
  sandbox.control.clearFaults();
  // The reload is what sends the stored markings, so the faults have to be cleared before it.
  // Three entries then mean one for each face, with none lost or doubled.
  await page.reload();
  await expect.poll(() => sandbox.control.received().markings).toHaveLength(3);
  forgive(problems, /status of 503/);
});

journey('a supervisor who may not mark herself marks others only', async ({ page, sandbox }) => {
  sandbox.control.setMissingRights(['MARK_ATTENDANCE:SELF']);
  await signIn(page, 'Ravi Menon');
  await openDashboard(page);
  await expect(button(page, 'Mark Attendance Others')).toBeEnabled();
  await button(page, /^Any hour/).click();
  // Waiting for this tab first shows that the sheet is open, so the missing tab below isn't just
  // one that hasn't been drawn yet.
  await expect(tab(page, 'For others')).toBeVisible();
  await expect(tab(page, 'For yourself')).toHaveCount(0);
});
