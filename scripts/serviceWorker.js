// Lets the browser version open without a network. The build puts its own name and files in.
const build = '{build}';
/** Without these no page opens. */
const needed = ['{needed}'];
/** Kept once they have been shown. */
const others = ['{others}'];

const isOwnFile = ({ pathname }) => /^\/(_expo|assets|models)\//.test(pathname);

/** Some hosts answer with their start page for a file that they don't have. */
const isFile = ({ ok, headers }) => ok && !headers.get('Content-Type')?.startsWith('text/html');

/** A file's address changes with its content, so a kept one is never old, whichever build has kept it. */
async function fileOf(request) {
  const kept = await caches.match(request);
  if (kept) return kept;
  const answer = await fetch(request);
  const copy = answer.clone();
  if (isFile(answer)) void caches.open(build).then((own) => own.put(request, copy));
  return answer;
}

/** The host may still have an older page, or the browser a copy of one. */
async function ownPage() {
  const page = await fetch('/', { cache: 'reload' });
  if (page.ok && (await page.clone().text()).includes(build)) return page;
  throw new Error('The host has the page of another build');
}

/** One file after the other, as the person's own calls go first. What an older build has kept isn't fetched again. */
async function keepBuild() {
  const page = await ownPage();
  const own = await caches.open(build);
  for (const file of needed) {
    const answer = (await caches.match(file)) ?? (await fetch(file));
    if (!isFile(answer)) throw new Error(`The host lacks ${file}`);
    await own.put(file, answer);
  }
  for (const file of others) {
    const kept = await caches.match(file);
    if (kept) await own.put(file, kept);
  }
  await own.put('/', page);
  await self.skipWaiting();
}

/** An open tab goes on with the build that it began with, and holds a lock of that name. */
async function forgetUnusedBuilds() {
  const names = await caches.keys();
  const windows = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  const { held } = await navigator.locks.query();
  const used = held.map(({ name }) => name).filter((name) => names.includes(name));
  // One that has yet to tell its build may need any.
  if (used.length < windows.length) return;
  await Promise.all(names.filter((name) => name !== build && !used.includes(name)).map((name) => caches.delete(name)));
}

self.addEventListener('install', (event) => event.waitUntil(keepBuild()));

self.addEventListener('activate', (event) =>
  event.waitUntil(Promise.all([self.clients.claim(), forgetUnusedBuilds()])),
);

/**
 * The newest page, which stands for every address of the app, also where the host knows only the first. On a network that
 * is there but doesn't answer, nobody waits for long.
 */
async function startPage(request) {
  const signal = AbortSignal.timeout(4000);
  try {
    for (const address of [request, '/']) {
      const answer = await fetch(address, { cache: 'no-cache', signal });
      if (answer.ok) return answer;
    }
  } catch {
    // The kept page serves.
  }
  return (await (await caches.open(build)).match('/')) ?? Response.error();
}

self.addEventListener('fetch', (event) => {
  const { request } = event;
  const url = new URL(request.url);
  if (request.method !== 'GET' || url.origin !== self.location.origin) return;
  if (request.destination === 'document') event.respondWith(startPage(request));
  else if (isOwnFile(url)) event.respondWith(fileOf(request));
});
