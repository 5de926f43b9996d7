import { config } from '@/platform/config';
import type { EmployeeRecord } from '@/store/types';
import { addressOf, send, sendChange, untilCutOff } from '../requests';

export interface Whose {
  orgId: string;
  empId: string;
  /** The signed-in person's own record, which has another address. */
  isOwn?: boolean;
}

/** The record as the service has it: anything in it can be missing or of another form. */
export type ReceivedRecord = Partial<Record<keyof EmployeeRecord, unknown>>;

/**
 * Reads an employee's record and writes it back with the change, so that fields unknown to the app stay as they are.
 */
export async function changeEmployee({ orgId, empId, isOwn = false }: Whose, change: (record: ReceivedRecord) => ReceivedRecord) {
  const employees = addressOf(config.BASE_EMP_URL);
  const url = employees`/org/${orgId}/employee/${empId}`;
  const read = async () => {
    const place = isOwn ? { url: employees`/employee/emp-info` } : { url, hasClient: true };
    return (await send<ReceivedRecord>({ ...place, isAsReceived: true })).data;
  };
  const record = await untilCutOff(read());
  if (record?.uuid !== empId) throw new Error('The record is not the one to change'); // somebody else may have signed in
  const sent = change(record);
  await sendChange({ method: 'PUT', url, body: { ...record, ...sent }, hasClient: true }, { sent: { uuid: empId, ...sent }, read });
}
