/*
 * Walks the member pages in a browser, mostly as a supervisor, and checks that what is changed on
 * one page also shows on the others. Each journey signs in, opens a member from the team's list,
 * acts through the helpers for profiles and then goes back page by page. An absence is mostly
 * checked after something else on the same page is seen, as an empty page would pass it too. Where
 * it matters how often the app sent something, the calls recorded in the sandbox are compared as
 * well.
 */
import { journey as atTime, openAttendance, showFace, timer } from './attendance';
import { button, callsTo, expect, journey, signIn, tab } from './journey';
import { back, box, confirmTermination, fillTermination, openMember, openRow, visitMember } from './member';

journey.use({ guardsTaps: true, hasFakedClock: true });

journey("a supervisor registers a new guard's face, who then waits no longer", async ({ page, sandbox }) => {
  await signIn(page, 'Ravi Menon');
  await tab(page, 'Team').click();
  await button(page, 'Face Registration 3').click();
  await openMember(page, 'Neha Das');
  await button(page, /Register Now/).click();
  await showFace(page, 'Capture photo');
  await expect(page.getByText('Face Registration Successful')).toBeVisible();
  await expect(button(page, 'Edit photo')).toBeVisible();
  // toMatchObject compares the length of an array too, so this also proves that the photo was
  // posted just once. The filter drops calls to the same path with other methods.
  expect(callsTo(sandbox, /face-registration/).filter(({ method }) => method === 'POST')).toMatchObject([
    { path: expect.stringContaining('/emp/emp-neha/face-registration'), status: 200 },
  ]);

  // The way back leads from the registration to the profile, then to the list and then to the team
  // page. Each of them must have taken in the new face: the notice is gone, Neha has left the list
  // and the count has fallen from 3 to 2.
  await back(page);
  await expect(page.getByText('Default role')).toBeVisible();
  await expect(page.getByText('Face is not registered')).toHaveCount(0);
  await back(page);
  await expect(button(page, /^Member Seven/i)).toBeVisible();
  await expect(button(page, /^Neha Das/i)).toHaveCount(0);
  await back(page);
  await expect(button(page, 'Face Registration 2')).toBeVisible();
});

atTime('a newcomer registers her own face and marks her attendance', async ({ page, context, time }) => {
  await time.startAt('08:05');
  await context.setGeolocation({ latitude: 12.95, longitude: 77.59 });
  await signIn(page, 'Neha Das');
  await button(page, 'Select Language & Continue').click();
  await openAttendance(page);
  await expect(page.getByText('Complete Face Registration')).toBeVisible();
  // The request to register must outlast a reload, as showFace goes on without opening the
  // attendance again.
  await page.reload();
  await showFace(page, 'Capture photo');
  await expect(page.getByText('Face Registration Successful')).toBeVisible();
  await back(page);
  // The same step as before now leads to the check of the face, since one is registered.
  await openAttendance(page);
  await showFace(page, 'Verify face');
  await expect(timer(page)).toBeVisible();
});

journey("a member's sites and roles are changed, and stay so", async ({ page }) => {
  await visitMember(page, 'Asha Rao');
  await openRow(page, /^Sites/);
  await expect(button(page, 'Save & Close')).toBeDisabled();
  await box(page, 'default site').click();
  await page.getByRole('textbox', { name: 'default site' }).fill('south');
  await page.getByRole('radio', { name: 'South Depot' }).click();
  await box(page, /^Other sites assigned/).click();
  await page.getByRole('checkbox', { name: 'North Annexe' }).click();
  await expect(page.getByText('No sites found')).toBeVisible();
  // Without a search the list has just said that it finds no sites. An "o" is in each of the three
  // names used next.
  await page.getByRole('searchbox').fill('o');
  // South Depot was picked as the default site above, so it can't be one of the other sites as
  // well.
  await expect(page.getByRole('checkbox', { name: 'South Depot' })).toBeDisabled();
  await page.getByRole('checkbox', { name: 'Head Office' }).click();
  await page.getByRole('checkbox', { name: 'North Gate' }).click();
  // The second click must not disturb the save that the first one began.
  await button(page, 'Save & Close').dblclick();
  await expect(button(page, /^Sites.*South Depot.*North Gate, Head Office/)).toBeVisible();

  await openRow(page, /^Roles/);
  await box(page, 'Search other roles').click();
  await page.getByRole('searchbox').fill('clean');
  await page.getByRole('checkbox', { name: 'Cleaner' }).click();
  await button(page, 'Save & Close').click();
  await expect(button(page, /^Roles.*Guard.*Cleaner/)).toBeVisible();

  // Drops what the page holds in memory, so that the rows below can show only what was really
  // saved. The reload ends on the team page, hence the way through the list.
  await page.reload();
  await button(page, /^See all/).click();
  await openMember(page, 'Asha Rao');
  await expect(button(page, /^Sites.*South Depot.*North Gate, Head Office/)).toBeVisible();
  await expect(button(page, /^Roles.*Guard.*Cleaner/)).toBeVisible();
});

journey('a termination is raised once, and a resignation stands in its way', async ({ page, sandbox }) => {
  await visitMember(page, 'Joseph Pinto');
  await openRow(page, 'Terminate employee');
  await expect(page.getByText('Pending employee resignation present')).toBeVisible();
  await expect(button(page, 'Save & Close')).toHaveCount(0);
  await back(page);
  await back(page);

  await openMember(page, 'Imran Sheikh');
  await openRow(page, 'Terminate employee');
  await fillTermination(page, {});
  await box(page, 'Employee termination date').click();
  await button(page, /^\w+ \d{4}$/).first().click(); // the month before
  // Any day of the month before is past, whatever today is. The checks below look at the 15 alone
  // and so hold in every month.
  await button(page, /^\w+, 15 /).click();
  await button(page, 'Save & Close').click();
  // Declining the question must send nothing and keep the form filled, as confirmTermination only
  // presses Save & Close and Yes. The single call expected below covers both tries.
  await button(page, 'Cancel').click();
  await confirmTermination(page);
  await expect(page.getByText('Reason for termination')).toBeVisible();
  await expect(page.getByText(/^15-\w{3}-\d{4}$/)).toBeVisible();
  await expect(button(page, 'Save & Close')).toHaveCount(0);
  expect(callsTo(sandbox, /employee\/terminate/)).toMatchObject([
    { body: { entityList: ['emp-imran'], location: 'site-north', terminationType: 'ABSCONDED', terminationDate: expect.stringMatching(/-15$/) } },
  ]);

  await back(page);
  await back(page);
  await expect(button(page, /^Asha Rao/i)).toBeVisible();
  await expect(button(page, /^Imran Sheikh/i)).toHaveCount(0);
});

journey("a manager's own people open from the profile, one profile on top of the other", async ({ page }) => {
  await visitMember(page, 'Tara Iyer');
  await button(page, '2 Reportees').click();
  await openMember(page, 'Member One');
  // Member One has nobody below, so the missing button tells this profile from Tara's, which lies
  // underneath and must be there again after two steps back.
  await expect(button(page, /Reportees/)).toHaveCount(0);
  await back(page);
  await back(page);
  await expect(button(page, '2 Reportees')).toBeVisible();
});
