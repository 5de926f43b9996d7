/*
 * Asks the payroll service for one client's employee profile and hands readRecord's result on
 * under the profile action types. No load action is named, so only data and error are.
 */
import { config } from '@/platform/config';
import { actionTypes } from '@/store/actionTypes';
import type { PayrollProfile } from '@/store/types';
import { addressOf, readRecord, request } from '../requests';

/** The payroll service's view of the employee. */
export const getEmployeeProfile = (clientId: string | number) =>
  request({
    key: 'employeeProfile',
    kinds: { data: actionTypes.EMPLOYEE_PROFILE, error: actionTypes.EMPLOYEE_PROFILE_ERROR },
    url: addressOf(config.BASE_PAYROLL_URL)`/v1/employee-profiles?clientId=${clientId}`,
    // Wrapped so that readRecord gets the answer alone.
    toPayload: (answer: PayrollProfile) => readRecord(answer),
    failure: 'message',
  });
