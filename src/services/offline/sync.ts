import type { TranslationKey } from '@/languages';
import type { CaptureRow, FullPictureRow } from './captureRows';
import type { CaptureStore } from './captureStore';
import { toMilliseconds, toUtcText } from './captureTime';
import { liveMarkings } from './liveMarkings';
import { toMarkingRequest, type SyncSettings } from './markingRequest';
import type { Refusal } from './siteShift';
import { judgeMarking, type Outcome } from './verdict';

/** Long enough for the slowest network; a dead connection must not hold up the others for good. */
export const uploadTimeout = 5 * 60_000;

const MARKING_TIMEOUT = 15_000;
const SHIFT_HOURS = 18;

/**
 * The service tells a start from an end by their order, so captures of the same shift don't overtake each other. One
 * that stays undecided for longer than a shift lasts holds up nothing any more.
 */
export const holdsUpLaterOnes = ({ session_id }: Pick<CaptureRow, 'session_id'>) =>
  Date.now() - Number(toMilliseconds(session_id)) < SHIFT_HOURS * 3_600_000;

const ours = (message: TranslationKey): Refusal => ({ message, type: '' });
const unreadablePicture = ours('messages.marking.stored_unreadable');
const startRefused = ours('messages.marking.start_refused');

export interface RefusedCapture {
  reqUuid: string;
  siteId: string;
  shiftId: string;
  /** UTC text, as the marking was sent. */
  captureTime: string;
  supervisor: boolean;
}

interface SyncTools {
  captures: CaptureStore;
  /** The picture as a data address; undefined when it is gone. Fails when the files can't be asked now. */
  readPicture(path: string): Promise<string | undefined>;
  removeFile(path: string): Promise<void>;
  /** Never fails: a request without an answer gives an outcome without a status. */
  post(path: string, body: object, options: { timeout: number }): Promise<Outcome>;
  isOnline(): Promise<boolean>;
  /** Whether the person whose captures these are is still the one signed in. */
  isOwnerSignedIn(): boolean;
  onAccepted(): void;
  /** Runs before the capture is moved, so that nothing is skipped when the app stops in between. */
  beforeRefusal(capture: RefusedCapture): Promise<void>;
  onRefused(): void;
  report(error: unknown): void;
}

type Progress = 'answered' | 'left' | 'offline';

/**
 * Sends the stored captures, oldest first. It may stop at any moment: until its verdict is stored, a capture stays and
 * is sent again under its request id, which counts once.
 */
export function createSync(tools: SyncTools) {
  const { captures, readPicture, removeFile, post, isOwnerSignedIn } = tools;

  async function accept(capture: CaptureRow) {
    await captures.remove('pending', capture.image_path);
    tools.onAccepted();
    await captures.clearFinishedPictures(removeFile);
  }

  /** The service would take the end of a shift that it never began for the start of another one. */
  async function endsOf({ session_id, supervisor }: CaptureRow) {
    const loginTime = toUtcText(session_id);
    return supervisor === '1' ? [] : (await captures.pending()).filter(({ login_time }) => login_time === loginTime);
  }

  async function refuse(capture: CaptureRow, refusal: Refusal) {
    await tools.beforeRefusal({
      reqUuid: capture.req_uuid,
      siteId: capture.site_id,
      shiftId: capture.shift_id,
      captureTime: toUtcText(capture.session_id),
      supervisor: capture.supervisor === '1',
    });
    const ends = (await endsOf(capture)).map(({ image_path }) => [image_path, startRefused]);
    await captures.refuse({ ...Object.fromEntries(ends), [capture.image_path]: refusal });
    tools.onRefused();
  }

  /** Without a network each further request would only wait for its time-out. */
  const afterFailure = async ({ status }: Outcome): Promise<Progress> =>
    status || (await tools.isOnline()) ? 'left' : 'offline';

  async function sendCapture(capture: CaptureRow, settings: SyncSettings): Promise<Progress> {
    const image = await readPicture(capture.image_path);
    if (!isOwnerSignedIn()) return 'left';
    if (!image) {
      await refuse(capture, unreadablePicture);
      return 'answered';
    }
    const path = `/mark-attendance?req_uuid=${encodeURIComponent(capture.req_uuid)}`;
    const outcome = await post(path, toMarkingRequest(capture, image, settings), { timeout: MARKING_TIMEOUT });
    const verdict = judgeMarking(outcome);
    if (verdict === 'noVerdict') return afterFailure(outcome);
    // The end that goes with a refused start is found only for its owner, who gets the same answer again.
    if (verdict !== 'accepted' && !isOwnerSignedIn()) return 'left';
    await (verdict === 'accepted' ? accept(capture) : refuse(capture, verdict));
    return 'answered';
  }

  async function sendFullPicture({ image_path, session_id, uuids }: FullPictureRow): Promise<Progress> {
    const image = await readPicture(image_path);
    if (!isOwnerSignedIn()) return 'left';
    if (image) {
      const body = { timeStamp: toUtcText(session_id), uuids: uuids.split('*'), image, channel: 'FENDRA_APP' };
      const outcome = await post('/mark-attendance-store-image', body, { timeout: uploadTimeout });
      const { status = 0 } = outcome;
      if (status < 200 || status >= 300) return afterFailure(outcome);
    }
    await captures.remove('fullPictures', image_path);
    return 'answered';
  }

  /** One row's trouble never keeps the rows behind it. */
  const orLeft = (work: Promise<Progress>): Promise<Progress> =>
    work.catch((error) => {
      tools.report(error);
      return 'left';
    });

  return {
    /** Tells how many captures there were and how many got a verdict. */
    async sendCaptures(settings: SyncSettings): Promise<{ found: number; answered: number }> {
      let [found, answered, last] = [0, 0, 0];
      let isOwnHeldUp = false;
      await captures.clearFinishedPictures(removeFile);
      while (isOwnerSignedIn()) {
        const capture = await captures.nextPending(last);
        if (!capture) break;
        last = capture.image_id;
        if (liveMarkings.has(capture.req_uuid)) continue;
        found += 1;
        const isOwn = capture.supervisor !== '1';
        if (isOwn && isOwnHeldUp) continue;
        const progress = await orLeft(sendCapture(capture, settings));
        if (progress === 'answered') answered += 1;
        else isOwnHeldUp ||= isOwn && holdsUpLaterOnes(capture);
        if (progress === 'offline') break;
      }
      return { found, answered };
    },

    /** A picture whose upload fails stays for the next time. */
    async sendFullPictures(): Promise<void> {
      for (const row of await captures.fullPictures()) {
        if (row.uuids.split('*').some((uuid) => liveMarkings.has(uuid))) continue;
        if (!isOwnerSignedIn() || (await orLeft(sendFullPicture(row))) === 'offline') break;
      }
      await captures.clearFinishedPictures(removeFile);
    },
  };
}

export type Sync = ReturnType<typeof createSync>;
