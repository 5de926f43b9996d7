import { config } from '@/platform/config';
import { actionTypes } from '@/store/actionTypes';
import type { AppDispatch } from '@/store';
import type { EmployeeRecord } from '@/store/types';
import { send } from '../requests';

/** A refused resignation leaves no status in the record itself, only in its history. */
function withRefusedResignation(record: EmployeeRecord): EmployeeRecord {
  const isRefused = record.resignationHistory?.at(-1)?.resignationStatus === 'REJECTED';
  return isRefused && !record.resignationStatus ? { ...record, resignationStatus: 'REJECTED' } : record;
}

/** The signed-in employee's own record; an empty one when it isn't wanted or can't be read. */
export async function getEmployeeProfileInfo(
  dispatch: AppDispatch,
  shouldReturn = false,
  onDone?: (isLoaded: boolean) => void,
): Promise<Partial<EmployeeRecord>> {
  dispatch({ type: actionTypes.EMPLOYEE_SELF_DATA_LOAD });
  try {
    const { data } = await send<EmployeeRecord>({
      transaction: 'Emp profile info',
      url: `${config.BASE_EMP_URL}/employee/emp-info`,
    });
    const record = withRefusedResignation(data);
    dispatch({ type: actionTypes.EMPLOYEE_SELF_DATA, payload: record });
    onDone?.(true);
    return shouldReturn ? record : {};
  } catch (error) {
    onDone?.(false);
    dispatch({ type: actionTypes.EMPLOYEE_SELF_DATA_ERROR, payload: error });
    return {};
  }
}
