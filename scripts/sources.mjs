import { createHash } from 'node:crypto';
import { existsSync, readdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { root } from './run.mjs';

/** Any of them may be a step of the build. */
const scripts = readdirSync(`${root}scripts`).filter((name) => name.endsWith('js'));

const sources = [
  'index.ts',
  'app.config.ts',
  'metro.config.js',
  'babel.config.js',
  'package-lock.json',
  ...scripts.map((name) => `scripts/${name}`),
  'src',
  'public',
];

function* filesIn(entry) {
  if (!existsSync(entry)) return;
  if (statSync(entry).isDirectory()) for (const name of readdirSync(entry).sort()) yield* filesIn(path.join(entry, name));
  else if (!/\.test\.tsx?$/.test(entry)) yield entry;
}

/** Changes with every source file of the app and every setting that a build reads. */
export function stampOf(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  for (const source of sources)
    for (const file of filesIn(root + source)) {
      const { size, mtimeMs } = statSync(file);
      hash.update(`${file} ${size} ${mtimeMs}\n`);
    }
  return hash.digest('hex');
}
