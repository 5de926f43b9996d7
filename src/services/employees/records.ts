import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import type { AppliedLeaveUser, EmployeeRecord, UserData } from '@/store/types';
import { addressOf, readEntries, send } from '../requests';
import { isLeftForExit } from './exitContacts';

const fetchRecord = async <Answer>(transaction: string, url: string) =>
  (await send<Answer>({ transaction, url, hasClient: true })).data;

/** One employee's whole record. A change is sent back with every field of it. */
export const fetchEmployee = (orgId: string, empId: string) =>
  fetchRecord<EmployeeRecord>('Employee record', addressOf(config.BASE_EMP_URL)`/org/${orgId}/employee/${empId}`);

/** The attendance service's record of who applied for a leave, by user id. */
const fetchAppliedLeaveUser = (userId: string) =>
  fetchRecord<AppliedLeaveUser>('Applied leave user', addressOf(config.BASE_TAVREL_URL)`/user/${userId}`);

/** `CALL_FOR` tells apart the answers of several look-ups at once. */
type Labelled<Answer> = Partial<Answer> & { CALL_FOR?: string };

async function label<Answer>(answer: Promise<Answer>, CALL_FOR: string): Promise<Labelled<Answer>> {
  const found: Partial<Answer> = await answer.catch((error: Error) => {
    warn('A record could not be looked up', error);
    return {};
  });
  return CALL_FOR ? { ...found, CALL_FOR } : { ...found };
}

export const getEmpDetail = (orgId: string, empId: string, CALL_FOR = '') => label(fetchEmployee(orgId, empId), CALL_FOR);
export const getAppliedLeaveUserDetails = (userId: string, CALL_FOR: string) =>
  label(fetchAppliedLeaveUser(userId), CALL_FOR);

interface SupervisorQuestion {
  userData: Partial<UserData>;
  /** Called before the answer is given, also after a failure. */
  onCompletion?: () => void;
}

/** The record of the user's supervisor; an empty one when there is none or it can't be read. */
export async function getSupervisorDetails({ userData, onCompletion }: SupervisorQuestion): Promise<Partial<EmployeeRecord>> {
  const { orgId, reportsTo } = userData;
  const found = orgId && reportsTo ? await getEmpDetail(orgId, reportsTo) : {};
  onCompletion?.();
  if (!('contacts' in found)) return found;
  const contacts = readEntries<EmployeeRecord['contacts'][number]>(found.contacts ?? [], 'type');
  return { ...found, contacts: contacts.filter((contact) => !isLeftForExit(contact)) };
}
