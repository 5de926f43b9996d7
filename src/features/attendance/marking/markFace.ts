import type { TranslationKey } from '@/languages';
import { config } from '@/platform/config';
import { manifest } from '@/platform/config/build';
import { toUtcText } from '@/services/dates';
import {
  deleteImage,
  getItemFromDB,
  judgeMarking,
  liveMarkings,
  readPicture,
  refusalWords,
  sendMarking,
  type Outcome,
  type Refusal,
} from '@/services/offline';
import { addressOf } from '@/services/requests';
import type { MarkingReply, MarkingRequest, MarkingType } from '@/store/types';
import type { KeptFace } from './keepFaces';
import type { FaceMarkResult, LiveCapture } from './types';

/** In what the ways of marking differ. */
interface MarkingRoad extends Pick<MarkingRequest, 'shiftId' | 'roleSiteMapId'> {
  timeout: number;
  /** Whether a refused capture goes to the list of refused ones, with its reason. */
  listsRefused: boolean;
}

const ours = (message: TranslationKey): Refusal => ({ message, type: '' });
const unreadable = ours('messages.marking.unreadable');
const notKept = ours('messages.marking.not_kept');

const post = (reqUUID: string, body: object, timeout: number) =>
  sendMarking({
    transaction: 'Mark attendance',
    url: addressOf(config.BASE_TAVREL_URL)`/mark-attendance?req_uuid=${reqUUID}`,
    body,
    timeout,
  });

const toBody = ({ capturedAt, siteId, supervisor }: LiveCapture, face: KeptFace, road: MarkingRoad) => ({
  image: face.image,
  location: { longitude: face.position.longitude, latitude: face.position.latitude },
  shiftId: road.shiftId,
  siteId,
  timestamp: toUtcText(capturedAt),
  channel: 'FENDRA_APP',
  isOffline: false,
  supervisor,
  version: manifest.version,
  roleSiteMapId: road.roleSiteMapId,
});

const resultOf = ({ path, image, reqUUID, position }: KeptFace) => ({
  faceID: path,
  image,
  reqUUID,
  hasPosition: position.latitude !== null && position.longitude !== null,
});

/** Leaves a stored face to the sync, unsent. */
export function leaveToSync(face: KeptFace): FaceMarkResult {
  liveMarkings.delete(face.reqUUID);
  return { ...resultOf(face), outcome: 'stored', message: '', type: '' };
}

/** Tells of a face that lies among the refused ones, unsent. */
export function refuseFace(face: KeptFace, refusal: Refusal): FaceMarkResult {
  liveMarkings.delete(face.reqUUID);
  return { ...resultOf(face), outcome: 'refused', message: refusalWords(refusal), type: refusal.type as MarkingType | '' };
}

const isGone = (path: string) =>
  readPicture(path).then(
    (picture) => !picture,
    () => false,
  );

/** Sends one face that the phone already keeps, and takes it out of the store once the service has decided. */
export async function markFace(capture: LiveCapture, face: KeptFace, road: MarkingRoad): Promise<FaceMarkResult> {
  const { path, image, reqUUID, isKept, isOwnerHere } = face;
  if (!image && isKept && !(await isGone(path))) return leaveToSync(face);
  const outcome: Outcome = image && isOwnerHere() ? await post(reqUUID, toBody(capture, face, road), road.timeout) : {};
  const verdict = image ? judgeMarking(outcome) : unreadable;

  const finish = async (change?: Promise<void>) => {
    // What stays behind is sent again under its id, which counts once.
    await change?.catch((error: Error) => console.warn('A sent capture is still stored', error.message));
    liveMarkings.delete(reqUUID);
  };

  if (verdict === 'noVerdict') {
    if (isKept) return leaveToSync(face);
    await finish();
    return { ...refuseFace(face, notKept), isLost: true };
  }
  const reply = (outcome.status ?? 0) < 300 ? (outcome.body as MarkingReply | undefined) : undefined;
  if (verdict === 'accepted') {
    await finish(deleteImage({ imagePath: path }));
    return { ...resultOf(face), outcome: 'accepted', message: reply?.message ?? '', type: reply?.type ?? '', reply };
  }
  await finish(road.listsRefused ? getItemFromDB(path, verdict) : deleteImage({ imagePath: path }));
  return { ...refuseFace(face, verdict), reply, isLost: !image };
}
