/*
 * Walks through the screens of the app on two small phones and in three languages, and looks for
 * controls that can't be reached and texts that are cut, broken or covered. A table of tours says
 * which person reaches which route, from an address and a list of presses. For each stop the
 * journey opens the address, takes the steps, waits until the page is still and then runs
 * `findFaults` inside the page, once for each phone size. The stops of a tour share one page and
 * one sandbox, so what a stop changes or sends is still there for those after it. A separate
 * journey compares the tours with the app's routes, so that a new route can't be forgotten.
 */
import type { Page } from '@playwright/test';
import { initialRoutes, routes, type RouteName } from '../src/shell/navigation/routes';
import type { TranslationKey } from '../src/languages';
import ar_AE from '../src/languages/tables/ar_AE';
import en_IN from '../src/languages/tables/en_IN';
import ta_IN from '../src/languages/tables/ta_IN';
import { textsByPath, type Texts } from '../src/languages/texts';
import { chooseLanguage, expect, forgive, journey as plainJourney, pick, type Sandbox } from './journey';
import { drawn, settled } from './waiting';

/** A Friday with a week of logs before it. */
const journey = plainJourney.extend({ now: new Date('2027-02-12T10:00:00+05:30') });

/**
 * The steps of a stop are pressed at the first size, the smallest. The page is then measured at
 * both sizes, without being opened again.
 */
const phones = [
  { width: 320, height: 568 },
  { width: 360, height: 640 },
];
/**
 * The keys are also the codes handed to `chooseLanguage` and shown in the names of the journeys.
 * Arabic runs from right to left, so it tries the mirrored layout.
 */
const languages = { en_IN, ta_IN, ar_AE };

/** What is pressed: words of the app by their key, a name of the demo organisation, or the nth control of a role. Or what else happens. */
type Step =
  | TranslationKey
  | RegExp
  | [role: 'button' | 'combobox' | 'tab' | 'radio' | 'option' | 'link', place: number]
  | ((page: Page, sandbox: Sandbox) => Promise<unknown>);

/** Each route with the way to it: an address, and what is pressed from there on. What opens over a page has a line too. */
type Stop = [route: RouteName | 'Notifications', address: string, ...steps: Step[]];

/**
 * Puts the common prefix before a key: 'leaves.apply' becomes 'fendra_app.leaves.apply'. The cast
 * keeps the literal type, so a mistyped key in a tour doesn't compile.
 */
const t = <Key extends string>(key: Key) => `fendra_app.${key}` as `fendra_app.${Key}`;

/** Changes what the services answer, and opens the page again. */
const afresh = (change: (control: Sandbox['control']) => void) => (page: Page, { control }: Sandbox) => {
  // The change comes before the reload, so that the new load already meets it. The returned
  // promise lets the tour wait for the page before the next press.
  change(control);
  return page.reload();
};
/**
 * Stays on for the stops that follow, because of 'always', until another step clears the faults.
 */
const attendanceFails = afresh((control) => control.addFault({ path: '/tavrel/mark-attendance', status: 500, times: 'always' }));
const attendanceRefuses = afresh((control) => {
  // Needed when `attendanceFails` ran at an earlier stop: its 500 would answer first, and no
  // marking would get as far as being refused.
  control.clearFaults();
  control.refuseMarkings({ type: 'FACE_NOT_FOUND' });
});

const startShift = t('tavrel_and_shifts.assigned.start_shift');
/** Without a face finder the camera has a shutter, after the button that closes it. */
const takePicture = (page: Page) => page.getByRole('dialog').getByRole('button').nth(1).click();

/**
 * The key is the person for the sandbox, the name is what gets picked at the sign-in. The order of
 * stops can matter. In Karan's tour the start that fails at 'LoginStatus' is stored,
 * 'OfflineDBScreen' then shows it as waiting, and the refusal set for 'LogsRejectedPage' turns it
 * into a rejected one.
 */
const tours: Record<string, [name: string, stops: Stop[]]> = {
  asha: [
    'Asha Rao',
    [
      ['Home', '/home'],
      ['CompleteFaceRegistration', '/home/CompleteFaceRegistration'],
      ['CompleteFaceRegistration', '/home/CompleteFaceRegistration', t('team_page.complete_face_registration.view_sample')],
      ['Leaves', '/home/Leaves'],
      ['Leaves', '/home/Leaves', t('leaves.cancel_your_request')],
      ['ApplyLeaves', '/home/Leaves', t('leaves.apply'), ['combobox', 0]],
      ['LeaveDateSelection', '/home/Leaves', t('leaves.apply'), t('leaves.applyforleave.from')],
      ['OptionalHoldiday', '/home/OptionalHoldiday'],
      ['OptionalLeaveApply', '/home/OptionalHoldiday', t('leaves.applyforleave.apply')],
      ['Tavrel', '/home/Tavrel'],
      ['Tavrel', '/home/Tavrel', /North Gate/],
      ['Tavrel', '/home/Tavrel', /Day shift/],
      ['Tavrel', '/home/Tavrel', /Guard/],
      ['Selfie', '/home/Selfie'],
      ['DateSelection', '/home/DateSelection'],
      ['Roster', '/home/Roster'],
      ['Logs', '/home/Logs', /^08 \|/],
      ['Logs', '/home/Logs', /^08 \|/, t('attendance_logs.add_new_log'), ['radio', 0], t('attendance_logs.continue'), ['combobox', 3]],
      ['Logs', '/home/Logs', t('attendance_logs.weekly.monthly')],
      ['Payroll', '/home/Payroll', ['combobox', 0]],
      ['PayrollDetails', '/home/PayrollDetails'],
      ['CurrentSalaryRate', '/home/CurrentSalaryRate'],
      ['ITComputation', '/home/ITComputation'],
      ['ITDeclaration', '/home/ITDeclaration', /^HRA$/, /^is metro/],
      ['ITDeclaration', '/home/ITDeclaration', t('tax_declaration.add_income_from_previous_employer'), /^Start date/],
      ['ProofSubmission', '/home/ITDeclaration', t('tax_declaration.upload_document')],
      ['Insurance', '/home/Insurance'],
      ['InsurancePlanDetails', '/home/Insurance', t('insurance.view_details')],
      ['InsuranceHealthCard', '/home/Insurance', t('insurance.view_details'), /Asha/],
      ['Setting', '/home/Setting', ['button', 1]],
      ['TavrelScreen', '/home/TavrelScreen'],
      ['TavrelScreen', '/home/TavrelScreen', /North Gate/],
      ['TavrelScreen', '/home/TavrelScreen', /Guard/],
      ['DocumentCentre', '/home/DocumentCentre'],
      ['DocumentDetail', '/home/DocumentCentre', /Offer letter/],
      ['HelpAndSupport', '/home/help'],
      ['HelpCategorySection', '/home/help', t('helpAndSupport.leaves')],
      ['HelpCategorySubSection', '/home/help', t('helpAndSupport.leaves'), t('helpAndSupport.apply_leaves')],
      ['HelpSubCategoryDetail', '/home/help', t('helpAndSupport.leaves'), t('helpAndSupport.apply_leaves'), t('helpAndSupport.not_able_to_apply_leave')],
      ['HelpZendeskForm', '/home/help', t('helpAndSupport.leaves'), t('helpAndSupport.apply_leaves'), t('helpAndSupport.contact_us')],
      ['YourQuery', '/home/help/YourQuery', t('helpAndSupport.solved_queries')],
      ['QueryDetail', '/home/help/YourQuery', /^9001/],
      ['ApiFailure', '/home/help/ApiFailure'],
      ['Profile', '/profile'],
      ['OfficialDetail', '/profile/OfficialDetail'],
      ['SeparationRequest', '/profile/SeparationRequest'],
      ['SeparationRequest', '/profile/SeparationRequest', /^Requested LWD/],
    ],
  ],
  ravi: [
    'Ravi Menon',
    [
      ['MyTeam', '/team'],
      ['MyTeamListing', '/team/MyTeamListing', t('team_page.leave_approval.filter')],
      ['EmployeeProfile', '/team/MyTeamListing', /^Asha Rao/i],
      ['EditSiteOrRole', '/team/MyTeamListing', /^Asha Rao/i, /North Gate/, ['combobox', 1]],
      ['TerminateEmployee', '/team/MyTeamListing', /^Asha Rao/i, t('team_page.terminate_employee.terminate_employee'), ['combobox', 1], ['radio', 0]],
      ['SiteListing', '/team/SiteListing'],
      ['SiteShiftMetricsListing', '/team/SiteListing', /North Gate/i, t('team_page.site_shift_listing.show_more_data')],
      ['TeamAttendance', '/team/SiteListing', /North Gate/i, t('team_page.site_shift_listing.no_Show')],
      ['TeamAttendance', '/team/SiteListing', /North Gate/i, t('team_page.site_shift_listing.no_Show'), t('team_page.team_attendance.search_employee_name')],
      ['Team', '/team/Team'],
      ['RegularisationApprovals', '/team/RegularisationApprovals'],
      ['RegularisationApprovals', '/team/RegularisationApprovals', t('team_page.regularisation_approvals.filters')],
      ['RegularisationApprovals', '/team/RegularisationApprovals', /joseph/i],
      ['LeaveApproval', '/team/LeaveApproval', t('team_page.leave_approval.filter')],
      ['LeaveApproval', '/team/LeaveApproval', /Asha/i],
      ['LeaveApproval', '/team/LeaveApproval', t('team_page.leave_approval.reject_request')],
      ['HolidaysApproval', '/team/HolidaysApproval', /Asha/i],
      ['SeparationRequests', '/team/SeparationRequests', /Approved/],
      ['ClearanceForm', '/team/SeparationRequests', /Approved/, /Edit Clearance/],
      ['SeparationRequest', '/team/SeparationRequests', /Joseph/i],
    ],
  ],
  priya: [
    'Priya Shah',
    [
      ['TavrelStatusScreen', '/home/TransitionScreen'],
      ['TavrelStatusScreen', '/home/TransitionScreen', t('tavrel_and_shifts.assigned.end_shift')],
      ['TavrelStatusScreen', '/home/TransitionScreen', t('tavrel_and_shifts.assigned.end_shift'), t('tavrel_revamp.end_shift_before_time'), takePicture],
      ['OfficialDetail', '/profile/OfficialDetail'],
      ['TransitionScreen', '/home/TransitionScreen', afresh((control) => control.addFault({ path: '/tavrel/emp/logs-info', delay: 20_000 }))],
    ],
  ],
  karan: [
    'Karan Gill',
    [
      ['Notifications', '/notifications'],
      ['ProductInWebview', '/home/ProductInWebview', afresh((control) => control.setPayPartner('page'))],
      ['Tavrel', '/home/Tavrel', startShift],
      ['TavrelStatusScreen', '/home/TavrelScreen', attendanceRefuses, t('tavrel_revamp.verify_face'), takePicture],
      ['LoginStatus', '/home/Tavrel', attendanceFails, startShift, takePicture],
      ['OfflineDBScreen', '/home', t('tavrel_revamp.yet_to_be_synced')],
      ['LogsRejectedPage', '/home', attendanceRefuses, t('tavrel_revamp.rejected_logs_text')],
    ],
  ],
  m3: ['Member Three', [['ReApplyOptionalLeave', '/home/OptionalHoldiday', t('optional_holiday.view')]]],
};

/** It shows while the phone finds out whether a shift runs. */
const alwaysLoading = 'TransitionScreen';

/** Their addresses are their tabs' own. */
const firstRoutes: string[] = ['Notifications', ...Object.values(initialRoutes)];

/** They have one line, and end in dots. */
const mayBeCut: TranslationKey[] = [t('helpAndSupport.your_queries_description'), t('helpAndSupport.apply_leaves')];

journey('every route has its place in a tour', () => {
  const seen = Object.values(tours).flatMap(([, stops]) => stops.map(([route]) => route));
  // Fails in both directions: for a route without a stop, and for a stop whose route is gone. Sets
  // are compared, so a route may have many stops.
  expect(new Set(seen)).toEqual(new Set([...Object.keys(routes), 'Notifications']));
});

async function open(page: Page, sandbox: Sandbox, person: string, name: string, code: string) {
  // The language has to be set before the first load, so that the app starts in it.
  await chooseLanguage(sandbox, person, code);
  await page.goto('/');
  await pick(page, name);
  // Waits until the sign-in has led into the app. The tour opens another address right after this
  // and would otherwise cut the sign-in off.
  await expect(page.getByRole('tab').first()).toBeVisible();
}

/** What lies on top takes the presses. */
const front = (page: Page) => page.locator('dialog[open], body').last();

async function press(page: Page, step: Exclude<Step, Function>, texts: Texts, english: Texts) {
  // Places count from 0: ['combobox', 3] is the fourth one on what lies in front.
  if (Array.isArray(step)) return front(page).getByRole(step[0]).nth(step[1]).click();
  // An empty translation falls back to English as well as a missing one, hence `||` and not `??`.
  // A regular expression is used as it is, which suits names of people and sites that no table
  // holds.
  const name = typeof step === 'string' ? (texts.get(step) || english.get(step))!.trim() : step;
  const named = (['link', 'tab', 'radio', 'combobox'] as const).map((role) => front(page).getByRole(role, { name }));
  // Joins the roles into one locator, buttons included. `first` takes the earliest match in the
  // document, whatever its role, and keeps several matches from being an error.
  return named.reduce((all, one) => all.or(one), front(page).getByRole('button', { name })).first().click();
}

/** Nothing loads any more, and nothing new comes up. */
const settle = (page: Page, where: string, mayLoad: boolean) =>
  expect
    .poll(
      async () => {
        // The text is read before and after the wait, and only an unchanged one counts as still. A
        // page with 20 characters or fewer is taken for one that hasn't come up yet, and is polled
        // again.
        const before = await page.locator('body').innerText();
        // The screen that keeps loading never gets quiet, so for it the wait is only for the
        // drawing, and its progress bar is no hindrance.
        await (mayLoad ? drawn(page) : settled(page));
        const isLoading = !mayLoad && (await page.getByRole('progressbar').count()) > 0;
        return !isLoading && before.length > 20 && before === (await page.locator('body').innerText());
      },
      { message: where },
    )
    .toBe(true);

/** Runs in the page: what can't be reached, leaves its place, is cut or lies on something else. Data may be cut, the app's words not. */
function findFaults(words: string[]): string[] {
  // `page.evaluate` sends this function to the page as text, so it can't use any import, constant
  // or helper from outside its own body. The words come in as a plain array and become a set here.
  const ownWords = new Set(words);
  const faults: string[] = [];
  // The same choice as the `front` helper outside: the last open dialog, or else the body. What
  // lies behind a dialog isn't judged.
  const front = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
  const isShown = (part: Element) =>
    part.checkVisibility({ opacityProperty: true, visibilityProperty: true }) && !part.closest('[inert], [aria-hidden=true]');
  // Starts with the element itself and ends at the root, so an index in this list says how far out
  // a parent lies.
  const withParents = (part: Element | null): Element[] => (part ? [part, ...withParents(part.parentElement)] : []);
  // Both directions in one string, such as 'hiddenauto'. A box that scrolls in one direction
  // therefore counts as scrolling and not as clipping.
  const overflowOf = (part: Element) => getComputedStyle(part).overflowX + getComputedStyle(part).overflowY;
  const scrolls = (part: Element) => /auto|scroll/.test(overflowOf(part));
  const clips = (part: Element) => !scrolls(part) && /hidden|clip/.test(overflowOf(part));
  // Gives null for a point outside the window, which the callers treat as not reached or not
  // visible.
  const atCentreOf = ({ left, top, width, height }: DOMRect) => document.elementFromPoint(left + width / 2, top + height / 2);
  // Leaves a pixel for rounding: at a width of 320 a right edge at 321 is fine, and one at 321.5
  // is a fault.
  const isWide = ({ left, right }: DOMRect) => left < -1 || right > innerWidth + 1;

  const controls = 'button, a[href], input, textarea, [role=tab], [role=radio], [role=checkbox], [role=combobox], [role=option]';
  for (const control of front.querySelectorAll<HTMLElement>(controls)) {
    if (!isShown(control)) continue;
    const name = control.getAttribute('aria-label') || control.textContent;
    // Bringing a control into view moves its scrolling parents, so their positions are kept first,
    // and each control is tried from the page as it was opened.
    const places = withParents(control).map((part) => [part, part.scrollTop, part.scrollLeft] as const);
    const putBack = (isWanted: (part: Element) => boolean) =>
      places.filter(([part]) => isWanted(part)).forEach(([part, top, left]) => part.scrollTo({ top, left, behavior: 'instant' }));
    // A control that is only just scrolled in can lie under a fixed bar, so other alignments are
    // tried too. `some` stops at the first one at which the control is hit.
    const isReached = (['nearest', 'center', 'end'] as const).some((block) => {
      control.scrollIntoView({ block, inline: 'nearest', behavior: 'instant' });
      putBack(clips); // nobody can scroll these
      const hit = atCentreOf(control.getBoundingClientRect());
      // The hit may be the control or something inside it, such as an icon. A control that takes
      // no pointer events is passed over by the hit test, so there the element around it counts.
      return hit && (control.contains(hit) || (getComputedStyle(control).pointerEvents === 'none' && hit.contains(control)));
    });
    if (!isReached) faults.push(`"${name}" can't be reached`);
    else if (isWide(control.getBoundingClientRect())) faults.push(`"${name}" leaves the page`);
    // Puts back the scrolling parents too, not just the clipping ones as above. The next control
    // and the check of the texts both need the state the page was opened in.
    putBack(() => true);
  }

  // Holds the lines of text accepted so far, each with the part of it that can be seen. Later
  // lines are compared with these to find texts that lie on each other.
  const seen: { text: string; left: number; right: number; top: number; bottom: number }[] = [];
  const texts = document.createTreeWalker(front, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const node = texts.currentNode as Text;
    const text = node.data.trim();
    const holder = node.parentElement!;
    if (!text || holder.closest('style, script') || !isShown(holder)) continue;
    const range = document.createRange();
    range.selectNodeContents(node);
    // A range gives a rectangle for each line a text runs over, and those no wider than a pixel
    // show nothing.
    const lines = [...range.getClientRects()].filter(({ width }) => width > 1);
    const parents = withParents(holder);
    // Only what clips inside the nearest scrolling parent can cut a text for good, as the rest can
    // be scrolled into view. With a scrolling parent at index 2, parents 0 and 1 count. Without
    // one, `findIndex` gives -1, which `>>> 0` turns into 4294967295, so all parents count.
    const frames = parents.slice(0, parents.findIndex(scrolls) >>> 0).filter(clips);
    const slack = 0.35 * parseFloat(getComputedStyle(holder).fontSize); // a line is higher than its letters
    // In a text of several lines the space at a line's end may stick out, so the sides get the
    // larger allowance: 5.6 pixels for letters of 16, and 1 pixel for a single line.
    const blank = lines.length > 1 ? slack : 1; // stands out at its end
    const isCut = frames.some((frame) => {
      const { left, right, top, bottom } = frame.getBoundingClientRect();
      // Up and down, the allowance follows the size of the letters. With letters of 16 pixels and
      // a frame ending at 100, a line ending at 105 is whole and one ending at 106 is cut.
      return lines.some((line) => line.left < left - blank || line.right > right + blank || line.top < top - slack || line.bottom > bottom + slack);
    });
    // The cut is marked for the reader, by dots or by a limit on the number of lines.
    const isShortened = frames.some((frame) => /ellipsis/.test(getComputedStyle(frame).textOverflow) || getComputedStyle(frame).webkitLineClamp !== 'none');
    const control = holder.closest(controls);
    const edge = control?.getBoundingClientRect();
    // The app's own words may not be cut even with dots, while data may if the cut is marked. The
    // keys in `mayBeCut` are left out of the words handed in, so they are judged like data.
    if (isCut && (ownWords.has(text) || !isShortened)) faults.push(`"${text}" is cut`);
    else if (!isCut && !parents.some((part) => scrolls(part) && part.scrollWidth > part.clientWidth + 1) && lines.some(isWide)) faults.push(`"${text}" leaves the page`);
    else if (!isCut && edge && lines.some(({ left, right }) => left < edge.left - blank || right > edge.right + blank)) faults.push(`"${text}" leaves its control`);
    // Looks at single words only if the text stands on more than one line. The characters left out
    // of a word are those at which a line may rightly end, such as spaces, hyphens and slashes,
    // and also East Asian script, which needs no space to wrap.
    for (const [word] of new Set(lines.map(({ top }) => Math.round(top))).size > 1 ? node.data.matchAll(/[^\s\u200b\u2010-\u2015\u3000-\u9fff/|@.,()-]+/g) : []) {
      range.setStart(node, node.data.indexOf(word));
      range.setEnd(node, node.data.indexOf(word) + word.length);
      // One word with rectangles at two heights, say 40 and 58, was split in its middle.
      if (new Set([...range.getClientRects()].map(({ top }) => Math.round(top))).size > 1) faults.push(`"${word}" is broken`);
    }

    // A cut text has been judged already, and its rectangles reach beyond what is visible, so
    // comparing them would report overlaps nobody sees.
    if (isCut) continue;
    const places = parents.filter((part) => clips(part) || scrolls(part)).map((part) => part.getBoundingClientRect());
    for (const line of lines) {
      const hit = atCentreOf(line);
      // A line counts only if the point at its centre belongs to its own element, one around it or
      // one inside it. Lines that are scrolled away or covered by something else are passed over.
      if (!hit || !(hit.contains(node) || holder.contains(hit))) continue;
      const { left, right } = line;
      // Trims the line to the part that its clipping and scrolling parents let through, so two
      // texts can't collide where neither is visible.
      const top = Math.max(line.top, ...places.map((place) => place.top));
      const bottom = Math.min(line.bottom, ...places.map((place) => place.bottom));
      const under = seen.find((other) => {
        const height = Math.min(bottom, other.bottom) - Math.max(top, other.top);
        // Lines may touch a little, since they are higher than their letters. A fault needs more
        // than 3 pixels side by side and over 40% of the lower line's height: for lines of 20 and
        // 16 pixels, more than 6.4.
        return Math.min(right, other.right) - Math.max(left, other.left) > 3 && height > 0.4 * Math.min(bottom - top, other.bottom - other.top);
      });
      // A text over an equal one isn't reported, as nothing becomes unreadable by it.
      if (under && under.text !== text) faults.push(`"${text}" lies on "${under.text}"`);
      seen.push({ text, left, right, top, bottom });
    }
  }
  // The same fault can turn up at several elements, and is named once.
  return [...new Set(faults)];
}

// Three languages and five people make fifteen journeys, so a failure names its person and
// language and the others still run.
for (const [code, table] of Object.entries(languages))
  for (const [person, [name, stops]] of Object.entries(tours))
    journey(`every screen of ${name} fits a small phone in ${code}`, async ({ page, sandbox, problems }) => {
      // Ten minutes for a whole tour, and 45 seconds for a single action, so that one missing
      // control ends the journey long before its time is up.
      journey.setTimeout(600_000);
      page.setDefaultTimeout(45_000);
      await open(page, sandbox, person, name, code);
      const [texts, english] = [table, en_IN].map(textsByPath);
      // The English words count in every language, because a missing translation is shown in
      // English. They are trimmed, since `findFaults` compares them with trimmed texts.
      const words = [...texts, ...english].filter(([key]) => !mayBeCut.includes(key as TranslationKey)).map(([, text]) => text.trim());
      for (const [route, address, ...steps] of stops) {
        // The stop before this one left the page at the larger size, so the smaller one is set
        // again before anything is pressed.
        await page.setViewportSize(phones[0]);
        await page.goto(address);
        for (const step of steps) await (typeof step === 'function' ? step(page, sandbox) : press(page, step, texts, english));
        // Names the stop in messages by its route and steps, for instance 'Leaves
        // fendra_app.leaves.cancel_your_request'. A step that is a function has no name of its own
        // and shows as dots.
        const where = [route, ...steps.map((step) => (typeof step === 'function' ? '…' : step))].join(' ');
        // Proves that the presses led to the route the stop claims. The name must end the address
        // or be followed by a slash, so a longer route that begins alike doesn't pass.
        if (!firstRoutes.includes(route)) await expect(page, where).toHaveURL(new RegExp(`/${route}(/|$)`));
        for (const phone of phones) {
          await page.setViewportSize(phone);
          // Has to follow each change of size, because the new width can load or move things.
          await settle(page, where, route === alwaysLoading);
          const message = `${where}, ${phone.width} wide`;
          // A soft check records the faults and lets the tour go on, so one run reports all stops.
          // Polling gives a layout that is still moving the time to come right before it counts as
          // faulty.
          await expect.configure({ soft: true }).poll(() => page.evaluate(findFaults, words), { message }).toEqual([]);
        }
      }
      // Only `attendanceFails` makes the sandbox answer with a 500 here, and only Karan's tour
      // uses it.
      forgive(problems, /status of 500/);
    });
