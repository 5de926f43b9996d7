import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { run, stop } from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const onMac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

/** An installed Chromium, if there is one. */
export const findInstalled = () =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder) => names.map((name) => path.join(folder, name)))
    .concat(onMac)
    .find(existsSync);

/** A Chromium for the journeys: the setting CHROMIUM, an installed one, or the system's package where we may install it. */
export async function findChromium() {
  const wanted = process.env.CHROMIUM;
  if (wanted) return existsSync(wanted) ? wanted : stop(`CHROMIUM names ${wanted}, which isn't there.`);
  const found = findInstalled();
  if (found) return found;
  const canInstall = process.getuid?.() === 0 && spawnSync('apt-get', ['--version']).status === 0;
  if (canInstall) {
    console.log('Installing Chromium…');
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  const command = process.platform === 'linux' ? 'sudo apt-get install chromium' : 'Google Chrome';
  return findInstalled() ?? stop(`A Chromium is missing: install it first (${command})`);
}
