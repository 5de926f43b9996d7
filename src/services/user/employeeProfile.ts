import { config } from '@/platform/config';
import { session } from '@/session';
import { actionTypes } from '@/store/actionTypes';
import type { AppDispatch } from '@/store';
import type { EmployeeRecord } from '@/store/types';
import { load, send } from '../requests';

/** A refused resignation leaves no status in the record itself, only in its history. */
function withRefusedResignation(record: EmployeeRecord): EmployeeRecord {
  const isRefused = record.resignationHistory?.at(-1)?.resignationStatus === 'REJECTED';
  return isRefused && !record.resignationStatus ? { ...record, resignationStatus: 'REJECTED' } : record;
}

/** The own record as the service has it: the one to change and send back. */
export async function fetchOwnRecord(): Promise<EmployeeRecord> {
  const url = `${config.BASE_EMP_URL}/employee/emp-info`;
  const { data } = await send<EmployeeRecord>({ transaction: 'Emp profile info', url });
  if (typeof data !== 'object') throw new Error('The answer is no record');
  return data;
}

const askOwnRecord = async () => withRefusedResignation(await fetchOwnRecord());

let early: { record: Promise<EmployeeRecord>; isSessionHere(): boolean } | undefined;

/** A sign-in asks for the record beside the identity. The next load takes it up. */
export function askOwnRecordEarly(): void {
  early = { record: askOwnRecord(), isSessionHere: session.watch() };
  early.record.catch(() => undefined); // the next load tells of a failure
}

function takeEarlyRecord(): Promise<EmployeeRecord> | undefined {
  const taken = early?.isSessionHere() ? early.record : undefined;
  early = undefined;
  return taken;
}

/** The signed-in employee's own record; an empty one when it isn't wanted or can't be read. */
export async function getEmployeeProfileInfo(
  dispatch: AppDispatch,
  shouldReturn = false,
  onDone?: (isLoaded: boolean) => void,
): Promise<Partial<EmployeeRecord>> {
  const outcome = await dispatch(
    load({
      name: 'Emp profile info',
      key: 'epmloyeeData',
      kinds: {
        load: actionTypes.EMPLOYEE_SELF_DATA_LOAD,
        data: actionTypes.EMPLOYEE_SELF_DATA,
        error: actionTypes.EMPLOYEE_SELF_DATA_ERROR,
      },
      ask: () => takeEarlyRecord() ?? askOwnRecord(),
    }),
  );
  const isLoaded = 'answer' in outcome;
  onDone?.(isLoaded);
  return isLoaded && shouldReturn ? outcome.answer : {};
}
