/*
 * Walks through the insurance plans, their health cards, and the messages shown when either cannot
 * be loaded. Most journeys enter through openPlan, which picks a plan by its place in the list,
 * counted from 0. Slow answers are held back to look at the screen in between, and broken ones are
 * set up before the page asks for them.
 */
import type { Page } from '@playwright/test';
import { button, expect, forgive, goOffline, goTo, holdAnswers, journey, signIn, unanswered } from './journey';

async function openPlan(page: Page, number: number) {
  await signIn(page, 'Asha Rao');
  await goTo(page, '/home/Insurance');
  await button(page, 'View Details').nth(number).click();
}

const card = (page: Page) => page.getByRole('img', { name: /^Health Card/ });

journey('each plan opens with who is insured, its benefits and its links', async ({ page }) => {
  await openPlan(page, 0);
  await expect(page.getByText('Sum Insured: ₹ 3 Lakh 50 Thousand')).toBeVisible();
  await expect(page.getByText(/^Maternity \|/)).toHaveCount(0);
  await button(page, 'See More').click();
  await expect(page.getByText(/^Maternity \|/)).toBeVisible();
  // The waiting starts before the tap, since a window that opens sooner would be missed.
  const opened = page.waitForEvent('popup');
  await button(page, 'Search near hospital').click();
  expect((await opened).url()).toContain('/hospitals');
  await button(page, 'Back').click();

  await button(page, 'View Details').nth(1).click();
  await expect(page.getByText('Sum Insured: ₹ 10 Lakh')).toBeVisible();
  await button(page, 'Back').click();
  await expect(page.getByText('Expiring soon')).toHaveCount(1);
  await button(page, 'View Details').nth(2).click();
  await expect(page.getByText('Sum Insured: ₹ 2 Lakh')).toBeVisible();
  // A plan without benefits leaves out the heading as well.
  await expect(page.getByText('Benefits')).toHaveCount(0);
});

journey('health cards show and are saved, as a document and as a picture', async ({ page, sandbox }) => {
  await openPlan(page, 0);
  // Listens for the download before pressing, for the same reason as with the popup above, and
  // returns the file name offered to the person.
  const save = async () => {
    const download = page.waitForEvent('download');
    await button(page, 'Download Health Card').click();
    return (await download).suggestedFilename();
  };
  // Keeps the card from arriving, so that the progress bar can be seen before the document is
  // drawn.
  const answer = holdAnswers(sandbox, { path: '*Health*card*' });
  await button(page, /Asha/).click();
  await expect(page.getByRole('progressbar', { name: 'loading' })).toBeVisible();
  await answer();
  // A card that is a document is drawn on a canvas inside the element with the image role; a card
  // that is a picture is checked by that element alone.
  await expect(card(page).locator('canvas')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  expect(await save()).toBe('health Card.pdf');
  await button(page, 'Back').click();
  await button(page, /Mira/).click();
  await expect(page.getByText('Relationship: Daughter')).toBeVisible();
  await expect(card(page)).toBeVisible();
  expect(await save()).toBe('health Card.jpg');
  await button(page, 'Back').click();
  await button(page, /Dev Anand/).click();
  // With no card to save, the button is there but cannot be pressed.
  await expect(button(page, 'Download Health Card')).toBeDisabled();

  await page.reload(); // forgets whose card it was
  await expect(page.getByText('My Insurance Plans')).toBeVisible();
});

journey('a card that is no document, or no picture, says so and can be saved all the same', async ({ page, sandbox, problems }) => {
  // Status 200 with a body that is neither kind of file: the calls succeed, and showing the card
  // is what fails. Saving has to stay possible.
  for (const path of ['*Health*card*', '*/cards/*'])
    sandbox.control.addFault({ path, status: 200, body: 'neither', times: 'always' });
  await openPlan(page, 0);
  for (const [member, failure] of [
    [/Asha/, 'Unable to load PDF'],
    [/Mira/, 'The picture of this card could not be loaded'],
  ] as const) {
    await button(page, member).click();
    await expect(page.getByText(failure)).toBeVisible();
    await expect(button(page, 'Download Health Card')).toBeEnabled();
    await button(page, 'Back').click();
  }
  forgive(problems, /PDF/);
});

journey('a late answer puts no other plan on the screen', async ({ page, sandbox }) => {
  // Holds the details of the first plan until the second is open. The same text is checked before
  // and after the release, so an answer that overwrote the screen would show.
  const answer = holdAnswers(sandbox, { path: '*/plan-health_cover' });
  await openPlan(page, 0);
  await button(page, 'Back').click();
  await button(page, 'View Details').nth(1).click();
  await expect(page.getByText('Sum Insured: ₹ 10 Lakh')).toBeVisible();
  await answer();
  await expect(page.getByText('Sum Insured: ₹ 10 Lakh')).toBeVisible();
});

journey('a refusal shows in the words of the service, and nothing that is meant for developers', async ({ page, sandbox, problems }) => {
  // Each refusal is used up by one answer, so it has to be set again before the next tap that
  // should fail.
  const refuse = (path: string, body: unknown) => sandbox.control.addFault({ path, status: 403, body });
  await signIn(page, 'Asha Rao');
  refuse('*/insurance-plans', { message: 'Your cover begins on 1 April' });
  await goTo(page, '/home/Insurance');
  await expect(page.getByText('Your cover begins on 1 April')).toBeVisible();
  // A refusal without a message: the earlier words must go, and the wording of the failed call
  // must not take their place.
  refuse('*/insurance-plans', {});
  await button(page, 'Try again').click();
  await expect(page.getByText('Your cover begins on 1 April')).toHaveCount(0);
  await expect(page.getByText(/status code/)).toHaveCount(0);
  // No refusal is left at this point, so the list loads and a plan can be opened.
  await button(page, 'Try again').click();
  refuse('*/insurance-plans/*', { message: 'This plan has ended' });
  await button(page, 'View Details').first().click();
  await expect(page.getByText('This plan has ended')).toBeVisible();
  forgive(problems, /status of 403/);
});

journey('no plans, and plans that could not be loaded, are told apart', async ({ page, problems }) => {
  await signIn(page, 'Sam Lobo');
  await goTo(page, '/home/Insurance');
  await expect(page.getByText('No plans assigned yet')).toBeVisible();
  await goOffline(page);
  // The reload works without a network because goOffline had the app kept first; just the plans
  // are missing.
  await page.reload();
  await expect(page.getByText('No internet connection')).toBeVisible();
  await page.context().setOffline(false);
  // Nothing is pressed here: the page has to load the plans by itself once the network is back.
  await expect(page.getByText('No plans assigned yet')).toBeVisible();
  forgive(problems, unanswered);
});
