import { config } from '@/platform/config';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { OnboardingStatus } from '@/store/types';
import { addressOf, failureMessage, request, send } from '../requests';

/** Asks the attendance service whether it accepts the device's clock. */
export const getTimeStamp = (): AppThunk => (dispatch) =>
  dispatch(
    request<{ isValid?: boolean; message?: string } | undefined>({
      key: 'validTime',
      kinds: {
        load: actionTypes.VALID_TIME_LOAD,
        data: actionTypes.VALID_TIME_DATA,
        error: actionTypes.VALID_TIME_ERR,
      },
      url: addressOf(config.BASE_TAVREL_URL)`/validate-time/${Math.floor(Date.now() / 1000)}`,
      toPayload: (body) => ({ isValid: body?.isValid ?? true, message: body?.message ?? '' }),
    }),
  );

/** How far the person is with the module that opens the home web app. */
export const getUserModuleStatus =
  (orgId: string, empId: string, moduleType: string, moduleId: string | number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: actionTypes.USER_ONBOARDING_STATUS_LOAD });
    try {
      const { data } = await send<{ userModuleStatus?: OnboardingStatus }>({
        url: addressOf(config.BASE_UPSKILL_URL)`/org/${orgId}/student/${empId}/pwa/v2/${moduleType}/${moduleId}`,
        headers: { integration_org_id: orgId },
      });
      if (!data.userModuleStatus?.distributionId) throw new Error('The module has no status');
      dispatch({ type: actionTypes.USER_ONBOARDING_STATUS, payload: data.userModuleStatus });
    } catch (error) {
      console.warn('The module status could not be read', (error as Error).message);
      dispatch({ type: actionTypes.USER_ONBOARDING_STATUS_ERROR });
    }
  };

/** The payroll service's view of the employee. */
export const getEmployeeProfile =
  (clientId: string | number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    try {
      const { data } = await send({ url: addressOf(config.BASE_PAYROLL_URL)`/v1/employee-profiles?clientId=${clientId}` });
      dispatch({ type: actionTypes.EMPLOYEE_PROFILE, payload: data });
    } catch (error) {
      dispatch({ type: actionTypes.EMPLOYEE_PROFILE_ERROR, payload: failureMessage(error, 'message') });
    }
  };
