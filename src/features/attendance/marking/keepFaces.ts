import {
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

/**
 * Stores every face and the whole picture before the position is looked for and the first one is sent, so that none is
 * lost when the app ends meanwhile. Until there is a fresh position, the one at which the place was checked counts.
 */
export async function keepFaces(faces: readonly Face[], capture: LiveCapture): Promise<KeptFace[]> {
  const isOwnerHere = session.watch();
  for (const { reqUUID } of faces) liveMarkings.add(reqUUID);
  const checked = recentPlace(capture.siteId);
  const isKept = await Promise.all(faces.map((face) => store(face, capture, checked ?? nowhere)));
  const isAnySafe = faces.some(({ image }, index) => isSafe({ image, isKept: isKept[index] }));
  if (isAnySafe) await storeWhole(faces, capture);

  const found = (await currentPlace()) ?? recentPlace(capture.siteId);
  if (found) await Promise.all(faces.map(({ reqUUID }) => storeCapturePosition(reqUUID, found).catch(warn)));
  const position = found ?? checked ?? nowhere;
  return faces.map((face, index) => ({ ...face, position, isKept: isKept[index], isOwnerHere }));
}
