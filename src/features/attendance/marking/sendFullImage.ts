import { config } from '@/platform/config';
import { toUtcText } from '@/services/dates';
import { deleteFullFaceImage, inUploadTurn, readPicture, uploadTimeout } from '@/services/offline';
import { failureMessage, send } from '@/services/requests';
import { isSafe, storeWhole, type KeptFace } from './keepFaces';
import type { FaceMarkResult, LiveCapture } from './types';

async function upload({ fullFacePath: imagePath, capturedAt }: LiveCapture, faces: readonly KeptFace[]): Promise<void> {
  const image = await readPicture(imagePath);
  if (!faces.every(({ isOwnerHere }) => isOwnerHere())) return;
  if (image) {
    const uuids = faces.map(({ reqUUID }) => reqUUID);
    await send({
      transaction: 'Full image store mark attendance',
      method: 'POST',
      url: `${config.BASE_TAVREL_URL}/mark-attendance-store-image`,
      body: { timeStamp: toUtcText(capturedAt), uuids, image, channel: 'FENDRA_APP' },
      hasClient: true,
      timeout: uploadTimeout,
    });
  }
  await deleteFullFaceImage({ imagePath });
}

/**
 * Sends the whole picture behind a capture, which the phone keeps. Until the service has it, the sync tries again. It
 * goes unsent when neither the phone nor the service has got any of its faces.
 */
export async function sendFullImage(
  capture: LiveCapture,
  faces: readonly KeptFace[],
  results: Promise<readonly FaceMarkResult[]>,
): Promise<void> {
  const { fullFacePath: imagePath } = capture;
  if (!imagePath) return;
  try {
    if (!faces.some(isSafe)) {
      if ((await results).every(({ isLost }) => isLost)) return await deleteFullFaceImage({ imagePath });
      await storeWhole(faces, capture);
    }
    await inUploadTurn(() => upload(capture, faces));
  } catch (error) {
    console.warn('A full picture waits for the sync', failureMessage(error));
  }
}
