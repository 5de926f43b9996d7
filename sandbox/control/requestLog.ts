/*
 * Turns each call into an entry that tests and people can read, and keeps the newest 2000. Bodies
 * are parsed and shortened first, so an entry never holds a whole picture.
 */
import type { Call } from '../http/call';

export interface LoggedRequest {
  at: string;
  method: string;
  path: string;
  /** 0 when nothing was answered. */
  status: number;
  /**
   * Measured by the real clock, so startedAt must come from Date.now(); "at" follows the time
   * passed in.
   */
  milliseconds: number;
  body?: unknown;
}

const kept = 2000;
const secret = /token|^code$|verifier/i;

/** Long texts are pictures; secrets never get into the log. */
function shorten(key: string, value: unknown): unknown {
  if (secret.test(key) && typeof value === 'string') return '(hidden)';
  return typeof value === 'string' && value.length > 300 ? `${value.slice(0, 30)}… (${value.length} characters)` : value;
}

function readable({ body, headers }: Call): unknown {
  if (!body.length) return undefined;
  if (headers['content-type']?.startsWith('multipart/')) return `(form of ${body.length} bytes)`;
  try {
    // As the replacer, shorten meets every key at any depth.
    return JSON.parse(JSON.stringify(JSON.parse(body.toString('utf8')), shorten));
  } catch {
    return `(${body.length} bytes)`;
  }
}

export function logRequest(log: LoggedRequest[], call: Call, status: number, now: number, startedAt: number) {
  log.push({
    at: new Date(now).toISOString(),
    method: call.method,
    path: call.address,
    status,
    milliseconds: Date.now() - startedAt,
    body: readable(call),
  });
  // One goes for each that comes.
  if (log.length > kept) log.shift();
}
