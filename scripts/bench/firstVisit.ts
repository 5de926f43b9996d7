/*
 * Times a first visit over a slow line with a slowed processor, for the app and for an empty one.
 * Each app has its own sandbox with a slow line before it, and the visits run one after another so
 * that they don't compete for the processor. A visit gives a record of labelled numbers; the
 * records of all runs become one row of medians for each label.
 */
import type { Browser, BrowserContext, Page } from '@playwright/test';
import * as phone from './phonePage';
import { homeTile, signInPage } from './road';
import { startServices } from './services';
import { openSlowLine } from './slowLine';
import { median, type Row } from './table';

const runs = 5;
const slowdown = 4;

type Line = Awaited<ReturnType<typeof openSlowLine>>;
type Measured = Record<string, number>;


/** Each visit is that of a phone which has kept nothing, unless it is given what another one has stored. */
async function visit<Result>(
  browser: Browser,
  { url, takeReceived }: Line,
  measure: (page: Page, context: BrowserContext) => Promise<Result>,
  stored?: phone.Stored,
): Promise<Result> {
  const context = await phone.openPhone(browser, stored);
  // Sets the line's count back to zero, so that the KB of this visit don't include what came
  // before it.
  takeReceived();
  const result = await measure(await phone.openPage(context, url, slowdown), context);
  await context.close();
  return result;
}

async function signIn(page: Page, context: BrowserContext) {
  const shown = await phone.timeShown(page, signInPage);
  const pressed = await phone.pressInside(page, 'Asha');
  // Both times count from the opening of the outer page, so their difference is the wait after the
  // press: pressed at 5,000 and shown at 8,200 gives 3,200 ms.
  const home = (await phone.timeShown(page, homeTile)) - pressed;
  return { shown, home, stored: await context.storageState() };
}

async function visitApp(browser: Browser, line: Line): Promise<Measured> {
  const { shown, home, stored } = await visit(browser, line, signIn);
  // The second visit gets the stored sign-in but a new browser context, so the code comes over the
  // line again. The KB are read as soon as the home tile shows, and leave out what loads later.
  return visit(
    browser,
    line,
    async (page) => {
      const ready = await phone.timeShown(page, homeTile);
      return {
        'sign-in page': shown,
        '… and from the press there to the home page': home,
        'home page of a known person': ready,
        '… in KB': line.takeReceived(),
        'first paint': await phone.firstPaint(page),
      };
    },
    stored,
  );
}

const visitEmptyApp = (browser: Browser, line: Line): Promise<Measured> =>
  visit(browser, line, async (page) => ({ 'first paint': await phone.firstPaint(page), '… in KB': line.takeReceived() }));

/** What a first visit takes over a slow network on a slow phone, beside the empty app. */
export async function measureFirstVisit(browser: Browser, appFolder: string, emptyFolder: string): Promise<Row[]> {
  const sandboxes = await Promise.all([appFolder, emptyFolder].map(startServices));
  const [line, emptyLine] = await Promise.all(sandboxes.map(({ port }) => openSlowLine(port)));
  const [app, empty]: Measured[][] = [[], []];
  for (let run = 1; run <= runs; run += 1) {
    console.log(`First visit, ${run} of ${runs}…`);
    app.push(await visitApp(browser, line!));
    empty.push(await visitEmptyApp(browser, emptyLine!));
  }
  for (const { close } of [line!, emptyLine!]) close();
  await Promise.all(sandboxes.map(({ close }) => close()));
  // A label that the empty app doesn't have gives an empty list and so no median, which leaves its
  // cell blank.
  const medianOf = (visits: Measured[], label: string) => median(visits.flatMap((visit) => visit[label] ?? []));
  return Object.keys(app[0]!).map((label) => [label, medianOf(app, label), medianOf(empty, label)]);
}
