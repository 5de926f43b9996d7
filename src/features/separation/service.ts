import { config } from '@/platform/config';
import { createQueue } from '@/platform/queue';
import { warn } from '@/platform/warn';
import { changeEmployee, fetchEmployee, type Whose } from '@/services/employees';
import { addressOf, alreadyDecided, changedSince, failureMessage, holds, send, sendChange, untilCutOff } from '@/services/requests';
import { fetchOwnRecord } from '@/services/user';
import type { ClearanceFormData, Day, EmployeeRecord } from '@/store/types';
import { dayOf, filedClearance, mayApply, wishOf, withExitContacts, withoutExitContacts } from './rules';
import { RefusedStep } from './shared/RefusedStep';
import type { ExitContacts, Leaver, ResignationConfig } from './types';

export async function fetchResignationConfig(orgId: string): Promise<ResignationConfig> {
  const url = addressOf(config.BASE_CUST_URL)`/org/${orgId}/resignation-config`;
  const { data } = await send<ResignationConfig>({ url, hasClient: true });
  if (typeof data !== 'object') throw new Error('The answer holds no rules');
  return data;
}

/** The record with its days as they are sent. */
async function readSteps({ orgId, empId, isOwn }: Whose) {
  const record = await (isOwn ? fetchOwnRecord() : fetchEmployee(orgId, empId));
  return {
    ...record,
    requestedLastWorkingDate: dayOf(record.requestedLastWorkingDate),
    approvedLastWorkingDate: dayOf(record.approvedLastWorkingDate),
  };
}

interface Step extends Whose {
  method: 'POST' | 'PUT';
  path: string;
  /** What the employee's record holds afterwards. */
  fields: Partial<Record<keyof EmployeeRecord, unknown>>;
  /** The same fields unless said. */
  body?: unknown;
  /** Whether the step comes too late: somebody else, or an earlier try, has taken the separation further. */
  isTooLate?: (record: Leaver) => boolean;
}

/** Takes one step of a separation, and gives the answer, if one came. */
const take = ({ method, path, fields, body, isTooLate, ...whose }: Step) =>
  sendChange<unknown>(
    {
      method,
      url: addressOf(config.BASE_EMP_URL)`/org/${whose.orgId}/${path}`,
      body: body ?? [{ empId: whose.empId, ...fields }],
      hasClient: true,
    },
    { sent: { uuid: whose.empId, ...fields }, read: () => readSteps(whose), isSettled: isTooLate },
  );

const isOtherThan =
  (status: string) =>
  ({ uuid, resignationStatus }: Leaver) =>
    !!uuid && resignationStatus !== status;

interface ResignationRequest {
  empId: string;
  requestedLastWorkingDate: Day;
  resignationReason: string;
}

export async function initiateResignation(orgId: string, request: ResignationRequest) {
  const { empId, ...asked } = request;
  const fields = { resignationStatus: 'PENDING', ...asked };
  const whose = { orgId, empId, isOwn: true };
  const isTooLate = (record: Leaver) => !mayApply(record);
  try {
    await take({ method: 'POST', path: 'initiate-resignation', ...whose, fields, body: [request], isTooLate });
  } catch (error) {
    if (failureMessage(error) !== alreadyDecided) throw error;
    throw new RefusedStep('There is a request already. Please check its last working day');
  }
}

interface Acceptance {
  empId: string;
  approvedLastWorkingDate: Day | '';
  /** Of the clearance, once the resignation is accepted. */
  resignationMetaData?: EmployeeRecord['resignationMetaData'];
}

const accept = (orgId: string, { empId, ...fields }: Acceptance) =>
  take({
    method: 'PUT',
    path: 'update-resignation',
    orgId,
    empId,
    fields: { resignationStatus: 'APPROVED', ...fields },
    isTooLate: isOtherThan(fields.resignationMetaData ? 'APPROVED' : 'PENDING'),
  });

/** Accepts the request that the manager has seen. The employee may have taken it back since, and asked anew. */
export async function acceptResignation(orgId: string, seen: Leaver, approvedLastWorkingDate: Day | '') {
  const empId = seen.uuid ?? '';
  const record = await untilCutOff(fetchEmployee(orgId, empId));
  const isAsSeen = record.resignationStatus === 'PENDING' && wishOf(record) === wishOf(seen);
  const mayHaveArrived = record.resignationStatus === 'APPROVED'; // an earlier try without an answer
  if (!isAsSeen && !mayHaveArrived) throw new Error(changedSince);
  await accept(orgId, { empId, approvedLastWorkingDate });
}

interface Clearance {
  orgId: string;
  empId: string;
  form: ClearanceFormData;
  isTerminated?: boolean;
  file: (record: EmployeeRecord) => Promise<unknown>;
}

/** Files a clearance where there is none: it can't be changed, and a colleague's would be lost. */
async function fileOnce({ orgId, empId, form, isTerminated, file }: Clearance): Promise<void> {
  const record = await untilCutOff(fetchEmployee(orgId, empId));
  const filed = filedClearance(isTerminated ? { ...record, resignationStatus: 'TERMINATED' } : record);
  if (!filed) await file(record);
  else if (!holds(filed, form)) throw new RefusedStep('The clearance form has been filed already');
}

/** Checks first that the resignation is still accepted: filing the clearance would accept a withdrawn one again. */
export const fileResignationClearance = (orgId: string, empId: string, clearanceFormData: ClearanceFormData) =>
  fileOnce({
    orgId,
    empId,
    form: clearanceFormData,
    async file({ resignationStatus, approvedLastWorkingDate }) {
      if (resignationStatus !== 'APPROVED') throw new RefusedStep('This resignation has been withdrawn');
      const lastDay = dayOf(approvedLastWorkingDate) ?? '';
      await accept(orgId, { empId, approvedLastWorkingDate: lastDay, resignationMetaData: { clearanceFormData } });
    },
  });

export const fileTerminationClearance = (orgId: string, empId: string, terminationClearanceFormData: ClearanceFormData) =>
  fileOnce({
    orgId,
    empId,
    form: terminationClearanceFormData,
    isTerminated: true,
    file: () =>
      take({
        method: 'POST',
        path: 'update-termination-form',
        orgId,
        empId,
        fields: { terminationMetaData: { terminationClearanceFormData } },
      }),
  });

/** Also fails when the answer doesn't name the employee. */
async function withdraw(whose: Whose) {
  const fields = { resignationStatus: 'WITHDRAWN' };
  const body = { empIds: [whose.empId], ...fields };
  const isTooLate = isOtherThan(whose.isOwn ? 'PENDING' : 'APPROVED');
  const answer = await take({ method: 'POST', path: 'withdraw-resignation', ...whose, fields, body, isTooLate });
  if (answer !== undefined && !(answer as { uuid?: string }[] | null)?.[0]?.uuid) throw new Error('Nothing was withdrawn');
}

/** One after the other: writing the whole record back during a withdrawal would undo the withdrawal. */
const inTurn = createQueue();

export const setExitContacts = (orgId: string, empId: string, contacts: ExitContacts) =>
  inTurn(() =>
    changeEmployee({ orgId, empId, isOwn: true }, (record) =>
      withExitContacts(record, empId, contacts, config.EXIT_ADDRESS_PINCODE),
    ),
  );

/** Tidies the record after a withdrawal, which counts even if this fails. */
const tidy = (...change: Parameters<typeof changeEmployee>) =>
  changeEmployee(...change).catch((error: Error) =>
    warn('A withdrawn resignation has left something in the record', error),
  );

/** Takes the own request back, and the contacts that were left with it. */
export const withdrawOwnResignation = (orgId: string, empId: string) =>
  inTurn(async () => {
    const whose = { orgId, empId, isOwn: true };
    await withdraw(whose);
    await tidy(whose, withoutExitContacts);
  });

/** Revokes an accepted resignation, and the clearance that was filed for it. */
export async function revokeResignation(orgId: string, empId: string) {
  await withdraw({ orgId, empId });
  await tidy({ orgId, empId }, () => ({ resignationMetaData: {} }));
}
