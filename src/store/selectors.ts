import { useAppSelector, type RootState } from '.';
import { checkPermission } from './rights';

export type KeyedSlice = 'dashboard' | 'logs' | 'payroll' | 'roster' | 'leaves' | 'holidays' | 'user' | 'team';

export const selectOrgId = ({ user }: RootState) => user.userData.orgId;
export const selectClientId = ({ user }: RootState) => user.userData.deployedTo?.[0]?.client;
/** As the payroll service has it: -1 for a person who works for no client. */
export const selectPayrollClientId = (state: RootState) => selectClientId(state) ?? -1;
export const selectEmployeeId = ({ user }: RootState) => user.userData.user?.empId;
export const selectUserId = ({ user }: RootState) => user.userData.user?.userId;
export const selectPermissions = ({ user }: RootState) => user.userData.permissions;
export const selectOrgConfig = ({ user }: RootState) => user.orgConfigData;

/** The attendance product is switched off for the organisation. */
export const selectIsAttendanceOff = ({ user }: RootState) => {
  const failure = user.error.orgConfig;
  return typeof failure === 'object' && failure?.status === 426;
};

export const hasRight = (state: RootState, right: string) =>
  checkPermission({
    permissions: selectPermissions(state),
    orgId: selectOrgId(state),
    clientId: selectClientId(state),
    checkFor: [right],
  });

const attendanceRights = [
  'MARK_ATTENDANCE:SELF',
  'ZELVORA_BUSINESS_TAVREL:ROSTER',
  'ZELVORA_BUSINESS_TAVREL:LEAVE',
  'ZELVORA_BUSINESS_LOGS:LOGS',
];

export const selectMarksAttendance = (state: RootState) => attendanceRights.some((right) => hasRight(state, right));

/** Whether the home web app is there for the person: its home page and its feeds. */
export const selectMayUseWebHome = (state: RootState) =>
  hasRight(state, 'UPSKILL_APP:ENABLE') && hasRight(state, 'ESS_HOMEPAGE:ORG-LAYOUT');

export const isLoading = (state: RootState, slice: KeyedSlice, key: string) => state[slice].loading[key] ?? false;

/** The message of the last failure under the key; true for a failure without one, false for none. */
export const errorOf = (state: RootState, slice: KeyedSlice, key: string): string | boolean => {
  const failure = state[slice].error[key];
  return typeof failure === 'string' ? failure || false : Boolean(failure);
};

export const useRight = (right: string) => useAppSelector((state) => hasRight(state, right));
export const useIsLoading = (slice: KeyedSlice, key: string) =>
  useAppSelector((state) => isLoading(state, slice, key));
export const useErrorOf = (slice: KeyedSlice, key: string) => useAppSelector((state) => errorOf(state, slice, key));
