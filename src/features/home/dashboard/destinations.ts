import { inTime } from '@/platform/inTime';
import type { Destination } from '@/services/navigation';
import { fetchFaceRegistration } from '@/services/user';
import type { RootState } from '@/store';
import { selectEmployeeId, selectIsAttendanceOff, selectOrgConfig, selectOrgId } from '@/store/selectors';

/** Where a press leads, or the word that the attendance product is switched off. */
export type TileDestination = Destination | 'switchedOff';

const webPage = (uri: string): Destination => ({ route: 'ProductInWebview', params: { uri } });

/** How long a press waits for the service's word on the face, in milliseconds. */
const patience = 5000;

/** Asks again before somebody is sent to register: the last answer may be old, or may never have come. */
async function lacksFace(state: RootState): Promise<boolean> {
  const { faceReg = {} } = state.user.userData;
  if (faceReg.faceUrl) return false;
  const asking = fetchFaceRegistration(selectOrgId(state) ?? '', selectEmployeeId(state) ?? '');
  const answer = await inTime(asking, patience, () => new Error('No answer in time')).catch(() => undefined);
  // An empty record is one that was never read.
  return answer ? !answer.faceUrl : Object.keys(faceReg).length > 0;
}

export async function openAttendance(state: RootState): Promise<TileDestination> {
  const partnerPage = state.user.productList?.TAVREL_AND_SHIFTS?.redirectURL;
  if (selectIsAttendanceOff(state)) return 'switchedOff';
  if (partnerPage) return webPage(partnerPage);
  const needsFace = selectOrgConfig(state).fendraApp?.isSelfFaceRegEnabled ?? false;
  if (!needsFace || !(await lacksFace(state))) return { route: 'TransitionScreen' };
  const params = { isRegisterOthersFace: false, empId: selectEmployeeId(state) ?? '' };
  return { route: 'CompleteFaceRegistration', params };
}

export function openLeaves(state: RootState): TileDestination {
  const partnerPage = state.user.productList?.LEAVES?.redirectURL;
  if (selectIsAttendanceOff(state)) return 'switchedOff';
  return partnerPage ? webPage(partnerPage) : { route: 'Leaves', params: { isFromHome: true } };
}

export function paysThroughPartner({ user }: RootState): boolean {
  const { redirectURL, thirdPartyAppConfig } = user.productList?.SALARY ?? {};
  return Boolean(redirectURL || thirdPartyAppConfig);
}

export const openSalary = (state: RootState): TileDestination =>
  paysThroughPartner(state)
    ? { route: 'ProductInWebview', params: { uri: state.user.productList?.SALARY?.redirectURL, key: 'SALARY' } }
    : { route: 'Payroll' };
