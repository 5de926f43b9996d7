import { createHash } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { root } from './run.mjs';

/**
 * The lock tells the service worker that a tab of this build is open. What it fetches waits until the home page has made its
 * own calls: on a slow network it would hold them up. What a lost network has cut off goes on when it is back.
 */
const register = (build) => `<script>
if ('serviceWorker' in navigator) {
  navigator.locks.request('${build}', { mode: 'shared' }, function () { return new Promise(function () {}); });
  var keep = function () { navigator.serviceWorker.register('/sw.js').catch(function () {}); };
  addEventListener('firstScreen', function () {
    setTimeout(keep, 2000);
    addEventListener('online', keep);
  }, { once: true });
}
</script>`;

/** The face finder's files and what draws PDFs are large: they are kept once they have been used. */
const isLarge = (file) => /^\/models\/|\/pdf(Pages|Worker)-/.test(file);
const isPicture = (file) => /\.(png|gif)$/.test(file);

/** The service worker's lists of files. */
const lists = {
  needed: (file) => !isLarge(file) && !isPicture(file),
  pictures: (file) => !isLarge(file) && isPicture(file),
  others: isLarge,
};

/** The face finder asks for its files by fixed names, so their folder gets a name that changes with them. */
function nameModels(folder) {
  const models = path.join(folder, 'models');
  const hash = createHash('md5');
  for (const name of readdirSync(models).sort()) hash.update(name).update(readFileSync(path.join(models, name)));
  const named = `models/${hash.digest('hex')}`;
  renameSync(models, `${models}-made`);
  mkdirSync(models);
  renameSync(`${models}-made`, path.join(folder, named));
  return `/${named}/`;
}

/** Adds to a built browser app what lets it open without a network. */
export function addOfflineStart(folder, build) {
  const models = nameModels(folder);
  const files = ['_expo', 'assets', 'models'].flatMap((part) =>
    readdirSync(path.join(folder, part), { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map(({ parentPath, name }) => `/${path.relative(folder, path.join(parentPath, name)).split(path.sep).join('/')}`),
  );
  let worker = readFileSync(`${root}scripts/serviceWorker.js`, 'utf8').replace('{build}', build);
  for (const [name, isListed] of Object.entries(lists))
    worker = worker.replace(`['{${name}}']`, JSON.stringify(files.filter(isListed)));
  writeFileSync(path.join(folder, 'sw.js'), worker);
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8')
    .replace('<html', `<html data-models="${models}"`)
    .replace('</body>', `${register(build)}</body>`);
  writeFileSync(page, html);
}
