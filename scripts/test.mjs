/*
 * Runs the project's checks side by side and exits with 1 when one has failed. Chromium and the
 * packages are settled first, since the checks need them. Two of the checks are chains, in which a
 * build comes first and its failure skips what would use it. All of them add to one shared total,
 * which is printed once the last has ended.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { findChromium } from './chromium.mjs';
import { ensurePackages } from './packages.mjs';
import { buildPhoneCode, phoneCode } from './phoneCode.mjs';
import { readOptions, run, runTool } from './run.mjs';

const help = 'The one option is --phone, which also walks through the app on a phone’s own code.';
const { phone } = readOptions({ phone: { type: 'boolean', default: false } }, help);

const work = mkdtempSync(path.join(tmpdir(), 'test-'));
const total = { passed: 0, failed: 0 };

function readResult(file, count) {
  try {
    return count(JSON.parse(readFileSync(file, 'utf8')));
  } catch {
    // A report that is missing or unreadable counts nothing; the exit code still decides whether
    // the check failed.
    return { passed: 0, failed: 0 };
  }
}

/** Awaits one check and shows what it printed only when it fails. Without a count of its own it is one test. */
async function check(name, running, file, count) {
  // The command is already under way when its promise arrives here, so awaiting it holds up no
  // other check.
  const start = Date.now();
  const { code, output } = await running;
  const isGreen = code === 0;
  const { passed, failed } = file ? readResult(file, count) : { passed: Number(isGreen), failed: 0 };
  total.passed += passed;
  // A run can fail without a failed test in its report, for instance by crashing before it wrote
  // one. Exit code 1 with 0 failures therefore adds 1, and with 3 failures adds 3.
  total.failed += isGreen ? failed : Math.max(1, failed);
  console.log(`${isGreen ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - start) / 1000)} s)`);
  if (!isGreen) console.log(output.replace(/^PASS .*\n/gm, ''));
  return isGreen;
}

/** Other random days with each commit, and the same ones whenever it is checked. */
async function firstSeed() {
  const { code, output } = await run('git', ['rev-parse', 'HEAD^{tree}']);
  // The hash is that of the committed files, so two commits with the same content share a seed.
  // Its first seven hex digits are read as a number: "0000010" gives 16. Where git gives no answer
  // the seed is 1.
  return String(code === 0 ? parseInt(output.slice(0, 7), 16) : 1);
}

async function runPhone() {
  if (!(await check('phone code', buildPhoneCode()))) return;
  await check('simulated days', runTool('tsx', ['e2e/simulation/main.ts', phoneCode, '--from', await firstSeed()]));
  if (phone) await check('phone walk', runTool('tsx', ['e2e/native/walk.ts', phoneCode]));
}

async function runJourneys() {
  if (!(await check('browser app', run(process.execPath, ['scripts/build.mjs'])))) return;
  const file = path.join(work, 'journeys.json');
  const env = { CHROMIUM: chromium, PLAYWRIGHT_JSON_OUTPUT_NAME: file };
  const args = ['test', '--config', 'e2e/playwright.config.ts', '--reporter', 'dot,json'];
  // Playwright calls a test flaky when it failed and then passed on a retry; here it counts as
  // passed.
  await check('journeys', runTool('playwright', args, { env }), file, ({ stats }) => ({
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected,
  }));
}

/**
 * runJourneys reads this constant, so it must be set before that function is called.
 */
const chromium = await findChromium();
await ensurePackages();

const units = path.join(work, 'units.json');
const lint = ['.', '--cache', '--cache-location', '.cache/eslint', '--max-warnings', '0'];
await Promise.all([
  runJourneys(),
  runPhone(),
  check('types', runTool('tsc', ['--noEmit', '--incremental', '--tsBuildInfoFile', '.cache/types'])),
  check('lint', runTool('eslint', lint)),
  check('import rules', runTool('depcruise', ['src', 'index.ts'])),
  check('unit tests', runTool('jest', ['--silent', '--json', '--outputFile', units]), units, (result) => ({
    passed: result.numPassedTests,
    failed: result.numFailedTests + result.numRuntimeErrorTestSuites,
  })),
]);

rmSync(work, { recursive: true, force: true });
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(total.failed ? 1 : 0);
