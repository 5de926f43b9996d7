import { cpSync, mkdtempSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';

const codeFolder = '_expo/static/js/web';
const types: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript', '.wasm': 'application/wasm' };

/**
 * The built app on an ordinary web server: it says nothing about caching, knows no page but the first, and the files of an
 * earlier build are gone. The services' calls go to the sandbox.
 */
export async function startPlainHost(services: string, appFolder: string) {
  const host = { url: '', appFolder, isDown: false, hasStalled: false, close: () => void server.close() };
  const server = createServer((call, answer) => {
    if (host.isDown) return void call.socket.destroy();
    const path = new URL(call.url!, services).pathname;
    const file = join(host.appFolder, path === '/' ? 'index.html' : path);
    const info = statSync(file, { throwIfNoEntry: false });
    if (host.hasStalled && path.startsWith(`/${codeFolder}`)) return;
    if (info?.isFile()) {
      answer.writeHead(200, {
        'Content-Type': types[extname(file)] ?? 'application/octet-stream',
        // An old one lets the browser guess that its copy stays good for long.
        'Last-Modified': new Date(2020, 1).toUTCString(),
      });
      return void answer.end(readFileSync(file));
    }
    const forwarded = request(services + call.url, { method: call.method, headers: call.headers }, (reply) => {
      const isFile = 'etag' in reply.headers; // the sandbox's own copy of the app
      answer.writeHead(isFile ? 404 : reply.statusCode!, isFile ? {} : reply.headers);
      reply.pipe(answer);
    });
    forwarded.on('error', () => answer.destroy());
    call.pipe(forwarded);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  host.url = `http://localhost:${(server.address() as AddressInfo).port}`;
  return host;
}

const turned = (hash: string) => [...hash].reverse().join('');

/** The same app as a later build would have it: each file of code has a new name, and the page tells which build it is. */
export function makeNextBuild(appFolder: string): string {
  const next = mkdtempSync(join(tmpdir(), 'next-build-'));
  cpSync(appFolder, next, { recursive: true });
  const hashes = new Set<string>();
  for (const name of readdirSync(join(next, codeFolder))) {
    const hash = /[0-9a-f]{32}/.exec(name)![0];
    hashes.add(hash);
    renameSync(join(next, codeFolder, name), join(next, codeFolder, name.replace(hash, turned(hash))));
  }
  const stamp = readFileSync(join(next, '.stamp'), 'utf8');
  const texts = ['index.html', 'sw.js', ...readdirSync(join(next, codeFolder)).map((name) => join(codeFolder, name))];
  for (const name of texts) {
    const text = readFileSync(join(next, name), 'utf8')
      .replace(/[0-9a-f]{32}/g, (hash) => (hashes.has(hash) ? turned(hash) : hash))
      .replaceAll(stamp, turned(stamp))
      .replace('<body>', '<body data-build="next">');
    writeFileSync(join(next, name), text);
  }
  return next;
}

export const removeBuild = (folder: string) => rmSync(folder, { recursive: true, force: true });
