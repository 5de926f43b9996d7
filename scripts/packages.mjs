import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { root, run, stop } from './run.mjs';

const marker = `${root}node_modules/.locked`;
const [major, minor] = process.versions.node.split('.').map(Number);

/** Installs what is locked when it is missing or old. */
export async function ensurePackages() {
  if (major < 20 || (major === 20 && minor < 19)) stop(`Node 20.19 or later is needed; this is ${process.version}.`);
  const locked = createHash('sha256').update(readFileSync(`${root}package-lock.json`)).digest('hex');
  if (existsSync(marker) && readFileSync(marker, 'utf8') === locked) return;
  console.log('Installing the locked packages…');
  const { code, output } = await run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  if (code !== 0) {
    const reason = /npm error (code|network|errno) .*/.exec(output)?.[0] ?? output.trim().split('\n').at(-1);
    stop(`The packages could not be installed (${reason}). Is the npm registry in reach?`);
  }
  writeFileSync(marker, locked);
}
