import type { CaptureEvent } from '@/platform/camera';
import { warn } from '@/platform/warn';
import { filterEvent, joinSiteShift, storeFilePathOnDb, toPictureRow, toRow, type NewCapture } from '@/services/offline';
import { generateUUID } from '@/services/requests';
import { sendUnstored, syncPendingLogs } from '../sending/syncPhotos';
import { openCamera } from './camera';
import { followAgain, followFace, noteStored, whoPresses, type Marking, type Press } from './markings';
import { recentPlace } from './place';
import { askLogs } from './serviceLogs';
import { tellUnseen } from './tellResult';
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

/** Stores the picture with its purpose. The camera stays open until this is done. */
async function keep(event: CaptureEvent, press: Press): Promise<Marking> {
  const capture = readCapture(event);
  const pictures = capture.facePaths.map((path) => toFace(path, capture, press));
  const ids = pictures.map(({ reqUUID }) => reqUUID);
  const faces = ids.map((id) => followFace(id, press));
  const hasWhole = capture.fullFacePath && ids.length;
  const whole = hasWhole ? { imagePath: capture.fullFacePath, session: String(capture.capturedAt), uuids: ids.join('*') } : undefined;
  try {
    await storeFilePathOnDb(pictures, whole, press.person);
    ids.forEach(noteStored);
    void syncPendingLogs();
  } catch (error) {
    warn('A capture could not be stored', error);
    void sendUnstored(pictures.map(toRow), whole && toPictureRow(whole));
  }
  const marking = { press, capture, faces };
  void tellUnseen(marking);
  return marking;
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
  const marking = { press: again, capture, faces: faces.map((face) => followAgain(face, again)) };
  void syncPendingLogs();
  void tellUnseen(marking);
  return marking;
}
