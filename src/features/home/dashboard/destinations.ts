import type { Destination } from '@/services/navigation';
import type { RootState } from '@/store';
import { selectEmployeeId, selectIsAttendanceOff, selectOrgConfig } from '@/store/selectors';

/** Where a press leads, or the word that the attendance product is switched off. */
export type TileDestination = Destination | 'switchedOff';

const webPage = (uri: string): Destination => ({ route: 'ProductInWebview', params: { uri } });

function mustRegisterFace(state: RootState): boolean {
  const isRequired = selectOrgConfig(state).fendraApp?.isSelfFaceRegEnabled ?? false;
  return isRequired && !state.user.userData.faceReg?.faceUrl;
}

export function openAttendance(state: RootState): TileDestination {
  const partnerPage = state.user.productList?.TAVREL_AND_SHIFTS?.redirectURL;
  if (selectIsAttendanceOff(state)) return 'switchedOff';
  if (partnerPage) return webPage(partnerPage);
  if (!mustRegisterFace(state)) return { route: 'TransitionScreen' };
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
