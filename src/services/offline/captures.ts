import { takenAtOf } from '@/platform/camera/capture';
import { files } from '@/platform/files';
import { openDatabase } from '@/platform/sql';
import { keyValueStore } from '@/platform/storage';
import { session } from '@/session';
import { tellChanged } from '../changes';
import type { NewCapture, NewFullPicture } from './captureRows';
import { createCaptureStore } from './captureStore';
import { tables } from './schema';

/** Nobody while it isn't known whose tokens are held. */
export const signedInEmployee = () => {
  const state = session.get();
  return state.phase === 'signedIn' ? state.user.empId : undefined;
};

export const captures = createCaptureStore(openDatabase('UserAttendance.db'), signedInEmployee);

/** Makes whatever table is missing, at every start; the recorded flags decide nothing. */
export async function setupSchema(): Promise<void> {
  await captures.ready();
  await Promise.all(Object.values(tables).map(({ flag }) => keyValueStore.setItem(flag, 'true')));
}

/** Stores what one press of the camera gave, for the person who pressed. Fails when it isn't safe on the device. */
export async function storeFilePathOnDb(faces: readonly NewCapture[], whole?: NewFullPicture, owner?: string): Promise<void> {
  await captures.addPending(faces, whole, owner);
  tellChanged('pendingCaptures');
}

export const getAllDbData = captures.pending;
export const getAllDbDataLogs = captures.refused;

const day = 24 * 3_600_000;

/**
 * Deletes the camera's pictures of more than a day ago that no capture names any more: the app was closed before they
 * were stored, or they served another purpose. Pictures of other kinds lie beside them.
 */
export async function clearForgottenPictures(): Promise<void> {
  const old = (await files.listDocuments()).filter((name) => Date.now() - takenAtOf(name) > day);
  if (!old.length) return;
  const named = new Set((await captures.picturePaths()).map((path) => path.split('/').at(-1)));
  for (const name of old) if (!named.has(name)) await files.remove(files.documentPath(name));
}

/** With its last row a picture's file goes too. */
export async function deleteImageLogs({ image_path }: { image_path: string }): Promise<void> {
  await captures.remove('refused', image_path);
  tellChanged('refusedCaptures');
  await captures.clearFinishedPictures(files.remove);
}
