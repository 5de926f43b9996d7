import { tsImport } from 'tsx/esm/api';
import { changeFirstScript } from './firstScript.mjs';

/** Signs in at the built app and gives the pictures and typefaces that the home page asks for, in that order. */
async function watchHomePage(folder, executablePath) {
  const { chromium } = await import('@playwright/test');
  const [{ startSandbox }, { phone }] = await Promise.all(
    ['../sandbox/index.ts', '../e2e/phone.ts'].map((file) => tsImport(file, import.meta.url)),
  );
  const browser = await chromium.launch({ executablePath });
  const sandbox = await startSandbox({ port: 0, appFolder: folder });
  try {
    const page = await browser.newPage(phone);
    page.setDefaultTimeout(120_000); // a build may share its machine with every test
    const asked = new Map();
    page.on('request', (request) => {
      const { pathname } = new URL(request.url());
      const kind = request.resourceType();
      if (/image|font/.test(kind) && pathname.startsWith('/assets/')) asked.set(pathname, kind);
    });
    await page.goto(sandbox.url);
    await page.frameLocator('iframe').getByRole('button').first().click();
    await page.getByRole('tab').first().waitFor();
    for (let count = -1; count < asked.size; await page.waitForTimeout(500)) count = asked.size;
    return [...asked];
  } finally {
    await browser.close();
    await sandbox.close();
  }
}

/** Runs while the browser is busy with the app's code, and its line would be idle. */
const preload = (files) => `${JSON.stringify(files)}.forEach(function (file) {
  var link = document.createElement('link');
  link.rel = 'preload';
  link.as = file[1];
  if (link.as === 'font') link.crossOrigin = '';
  link.href = file[0];
  document.head.append(link);
});
`;

/**
 * Lets the app's code begin by asking for what the home page shows, as found out with a Chromium. Without one the page
 * asks for itself, a little later.
 */
export async function addFirstFiles(folder, executablePath) {
  const files = await watchHomePage(folder, executablePath).catch(({ message }) => {
    console.warn(`The home page shows its pictures later, as it couldn't be opened here: ${message}`);
    return [];
  });
  changeFirstScript(folder, (code) => preload(files) + code);
}
