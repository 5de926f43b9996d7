import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './run.mjs';

const register = `<script>
if ('serviceWorker' in navigator) addEventListener('load', function () { navigator.serviceWorker.register('/sw.js'); });
</script>`;

/** Code and the database's engine; pictures and the face finder's files are kept once they have been shown. */
const isNeeded = (file) => /\.(js|wasm|woff2)$/.test(file) && !file.startsWith('models');

/** Adds to a built browser app what lets it open without a network. */
export function addOfflineStart(folder, build) {
  const files = readdirSync(folder, { recursive: true })
    .filter(isNeeded)
    .map((file) => `/${file.split(path.sep).join('/')}`);
  const worker = readFileSync(`${root}scripts/serviceWorker.js`, 'utf8')
    .replace('{build}', build)
    .replace("['{files}']", JSON.stringify(files));
  writeFileSync(path.join(folder, 'sw.js'), worker);
  const page = path.join(folder, 'index.html');
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${register}</body>`));
}
