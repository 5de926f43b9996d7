/*
 * Exports the web app into a cache folder, reworks it there step by step and then puts it in the
 * place of dist/. A stamp kept beside the finished files decides whether any of this is needed:
 * when it equals the one worked out from the present settings, the build returns early. The
 * exported function hands the work to inTurn instead of calling it directly.
 */
import { existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { root, runTool, stop } from './run.mjs';
import { findInstalled } from './chromium.mjs';
import { addCompileHint } from './compileHint.mjs';
import { prepareModels } from './copyModels.mjs';
import { addFirstFiles } from './firstFiles.mjs';
import { addFirstTexts } from './firstTexts.mjs';
import { addOfflineStart } from './offlineStart.mjs';
import { packCode } from './packCode.mjs';
import { deferSharedCode } from './sharedCode.mjs';
import { splitSignIn } from './signInCode.mjs';
import { stampOf } from './sources.mjs';
import { inTurn } from './turns.mjs';

async function build() {
  await prepareModels();
  // tsx is imported here and not at the top, because build.mjs loads this module before
  // ensurePackages has run.
  const { readConfig } = await import('tsx/esm/api').then(({ tsImport }) =>
    tsImport('../src/platform/config/read.ts', import.meta.url),
  );
  let settings;
  try {
    settings = readConfig(process.env);
  } catch (error) {
    stop(error.message);
  }
  const marker = `${root}dist/.stamp`;
  const chromium = process.env.CHROMIUM || findInstalled();
  // Whether a Chromium exists belongs in the stamp because addFirstFiles runs only with one.
  const stamp = stampOf({ ...settings, hasChromium: Boolean(chromium) });
  if (existsSync(marker) && readFileSync(marker, 'utf8') === stamp) return;
  console.log('Building the app for the browser…');
  const made = `${root}.cache/app`;
  const { code, output } = await runTool('expo', ['export', '-p', 'web', '--output-dir', made]);
  if (code !== 0) stop(`${output}\nThe browser app could not be built.`);
  deferSharedCode(made);
  await addFirstTexts(made);
  splitSignIn(made);
  if (chromium) await addFirstFiles(made, chromium);
  addCompileHint(made);
  addOfflineStart(made, stamp);
  // packCode is also given the path of dist/, so it has to run before the last build is removed
  // below.
  await packCode(made, `${root}dist`);
  // Written after the other steps and moved along with the folder, so a build that fails earlier
  // leaves no new stamp in dist/.
  writeFileSync(`${made}/.stamp`, stamp);
  // Whoever serves the last build keeps it until this one is complete.
  rmSync(`${root}dist`, { recursive: true, force: true });
  renameSync(made, `${root}dist`);
}

/** Builds the browser app into dist/ when something has changed since the last time. */
export const buildBrowserApp = () => inTurn(build);
