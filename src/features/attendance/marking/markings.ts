import { signedInEmployee } from '@/services/offline';
import { session } from '@/session';
import { createObservable } from '@/platform/observable';
import type { UtcText } from '@/store/types';
import type { Capture, ChosenForCapture, FaceMarkResult, RunningShift } from './types';

/** An end is that of the shift which began then. */
type Purpose = { meaning: 'start' | 'others'; loginTime?: undefined } | { meaning: 'end'; loginTime: UtcText };

/** What a picture is for. It's decided as the camera opens, and never worked out again. */
export type Press = Purpose & {
  /** Who pressed, also when somebody else is signed in by the time that the picture is taken. */
  person: string | undefined;
  isOwnerHere(): boolean;
  chosen: ChosenForCapture;
  terms: Terms;
};

/** What differs between the requests of the two marking screens. */
interface Terms {
  /** In milliseconds. */
  timeout: number;
  sendsEmptyRole: boolean;
}
export const fromHome: Terms = { timeout: 15_000, sendsEmptyRole: false };
export const fromDashboard: Terms = { timeout: 8_000, sendsEmptyRole: true };

export interface Marking {
  press: Press;
  capture: Capture;
  /** In the camera's order. */
  faces: readonly MarkedFace[];
}

export interface MarkedFace {
  reqUUID: string;
  /** What becomes of it now: without a network that is known soon, too. */
  result: Promise<FaceMarkResult>;
  /** What becomes of it in the end, once the service has decided. */
  verdict: Promise<FaceMarkResult>;
}

/** Route parameters of "TavrelStatusScreen": a marking that starts a shift, or a shift that runs. */
export type StatusScreenParams = { attendanceData: Marking } | { attendanceData: null; otherData: RunningShift };

interface Undecided {
  press: Press;
  isStored: boolean;
  /** It has been sent before: this isn't the live attempt any more. */
  isTried: boolean;
  /** Present while somebody waits for what becomes of it now. */
  answer?(result: FaceMarkResult): void;
  decide(result: FaceMarkResult): void;
}

const undecided = new Map<string, Undecided>();
const isOwnAwaited = createObservable(false);

const tell = () =>
  isOwnAwaited.set([...undecided.values()].some(({ answer, press }) => answer && press.meaning !== 'others' && press.isOwnerHere()));
session.subscribe(tell);

/** Whether a marking for oneself is being sent. */
export const isMarking = { get: isOwnAwaited.get, subscribe: isOwnAwaited.subscribe };

const awaitAnswer = (face: Undecided): Promise<FaceMarkResult> =>
  new Promise((answer) => {
    face.answer = answer;
    tell();
  });

/** Waits for what becomes of a face. */
export function followFace(reqUUID: string, press: Press): MarkedFace {
  let decide!: Undecided['decide'];
  const verdict = new Promise<FaceMarkResult>((resolve) => (decide = resolve));
  const face: Undecided = { press, decide, isStored: false, isTried: false };
  undecided.set(reqUUID, face);
  return { reqUUID, result: awaitAnswer(face), verdict };
}

/** Waits again for one that had no verdict. */
export function followAgain(marked: MarkedFace, press: Press): MarkedFace {
  const face = undecided.get(marked.reqUUID);
  if (!face) return { ...marked, result: marked.verdict };
  Object.assign(face, { press, isTried: false });
  return { ...marked, result: awaitAnswer(face) };
}

const awaited = (requestId: string) => {
  const face = undecided.get(requestId);
  return face?.answer && face;
};

/** The press behind a face whose answer somebody waits for. */
export const pressOf = (requestId: string): Press | undefined => awaited(requestId)?.press;

/** The press behind a face that is sent for the first time; undefined afterwards. */
export function takeLive(requestId: string): Press | undefined {
  const face = awaited(requestId);
  if (!face || face.isTried) return undefined;
  face.isTried = true;
  return face.press;
}

/** Notes that a face is stored, so that the sync can send it. */
export function noteStored(requestId: string): void {
  const face = undecided.get(requestId);
  if (face) face.isStored = true;
}

/** Whether a face is lost without a verdict, as the phone's store couldn't take it. */
export const isUnkept = (requestId: string): boolean => undecided.get(requestId)?.isStored === false;

/** Whether the service may have a face, though no answer told so. */
export const wasSent = (requestId: string): boolean => undecided.get(requestId)?.isTried === true;

/** The faces that the sync hasn't come to yet. */
export const untriedFaces = (): string[] =>
  [...undecided].filter(([, { answer, isStored, isTried }]) => answer && isStored && !isTried).map(([requestId]) => requestId);

/** Tells whoever waits for a face what has become of it. */
export function answerFace(result: FaceMarkResult): void {
  const face = undecided.get(result.reqUUID);
  if (!face) return;
  const { answer } = face;
  face.answer = undefined;
  if (result.outcome !== 'stored') {
    undecided.delete(result.reqUUID);
    face.decide(result);
  }
  tell();
  answer?.(result);
}

/** Who presses now. */
export const whoPresses = (): Pick<Press, 'person' | 'isOwnerHere'> => ({ person: signedInEmployee(), isOwnerHere: session.watch() });
