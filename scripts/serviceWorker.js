// Lets the browser version open without a network. The build puts its own files in.
const build = '{build}';
const files = ['{files}'];

const isOwnFile = ({ pathname }) => /^\/(_expo|assets|models)\//.test(pathname);

self.addEventListener('install', (event) => {
  event.waitUntil(caches.open(build).then((cache) => cache.addAll(['/', ...files])));
});

self.addEventListener('activate', (event) => {
  const isOld = (name) => name !== build;
  event.waitUntil(caches.keys().then((names) => Promise.all(names.filter(isOld).map((name) => caches.delete(name)))));
});

/** A file's name changes with its content, so a kept one is never old. */
async function fromCacheFirst(request) {
  const cache = await caches.open(build);
  const kept = await cache.match(request);
  if (kept) return kept;
  const answer = await fetch(request);
  if (answer.ok) void cache.put(request, answer.clone());
  return answer;
}

/** On a network that is there but doesn't answer, nobody waits for long. */
async function startPage(request) {
  try {
    const answer = await fetch(request, { signal: AbortSignal.timeout(4000) });
    if (answer.ok) return answer;
  } catch {
    // The kept page serves.
  }
  return (await caches.match('/')) ?? Response.error();
}

self.addEventListener('fetch', (event) => {
  const { request } = event;
  const url = new URL(request.url);
  if (request.method !== 'GET' || url.origin !== self.location.origin) return;
  if (request.destination === 'document') event.respondWith(startPage(request));
  else if (isOwnFile(url)) event.respondWith(fromCacheFirst(request));
});
