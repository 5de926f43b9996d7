import {
  deleteFullFaceImage,
  deleteImage,
  getImagePathToBase64,
  joinSiteShift,
  liveMarkings,
  storeCapturePosition,
  storeFilePathOnDb,
  storeFullImageOnDb,
} from '@/services/offline';
import { generateUUID } from '@/services/requests';
import { session } from '@/session';
import { currentPlace, recentPlace, type Place } from './place';
import type { LiveCapture } from './types';

export interface Face {
  path: string;
  /** As a data address; empty when it can't be read. */
  image: string;
  reqUUID: string;
}

export interface KeptFace extends Face {
  position: Place;
  /** Whether the phone's store holds it; false when that failed. */
  isKept: boolean;
  /** Whether the person who made the capture is still the one signed in. */
  isOwnerHere(): boolean;
}

/** Whether the phone holds it with its picture. */
export const isSafe = ({ image, isKept }: Pick<KeptFace, 'image' | 'isKept'>): boolean => isKept && image !== '';

/** The pictures of a capture, each under the request id that it keeps for life. */
export async function readFaces(paths: readonly string[]): Promise<Face[]> {
  const images = await getImagePathToBase64({ imagePaths: paths });
  return paths.map((path, index) => ({ path, image: images?.[index] ?? '', reqUUID: generateUUID() }));
}

const nowhere: Place = { latitude: null, longitude: null };
const warn = (error: Error) => console.warn('A capture could not be stored', error.message);

const store = ({ path, reqUUID }: Face, capture: LiveCapture, place: Place): Promise<boolean> =>
  storeFilePathOnDb({
    ...place,
    imagePath: path,
    session: String(capture.capturedAt),
    shiftId: capture.shiftId,
    siteId: capture.siteId,
    site_shift: joinSiteShift(capture.siteName, capture.shiftName),
    supervisor: capture.supervisor,
    reqUUID,
    roleId: capture.roleSiteMapId,
    loginTime: capture.loginTime,
  }).then(
    () => true,
    (error: Error) => {
      warn(error);
      return false;
    },
  );

export const storeWhole = async (faces: readonly Face[], { fullFacePath, capturedAt }: LiveCapture) => {
  const uuids = faces.map(({ reqUUID }) => reqUUID).join('*');
  if (fullFacePath) await storeFullImageOnDb({ imagePath: fullFacePath, session: String(capturedAt), uuids }).catch(warn);
};

/** Stores every face and the whole picture. Until there is a fresh position, the one at which the place was checked counts. */
export async function storeFaces(faces: readonly Face[], capture: LiveCapture): Promise<KeptFace[]> {
  const isOwnerHere = session.watch();
  for (const { reqUUID } of faces) liveMarkings.add(reqUUID);
  const position = recentPlace(capture.siteId) ?? nowhere;
  const isKept = await Promise.all(faces.map((face) => store(face, capture, position)));
  const kept = faces.map((face, index) => ({ ...face, position, isKept: isKept[index], isOwnerHere }));
  if (kept.some(isSafe)) await storeWhole(faces, capture);
  return kept;
}

/** Adds to stored faces where they were made, as far as the phone finds out. */
export async function locateFaces(faces: readonly KeptFace[], { siteId }: LiveCapture): Promise<KeptFace[]> {
  const position = (await currentPlace()) ?? recentPlace(siteId);
  if (!position) return [...faces];
  await Promise.all(faces.map(({ reqUUID }) => storeCapturePosition(reqUUID, position).catch(warn)));
  return faces.map((face) => ({ ...face, position }));
}

/** They are safe before the position is looked for and the first one is sent: none is lost when the app ends meanwhile. */
export const keepFaces = async (faces: readonly Face[], capture: LiveCapture): Promise<KeptFace[]> =>
  locateFaces(await storeFaces(faces, capture), capture);

/** Forgets a capture that must not be sent. */
export async function dropFaces(faces: readonly Face[], { fullFacePath }: Pick<LiveCapture, 'fullFacePath'>) {
  for (const { path, reqUUID } of faces)
    await deleteImage({ imagePath: path }).then(() => void liveMarkings.delete(reqUUID), warn);
  if (fullFacePath) await deleteFullFaceImage({ imagePath: fullFacePath }).catch(warn);
}
