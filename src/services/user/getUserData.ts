import { keyValueStore } from '@/platform/storage';
import { session } from '@/session';
import type { AppDispatch, AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { FaceRegistration, UserData } from '@/store/types';
import { getEmployeeFace, getProfilePic } from '../pictures';
import { getCloufrontCustomizeData } from './customisation';
import { getEmployeeProfileInfo } from './employeeProfile';
import { fetchFaceRegistration } from './faceRegistration';
import { getEmployeeIdentityInfo } from './identityInfo';
import { getOrgInfo } from './orgInfo';

/** Loads under these keys never use the stored copy. */
const freshKeys = ['refresh', 'registerFace', 'suspensionRefresh'];

/** A registration that was never read is stored as nothing or as an empty record. */
const isKnown = (faceReg?: FaceRegistration) => faceReg !== undefined && Object.keys(faceReg).length > 0;

/** The stored record of whoever is signed in; another person's is none. */
async function readStoredRecord(): Promise<UserData | undefined> {
  const stored = await keyValueStore.getItem('user_data').catch(() => null);
  const signedIn = session.get();
  if (!stored || signedIn.phase !== 'signedIn') return undefined;
  try {
    const record = JSON.parse(stored) as UserData | null;
    return record?.user?.userId === signedIn.user.userId ? record : undefined;
  } catch {
    return undefined;
  }
}

function deliver(dispatch: AppDispatch, record: UserData, key: string): void {
  dispatch({ type: actionTypes.USER_DATA, payload: record, key });
  void dispatch(getEmployeeFace(record.faceReg.faceUrl ?? ''));
  void dispatch(getProfilePic(record.profilePicUrl ?? ''));
}

const keep = (record: UserData) =>
  keyValueStore
    .setItem('user_data', JSON.stringify(record))
    .catch((error: Error) => console.warn('The user record could not be stored', error.message));

/** Shows the stored record at once, then the same with what may have changed since. */
async function loadFromCopy(dispatch: AppDispatch, stored: UserData, key: string, isCurrent: () => boolean) {
  const { orgId, empId } = stored.user;
  const shown: UserData = { ...stored, faceReg: stored.faceReg ?? {} };
  dispatch({ type: actionTypes.USER_DATA, payload: shown, key });
  void dispatch(getOrgInfo('org', orgId));
  const [own, customisationData, askedAgain] = await Promise.all([
    getEmployeeProfileInfo(dispatch, true),
    getCloufrontCustomizeData(orgId),
    isKnown(stored.faceReg) ? undefined : fetchFaceRegistration(orgId, empId),
  ]);
  if (!isCurrent()) return;
  const { user, permissions } = shown;
  const faceReg = askedAgain ?? shown.faceReg;
  // The employee's own record tells neither who is signed in nor where, though it has fields of these names.
  const record = { ...shown, ...own, user, permissions, customisationData, faceReg, orgId } as UserData;
  // The same object again tells the screens that nothing has changed.
  deliver(dispatch, JSON.stringify(record) === JSON.stringify(shown) ? shown : record, key);
  if (askedAgain) void keep({ ...stored, faceReg: askedAgain });
}

async function loadFresh(dispatch: AppDispatch, last: UserData | undefined, key: string, isCurrent: () => boolean) {
  const identity = await getEmployeeIdentityInfo(dispatch, key);
  if (!identity || !isCurrent()) return;
  const { orgId, empId } = identity.user;
  void dispatch(getOrgInfo('org', orgId));
  const [customisationData, own] = await Promise.all([
    getCloufrontCustomizeData(orgId),
    getEmployeeProfileInfo(dispatch, true),
  ]);
  const faceReg = await fetchFaceRegistration(orgId, empId, own.deployedTo?.[0]?.client ?? null);
  if (!isCurrent()) return;
  const record = {
    ...own,
    ...identity,
    customisationData,
    faceReg: faceReg ?? last?.faceReg ?? {},
    orgId,
  } as UserData;
  void keep(record);
  deliver(dispatch, record, key);
}

async function loadUserData(dispatch: AppDispatch, key: string): Promise<void> {
  const isCurrent = session.watch();
  dispatch({ type: actionTypes.USER_LOAD, key });
  const stored = await readStoredRecord();
  if (!isCurrent()) return;
  if (stored && !freshKeys.includes(key)) await loadFromCopy(dispatch, stored, key, isCurrent);
  else await loadFresh(dispatch, stored, key, isCurrent);
}

const running = new Map<string, Promise<void>>();

/**
 * Loads the record of the signed-in person. What an ended session began never reaches the next one: neither the
 * slice nor the stored copy.
 */
export const getUserData =
  ({ key = 'user' }: { key?: string } = {}): AppThunk<Promise<void>> =>
  (dispatch) => {
    // A refresh follows a change, such as another language, of which a load under way may not know.
    if (freshKeys.includes(key)) return loadUserData(dispatch, key);
    // Several screens ask as the app starts: one load answers them all.
    const load = `${session.epoch()} ${key}`;
    const loading = running.get(load) ?? loadUserData(dispatch, key).finally(() => running.delete(load));
    running.set(load, loading);
    return loading;
  };
