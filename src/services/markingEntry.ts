import { inTime } from '@/platform/inTime';
import type { RootState } from '@/store';
import { selectEmployeeId, selectOrgConfig, selectOrgId } from '@/store/selectors';
import type { Destination } from './navigation';
import { getEmployeeFaceInfo } from './user';

/** How long a press waits for the service's word on the face, in milliseconds. */
const patience = 5000;

/** Asks again before somebody is sent to register: the last answer may be old, or may never have come. */
async function lacksFace(state: RootState): Promise<boolean> {
  const { faceReg = {} } = state.user.userData;
  if (faceReg.faceUrl) return false;
  const asking = getEmployeeFaceInfo(selectOrgId(state) ?? '', selectEmployeeId(state) ?? '');
  const answer = await inTime(asking, patience).catch(() => undefined);
  // An empty record is one that was never read.
  return answer ? !answer.faceUrl : Object.keys(faceReg).length > 0;
}

/**
 * Where marking one's own attendance begins. Who must register their face first, and may do so themselves, starts with
 * that.
 */
export async function findMarkingEntry(state: RootState): Promise<Destination> {
  const needsFace = selectOrgConfig(state).fendraApp?.isSelfFaceRegEnabled ?? false;
  if (!needsFace || !(await lacksFace(state))) return { route: 'TransitionScreen' };
  const params = { isRegisterOthersFace: false, empId: selectEmployeeId(state) ?? '' };
  return { route: 'CompleteFaceRegistration', params };
}
