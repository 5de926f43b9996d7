import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { hasRight, selectPayrollClientId } from '@/store/selectors';
import { getUserData } from './getUserData';
import { getEmployeeProfile } from './payrollProfile';

/** Loads the person's records anew. Rights that have changed meanwhile show or hide tabs and tiles. */
export const refreshPerson = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  dispatch({ type: actionTypes.CLEAR_DASHBOARD_ERRORS });
  if (hasRight(state, 'PAYR_APP:ENABLE')) void dispatch(getEmployeeProfile(selectPayrollClientId(state)));
  void dispatch(getUserData({ key: 'refresh' }));
};
