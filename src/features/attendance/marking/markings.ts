import { signedInEmployee } from '@/services/offline';
import { session } from '@/session';
import { createObservable } from '@/session/observable';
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

/** In what the ways of marking differ for the service. */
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
  /** What becomes of each face, in the camera's order. Without a network that is known soon, too. */
  results: readonly Promise<FaceMarkResult>[];
}

/** Route parameters of "TavrelStatusScreen": a marking that starts a shift, or a shift that runs. */
export type StatusScreenParams = { attendanceData: Marking } | { attendanceData: null; otherData: RunningShift };

interface OnItsWay {
  press: Press;
  isStored: boolean;
  /** It has been sent before: this isn't the live attempt any more. */
  isTried: boolean;
  answer(result: FaceMarkResult): void;
}

const onTheirWay = new Map<string, OnItsWay>();
const ownOnTheirWay = createObservable(false);

const isOwn = ({ press }: OnItsWay) => press.meaning !== 'others' && press.isOwnerHere();
const tell = () => ownOnTheirWay.set([...onTheirWay.values()].some(isOwn));
session.subscribe(tell);

/** Whether a marking for oneself is being sent. */
export const isMarking = { get: ownOnTheirWay.get, subscribe: ownOnTheirWay.subscribe };

/** Waits for what becomes of a face. */
export const awaitFace = (requestId: string, press: Press): Promise<FaceMarkResult> =>
  new Promise((answer) => {
    onTheirWay.set(requestId, { press, answer, isStored: false, isTried: false });
    tell();
  });

/** The press behind a face whose answer somebody waits for. */
export const pressOf = (requestId: string): Press | undefined => onTheirWay.get(requestId)?.press;

/** Whether the phone's store has a face that somebody waits for. */
export const isKept = (requestId: string): boolean => onTheirWay.get(requestId)?.isStored ?? false;

export function noteStored(requestId: string): void {
  const face = onTheirWay.get(requestId);
  if (face) face.isStored = true;
}

/** The same, when it is sent for the first time. */
export function takeLive(requestId: string): Press | undefined {
  const face = onTheirWay.get(requestId);
  if (!face || face.isTried) return undefined;
  face.isTried = true;
  return face.press;
}

/** The faces that the sync hasn't come to yet. */
export const untriedFaces = (): string[] =>
  [...onTheirWay].filter(([, { isStored, isTried }]) => isStored && !isTried).map(([requestId]) => requestId);

export function answerFace(result: FaceMarkResult): void {
  const face = onTheirWay.get(result.reqUUID);
  onTheirWay.delete(result.reqUUID);
  tell();
  face?.answer(result);
}

/** Who presses now. */
export const whoPresses = (): Pick<Press, 'person' | 'isOwnerHere'> => ({ person: signedInEmployee(), isOwnerHere: session.watch() });
