import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { session } from '@/session';
import type { AppDispatch, AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { LanguageOption, UserData } from '@/store/types';
import { getEmployeeFace, getProfilePic } from '../pictures';
import { load } from '../requests';
import { getCloufrontCustomizeData } from './customisation';
import { getEmployeeProfileInfo } from './employeeProfile';
import { getEmployeeFaceInfo } from './faceRegistration';
import { getEmployeeIdentityInfo } from './identityInfo';
import { getOrgInfo } from './orgInfo';

/** Loads under these keys never use the stored copy. */
const freshKeys = ['refresh', 'registerFace', 'suspensionRefresh'];

/** A record that couldn't be read is missing or empty. */
const isKnown = (record?: object) => record !== undefined && Object.keys(record).length > 0;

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

const keep = (record: UserData) =>
  keyValueStore
    .setItem('user_data', JSON.stringify(record))
    .catch((error) => warn('The user record could not be stored', error));

/**
 * Writes the chosen language into the stored record, by which the app starts, in case it is closed before the record is
 * loaded anew.
 */
export async function storeLanguage({ value, label }: LanguageOption): Promise<void> {
  const record = await readStoredRecord();
  if (record) await keep({ ...record, user: { ...record.user, language: { code: value, name: label } } });
}

interface Loading {
  dispatch: AppDispatch;
  /** Fails when the session of this load has ended: the rest of the load would belong to the next person. */
  goOn(): void;
}

/** Shows the stored record at once, then gives it with the fields that may have changed since. */
async function loadFromCopy({ dispatch, goOn }: Loading, stored: UserData, show: (record: UserData) => void) {
  const { orgId, empId } = stored.user;
  const shown: UserData = { ...stored, faceReg: stored.faceReg ?? {} };
  show(shown);
  void dispatch(getOrgInfo('org', orgId));
  const [own, customisationData, askedAgain] = await Promise.all([
    getEmployeeProfileInfo(dispatch, true),
    getCloufrontCustomizeData(orgId),
    isKnown(stored.faceReg) ? undefined : getEmployeeFaceInfo(orgId, empId),
  ]);
  goOn();
  if (askedAgain) void keep({ ...stored, faceReg: askedAgain });
  const { user, permissions } = shown;
  const faceReg = askedAgain ?? shown.faceReg;
  // Who is signed in comes from the identity. The employee's own record has fields of the same names that mean
  // something else.
  const record = { ...shown, ...own, user, permissions, customisationData, faceReg, orgId } as UserData;
  // The same object again tells the screens that nothing has changed.
  return JSON.stringify(record) === JSON.stringify(shown) ? shown : record;
}

async function loadFresh({ dispatch, goOn }: Loading, last: UserData | undefined) {
  const identity = await getEmployeeIdentityInfo();
  goOn();
  const { orgId, empId } = identity.user;
  void dispatch(getOrgInfo('org', orgId));
  const customisation = getCloufrontCustomizeData(orgId);
  const answer = await getEmployeeProfileInfo(dispatch, true);
  const own = isKnown(answer) ? answer : { ...last };
  const [customisationData, faceReg] = await Promise.all([
    customisation,
    getEmployeeFaceInfo(orgId, empId, own.deployedTo?.[0]?.client ?? null),
  ]);
  goOn();
  const permissions = identity.permissions ?? last?.permissions; // an answer without any would lock the person out
  const record = { ...own, ...identity, permissions, customisationData, faceReg: faceReg ?? last?.faceReg ?? {}, orgId } as UserData;
  await keep(record); // the next start of the app reads it
  return record;
}

const loadUserData =
  (key: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isCurrent = session.watch();
    const goOn = () => {
      if (!isCurrent()) throw new Error('The session has ended');
    };
    const outcome = await dispatch(
      load({
        name: 'User record',
        key,
        kinds: { load: actionTypes.USER_LOAD, data: actionTypes.USER_DATA, error: actionTypes.USER_ERROR },
        async ask(show: (record: UserData) => void) {
          const stored = await readStoredRecord();
          goOn();
          const isCopyEnough = stored && !freshKeys.includes(key);
          return isCopyEnough ? loadFromCopy({ dispatch, goOn }, stored, show) : loadFresh({ dispatch, goOn }, stored);
        },
        failure: 'message',
      }),
    );
    if (!('answer' in outcome) || outcome.isOvertaken) return;
    void dispatch(getEmployeeFace(outcome.answer.faceReg.faceUrl ?? ''));
    void dispatch(getProfilePic(outcome.answer.profilePicUrl ?? ''));
  };

const running = new Map<string, Promise<void>>();
session.listen({ onEnded: () => running.clear() });

/**
 * Loads the record of the signed-in person. What an ended session began never reaches the next one: neither the
 * slice nor the stored copy.
 */
export const getUserData =
  ({ key = 'user' }: { key?: string } = {}): AppThunk<Promise<void>> =>
  (dispatch) => {
    // A refresh follows a change, such as another language. A load that is already under way may miss that, so it can't
    // be shared.
    if (freshKeys.includes(key)) return dispatch(loadUserData(key));
    // Several screens ask as the app starts: one load answers them all.
    const loading = running.get(key) ?? dispatch(loadUserData(key)).finally(() => running.delete(key));
    running.set(key, loading);
    return loading;
  };
