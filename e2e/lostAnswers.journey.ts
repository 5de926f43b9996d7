/*
 * Sends each change in two tables twice on one page, to see what a person is told when the network
 * fails in between. In one run the first send reaches the sandbox but its answer is lost, and the
 * second is refused with a 409. In the other the first send vanishes without a sign, and the
 * second goes through. The tables hold what differs between changes, and the runners below hold
 * the order: sign in, open, send, wait for the failure, send again, look for the outcome. A last
 * test lets a colleague's refusal get in before an approval.
 */
import type { Locator, Page, Request } from '@playwright/test';
import { openHolidays } from './holidays';
import { button, callsTo, expect, forgive, goTo, journey, signIn, tab, type Sandbox } from './journey';
import { apply, dayOf, openLeaves } from './leaves';
import { choose, day, editLog, enterNewLog, journey as atLogs, setTime } from './logs';
import { box, confirmTermination, fillTermination, openMember, openRow } from './member';
import { fillContacts, fillRequest, openOfficialDetails, openRequests, pickDay } from './separation';
import { calm, hurry } from './silence';
import { declared, openSection, saveButton } from './tax';
import { settled } from './waiting';

/**
 * A script that both runners follow. The page isn't opened anew between the two sends, so the
 * second one has to start from whatever the failure left on the screen.
 */
interface Change {
  who: string;
  /** Of the call that makes the change. */
  path: string;
  /**
   * Left out, a request with any method on the path counts as the change.
   */
  method?: string;
  /**
   * Runs before any fault is set, so what it reads still gets its answers. It must stop just short
   * of the first step of `send`.
   */
  open(page: Page): Promise<unknown>;
  /** Enters and sends it; the second time something else where that is possible. */
  send(page: Page, isSecond: boolean): Promise<unknown>;
  /** Shows only when the second one is done. */
  done(page: Page): Locator;
  /** Nothing in it can differ: the second one is done as the first one was. */
  isSame?: boolean;
  /** The app looks at the record first, and doesn't send the second one. */
  isUnsent?: boolean;
}

const visible = { visible: true };

/** Closes a message, and waits until it has gone: it takes what is typed. */
async function dismiss(page: Page, name: string) {
  const message = page.getByRole('dialog').or(page.getByRole('alertdialog'));
  // A handle stays with this very button. A locator would be looked up again after the click and
  // could find a button of the same name in another message, so the wait would be for the wrong
  // one.
  const closer = await message.getByRole('button', { name }).last().elementHandle();
  await closer!.click();
  await closer!.waitForElementState('hidden');
}

/**
 * Shared by the changes of roles and sites and by the termination, which all begin at the same
 * member.
 */
async function openTeam(page: Page) {
  await tab(page, 'Team').click();
  await button(page, /^See all/).click();
  await openMember(page, 'Asha Rao');
}

/** After a save that failed the record could not be read again either, unless the change alone was lost. */
async function beforeNextSave(page: Page) {
  await dismiss(page, 'OK');
  const again = button(page, 'Try again');
  // Waits until one of the two outcomes shows. `isVisible` answers at once, so without this it
  // could say no before the button has been drawn.
  await again.or(button(page, /^Roles/)).first().waitFor();
  if (await again.isVisible()) await again.click();
}

/** Approves a request, and refuses it the second time. */
async function decide(page: Page, name: string, isSecond: boolean) {
  if (isSecond) await dismiss(page, 'Ok');
  // The parent of the button with the person's name is taken as the card, so that the decision
  // falls on this request and not on another one in the list.
  const card = page.getByRole('button', { name, exact: true }).locator('..');
  await card.getByRole('button', { name: isSecond ? 'Reject request' : 'Approved' }).click();
  // An approval is sent by the one tap; only a refusal asks for a reason first.
  if (!isSecond) return;
  await page.getByLabel('Reason').fill('Too many are away');
  await page.getByRole('dialog').getByRole('button', { name: 'Reject request' }).click();
}

/**
 * The key begins the names of both tests. These run with the plain `journey`; changes that need
 * the week of logs stand in `logChanges`.
 */
const changes: Record<string, Change> = {
  resignation: {
    who: 'Asha Rao',
    path: '*/initiate-resignation',
    open: (page) => goTo(page, '/profile/SeparationRequest'),
    async send(page, isSecond) {
      if (!isSecond) await fillRequest(page, 5);
      else {
        // The question is closed and only the day is picked anew: the form still holds the rest
        // from the first try.
        await button(page, 'Cancel').click();
        await button(page, /^Requested LWD/).click();
        await pickDay(page, 20);
      }
      await button(page, 'Submit').click();
      await button(page, 'Yes').click();
    },
    done: (page) => page.getByText('Thank you for submitting your resignation'),
  },
  'contacts after an exit': {
    who: 'Joseph Pinto',
    path: '*/employee/emp-joseph',
    method: 'PUT',
    open: (page) => goTo(page, '/profile/SeparationRequest'),
    async send(page, isSecond) {
      await fillContacts(page, { address: isSecond ? '7 Hill Road' : '12 Lake Road' });
      await button(page, 'Update contacts').click();
    },
    done: (page) => page.getByText('Updated successfully!'),
  },
  'withdrawal of a resignation': {
    who: 'Joseph Pinto',
    path: '*/withdraw-resignation',
    open: openOfficialDetails,
    async send(page, isSecond) {
      // After the failure the question is still open, so the second time only the answer to it is
      // tapped.
      if (!isSecond) await button(page, 'Withdraw').click();
      await button(page, 'Yes').click();
    },
    done: (page) => page.getByText('Apply for separation from the organisation'),
    isSame: true,
  },
  'revocation of a resignation': {
    who: 'Ravi Menon',
    path: '*/withdraw-resignation',
    async open(page) {
      await openRequests(page);
      await tab(page, 'Approved').click();
    },
    async send(page, isSecond) {
      await button(page, 'Withdraw').click();
      await button(page, 'Yes').click();
      // The outcome is looked for in the list of withdrawn requests, which has to be opened first.
      if (isSecond) await tab(page, 'Withdrawn').click();
    },
    done: (page) => button(page, 'Priya Shah').filter(visible),
    isSame: true,
  },
  'acceptance of a resignation': {
    who: 'Ravi Menon',
    path: '*/update-resignation',
    async open(page) {
      await openRequests(page);
      await button(page, 'Joseph Pinto').click();
    },
    async send(page, isSecond) {
      // Leaves the question that the failed try left open, to get back to the day: 5 the first
      // time, 12 the second.
      if (isSecond) await button(page, 'No').click();
      await button(page, /^Approved LWD/).click();
      await pickDay(page, isSecond ? 12 : 5);
      await button(page, 'Accept').click();
      await button(page, 'Yes').click();
    },
    // The tabs belong to the list, so they show only once the form has been left.
    done: (page) => tab(page, /Pending/),
  },
  clearance: {
    who: 'Ravi Menon',
    path: '*/update-termination-form',
    async open(page) {
      await openRequests(page);
      await tab(page, 'Approved').click();
      await button(page, 'Edit Clearance Form').nth(1).click();
      for (const question of ['Claims Approved', 'ID Card Submitted'])
        await page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: 'Yes' }).click();
      await page.getByLabel('Separation Remarks').fill('All returned');
    },
    async send(page, isSecond) {
      // The first amount may have been stored unheard. A different one makes the second try a real
      // conflict and not a repetition.
      await page.getByLabel('Recovery Amount').fill(isSecond ? '250.50' : '25000');
      await button(page, 'Submit').click();
    },
    done: (page) => tab(page, 'Approved'),
    isUnsent: true,
  },
  "change of a member's roles": {
    who: 'Ravi Menon',
    path: '*/employee/emp-asha',
    method: 'PUT',
    open: openTeam,
    async send(page, isSecond) {
      if (isSecond) await beforeNextSave(page);
      await openRow(page, /^Roles/);
      await box(page, /other roles/i).click();
      // Part of the name is enough to narrow the list: "superv" leads to Supervisor, "clean" to
      // Cleaner.
      await page.getByRole('searchbox').fill(isSecond ? 'superv' : 'clean');
      await page.getByRole('checkbox', { name: isSecond ? 'Supervisor' : 'Cleaner' }).click();
      await button(page, 'Save & Close').click();
    },
    // Looks for the role of the second try, so a stored Cleaner can't pass for it.
    done: (page) => button(page, /^Roles.*Supervisor/),
  },
  "change of a member's sites": {
    who: 'Ravi Menon',
    path: '*/employee/emp-asha',
    method: 'PUT',
    open: openTeam,
    async send(page, isSecond) {
      if (isSecond) await beforeNextSave(page);
      await openRow(page, /^Sites/);
      await box(page, /^Other sites/).click();
      // The letter is in both names, as a capital in Head Office, so the same search serves either
      // try.
      await page.getByRole('searchbox').fill('o');
      await page.getByRole('checkbox', { name: isSecond ? 'South Depot' : 'Head Office' }).click();
      await button(page, 'Save & Close').click();
    },
    done: (page) => button(page, /^Sites.*South Depot/),
  },
  termination: {
    who: 'Ravi Menon',
    path: '*/employee/terminate',
    async open(page) {
      await openTeam(page);
      await openRow(page, 'Terminate employee');
    },
    async send(page, isSecond) {
      // The rest of the form is still filled in from the first try, and only the reason is
      // replaced. `done` then looks for the new one.
      if (isSecond) {
        await box(page, 'Enter your reason').click();
        await page.getByRole('textbox').fill('Moved away');
      } else await fillTermination(page);
      await confirmTermination(page);
    },
    done: (page) => page.getByText('Moved away', { exact: true }),
    isUnsent: true,
  },
  leave: {
    who: 'Asha Rao',
    path: '*/apply-leaves*',
    open: openLeaves,
    async send(page, isSecond) {
      if (isSecond) await dismiss(page, 'OK');
      await apply(page, { type: 'annual leaves', first: isSecond ? 18 : 15 });
    },
    // The second request starts at 18 and the first at 15, so a first one that was stored unheard
    // doesn't count as the second.
    done: (page) => page.getByText(dayOf(18).format('DD MMM YYYY')),
  },
  'cancelled leave': {
    who: 'Asha Rao',
    path: '*/cancel-leave',
    open: openLeaves,
    async send(page) {
      await button(page, 'Cancel your request').first().click();
      await button(page, 'Continue').click();
    },
    done: (page) => page.getByText('Your leave got cancelled successfully'),
    isSame: true,
  },
  'optional holiday': {
    who: 'Asha Rao',
    path: '*/apply-optional-holiday*',
    // The site is chosen here, once. It outlasts the failure, so `send` has only the message to
    // write.
    async open(page) {
      await openHolidays(page);
      await button(page, 'Apply').first().click();
      await page.getByRole('combobox', { name: 'Site' }).click();
      await page.getByRole('option', { name: 'North Gate' }).click();
    },
    async send(page, isSecond) {
      if (isSecond) await dismiss(page, 'Ok');
      await page.getByLabel('Message').fill(isSecond ? 'A wedding' : 'Family visit');
      await button(page, 'Apply').click();
    },
    done: (page) => page.getByText(/Balance Left/).filter(visible),
  },
  'cancelled holiday': {
    who: 'Asha Rao',
    path: '*/cancel-holiday*',
    open: openHolidays,
    async send(page, isSecond) {
      if (isSecond) await dismiss(page, 'Ok');
      await button(page, 'Cancel Winter Festival').click();
    },
    done: (page) => page.getByText('Balance Left 2/2'),
    isSame: true,
  },
  'tax declaration': {
    who: 'Asha Rao',
    path: '/payroll/*',
    method: 'PUT',
    async open(page) {
      await goTo(page, '/home/ITDeclaration');
      await openSection(page, 'investments');
    },
    async send(page, isSecond) {
      await declared(page, '80C - life insurance premium').fill(isSecond ? '5000' : '50000');
      await saveButton(page).click();
    },
    // The button is disabled when nothing is left to save. After a refusal it must still be
    // enabled, which is why this has to be missing then.
    done: (page) => page.getByRole('button', { name: 'Save', disabled: true }),
  },
  'tax regime': {
    who: 'Ravi Menon',
    path: '/payroll/*',
    method: 'PUT',
    open: (page) => goTo(page, '/home/ITDeclaration'),
    async send(page, isSecond) {
      await page.getByRole('radio', { name: isSecond ? /^Old Regime/ : /^New Regime/ }).click();
      await saveButton(page).click();
    },
    done: (page) => button(page, 'HRA'),
  },
  'proof for the tax': {
    who: 'Asha Rao',
    path: '*/bulk-file-upload/*',
    async open(page) {
      await goTo(page, '/home/ITDeclaration');
      await button(page, 'Upload Documents').click();
    },
    async send(page, isSecond) {
      // Listens before the tap and is awaited after it; the other way round the chooser could open
      // before anyone listens.
      const chooser = page.waitForEvent('filechooser');
      await button(page, 'Upload more').first().click();
      // The name ends up in the address of the picture, where `done` looks for "second".
      const name = isSecond ? 'second.gif' : 'first.gif';
      await (await chooser).setFiles({ name, mimeType: 'image/gif', buffer: Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64') });
    },
    done: (page) => page.getByRole('link').locator('img[src*="second"]'),
  },
  'rating of an answer': {
    who: 'Asha Rao',
    path: '*/satisfaction_rating',
    async open(page) {
      await goTo(page, '/home/help/YourQuery');
      await tab(page, 'Solved Queries').click();
    },
    // Names match by part and without regard to case, so without `exact` "Satisfied" would also
    // find "Not satisfied".
    send: (page, isSecond) => page.getByRole('button', { name: isSecond ? 'Not satisfied' : 'Satisfied', exact: true }).click(),
    done: (page) => page.getByText('Not satisfied', { exact: true }),
  },
  'request for a call': {
    who: 'Asha Rao',
    path: '/desk/tickets',
    async open(page) {
      await goTo(page, '/home/help');
      // One tap after the other, each on what the one before has opened.
      for (const name of [/^Leaves/, 'Apply leaves']) await button(page, name).click();
    },
    send: (page) => button(page, 'Request').click(),
    done: (page) => page.getByText('Requested Successfully!'),
    isSame: true,
  },
  'question to the help desk': {
    who: 'Asha Rao',
    path: '/desk/tickets',
    async open(page) {
      await goTo(page, '/home/help');
      for (const name of [/^Leaves/, 'Apply leaves', 'Contact us']) await button(page, name).click();
    },
    async send(page, isSecond) {
      await page.getByRole('textbox', { name: 'Describe your issue' }).fill(isSecond ? 'The days are wrong' : 'There is no type');
      await button(page, 'Submit').click();
    },
    done: (page) => page.getByRole('heading', { name: 'Open Queries' }),
  },
  language: {
    who: 'Asha Rao',
    path: '*/preferred-language',
    async open(page) {
      await tab(page, 'Profile').click();
      await button(page, 'Setting').click();
      await button(page, /^Language/).click();
    },
    async send(page, isSecond) {
      if (isSecond) await dismiss(page, 'Ok');
      await page.getByRole('radio', { name: 'हिन्दी' }).click();
    },
    done: (page) => page.getByText(/Relaunch application in/),
    isSame: true,
  },
  'decision on a holiday': {
    who: 'Ravi Menon',
    path: '*/holiday/approve-reject*',
    open: (page) => goTo(page, '/team/HolidaysApproval'),
    // Approves first and refuses second, so the picture for "Rejected" can only come from the
    // second try.
    send: (page, isSecond) => decide(page, 'asha rao', isSecond),
    done: (page) => page.getByRole('img', { name: 'Rejected' }),
  },
  'decision on a leave': {
    who: 'Ravi Menon',
    path: '*/approve-reject',
    open: (page) => goTo(page, '/team/LeaveApproval'),
    send: (page, isSecond) => decide(page, 'priya shah', isSecond),
    done: (page) => page.getByRole('img', { name: 'Rejected' }),
  },
  'decision on a log': {
    who: 'Ravi Menon',
    path: '*/approve/logs',
    open: (page) => page.goto('/team/RegularisationApprovals'),
    // Unlike in `decide`, a refusal is sent by one tap here, without a reason.
    send: (page, isSecond) => button(page, isSecond ? 'Reject request' : 'Approved').first().click(),
    done: (page) => page.getByText('Request has been rejected'),
  },
};

async function openDay(page: Page, date: string) {
  await page.getByText('Attendance logs').click();
  await day(page, date).click();
}

/**
 * Takes the date first and gives back a function of the page alone, which is the shape that `open`
 * needs.
 */
const openLog = (date: string) => async (page: Page) => {
  await openDay(page, date);
  await editLog(page);
};

/**
 * Apart from `changes` because the dates below are days of the week that the `journey` of the logs
 * sets up: 08 was worked, 09 has no log, 10 has a change that waits and 11 was worked.
 */
const logChanges: Record<string, Change> = {
  'request for a log that is taken back': {
    who: 'Asha Rao',
    path: '*/approve/logs',
    open: openLog('10'),
    async send(page, isSecond) {
      if (isSecond) await button(page, 'Try again').click();
      await button(page, 'Cancel Request').click();
    },
    done: (page) => page.getByText('is cancelled'),
    isSame: true,
  },
  'deleted log': {
    who: 'Asha Rao',
    path: '*/edit-logs',
    open: openLog('08'),
    async send(page, isSecond) {
      if (isSecond) await button(page, 'Try again').click();
      // Tapped twice: the first opens the question, and the second confirms it.
      await button(page, 'Delete').click();
      await button(page, 'Delete').click();
    },
    done: (page) => page.getByText('Your request to delete log has been sent for approval'),
    isSame: true,
  },
  'new log': {
    who: 'Asha Rao',
    path: '*/edit-logs',
    async open(page) {
      await openDay(page, '09');
      await enterNewLog(page, { from: '09:00 AM', to: '06:00 PM' });
    },
    // The first try sends what `open` has filled in, 09:00 AM to 06:00 PM; the second changes only
    // the end, to 05:00 PM.
    async send(page, isSecond) {
      if (isSecond) {
        await button(page, 'Try again').click();
        await setTime(page, 'Logout Time', '05:00 PM');
      }
      await button(page, 'Submit').click();
    },
    done: (page) => page.getByText('Congrats! Successfully submitted the logs for approval'),
  },
  'changed log': {
    who: 'Asha Rao',
    path: '*/edit-logs',
    open: openLog('11'),
    async send(page, isSecond) {
      if (isSecond) await button(page, 'Try again').click();
      // Picks the minutes alone. `choose` takes the first option with that exact name, and neither
      // 30 nor 45 can be an hour, so the column of hours isn't hit.
      await choose(page, 'Logout Time', isSecond ? '45' : '30');
      await button(page, 'Submit').click();
    },
    done: (page) => page.getByText('Congrats! Successfully submitted the logs for approval'),
  },
};

/**
 * Screens word a failure differently, so one pattern covers them all. "Not twice" is the text that
 * `tryTwice` puts into its refusal, for screens that show what the server says.
 */
const failures =
  /No internet connection|internet speed is slow|Network Error|Something went wrong|Unable to capture|Could not submit your request|Not twice|server is feeling|Not able to proceed|already been decided|changed in the meantime|filed already|There is a request already/;

/** The failure is no longer told, and the spinner has gone: until then it takes what is typed. */
async function waitUntilFree(page: Page) {
  await expect(page.locator(':popover-open')).toHaveCount(0);
  await expect(page.locator('dialog [role=progressbar]')).toHaveCount(0);
}

/** Sends the change, whose answer is lost as is every other one from then on, as in a dead spot. */
async function sendUnheard(page: Page, sandbox: Sandbox, { path, method, send }: Change) {
  const address = new RegExp(path.replaceAll('*', '.*'));
  const isChange = (request: Request) =>
    address.test(new URL(request.url()).pathname) && request.method() === (method ?? request.method());
  // Turns true with the first request of the change and stays so. What the form reads before that
  // is still answered.
  let isDeaf = false;
  await page.route('**/*', (route, request) => {
    // Only calls with an authorization are cut off, so scripts and pictures still load. The change
    // itself is let through, because the sandbox has to store it before its answer is lost.
    const isLost = isDeaf && !isChange(request) && !!request.headers().authorization;
    isDeaf ||= isChange(request);
    // `fallback` hands the request on to handlers that were set earlier; `continue` would pass
    // them by.
    return isLost ? route.abort() : route.fallback();
  });
  // Must last for more than one request, or a repetition by the browser would get its answer.
  sandbox.control.addFault({ path, method, lose: 'answer', times: 'always' });
  const end = page.waitForEvent('requestfailed', isChange); // a browser tries again by itself before that
  await send(page, false);
  await end;
  await expect(page.getByText(failures).filter(visible).first()).toBeVisible();
  await settled(page); // what the page reads after a failure is lost too
  // Comes after the page has settled, or a late read would be answered and the dead spot would end
  // too early.
  await page.unrouteAll();
  sandbox.control.clearFaults();
  await waitUntilFree(page);
}

/**
 * The refusal must be told and must not look like a success, except where both tries ask for the
 * same: there the first one has already done it, and a 409 counts as done.
 */
async function tryTwice(change: Change, page: Page, sandbox: Sandbox) {
  const { who, path, method, open, send, done, isSame, isUnsent } = change;
  await signIn(page, who);
  await open(page);
  await sendUnheard(page, sandbox, change);

  // The same text under both keys, so it is found whichever of them a screen reads.
  sandbox.control.addFault({ path, method, status: 409, body: { errorMessage: 'Not twice', message: 'Not twice' } });
  await send(page, true);
  if (isSame) return expect(done(page)).toBeVisible();
  const refused = () => callsTo(sandbox, /./).filter(({ status }) => status === 409);
  // Polls, as the call may still be on its way. Exactly one means that the app hasn't sent it
  // again by itself after the refusal.
  if (!isUnsent) await expect.poll(refused).toHaveLength(1);
  await expect(page.getByText(failures).filter(visible).first()).toBeVisible();
  await expect(done(page)).toHaveCount(0);
  // Checked after the message has shown, when a call would have been made by then.
  if (isUnsent) expect(refused()).toEqual([]);
}

/** Nobody answers, not even with a failure: the person is told all the same, and can send it again. */
async function sendIntoSilence({ who, path, method, open, send, done }: Change, page: Page, sandbox: Sandbox) {
  await signIn(page, who);
  await open(page);
  // Here the request itself is lost, so nothing is stored and the second try can succeed, even for
  // changes marked `isSame` or `isUnsent`.
  sandbox.control.addFault({ path, method, lose: 'request', isSilent: true, times: 'always' });
  await hurry(page);
  await send(page, false);
  await expect(page.getByText(failures).filter(visible).first()).toBeVisible();
  // Ends what `hurry` began before the second try, so that only the silent one is hurried.
  await calm(page);
  sandbox.control.clearFaults();
  await waitUntilFree(page);
  await send(page, true);
  // `first` because some of these locators match more than one element, which a strict check would
  // refuse.
  await expect(done(page).first()).toBeVisible();
}

for (const [start, table] of [
  [journey, changes],
  [atLogs, logChanges],
] as const)
  for (const [name, change] of Object.entries(table)) {
    start(`${name}: stored unheard, then refused`, async ({ page, sandbox, problems }) => {
      await tryTwice(change, page, sandbox);
      forgive(problems, /status of|ERR_/);
    });
    start(`${name}: sent into silence, then once more`, async ({ page, sandbox, problems }) => {
      await sendIntoSilence(change, page, sandbox);
      forgive(problems, /status of 404/); // a year without a declaration
    });
  }

journey('whoever approves what a colleague has just refused is told that it was decided', async ({ page, problems }) => {
  await signIn(page, 'Ravi Menon');
  for (const [list, first] of [
    ['LeaveApproval', '20 - 21 Feb'],
    ['HolidaysApproval', 'Winter Festival'],
    ['RegularisationApprovals', '31/01/2027'],
  ]) {
    await goTo(page, `/team/${list}`);
    await page.route(/approve-reject|approve\/logs/, async (route, request) => {
      // Plays the colleague: the decision goes to the sandbox turned into a refusal, while the
      // page's own request is then aborted. The page knows only that it failed, and has to find
      // out the rest.
      await route.fetch({ postData: request.postData()!.replace('APPROVED', 'REJECTED') });
      await route.abort();
    });
    await expect(page.getByText(first)).toBeVisible();
    await button(page, 'Approved').first().click();
    await expect(page.getByText('This request has already been decided')).toBeVisible();
    // The list of logs tells it without a message to close.
    if (list !== 'RegularisationApprovals') await button(page, 'Ok').click();
    await expect(page.getByText(first)).toHaveCount(0);
    // Taken off before the next list sets its own.
    await page.unrouteAll();
  }
  forgive(problems, /ERR_FAILED/);
});
