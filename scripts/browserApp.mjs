import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root, runTool, stop } from './run.mjs';
import { prepareModels } from './copyModels.mjs';
import { addOfflineStart } from './offlineStart.mjs';
import { deferSharedCode } from './sharedCode.mjs';

const sources = [
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
  'scripts/serviceWorker.js',
  'src',
  'public',
];

function* filesIn(entry) {
  if (!existsSync(entry)) return;
  if (statSync(entry).isDirectory()) for (const name of readdirSync(entry).sort()) yield* filesIn(path.join(entry, name));
  else yield entry;
}

/** Changes with every source file and every setting that the build reads. */
function stampOf(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  for (const source of sources)
    for (const file of filesIn(root + source)) {
      const { size, mtimeMs } = statSync(file);
      hash.update(`${file} ${size} ${mtimeMs}\n`);
    }
  return hash.digest('hex');
}

/** Builds the browser app into dist/ when something has changed since the last time. */
export async function buildBrowserApp() {
  await prepareModels();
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
  const stamp = stampOf(settings);
  if (existsSync(marker) && readFileSync(marker, 'utf8') === stamp) return;
  console.log('Building the app for the browser…');
  rmSync(`${root}dist`, { recursive: true, force: true });
  const { code, output } = await runTool('expo', ['export', '-p', 'web', '--output-dir', 'dist']);
  if (code !== 0) stop(`${output}\nThe browser app could not be built.`);
  deferSharedCode(`${root}dist`);
  addOfflineStart(`${root}dist`, stamp);
  writeFileSync(marker, stamp);
}
