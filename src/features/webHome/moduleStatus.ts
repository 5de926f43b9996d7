import { getUserModuleStatus } from '@/services/user';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';

/** Asks how far the person is with the organisation's learning module. */
export const fetchUserModuleStatus = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const [orgId, empId] = [selectOrgId(state), selectEmployeeId(state)];
  if (!orgId) return;
  const { moduleType, moduleId } = state.user.userData.customisationData?.orgCustomizations ?? {};
  if (empId && moduleType && moduleId) void dispatch(getUserModuleStatus(orgId, empId, moduleType, moduleId));
  // Nobody can finish a module that the organisation doesn't name, nor can somebody who isn't its employee.
  else dispatch({ type: actionTypes.USER_ONBOARDING_STATUS_ERROR });
};
