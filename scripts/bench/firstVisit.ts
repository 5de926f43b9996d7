import type { Browser, BrowserContext, Page } from '@playwright/test';
import * as phone from './phonePage';
import { homeTile } from './road';
import { startServices } from './services';
import { openSlowLine } from './slowLine';
import { median, type Row } from './table';

const runs = 5;
const slowdown = 4;

type Line = Awaited<ReturnType<typeof openSlowLine>>;
type Measured = Record<string, number>;

const sinceOpening = async (page: Page) => Date.now() - (await page.evaluate(() => performance.timeOrigin));
const homeIsUsable = (page: Page) => phone.find(page, homeTile).tap({ trial: true });

/** Each visit is that of a phone which has kept nothing, unless it is given what another one has stored. */
async function visit<Result>(
  browser: Browser,
  { url, takeReceived }: Line,
  measure: (page: Page, context: BrowserContext) => Promise<Result>,
  stored?: phone.Stored,
): Promise<Result> {
  const context = await phone.openPhone(browser, stored);
  takeReceived();
  const result = await measure(await phone.openPage(context, url, slowdown), context);
  await context.close();
  return result;
}

async function signIn(page: Page, context: BrowserContext) {
  const person = page.frameLocator('iframe').getByRole('button', { name: 'Asha' });
  await person.tap({ trial: true });
  const signInPage = await sinceOpening(page);
  const pressedAt = Date.now();
  await person.tap();
  await homeIsUsable(page);
  return { signInPage, home: Date.now() - pressedAt, stored: await context.storageState() };
}

async function visitApp(browser: Browser, line: Line): Promise<Measured> {
  const { signInPage, home, stored } = await visit(browser, line, signIn);
  return visit(
    browser,
    line,
    async (page) => {
      await homeIsUsable(page);
      return {
        'sign-in page': signInPage,
        '… and from the press there to the home page': home,
        'home page of a known person': await sinceOpening(page),
        '… in KB': line.takeReceived(),
        'first paint': await phone.firstPaint(page),
      };
    },
    stored,
  );
}

const visitEmptyApp = (browser: Browser, line: Line): Promise<Measured> =>
  visit(browser, line, async (page) => ({ '… in KB': line.takeReceived(), 'first paint': await phone.firstPaint(page) }));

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
  const medianOf = (visits: Measured[], label: string) => median(visits.flatMap((visit) => visit[label] ?? []));
  return Object.keys(app[0]!).map((label) => [label, medianOf(app, label), medianOf(empty, label)]);
}
