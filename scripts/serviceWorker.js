// Lets the browser version open without a network. The build puts its own name and files in.
const build = '{build}';
/** Without these no page opens. */
const needed = ['{needed}'];
/** Nobody knows which a person sees first without a network. */
const pictures = ['{pictures}'];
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

/** What an older build has kept isn't fetched again. */
async function keep(file) {
  const own = await caches.open(build);
  if (await own.match(file)) return;
  const answer = (await caches.match(file)) ?? (await fetch(file));
  if (!isFile(answer)) throw new Error(`The host lacks ${file}`);
  await own.put(file, answer);
}

/** The host may still have an older page, or the browser a copy of one. */
async function ownPage() {
  const page = await fetch('/', { cache: 'reload' });
  if (page.ok && (await page.clone().text()).includes(build)) return page;
  throw new Error('The host has the page of another build');
}

/** One file after the other, as the person's own calls go first. */
async function keepAll(files) {
  for (const file of files) await keep(file);
}

async function keepBuild() {
  const page = await ownPage();
  await keepAll(needed);
  // They are small and many: several queues share one list.
  const left = pictures.values();
  await Promise.all([left, left, left, left].map(keepAll));
  for (const file of others) if (await caches.match(file)) await keep(file);
  await (await caches.open(build)).put('/', page);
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

/** The host's page, once the code that it starts with is here too. The first page stands for every address of the app. */
async function newestPage(request) {
  for (const address of [request, '/']) {
    const page = await fetch(address, { cache: 'no-cache' });
    if (page.type === 'opaqueredirect') return page;
    if (!page.ok) continue;
    const scripts = (await page.clone().text()).matchAll(/ src="(\/_expo\/[^"]+)"/g);
    await Promise.all(Array.from(scripts, ([, file]) => keep(file)));
    return page;
  }
  throw new Error('The host has no page');
}

/** On a network that is there but hardly answers, nobody waits for long: the kept build is whole. */
async function startPage(request) {
  const kept = await (await caches.open(build)).match('/');
  const late = new Promise((resolve) => setTimeout(resolve, 4000, kept));
  return Promise.race([newestPage(request).catch(() => kept), late]).then((page) => page ?? Response.error());
}

self.addEventListener('fetch', (event) => {
  const { request } = event;
  const url = new URL(request.url);
  if (request.method !== 'GET' || url.origin !== self.location.origin) return;
  if (request.destination === 'document') event.respondWith(startPage(request));
  else if (isOwnFile(url)) event.respondWith(fileOf(request));
});
