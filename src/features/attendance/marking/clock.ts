import { toMilliseconds } from '@/services/offline/captureTime';
import type { UtcText } from '@/store/types';

const firstSeen = new Map<number, number>();

/**
 * Milliseconds that a wait has lasted. If the phone's clock was set back meanwhile, the wait seems to begin in the
 * future: then it counts from the first look at it, so that it never gets longer.
 */
export function waitedSince(begin: number, now = Date.now()): number {
  if (begin <= now) return now - begin;
  if (!firstSeen.has(begin)) firstSeen.set(begin, now);
  return Math.max(0, now - firstSeen.get(begin)!);
}

/** Whole seconds since a stored or logged time, in milliseconds. */
export const elapsedSince = (time: UtcText, now?: number): number =>
  Math.trunc(waitedSince(Number(toMilliseconds(time)), now) / 1000) * 1000 || 0;
