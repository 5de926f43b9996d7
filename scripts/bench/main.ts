/*
 * Builds what is to be compared, measures it in one browser, prints the tables and decides whether
 * the run has failed. The steps run one after another, as builds and measurements at the same time
 * would slow each other. The sizes come after the times, because only the opened app shows which
 * scripts it loads up to the home page. The exit code is 1 when a size is over its limit, when
 * something couldn't be measured or when a step throws.
 */
import { measureOfflineStore } from '../../src/features/attendance/sending/testing/measure';
import { buildEmptyApp, buildPhoneBundle, copyBrowserApp } from './builds';
import { measureFirstVisit } from './firstVisit';
import { openBrowser } from './phonePage';
import { firstScriptsOf, isShared, laterScripts, phoneBundleSize, startPage, zippedSizeOf } from './sizes';
import { missing, printTable, type Row } from './table';
import { measureTimes } from './times';

/**
 * One row of the size table. Without a limit the size is printed but can't fail the run.
 */
interface Size {
  label: string;
  size: number;
  limit?: number;
  ofEmptyApp?: number;
}

const screenLimit = 40;
const sharedLimit = 110;

type Folders = Record<'app' | 'empty' | 'phone', string>;

/** In KB as they go over the network; the phone's bundle in MB as it lies there. */
async function measureSizes(folders: Folders, firstScripts: string[]): Promise<Size[]> {
  const later = laterScripts(folders.app, firstScripts);
  const [shared, rest] = [later.filter(isShared), later.filter((script) => !isShared(script))];
  const screens = rest.filter(({ isScreen }) => isScreen);
  // The scripts come largest first, so this keeps the five largest screens and any further one
  // over the limit. The failures are looked for in these same rows: a sixth screen of 41 KB has to
  // be among them to be reported.
  const toShow = screens.filter(({ size }, index) => index < 5 || size > screenLimit);
  return [
    {
      label: 'code up to the home page',
      size: zippedSizeOf(folders.app, [startPage, ...firstScripts]),
      limit: 290,
      ofEmptyApp: zippedSizeOf(folders.empty, [startPage, ...firstScriptsOf(folders.empty)]),
    },
    { label: 'of them for the sign-in page', size: zippedSizeOf(folders.app, [startPage]), limit: 60 },
    ...shared.map(({ size }) => ({ label: 'shared code, with the first other screen', size, limit: sharedLimit })),
    ...toShow.map(({ name, size }) => ({ label: `screen ${name}`, size, limit: screenLimit })),
    ...rest.filter(({ isScreen, size }) => !isScreen && size > 10).map(({ name, size }) => ({ label: `library ${name}`, size })),
    { label: 'phone bundle in MB, without languages', size: await phoneBundleSize(folders.phone), limit: 6 },
  ];
}

async function main() {
  // The parts are made in the order written, each awaited before the next. The copy comes first,
  // before another build can touch the folder that it is taken from.
  const folders = { app: copyBrowserApp(), empty: await buildEmptyApp(), phone: await buildPhoneBundle() };
  const browser = await openBrowser();
  const firstVisit = await measureFirstVisit(browser, folders.app, folders.empty);
  const { times, taps, firstScripts } = await measureTimes(browser, folders.app, folders.empty);
  await browser.close();
  const sizes = await measureSizes(folders, firstScripts);
  const store = await measureOfflineStore();

  printTable(
    ['Size in KB, zipped', 'app', 'at most', 'empty app'],
    sizes.map(({ label, size, limit, ofEmptyApp }) => [label, size, limit, ofEmptyApp]),
  );
  printTable(['Time in ms', 'app', 'slowed 4x', 'empty app', 'slowed 4x', 'at most'], times);
  printTable(['First visit in ms: 1.6 Mbit/s, slowed 4x', 'app', 'empty app'], firstVisit);
  const more: Row[] = [
    ['taps from the home page to the camera', taps ?? missing, 3],
    ['ms to list 1,000 stored captures', store.listing, 100],
    ["ms of the sync's own work for each", store.eachCapture, 5],
  ];
  printTable(['More', 'app', 'at most'], more);

  // Only sizes are compared with their limits: a screen of 41.2 KB fails, as 41.2 is over 40. A
  // size without a limit is held against Infinity and passes.
  const tooLarge = sizes.filter(({ size, limit = Infinity }) => size > limit);
  // A time fails only by being absent, however long it is. The mark stands in the app's own cells;
  // what the empty app lacks is left blank and doesn't count.
  const unmeasured = [...times, ...more].filter((row) => row.includes(missing));
  const failures = [
    ...tooLarge.map(({ label, size, limit }) => `Too large: ${label}, ${size.toFixed(1)} of ${limit}`),
    ...unmeasured.map(([label]) => `Couldn't be measured: ${label}`),
  ];
  if (failures.length) console.error(`\n${failures.join('\n')}`);
  process.exit(failures.length ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
