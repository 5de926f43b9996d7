import { existsSync, readFileSync } from 'node:fs';
import { root, run, stop } from './run.mjs';
import { inTurn } from './turns.mjs';

const [major, minor] = process.versions.node.split('.').map(Number);

const packagesIn = (file) => JSON.parse(readFileSync(root + file, 'utf8')).packages;

/** Asked first: without a network npm would go on trying for minutes. An answer of any kind will do. */
async function isRegistryInReach() {
  const { code, output } = await run('npm', ['ping', '--fetch-retries=0']);
  return code === 0 || /npm error code E\d{3}\b/.test(output);
}

/** npm leaves a list of what it has installed, once all of it is there; somebody may have removed some since. */
function areInstalled() {
  const list = 'node_modules/.package-lock.json';
  if (!existsSync(root + list)) return false;
  const installed = packagesIn(list);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([folder, { version, optional }]) =>
      !folder || optional || (installed[folder]?.version === version && existsSync(`${root}${folder}/package.json`)),
  );
}

async function install() {
  if (areInstalled()) return;
  console.log('Installing the locked packages…');
  const isInReach = await isRegistryInReach();
  const options = ['--loglevel=error', isInReach ? '--prefer-offline' : '--offline'];
  // Any other signal makes npm put back what was there before, while the next start installs anew.
  const { code, output } = await run('npm', ['ci', ...options], { endedBy: 'SIGKILL' });
  if (code === 0) return;
  const reason = isInReach ? output.trim().split('\n')[0] : 'the npm registry is out of reach';
  stop(`The packages could not be installed: ${reason}`);
}

/** Installs what is locked when some of it is missing or old. */
export async function ensurePackages() {
  if (major < 20 || (major === 20 && minor < 19)) stop(`Node 20.19 or later is needed; this is ${process.version}.`);
  if (!areInstalled()) await inTurn(install);
}
