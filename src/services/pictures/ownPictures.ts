/*
 * Loads, shows and deletes the person's own face and profile picture. One loader serves both
 * kinds: it fetches the bytes, writes them to a file, puts the file's path in the store and then
 * deletes the older files of that kind. `getEmpInfo` finds the two addresses and starts both
 * loads. Files are found again by their name's prefix, so the clean-up doesn't depend on what the
 * store remembers.
 */
import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import { session } from '@/session';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { arrayBufferToJpg } from '../offline';
import { failureMessage, request } from '../requests';
import { faceTransaction, fetchPicture } from './fetchPicture';
import { removeFile, storedOf, teamPrefix } from './stored';

interface PictureKind {
  base: string;
  transaction: string;
  key: string;
  prefix: string;
  data: 'EMP_PIC' | 'PROFILE_PIC';
}

const face: PictureKind = {
  base: config.BASE_TAVREL_URL,
  transaction: faceTransaction,
  key: 'empPic',
  prefix: 'empPic',
  data: actionTypes.EMP_PIC,
};

const profile: PictureKind = {
  base: config.BASE_CUST_URL,
  transaction: 'Emp profile image',
  key: 'profile',
  prefix: 'profilePic',
  data: actionTypes.PROFILE_PIC,
};

/** The new picture is stored and shown before the old one goes; a failure keeps the old one. */
const load =
  (kind: PictureKind) =>
  (path: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // `getEmpInfo` passes an empty path when the record names no picture; the one shown then
    // stays.
    if (!path) return;
    const isCurrent = session.watch();
    const { key } = kind;
    dispatch({ type: actionTypes.DASHBBOARD_LOAD, key });
    let bytes: ArrayBuffer;
    try {
      bytes = await fetchPicture(kind.base, path, kind.transaction);
    } catch (error) {
      // A failure that arrives after the session's end isn't shown to whoever comes next.
      if (isCurrent()) dispatch({ type: actionTypes.DASHBBOARD_LOAD_ERROR, payload: failureMessage(error), key });
      return;
    }
    try {
      // Listed before the new file is written; listed afterwards, the new picture would be among
      // those deleted below.
      const old = await storedOf(kind);
      const stored = await arrayBufferToJpg(bytes, kind.prefix);
      // The session may end while the file is being written, after the logout has listed what to
      // delete, so this load removes its own file.
      if (!isCurrent()) return await removeFile(stored);
      dispatch({ type: kind.data, payload: stored, key });
      await Promise.all(old.map(removeFile));
    } catch (error) {
      warn('A picture could not be stored', error);
    }
  };

/** The picture of the person's own face. Whether one is registered: `getEmployeeFaceInfo`. Of others: `teamFaces.ts`. */
export const getEmployeeFace = load(face);
export const getProfilePic = load(profile);

export const removeProfilePic = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { profilePic } = getState().dashboard;
  dispatch({ type: actionTypes.REMOVE_PROFILE_PIC, payload: '', key: profile.key });
  if (profilePic) await removeFile(profilePic);
};

/** No face that a person could see stays behind when they leave. Their captures do: those wait for their owner. */
export const removeFaceAndProfileOnLogout = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: actionTypes.REMOVE_EMP_PIC, payload: '', key: face.key });
  dispatch({ type: actionTypes.REMOVE_PROFILE_PIC, payload: '', key: profile.key });
  // Team faces go too, though they are no kind of their own: `storedOf` needs only a prefix.
  const stored = await Promise.all([face, profile, { prefix: teamPrefix }].map(storedOf));
  await Promise.all(stored.flat().map(removeFile));
};

/** The attendance service's own record of the employee, with both pictures. */
export const getEmpInfo =
  ({ key }: { key: string }): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      request({
        transaction: 'Emp info',
        key: key || 'info',
        kinds: {
          load: actionTypes.DASHBBOARD_LOAD,
          data: actionTypes.EMP_INFO,
          error: actionTypes.DASHBBOARD_LOAD_ERROR,
        },
        url: `${config.BASE_TAVREL_URL}/emp-info`,
        hasClient: true,
      }),
    );
    if (!('answer' in outcome)) return;
    const { faceReg, profilePicUrl } = outcome.answer;
    // Neither load is awaited, so this thunk resolves before the pictures are there; each load
    // handles its own failures.
    void dispatch(getEmployeeFace(faceReg?.faceUrl ?? ''));
    void dispatch(getProfilePic(profilePicUrl ?? ''));
  };
