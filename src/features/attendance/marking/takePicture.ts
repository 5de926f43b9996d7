import type { CaptureEvent } from '@/platform/camera';
import { setKeyTranslate } from '@/languages';
import { warn } from '@/platform/warn';
import { filterEvent, joinSiteShift, storeFilePathOnDb, toPictureRow, toRow, type NewCapture } from '@/services/offline';
import { generateUUID } from '@/services/requests';
import { session } from '@/session';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { sendUnstored, syncPendingLogs } from '../sending/syncPhotos';
import { openCamera } from './camera';
import { followAgain, followFace, noteStored, whoPresses, type MarkedFace, type Marking, type Press } from './markings';
import { recentPlace } from './place';
import { askLogs } from './serviceLogs';
import type { Capture } from './types';

function readCapture(event: CaptureEvent): Capture {
  const { filteredEvent, fullFace } = filterEvent(event);
  const [capturedAt] = (Object.keys(filteredEvent)[0] ?? '').split('*');
  return { facePaths: Object.values(filteredEvent), fullFacePath: fullFace, capturedAt: Number(capturedAt) || Date.now() };
}

function toFace(imagePath: string, { capturedAt }: Capture, { meaning, loginTime, chosen }: Press): NewCapture {
  const { selectedSiteId: siteId, selectedShiftId: shiftId, siteName, shiftName, roleId } = chosen;
  const { latitude = null, longitude = null } = recentPlace(siteId) ?? {};
  return {
    imagePath, siteId, shiftId, roleId, latitude, longitude, loginTime,
    session: String(capturedAt),
    site_shift: joinSiteShift(siteName, shiftName),
    supervisor: meaning === 'others',
    reqUUID: generateUUID(),
  };
}

/** In milliseconds. */
const timeToRead = 5000;

/** Settles when the session ends, at the latest once a result has been read. */
const endOfReading = () =>
  new Promise<void>((resolve) => {
    const stop = session.listen({ onEnded: () => resolve() });
    setTimeout(() => {
      stop();
      resolve();
    }, timeToRead);
  });

/**
 * Says that the picture waits or is lost, for a person whose session has ended meanwhile, as no screen is left to say so.
 * Somebody else isn't told.
 */
async function tellOfEndedSession(faces: readonly MarkedFace[], { isOwnerHere }: Press, isStored: boolean): Promise<void> {
  const results = await Promise.all(faces.map(({ result }) => result));
  if (isOwnerHere() && !isStored) await endOfReading();
  if (isOwnerHere() || session.get().phase === 'signedIn') return;
  const isWaiting = results.some(({ outcome }) => outcome === 'stored');
  // A refusal of what is stored stands in the list of the refused ones.
  const lost = isStored ? undefined : results.find(({ outcome }) => outcome === 'refused');
  const words = isWaiting ? setKeyTranslate('messages.marking.saved_signed_out') : lost?.message;
  if (words) showAlertMessage('', words);
}

/** Stores the picture with its purpose. The camera stays open until this is done. */
async function keep(event: CaptureEvent, press: Press): Promise<Marking> {
  const capture = readCapture(event);
  const pictures = capture.facePaths.map((path) => toFace(path, capture, press));
  const ids = pictures.map(({ reqUUID }) => reqUUID);
  const faces = ids.map((id) => followFace(id, press));
  const hasWhole = capture.fullFacePath && ids.length;
  const whole = hasWhole ? { imagePath: capture.fullFacePath, session: String(capture.capturedAt), uuids: ids.join('*') } : undefined;
  let isStored = false;
  try {
    await storeFilePathOnDb(pictures, whole, press.person);
    isStored = true;
    ids.forEach(noteStored);
    void syncPendingLogs();
  } catch (error) {
    warn('A capture could not be stored', error);
    void sendUnstored(pictures.map(toRow), whole && toPictureRow(whole));
  }
  void tellOfEndedSession(faces, press, isStored);
  return { press, capture, faces };
}

/**
 * Opens the camera for what the person has just pressed. Gives the marking once its pictures are safe, whatever has become
 * of the screen below; nothing when none was taken.
 */
export async function takePicture(press: Press): Promise<Marking | undefined> {
  const { selectedShiftId: shiftId, selectedSiteId: siteId } = press.chosen;
  let marking: Marking | undefined;
  if (press.meaning !== 'others') void askLogs(); // by the time that the picture is taken, it's known which shift runs
  await openCamera({
    shiftId,
    siteId,
    isMarkingOthers: press.meaning === 'others',
    onCapture: async (event) => void (marking = await keep(event, press)),
  });
  return marking;
}

/** Sends the faces of a marking again that have no verdict yet. */
export function resend({ press, capture, faces }: Marking): Marking {
  const again = { ...press, ...whoPresses() } as Press;
  const followed = faces.map((face) => followAgain(face, again));
  void syncPendingLogs();
  return { press: again, capture, faces: followed };
}
