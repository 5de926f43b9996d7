import { execFileSync } from 'node:child_process';
import path from 'node:path';
import { drawFilms } from './media/films';

/** Runs before the journeys, so that they use the app as its sources are now. */
export default async function prepare() {
  const build = path.join(__dirname, '../scripts/build.mjs');
  if (!process.env.APP_FOLDER) execFileSync(process.execPath, [build], { stdio: 'inherit' });
  await drawFilms();
}
