/*
 * Drives the help pages in a browser against a sandboxed help desk: finding answers, raising
 * queries, rating solved tickets, and losing the network or the session. Journeys sign in, walk to
 * a page with the helpers at the top, then check the screen and, where it matters, the calls that
 * reached the sandbox. Faults are set before the step that should meet them. The console errors
 * they cause are forgiven at the end, because the problems fixture fails a journey that has any
 * left over.
 */
import type { Page } from '@playwright/test';
import { button, callsTo, expect, forgive, goOffline, goTo, holdAnswers, journey, pick, signIn, signInPage, tab, unanswered, type Sandbox } from './journey';
import { told } from './waiting';

// Leaves the tap guard in place, which the fixtures lift by default. The double clicks below rely
// on it: their second tap has to send nothing.
journey.use({ guardsTaps: true });

const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const sheet = (page: Page) => page.getByRole('dialog');

async function openHelp(page: Page, person = 'Asha Rao') {
  await signIn(page, person);
  await goTo(page, '/home/help');
  // More than one heading can contain this word, and an assertion that finds several elements
  // fails, so last() settles on one.
  await expect(heading(page, 'Queries').last()).toBeVisible();
}

/**
 * Has to start on the help page. The way through a leave topic matters: the form it opens can be
 * sent with nothing more chosen, as the journey about the expired session does, while the one
 * reached from attendance still asks for a site.
 */
async function openForm(page: Page) {
  await button(page, /^Leaves/).click();
  await button(page, 'Apply leaves').click();
  await button(page, 'Contact us').click();
  await expect(heading(page, 'Raise your Query')).toBeVisible();
}

/**
 * The button's name is the label followed by its present value, as in 'Site, ---', so callers pass
 * a pattern for the beginning, which still fits after an earlier choice. Waiting for the sheet to
 * go keeps it out of the way of the next tap.
 */
async function choose(page: Page, field: RegExp, option: string) {
  await button(page, field).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
  await expect(sheet(page)).toHaveCount(0);
}

const openSolved = async (page: Page) => {
  await button(page, /^Your Queries/).click();
  await tab(page, 'Solved Queries').click();
};

/**
 * Gives lines such as 'PUT /desk/tickets/9002', so that one comparison covers the kind, number and
 * order of the calls.
 */
const deskCalls = (sandbox: Sandbox, path: RegExp) => callsTo(sandbox, path).map(({ method, path: address }) => `${method} ${address}`);

journey('from a help icon to an answer that did not help, a call-back and a query, which then heads the open ones', async ({ page, sandbox }) => {
  await signIn(page, 'Asha Rao');
  await goTo(page, '/home/Logs');
  await button(page, 'Help & Support').click();
  await expect(heading(page, 'Attendance')).toBeVisible();
  await expect(page.getByText('Ravi Menon')).toBeVisible();
  await expect(page.getByText('6000000010')).toBeVisible();

  await button(page, 'Adding Log').click();
  await button(page, 'How do I add an attendance log?').click();
  await expect(page.getByText(/^• Attendance \(Tavrel & shifts\)/)).toBeVisible();
  await button(page, 'No').click();
  await button(page, 'Request').dblclick();
  await expect(page.getByText('Requested Successfully!')).toBeVisible();

  await button(page, 'Contact us').click();
  const submit = button(page, 'Submit');
  await expect(button(page, 'Site, ---')).toBeVisible();
  await expect(submit).toBeDisabled();
  await choose(page, /^Site/, 'North Gate');
  await choose(page, /^Sub-Category/, 'Other');
  await expect(page.getByText('Please mention more details about the problem you are facing.')).toBeVisible();
  // 'Other' makes the description compulsory: site and sub-category are both picked by now, yet
  // nothing can be sent before the text is filled in.
  await expect(submit).toBeDisabled();
  await page.getByRole('textbox', { name: 'Describe your issue' }).fill('The gate was locked all day');
  await submit.dblclick();

  await expect(heading(page, 'Open Queries')).toBeVisible();
  // The call-back took a number as well: the first new ticket gets 9004, as the last journey
  // shows, so the query is 9005.
  await expect(page.getByText('9005')).toBeVisible();
  const tickets = callsTo(sandbox, /^\/desk\/tickets$/).map(({ body }) => (body as { ticket: { tags: string[] } }).ticket);
  // Two double taps, two tickets: a second tap that got through would make this list longer.
  expect(tickets.map(({ tags }) => tags[0])).toEqual(['emp_app_H&S', 'attendance__other']);
  expect(JSON.stringify(tickets[1])).toContain('North Gate');

  // One step back has to skip the form that was sent and land on the answer from which it was
  // opened.
  await page.goBack();
  await expect(heading(page, 'Raise your Query')).toHaveCount(0);
  await expect(heading(page, 'How do I add an attendance log?')).toBeVisible();
});

journey('a solved ticket is rated once, and stays rated', async ({ page, sandbox }) => {
  await openHelp(page);
  await openSolved(page);
  // A name given as a string matches any part of a name, whatever its case, so 'Satisfied' also
  // finds 'Not satisfied'; first() picks one of them.
  await button(page, 'Satisfied').first().dblclick();
  await told(page, 'Thanks for rating your Feedback.');
  await expect(sheet(page)).toHaveCount(0);
  // A rating takes three calls: the requester is replaced, the rating posted, and the requester
  // put back. The list is polled because the thanks do not wait for these calls.
  await expect.poll(() => deskCalls(sandbox, /^\/desk\/tickets\/9002/)).toEqual([
    'PUT /desk/tickets/9002',
    'POST /desk/tickets/9002/satisfaction_rating',
    'PUT /desk/tickets/9002',
  ]);
  await page.reload();
  await tab(page, 'Solved Queries').click();
  await link(page, /^9002/).click();
  await expect(page.getByText('Satisfied', { exact: true }).last()).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(heading(page, 'Help & Support')).toBeVisible();
});

journey('a refused rating takes thanks and mark back, tells the person and restores the requester', async ({ page, sandbox, problems }) => {
  await openHelp(page);
  await openSolved(page);
  const refusal = { path: '/desk/*/satisfaction_rating', status: 502, body: '<html>' };
  // Holding the refusal leaves time to see the thanks and the mark, which appear before the help
  // desk has answered.
  const refuse = holdAnswers(sandbox, refusal);
  await button(page, 'Not satisfied').click();
  await told(page, 'Thanks for rating your Feedback.');
  await expect(sheet(page)).toHaveCount(0);
  await link(page, /^9002/).click();
  await expect(page.getByText('Rated as:').last()).toBeVisible();
  await refuse();
  await told(page, 'Not able to proceed your request, please try again after sometime.');
  sandbox.control.addFault(refusal);
  await button(page, 'Not satisfied').click();
  await expect(sheet(page)).toHaveCount(0);
  await expect(button(page, 'Not satisfied')).toBeVisible();
  // The $ leaves out the rating calls, so just the changes of requester remain. Two attempts with
  // two changes each make four names, and both attempts have to end with the person's own.
  const requesters = () =>
    callsTo(sandbox, /^\/desk\/tickets\/9002$/).map(({ body }) => (body as { ticket: { requester: { name: string } } }).ticket.requester.name);
  await expect.poll(requesters).toEqual(['QeltuSupport', 'Asha', 'QeltuSupport', 'Asha']);
  forgive(problems, /status of 502/);
});

/**
 * A held call joins the list once it is answered, which is why a rating under way shows as 'PUT
 * 200' alone.
 */
const ratingCalls = (sandbox: Sandbox) => callsTo(sandbox, /^\/desk\/tickets\/9002/).map(({ method, status }) => `${method} ${status}`);

/** Its answer waits. */
async function startRating(page: Page, sandbox: Sandbox) {
  const answer = holdAnswers(sandbox, { path: '/desk/*/satisfaction_rating' });
  await openHelp(page);
  await openSolved(page);
  await button(page, 'Satisfied').first().click();
  await expect.poll(() => ratingCalls(sandbox)).toEqual(['PUT 200']);
  return answer;
}

journey('another tab leaves a rating under way alone', async ({ page, context, sandbox }) => {
  const answer = await startRating(page, sandbox);
  // Tabs of one context share localStorage, so this one can read the note about the replaced
  // requester. Acting on it now would add a PUT ahead of the POST.
  const other = await context.newPage();
  await other.goto('/home/help');
  await expect(other.getByText('9001')).toBeVisible();
  await answer();
  await expect.poll(() => ratingCalls(sandbox)).toEqual(['PUT 200', 'POST 200', 'PUT 200']);
});

journey('a ticket whose rating was cut short gets its requester back at the next start', async ({ page, sandbox }) => {
  await startRating(page, sandbox);
  // A full load, unlike goTo, drops the page together with its waiting call, so the restoring is
  // left to the next start.
  await page.goto('/home');
  const lastRequester = () => (callsTo(sandbox, /^\/desk\/tickets\/9002$/).at(-1)?.body as { ticket: { requester: object } }).ticket.requester;
  await expect.poll(lastRequester).toEqual({ name: 'Asha', email: 'asha@demo.invalid' });
  await expect.poll(() => page.evaluate(() => localStorage.getItem('app:zendesk_requesters'))).toBeNull();
});

journey('a slow help desk locks nobody out, and one that is down says so until it is back', async ({ page, sandbox, problems }) => {
  sandbox.control.addFault({ path: '/desk/search', delay: 6000 });
  await signIn(page, 'Asha Rao');
  await goTo(page, '/home/help');
  await button(page, /^Your Queries/).click();
  await expect(link(page, /^9001/)).toBeVisible();

  // Status 200 with a body that is no JSON has to count as a failure, not as an empty list of
  // tickets.
  sandbox.control.addFault({ path: '/desk/search', status: 200, body: '<html>', times: 'always' });
  await goTo(page, '/home/help/YourQuery');
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(page.getByText('There are no recent queries raised.')).toHaveCount(0);
  await goTo(page, '/home/help');
  // Counts the searches since the sign-in, so at least four must have been made before the message
  // is looked for.
  await expect.poll(() => deskCalls(sandbox, /^\/desk\/search/).length).toBeGreaterThan(3);
  await button(page, /^Your Queries/).click();
  await expect(page.getByText('Not able to proceed your request, please try again after sometime.')).toBeVisible();
  sandbox.control.clearFaults();
  await button(page, 'Close').click();
  await expect(page.getByText('9001')).toBeVisible();
  forgive(problems, /status of 5/);
});

journey('a refused query keeps what was typed and picked, and can be sent again', async ({ page, sandbox, problems }) => {
  await openHelp(page);
  await openForm(page);
  await choose(page, /^Type/, 'Attendance');
  await choose(page, /^Site/, 'North Gate');
  // The type changes after the site was picked; the check of the sent body below shows that the
  // site survives this.
  await choose(page, /^Type/, 'Leaves');
  await choose(page, /^Sub-Category/, 'Apply leaves');
  // A single letter is refused, although the field may stay empty, as in the last journey.
  await page.getByRole('textbox', { name: 'Company' }).fill('A');
  await expect(page.getByText('Please enter a valid company name.')).toBeVisible();
  await expect(button(page, 'Submit')).toBeDisabled();
  await page.getByRole('textbox', { name: 'Company' }).fill('Night Watch');
  // One answer uses this fault up, so the second Submit, with nothing typed again, goes through.
  sandbox.control.addFault({ path: '/desk/tickets', status: 422, body: {} });
  await button(page, 'Submit').click();
  await expect(page.getByText('Could not submit your request, please try again')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page.getByText(/Leaves:Apply leaves Query: Night Watch/)).toBeVisible();
  expect(JSON.stringify(callsTo(sandbox, /^\/desk\/tickets$/).at(-1)?.body)).toContain('North Gate');
  await page.goBack();
  await expect(heading(page, 'Raise your Query')).toHaveCount(0);
  forgive(problems, /status of 422/);
});

journey('without a network the answers are there, and the tickets once it is back', async ({ page, problems }) => {
  await openHelp(page);
  await goTo(page, '/home');
  await goOffline(page);
  await goTo(page, '/home/help');
  await button(page, /^Troubleshoot/).click();
  await button(page, 'Troubleshoot issues').click();
  await button(page, 'What should I do if the app crashes?').click();
  await expect(page.getByText(/^• Please close this app/)).toBeVisible();
  await page.context().setOffline(false);
  await goTo(page, '/home/help');
  await expect(page.getByText('9001')).toBeVisible();
  forgive(problems, unanswered);
});

journey('whoever signs in after an expired session sees none of the tickets raised before', async ({ page, sandbox, problems }) => {
  await openHelp(page);
  await openForm(page);
  await button(page, 'Submit').click();
  await expect(page.getByText('9004')).toBeVisible();
  sandbox.control.endSessions();
  await page.reload();
  await expect(signInPage(page).getByRole('list')).toBeVisible();
  await pick(page, 'Imran Sheikh');
  await expect(tab(page, 'Home')).toBeVisible();
  await goTo(page, '/home/help');
  await button(page, /^Your Queries/).click();
  await expect(page.getByText('There are no recent queries raised.')).toBeVisible();
  // The ticket has to be gone from the browser's storage too, not just from the screen.
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('9004');
  forgive(problems, /status of 401/);
});
