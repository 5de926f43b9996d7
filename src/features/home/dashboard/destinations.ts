/*
 * Works out where a press on a product leads, from the state it is given. For attendance and
 * leaves a switched-off product comes first, then a partner's page, then the app's own screen.
 * Salary doesn't look at the switch.
 */
import { findMarkingEntry } from '@/services/markingEntry';
import type { Destination } from '@/services/navigation';
import type { RootState } from '@/store';
import { selectIsAttendanceOff } from '@/store/selectors';

/** Where a press leads. "switchedOff" shows that the attendance product is off. */
export type TileDestination = Destination | 'switchedOff';

const webPage = (uri: string): Destination => ({ route: 'ProductInWebview', params: { uri } });

/**
 * Asynchronous because the app's own way into marking may need an answer first.
 */
export async function openAttendance(state: RootState): Promise<TileDestination> {
  const partnerPage = state.user.productList?.TAVREL_AND_SHIFTS?.redirectURL;
  if (selectIsAttendanceOff(state)) return 'switchedOff';
  if (partnerPage) return webPage(partnerPage);
  return findMarkingEntry(state);
}

export function openLeaves(state: RootState): TileDestination {
  const partnerPage = state.user.productList?.LEAVES?.redirectURL;
  if (selectIsAttendanceOff(state)) return 'switchedOff';
  return partnerPage ? webPage(partnerPage) : { route: 'Leaves', params: { isFromHome: true } };
}

/**
 * An empty `thirdPartyAppConfig` counts too, as `Boolean({})` is true.
 */
export function paysThroughPartner({ user }: RootState): boolean {
  const { redirectURL, thirdPartyAppConfig } = user.productList?.SALARY ?? {};
  return Boolean(redirectURL || thirdPartyAppConfig);
}

/**
 * The `uri` is undefined when there is a config but no address, so the `key` goes along.
 */
export const openSalary = (state: RootState): TileDestination =>
  paysThroughPartner(state)
    ? { route: 'ProductInWebview', params: { uri: state.user.productList?.SALARY?.redirectURL, key: 'SALARY' } }
    : { route: 'Payroll' };
