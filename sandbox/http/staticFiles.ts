/*
 * Serves the files of the built app, and its index page for addresses that only the app knows. A
 * path is decoded, mapped to a file inside the folder, and loaded with its compressed forms
 * through a cache shared by the process. The reply then depends on the headers of the call: 304
 * when the browser has the same version, otherwise the tightest form it accepts.
 */
import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Call } from './call';
import { html, Reply } from './reply';
import { layout } from '../pages/layout';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.webmanifest': 'application/manifest+json; charset=utf-8',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.bin': 'application/octet-stream',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.jpeg': 'image/jpeg',
  '.gif': 'image/gif',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
};
/**
 * These formats are compressed already and gain nothing from packing. SVG and icon files are the
 * images that still shrink.
 */
const alreadyPacked = /^(image\/(?!svg|x-icon)|font\/woff2|audio|video)/;
/**
 * Paths in these folders name files even when they have no extension, so a missing one gives 404
 * and not the index page.
 */
const bundleFolders = /^\/(_expo|assets|models)\//;

function caching(path: string): string {
  // A name with 32 hex digits before a dot is kept for a year without asking again, so the content
  // under such a name must never change.
  if (/[.-][0-9a-f]{32}\./.test(path)) return 'public, max-age=31536000, immutable';
  return path.startsWith('/models/') ? 'public, max-age=86400' : 'no-cache';
}

interface PackedFile {
  etag: string;
  type: string;
  plain: Buffer;
  /** By encoding, the tightest first. */
  packed: (readonly [encoding: string, body: Buffer])[];
}

/** Packs a file as it goes; what takes longer the build has done, and left beside it. */
async function pack(file: string, plain: Buffer): Promise<PackedFile['packed']> {
  // The file beside it is optional; without it only gzip is offered.
  const tight = await readFile(`${file}.br`).catch(() => undefined);
  return [...(tight ? [['br', tight] as const] : []), ['gzip', await promisify(gzip)(plain)]];
}

/** Each file is read and packed once for as long as it stays the same, for all sandboxes of a process. */
const files = new Map<string, PackedFile>();

/** Serves the built app. */
export function createStaticFiles(folder: string) {
  async function load(path: string): Promise<PackedFile | undefined> {
    const file = normalize(join(folder, path));
    // The path may climb with "..", so the result must still lie in the folder. The separator
    // matters: without it a neighbour such as dist-old would pass as dist.
    const info = file.startsWith(normalize(folder) + sep) ? await stat(file).catch(() => undefined) : undefined;
    if (!info?.isFile()) return undefined;
    // Size and time of change, in base 36: 1000 bytes give "rs". A rebuilt file gets another tag,
    // which also makes the cache below load it anew.
    const etag = `"${info.size.toString(36)}-${Math.round(info.mtimeMs).toString(36)}"`;
    const known = files.get(file);
    if (known?.etag === etag) return known;
    const plain = await readFile(file);
    const type = types[extname(file).toLowerCase()] ?? 'application/octet-stream';
    const packed = alreadyPacked.test(type) ? [] : await pack(file, plain);
    const loaded = { etag, type, plain, packed };
    files.set(file, loaded);
    return loaded;
  }

  return async function serve({ method, path, headers }: Call): Promise<Reply> {
    if (method !== 'GET' && method !== 'HEAD') return new Reply(405, 'Only GET\n', { Allow: 'GET, HEAD' });
    let wanted: string;
    try {
      // Throws on a broken escape such as "%E0%A4%A".
      wanted = decodeURIComponent(path);
    } catch {
      return new Reply(400, 'Not a path\n');
    }
    // An address without an extension, such as /leaves, is a page of the app, and its script finds
    // the way from there. /assets/leaves and /app.js are looked up as files.
    const isPage = wanted === '/' || (!extname(wanted) && !bundleFolders.test(wanted));
    const name = isPage ? '/index.html' : wanted;
    const file = await load(name);
    if (!file && isPage) return html(layout('Not built', '<h1>The app is not built yet</h1><p>Build it, then reload this page.</p>'), 503);
    if (!file) return new Reply(404, 'No such file\n', { 'Content-Type': 'text/plain', 'Cache-Control': 'no-store' });
    // `Vary` keeps shared caches from giving a packed body to a browser that can't unpack it.
    const shared = { ETag: file.etag, 'Cache-Control': caching(name), Vary: 'Accept-Encoding' };
    if (headers['if-none-match'] === file.etag) return new Reply(304, '', shared);
    // A missing header becomes the text "undefined", which holds no encoding, so the plain file is
    // sent.
    const accepted = String(headers['accept-encoding']);
    const [encoding, body] = file.packed.find(([encoding]) => accepted.includes(encoding)) ?? [undefined, file.plain];
    return new Reply(200, body, {
      ...shared,
      'Content-Type': file.type,
      ...(encoding ? { 'Content-Encoding': encoding } : {}),
    });
  };
}
