import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { ensurePackages } from './packages.mjs';
import { runTool } from './run.mjs';

const withPhoneBundle = process.argv.includes('--phone');
const work = mkdtempSync(path.join(tmpdir(), 'test-'));
const counts = { passed: 0, failed: 0 };
let isGreen = true;

/** Runs one check and shows what it printed only when it fails. */
async function check(name, tool, args, options) {
  const start = Date.now();
  const { code, output } = await runTool(tool, args, options);
  isGreen &&= code === 0;
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (code !== 0) console.log(output);
}

function count(file, read) {
  try {
    const { passed, failed } = read(JSON.parse(readFileSync(path.join(work, file), 'utf8')));
    counts.passed += passed;
    counts.failed += failed;
  } catch {
    isGreen = false;
    console.log(`FAILED ${file}: no result was written`);
  }
}

await ensurePackages();
const { findChromium } = await import('./chromium.mjs');
const { buildBrowserApp } = await import('./browserApp.mjs');
const chromium = await findChromium();

await Promise.all([
  check('types', 'tsc', ['--noEmit']),
  check('lint', 'eslint', ['.', '--cache', '--cache-location', '.cache/eslint', '--max-warnings', '0']),
  check('import rules', 'depcruise', ['src', 'index.ts']),
]);
await check('unit tests', 'jest', ['--json', '--outputFile', path.join(work, 'unit.json')]);
count('unit.json', ({ numPassedTests, numFailedTests }) => ({ passed: numPassedTests, failed: numFailedTests }));

await buildBrowserApp();
await check('journeys', 'playwright', ['test', '--config', 'e2e/playwright.config.ts'], {
  env: { CHROMIUM: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: path.join(work, 'journeys.json') },
});
count('journeys.json', ({ stats }) => ({ passed: stats.expected + stats.flaky, failed: stats.unexpected }));

if (withPhoneBundle) await check('phone bundle', 'expo', ['export', '-p', 'android', '--output-dir', path.join(work, 'phone')]);

rmSync(work, { recursive: true, force: true });
if (!isGreen && counts.failed === 0) counts.failed = 1;
console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exit(isGreen ? 0 : 1);
