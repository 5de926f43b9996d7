import { config } from '@/platform/config';
import { session } from '@/session';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { arrayBufferToJpg } from '../offline';
import { faceTransaction, fetchPicture } from './fetchPicture';
import { removeFile, teamPrefix } from './stored';

/** The bytes of one registered face; nothing when there is none or it can't be had. */
export async function getFaceRegPic(faceUrl: string): Promise<ArrayBuffer | undefined> {
  if (!faceUrl) return undefined;
  try {
    return await fetchPicture(config.BASE_TAVREL_URL, faceUrl, faceTransaction);
  } catch (error) {
    console.warn('A face could not be loaded', (error as Error).message);
    return undefined;
  }
}

async function storeFace(empId: string, faceUrl: string): Promise<string | undefined> {
  const bytes = await getFaceRegPic(faceUrl);
  try {
    return bytes && (await arrayBufferToJpg(bytes, `${teamPrefix}-${empId}`));
  } catch (error) {
    console.warn('A face could not be stored', (error as Error).message);
    return undefined;
  }
}

/** Stores the faces of team members, by employee id. Whoever's picture can't be had is left out. */
export const getAllEmpFaceRegFic =
  (faceUrls: Record<string, string>): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = session.watch();
    const ask = async ([empId, faceUrl]: [string, string]) => [empId, await storeFace(empId, faceUrl)] as const;
    const stored = (await Promise.all(Object.entries(faceUrls).map(ask))).filter(([, path]) => path);
    if (!isCurrent()) await Promise.all(stored.map(([, path = '']) => removeFile(path)));
    else if (stored.length > 0) dispatch({ type: actionTypes.EMP_FACE_REG_PIC, payload: Object.fromEntries(stored) });
  };
