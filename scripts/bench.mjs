/*
 * Finds a browser, gets the packages and the browser app ready, then measures in a child process
 * and passes on its exit code, so a failure there fails this command too.
 */
import { buildBrowserApp } from './browserApp.mjs';
import { findChromium } from './chromium.mjs';
import { ensurePackages } from './packages.mjs';
import { readOptions, runTool } from './run.mjs';

readOptions({}, 'Measures sizes and times beside an empty app, for some five minutes. It takes no options.');

const chromium = await findChromium();
await ensurePackages();
await buildBrowserApp();
const { code } = await runTool('tsx', ['scripts/bench/main.ts'], { env: { CHROMIUM: chromium }, isShown: true });
process.exit(code);
