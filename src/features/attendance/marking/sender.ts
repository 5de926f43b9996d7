import {
  getAllDbData,
  getAllDbDataLogs,
  holdsUpLaterOnes,
  liveMarkings,
  readSiteShift,
  syncPendingLogs,
  type Refusal,
} from '@/services/offline';
import { failureMessage } from '@/services/requests';
import { keepFaces, readFaces, type KeptFace } from './keepFaces';
import { leaveToSync, markFace, refuseFace } from './markFace';
import { sendFullImage } from './sendFullImage';
import type { FaceMarkResult, LiveCapture } from './types';

const timeout = 15_000;

const hasEarlierOnes = async (supervisor: boolean) =>
  (await getAllDbData()).some(
    (row) => (row.supervisor === '1') === supervisor && !liveMarkings.has(row.req_uuid) && holdsUpLaterOnes(row),
  );

/**
 * The service tells a start from an end by the order in which captures come, so none may overtake those that still
 * wait: they are sent first. Tells whether all of them got through.
 */
export async function sendEarlierOnes(supervisor: boolean): Promise<boolean> {
  try {
    if (!(await hasEarlierOnes(supervisor))) return true;
    await syncPendingLogs();
    return !(await hasEarlierOnes(supervisor));
  } catch (error) {
    console.warn('Earlier captures could not be looked for', failureMessage(error));
    return true;
  }
}

/** The end of a shift is refused with its stored start, while that is sent before it. */
async function findRefusal({ reqUUID }: KeptFace): Promise<Refusal | undefined> {
  const rows = await getAllDbDataLogs().catch(() => []);
  const refused = rows.find(({ req_uuid }) => req_uuid === reqUUID);
  return refused && readSiteShift(refused.site_shift);
}

/**
 * Sends the faces of a capture one after the other, then the whole picture in the background. Never fails. There are
 * no results for a person who has signed out meanwhile: their captures wait for them.
 */
export async function sendPhotoWithSiteShiftDetails(capture: LiveCapture): Promise<FaceMarkResult[]> {
  const pictures = await readFaces(capture.facePaths);
  const [faces, isNext] = await Promise.all([keepFaces(pictures, capture), sendEarlierOnes(capture.supervisor)]);
  const road = {
    shiftId: capture.shiftId,
    roleSiteMapId: capture.roleSiteMapId || undefined,
    timeout,
    listsRefused: true,
  };
  const results: FaceMarkResult[] = [];
  for (const face of faces) {
    const refusal = capture.loginTime && (await findRefusal(face));
    if (refusal) results.push(refuseFace(face, refusal));
    else results.push(isNext || !face.isKept ? await markFace(capture, face, road) : leaveToSync(face));
  }
  if (faces.some(({ isOwnerHere }) => !isOwnerHere())) return [];
  void sendFullImage(capture, faces, Promise.resolve(results));
  return results;
}
