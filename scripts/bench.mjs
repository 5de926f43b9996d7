import { buildBrowserApp } from './browserApp.mjs';
import { findChromium } from './chromium.mjs';
import { ensurePackages } from './packages.mjs';
import { runTool } from './run.mjs';

await ensurePackages();
const chromium = await findChromium();
await buildBrowserApp();
const { code } = await runTool('tsx', ['scripts/bench/main.ts'], { env: { CHROMIUM: chromium }, isShown: true });
process.exit(code);
