import { config } from '@/platform/config';
import { createQueue } from '@/platform/queue';
import { warn } from '@/platform/warn';
import { session } from '@/session';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { arrayBufferToJpg } from '../offline';
import { faceTransaction, fetchPicture } from './fetchPicture';
import { removeFile, storedOf, teamPrefix } from './stored';

/** What is stored meanwhile isn't deleted, and what is deleted is in no list afterwards. */
const inOrder = createQueue();

/** The bytes of one registered face; nothing when there is none or it can't be had. */
export async function getFaceRegPic(faceUrl: string): Promise<ArrayBuffer | undefined> {
  if (!faceUrl) return undefined;
  try {
    return await fetchPicture(config.BASE_TAVREL_URL, faceUrl, faceTransaction);
  } catch (error) {
    warn('A face could not be loaded', error);
    return undefined;
  }
}

async function storeFace(empId: string, faceUrl: string): Promise<string | undefined> {
  const bytes = await getFaceRegPic(faceUrl);
  try {
    return bytes && (await arrayBufferToJpg(bytes, `${teamPrefix}-${empId}`));
  } catch (error) {
    warn('A face could not be stored', error);
    return undefined;
  }
}

/** Stores the faces of team members, by employee id. Whoever's picture can't be had is left out. */
export const getAllEmpFaceRegFic =
  (faceUrls: Record<string, string>): AppThunk<Promise<void>> =>
  (dispatch) => {
    const isCurrent = session.watch();
    const ask = async ([empId, faceUrl]: [string, string]) => [empId, (await storeFace(empId, faceUrl)) ?? ''] as const;
    return inOrder(async () => {
      if (!isCurrent()) return;
      const stored = (await Promise.all(Object.entries(faceUrls).map(ask))).filter(([, path]) => path);
      if (!isCurrent()) await Promise.all(stored.map(([, path]) => removeFile(path)));
      else if (stored.length > 0) dispatch({ type: actionTypes.EMP_FACE_REG_PIC, payload: Object.fromEntries(stored) });
    });
  };

/** Deletes the stored faces of team members, and empties their list. */
export const removeTeamFaces = (): AppThunk<Promise<void>> => (dispatch) => {
  const isCurrent = session.watch();
  return inOrder(async () => {
    if (!isCurrent()) return;
    dispatch({ type: actionTypes.EMP_FACE_REG_PIC, payload: null });
    await Promise.all((await storedOf({ prefix: teamPrefix })).map(removeFile));
  });
};
