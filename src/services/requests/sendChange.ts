import { isCancel } from 'axios';
import { isRefusal, statusOf } from './failure';
import { isRecord } from './readList';
import { send, type Call } from './send';

/** Services write numbers as texts, and nothing as "" or null. */
const textOf = (value: unknown) => String(value ?? '');

/**
 * Whether a record holds every field that was sent. It may hold others; a field that was sent empty has to be empty.
 */
export function holds(held: unknown, sent: unknown): boolean {
  if (Array.isArray(sent)) {
    return Array.isArray(held) && held.length === sent.length && sent.every((entry, index) => holds(held[index], entry));
  }
  if (!isRecord(sent)) return textOf(held) === textOf(sent);
  const fields = Object.entries(sent);
  if (fields.length === 0) return Object.keys(held ?? {}).length === 0;
  return isRecord(held) && fields.every(([field, value]) => holds(held[field], value));
}

/** Tells whether a change has arrived. */
export interface Proof {
  /** What the record holds once it has; a field that it mustn't have is undefined. */
  sent: object;
  /** Reads the record again, or the list in which it lies. Its fields have the form in which they are sent. */
  read: () => Promise<unknown>;
  /** The record doesn't tell all that was sent, or who has sent it, so that a refusal stands. */
  takesRefusal?: boolean;
}

const isIn = (found: unknown, sent: object) =>
  Array.isArray(found) ? found.some((record) => holds(record, sent)) : holds(found, sent);

/**
 * Sends a change, and gives the answer, if one came. Without one the service may have stored it, and refuses the next
 * try: it has arrived only when the record, read again, holds what was sent. Otherwise it has failed.
 */
export async function sendChange<Answer>(call: Call, { sent, read, takesRefusal = false }: Proof): Promise<Answer | undefined> {
  try {
    return (await send<Answer>(call)).data;
  } catch (error) {
    const isHeard = isCancel(error) || (takesRefusal && isRefusal(statusOf(error)));
    if (!isHeard && isIn(await read().catch(() => undefined), sent)) return undefined;
    throw error;
  }
}
