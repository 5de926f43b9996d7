import type { TranslationKey } from '@/languages';
import type { CaptureStore, FullPictureRow, Refusal } from '@/services/offline';
import { utcTextOf } from '@/services/offline/captureTime';
import type { CaptureRow, MarkingReply } from '@/store/types';
import type { Place } from '../marking/place';
import { endsShift, objectionTo, withMarking, type ServiceShift } from './serviceShifts';
import { judgeMarking, type Outcome } from './verdict';

/** Long enough for the slowest network; a dead connection must not hold up the others for good. */
export const uploadTimeout = 5 * 60_000;

/** After so many failures the trouble is the capture's own: it then holds up only the end of its own shift. */
const patience = 3;
/** In milliseconds. An older capture waits for nothing that may never come. */
const longestWait = 18 * 3_600_000;
const isOld = ({ session_id }: CaptureRow, wait = longestWait) => Date.now() - Number(session_id) > wait;
/**
 * How long a capture waits for the service to tell the shifts, or to take the end before it: sent too early, it would count
 * as its opposite. The service may be out of order for a day.
 */
const longestWaitForShifts = 3 * 24 * 3_600_000;

const unreadablePicture: Refusal = { message: 'messages.marking.stored_unreadable' satisfies TranslationKey, type: '' };

/** What became of a capture; without a verdict it waits. */
export type Fate =
  | { outcome: 'accepted'; isEnd: boolean; reply: MarkingReply }
  | { outcome: 'refused'; refusal: Refusal; isUnsent: boolean; reply?: MarkingReply }
  | { outcome: 'stored' };

export interface Attempt {
  capture: CaptureRow;
  /** As a data address; empty when it can't be read. */
  image: string;
}

export interface SyncTools {
  captures: CaptureStore;
  /** The picture as a data address; undefined when it is gone. Fails when the files can't be asked now. */
  readPicture(path: string): Promise<string | undefined>;
  removeFile(path: string): Promise<void>;
  /** Where the phone is; undefined when it doesn't find out, null when the capture goes without. */
  findPlace(capture: CaptureRow): Promise<Place | null | undefined>;
  /** The person's shifts around a capture, as the service knows them; undefined without an answer. */
  askShifts(capture: CaptureRow): Promise<readonly ServiceShift[] | undefined>;
  /** Both never fail: a request without an answer gives an outcome without a status. */
  postMarking(attempt: Attempt): Promise<Outcome>;
  postPicture(picture: FullPictureRow, image: string): Promise<Outcome>;
  isOnline(): Promise<boolean>;
  /** Whether the person whose captures these are is still the one signed in. */
  isOwnerSignedIn(): boolean;
  /** Follows each attempt, once the phone has stored what came of it. */
  onFate(attempt: Attempt, fate: Fate): Promise<void>;
  report(error: unknown): void;
}

const replyIn = ({ status = 0, body }: Outcome) => (status < 300 ? (body as MarkingReply) : undefined);

type Progress = 'answered' | 'left' | 'offline';

/**
 * Sends the stored captures, oldest first. It may stop at any moment: until its verdict is stored, a capture stays and is
 * sent again under its request id, which counts once.
 */
export function createSync(tools: SyncTools) {
  const { captures, readPicture, removeFile, isOwnerSignedIn } = tools;
  const failures = new Map<string, number>();

  /** Ends the pass when there is no network: each further request would only wait for its time limit. */
  async function leave(attempt: Attempt, { status }: Outcome = {}): Promise<Progress> {
    const isOffline = !status && isOwnerSignedIn() && !(await tools.isOnline());
    const { req_uuid } = attempt.capture;
    if (!isOffline) failures.set(req_uuid, (failures.get(req_uuid) ?? 0) + 1);
    await tools.onFate(attempt, { outcome: 'stored' });
    return isOffline ? 'offline' : 'left';
  }

  /**
   * Stores a verdict. If a full phone can't, the verdict still counts, and the capture is sent again later under its
   * request id.
   */
  async function settle(attempt: Attempt, change: Promise<void>, fate: Fate): Promise<Progress> {
    await change.catch(tools.report);
    await tools.onFate(attempt, fate);
    await captures.clearFinishedPictures(removeFile).catch(tools.report);
    return 'answered';
  }

  const refuse = (attempt: Attempt, refusal: Refusal, answer?: Outcome) =>
    settle(attempt, captures.refuse({ [attempt.capture.image_path]: refusal }), {
      outcome: 'refused',
      refusal,
      isUnsent: !answer,
      reply: answer && replyIn(answer),
    });

  const locate = async (capture: CaptureRow): Promise<CaptureRow | undefined> => {
    if (capture.latitude !== null && capture.longitude !== null) return capture;
    const place = await tools.findPlace(capture);
    if (!place) return place === null || isOld(capture) ? capture : undefined;
    failures.delete(capture.req_uuid); // what failed until now was the place, not the sending
    await captures.setPosition(capture.req_uuid, place).catch(tools.report);
    return { ...capture, latitude: String(place.latitude), longitude: String(place.longitude) };
  };

  /** One pass over what waits. Those that were tried aren't tried again in it. */
  function createPass() {
    let shifts: readonly ServiceShift[] | undefined;
    /** The times of starts that still wait: the service would take the end of such a shift for a start. */
    const waitingStarts = new Set<string>();
    /** The shift that seems to run may have ended. */
    let isEndWaiting = false;
    /**
     * The service counts captures in the order in which they arrive, so later ones of a kind wait while an earlier one
     * may still be sent.
     */
    const isHeldUp = { own: false, others: false };

    function noteWaiting({ session_id, meaning }: CaptureRow): Progress {
      waitingStarts.add(utcTextOf(session_id));
      isEndWaiting ||= meaning === 'end';
      return 'left';
    }

    async function send(stored: CaptureRow): Promise<Progress> {
      const image = (await readPicture(stored.image_path)) ?? '';
      if (!image) return refuse({ capture: stored, image }, unreadablePicture);
      const capture = await locate(stored);
      if (!capture) return leave({ capture: stored, image });
      const attempt = { capture, image };
      const isOwn = capture.meaning !== 'others';
      const mayWait = !isOld(capture, longestWaitForShifts);
      if (isOwn && !shifts) shifts = await tools.askShifts(capture);
      if (!isOwnerSignedIn() || (isOwn && shifts === undefined && mayWait)) return leave(attempt);
      const objection = isOwn && shifts && objectionTo(capture, shifts);
      if (objection) return isEndWaiting && capture.meaning === 'start' && mayWait ? leave(attempt) : refuse(attempt, objection);

      const outcome = await tools.postMarking(attempt);
      const verdict = judgeMarking(outcome);
      if (verdict === 'noVerdict') {
        shifts = undefined; // the service may have counted it
        return leave(attempt, outcome);
      }
      if (verdict !== 'accepted') return refuse(attempt, verdict, outcome);
      const reply = replyIn(outcome)!;
      const isEnd = reply.state ? reply.state === 'LOGOUT' : capture.meaning === 'end' || Boolean(shifts && endsShift(capture, shifts));
      if (isOwn && shifts) shifts = withMarking(shifts, capture, isEnd);
      return settle(attempt, captures.remove('pending', capture.image_path), { outcome: 'accepted', isEnd, reply });
    }

    return async (capture: CaptureRow): Promise<Progress> => {
      const kind = capture.meaning === 'others' ? 'others' : 'own';
      if (isHeldUp[kind] || waitingStarts.has(capture.login_time)) {
        await tools.onFate({ capture, image: '' }, { outcome: 'stored' });
        return noteWaiting(capture);
      }
      const progress = await send(capture).catch((error) => {
        tools.report(error); // one row's trouble never keeps the rows behind it
        return leave({ capture, image: '' });
      });
      if (progress === 'answered') return progress;
      noteWaiting(capture);
      isHeldUp[kind] ||= (failures.get(capture.req_uuid) ?? 0) < patience;
      return progress;
    };
  }

  async function sendFullPicture(picture: FullPictureRow): Promise<Progress> {
    const image = await readPicture(picture.image_path);
    if (!isOwnerSignedIn()) return 'left';
    if (image) {
      const { status = 0 } = await tools.postPicture(picture, image);
      if (status < 200 || status >= 300) return status || (await tools.isOnline()) ? 'left' : 'offline';
    }
    await captures.remove('fullPictures', picture.image_path);
    return 'answered';
  }

  let lastPass = createPass();

  return {
    /** Sends what the phone's store couldn't take, as the end of the last pass, which knows what still waits. */
    async sendUnstored(faces: readonly CaptureRow[], whole?: FullPictureRow): Promise<void> {
      await Promise.all(faces.map(lastPass));
      if (whole) await sendFullPicture(whole).catch(tools.report);
    },

    /** Tells how many captures there were, how many got a verdict, and whether the rest wasn't tried. */
    async sendCaptures(): Promise<{ found: number; answered: number; isStopped: boolean }> {
      let [found, answered, last, isStopped] = [0, 0, 0, false];
      const sendNext = (lastPass = createPass());
      await captures.clearFinishedPictures(removeFile);
      while (!isStopped) {
        const faces = await captures.nextPending(last);
        if (!faces.length) break;
        last = faces.at(-1)!.image_id;
        const progress = await Promise.all(faces.map(sendNext));
        found += faces.length;
        answered += progress.filter((each) => each === 'answered').length;
        isStopped = progress.includes('offline') || !isOwnerSignedIn();
      }
      return { found, answered, isStopped };
    },

    /** A picture whose upload fails stays for the next time. */
    async sendFullPictures(): Promise<void> {
      for (const picture of await captures.fullPictures()) {
        const progress = await sendFullPicture(picture).catch(tools.report);
        if (!isOwnerSignedIn() || progress === 'offline') break;
      }
      await captures.clearFinishedPictures(removeFile);
    },
  };
}

export type Sync = ReturnType<typeof createSync>;
