import { isCancel } from 'axios';
import { untilCutOff } from './cutOff';
import { alreadyDecided, isRefusal, statusOf } from './failure';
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
export interface Proof<Held = unknown> {
  /** What the record holds once it has; a field that it mustn't have is undefined. */
  sent: object;
  /** Reads the record again, or the list in which it lies. Its fields have the form in which they are sent. */
  read(): Promise<Held>;
  /** Whether what was read is somebody else's last word, after which the change can't be made any more. */
  isSettled?(held: Held): boolean;
  /** Whether an answer refuses the change though the call went well. */
  isRefused?(answer: unknown): boolean;
  /** The record doesn't tell all that was sent, so that a refusal stands. */
  takesRefusal?: boolean;
}

const isIn = (found: unknown, sent: object) =>
  Array.isArray(found) ? found.some((record) => holds(record, sent)) : holds(found, sent);

/**
 * Sends a change, and gives the answer, if one came. Without one the service may have stored it, and refuses the next
 * try: it has arrived only when the record, read again, holds what was sent. Otherwise it has failed.
 */
export async function sendChange<Answer>(call: Call, proof: Proof): Promise<Answer | undefined> {
  let answer: Answer | undefined;
  let failure: unknown;
  try {
    answer = (await untilCutOff(send<Answer>(call))).data;
    if (!proof.isRefused?.(answer)) return answer;
  } catch (error) {
    if (isCancel(error) || (proof.takesRefusal && isRefusal(statusOf(error)))) throw error;
    failure = error;
  }
  const held = await untilCutOff(proof.read()).catch(() => undefined);
  if (isIn(held, proof.sent)) return undefined;
  if (held !== undefined && proof.isSettled?.(held)) throw new Error(alreadyDecided);
  if (failure !== undefined) throw failure;
  return answer;
}
