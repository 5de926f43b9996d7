import { setKeyTranslate } from '@/languages';
import { callLimits } from '@/platform/callLimits';
import { connectivity } from '@/platform/connectivity';
import { crashReports } from '@/platform/crashReports';
import { files } from '@/platform/files';
import { createQueue } from '@/platform/queue';
import { runAlone } from '@/platform/tabs';
import { tellChanged } from '@/services/changes';
import {
  captures,
  getAllDbData,
  getAllDbDataLogs,
  readPicture,
  readSiteShift,
  refusalWords,
  signedInEmployee,
  type FullPictureRow,
} from '@/services/offline';
import { utcTextOf } from '@/services/offline/captureTime';
import { session } from '@/session';
import { store, type AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { CaptureRow, MarkingType } from '@/store/types';
import { TimerForMarkAttendance } from '../marking/cooldown';
import { answerFace, isUnkept, pressOf, takeLive, untriedFaces } from '../marking/markings';
import { findPlace } from '../marking/place';
import { askLogs, forgetLogs } from '../marking/serviceLogs';
import { readHeardShift } from '../marking/shift';
import type { FaceMarkResult } from '../marking/types';
import { markingCall, pictureCall } from './markingRequest';
import { noteFate } from './noteFate';
import { sendMarking } from './sendMarking';
import { shiftsIn, shiftsOnPhone } from './serviceShifts';
import { createSync, type Sync, type SyncTools } from './sync';
import { judgeMarking } from './verdict';

/** "home" when nobody on the dashboard asked for it. */
export type SyncMode = 'home' | '';

const showResultFor = 5_000;
/** What a full phone couldn't store isn't sent later: it's tried so often at once. */
const lastTries = 4;
const report = (error: unknown): undefined => void crashReports.captureException(error);

let mode: SyncMode = '';

const tools: Omit<SyncTools, 'isOwnerSignedIn'> = {
  captures,
  readPicture,
  removeFile: files.remove,
  // A capture that was just taken goes without a position if the person refuses it: the service's answer says to allow
  // it.
  findPlace: async ({ site_id, req_uuid }) => {
    const place = await findPlace(site_id);
    return place === 'refused' ? (pressOf(req_uuid) ? null : undefined) : place;
  },
  async askShifts(capture) {
    const since = utcTextOf(capture.session_id);
    const isAwaited = pressOf(capture.req_uuid) !== undefined;
    // A service that fails once mostly answers the second time. It may take its time when nobody waits for the result.
    const logs = (await askLogs(since)) ?? (await askLogs(since, isAwaited ? undefined : callLimits.question));
    return logs === null ? shiftsOnPhone(await readHeardShift(), capture) : logs && shiftsIn(logs);
  },
  async postMarking(attempt) {
    forgetLogs(); // from now on the service may know another shift
    const { req_uuid } = attempt.capture;
    const call = markingCall(attempt, takeLive(req_uuid));
    const isLastChance = () => isUnkept(req_uuid) && pressOf(req_uuid)?.isOwnerHere();
    let outcome = await sendMarking(call, report);
    for (let tries = 1; tries < lastTries && judgeMarking(outcome) === 'noVerdict' && isLastChance(); tries += 1)
      outcome = await sendMarking(call, report);
    return outcome;
  },
  postPicture: (picture, image) => sendMarking(pictureCall(picture, image), report),
  isOnline: async () => (await connectivity.refresh()).isInternetReachable !== false,
  async onFate(attempt, fate) {
    const { meaning, req_uuid } = attempt.capture;
    const isOwn = meaning !== 'others' && !pressOf(req_uuid);
    await noteFate(attempt, fate);
    // The person may mark again at once.
    if (isOwn && fate.outcome === 'refused' && mode !== 'home') TimerForMarkAttendance.setTimer(0, store.dispatch);
  },
  report,
};

let last: { sync: Sync; owner?: string; isCurrent(): boolean } | undefined;

/** Keeps one sync for each person, as it remembers which captures fail again and again. */
function syncOfOwner(): Sync {
  const owner = signedInEmployee();
  if (last?.owner === owner && last?.isCurrent()) return last!.sync;
  const isCurrent = session.watch();
  const isOwnerSignedIn = () => owner !== undefined && isCurrent() && signedInEmployee() === owner;
  last = { owner, isCurrent, sync: createSync({ ...tools, isOwnerSignedIn }) };
  return last.sync;
}

/** Ends the waiting for faces that the sync didn't get to. */
async function leaveUntried(requestIds: readonly string[]): Promise<void> {
  if (!requestIds.length) return;
  const rows = await getAllDbData().catch(() => undefined);
  tellChanged('pendingCaptures'); // another window of the browser may have sent some
  for (const reqUUID of requestIds) {
    const capture = rows?.find(({ req_uuid }) => req_uuid === reqUUID);
    if (capture) await noteFate({ capture, image: '' }, { outcome: 'stored' });
    else answerFace(await findAnswer(reqUUID, rows !== undefined));
  }
}

/** What has become of one that another window has sent. */
async function findAnswer(reqUUID: string, isGone: boolean): Promise<FaceMarkResult> {
  const press = pressOf(reqUUID);
  const isEnd = press?.meaning === 'end';
  const result = { reqUUID, isEnd, faceID: '', image: '', hasPosition: true, message: '', type: '' } as const;
  if (!isGone || !press?.isOwnerHere()) return { ...result, outcome: 'stored' };
  const refused = (await getAllDbDataLogs().catch(() => [])).find(({ req_uuid }) => req_uuid === reqUUID);
  if (!refused) return { ...result, outcome: 'accepted' };
  const refusal = readSiteShift(refused.site_shift);
  return { ...result, outcome: 'refused', faceID: refused.image_path, message: refusalWords(refusal, setKeyTranslate), type: refusal.type as MarkingType };
}

let sending: Promise<void> | undefined;
let sendingFor: Sync | undefined;
const inOrder = createQueue();

const sendCaptures =
  (sync: Sync): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: actionTypes.SYNCHING, payload: true });
    const all = { found: 0, answered: 0 };
    let untried: string[] = [];
    for (let isOver = false; !isOver; ) {
      const before = untried;
      const pass = await runAlone('sync', sync.sendCaptures).catch(report);
      all.found += pass?.found ?? 0;
      all.answered += pass?.answered ?? 0;
      untried = untriedFaces();
      // Captures that were stored as this pass ended need another one.
      isOver = !pass || pass.isStopped || untried.every((requestId) => before.includes(requestId));
    }
    sending = undefined;
    await leaveUntried(untried);
    if (all.found > 0) {
      dispatch({ type: actionTypes.SYNCHED, payload: all.answered });
      setTimeout(() => dispatch({ type: actionTypes.SYNCHED, payload: -1 }), showResultFor);
    }
    dispatch({ type: actionTypes.DATA_SYNC_IN_PROCESS, payload: 'DONE' });
    dispatch({ type: actionTypes.SYNCHING, payload: false });
    inOrder(() => runAlone('whole pictures', sync.sendFullPictures)).catch(report);
  };

/**
 * Sends what the phone holds for the attendance service. Settles when every capture has been tried; the full pictures
 * follow on their own. There is one sync at a time: whoever asks meanwhile gets the running one.
 */
export const syncPhotos =
  ({ type = '' }: { type?: SyncMode } = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    mode = type;
    const sync = syncOfOwner();
    // A running sync of the previous person doesn't send this one's captures.
    if (sending && sendingFor !== sync) await sending;
    sendingFor = sync;
    await (sending ??= dispatch(sendCaptures(sync)));
  };

export const syncPendingLogs = (type: SyncMode = ''): Promise<void> => store.dispatch(syncPhotos({ type }));

/** Sends a picture that the phone's store couldn't take, behind those that it holds. */
export async function sendUnstored(faces: readonly CaptureRow[], whole?: FullPictureRow): Promise<void> {
  const sync = syncOfOwner(); // somebody else may be signed in later
  await syncPendingLogs();
  await sync.sendUnstored(faces, whole);
}
