/*
 * Describes three independent requests to the store: a check of the device's time, the person's
 * status in a module, and the payroll record of a client id. Each gives request a key, its action
 * types and an address, and leaves the call itself to it. The payroll request names no load
 * action.
 */
import { isAxiosError } from 'axios';
import { config } from '@/platform/config';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { OnboardingStatus } from '@/store/types';
import { addressOf, request } from '../requests';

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
      // Only a verdict that is there counts: an empty body gives { isValid: true, message: '' }.
      toPayload: (body) => ({ isValid: body?.isValid ?? true, message: body?.message ?? '' }),
    }),
  );

const withStatus = (body?: { userModuleStatus?: OnboardingStatus }): OnboardingStatus => {
  // Throws for an empty body, a missing status and an empty distributionId alike, so a status
  // without its id is never returned as data.
  if (!body?.userModuleStatus?.distributionId) throw new Error('The module has no status');
  return body.userModuleStatus;
};

/** How far the person is with the module that opens the home web app. */
export const getUserModuleStatus = (orgId: string, empId: string, moduleType: string, moduleId: string | number) =>
  request<{ userModuleStatus?: OnboardingStatus } | undefined>({
    key: 'userModuleStatus',
    kinds: {
      load: actionTypes.USER_ONBOARDING_STATUS_LOAD,
      data: actionTypes.USER_ONBOARDING_STATUS,
      error: actionTypes.USER_ONBOARDING_STATUS_ERROR,
    },
    url: addressOf(config.BASE_UPSKILL_URL)`/org/${orgId}/student/${empId}/pwa/v2/${moduleType}/${moduleId}`,
    headers: { integration_org_id: orgId },
    toPayload: withStatus,
    // True when axios has no response to show. An error answer such as 500 gives false, and so
    // does a plain Error like the one from withStatus.
    failure: (error) => ({ isUnanswered: isAxiosError(error) && !error.response }),
  });

/** The payroll service's view of the employee. */
export const getEmployeeProfile = (clientId: string | number) =>
  request({
    key: 'employeeProfile',
    kinds: { data: actionTypes.EMPLOYEE_PROFILE, error: actionTypes.EMPLOYEE_PROFILE_ERROR },
    url: addressOf(config.BASE_PAYROLL_URL)`/v1/employee-profiles?clientId=${clientId}`,
    failure: 'message',
  });
