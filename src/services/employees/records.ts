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

async function orEmpty<Answer>(answer: Promise<Answer>): Promise<Partial<Answer>> {
  try {
    return { ...(await answer) };
  } catch (error) {
    warn('A record could not be looked up', error);
    return {};
  }
}

export const getEmpDetail = (orgId: string, empId: string) => orEmpty(fetchEmployee(orgId, empId));
export const getAppliedLeaveUserDetails = (userId: string) => orEmpty(fetchAppliedLeaveUser(userId));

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
