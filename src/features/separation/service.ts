import { config } from '@/platform/config';
import { createQueue } from '@/platform/queue';
import { readDate } from '@/services/dates';
import { fetchEmployee } from '@/services/employees';
import { addressOf, send } from '@/services/requests';
import { fetchOwnRecord } from '@/services/user';
import type { ClearanceFormData, Day, EmployeeRecord } from '@/store/types';
import { withExitContacts, withoutExitContacts } from './rules';
import { RefusedStep } from './shared/RefusedStep';
import type { ExitContacts, ResignationConfig } from './types';

const inOrganisation = (orgId: string) => addressOf(config.BASE_EMP_URL)`/org/${orgId}`;

type Read = () => Promise<EmployeeRecord>;

interface Step {
  method: 'POST' | 'PUT';
  url: string;
  body: unknown;
  read: Read;
  /** Tells from the record whether a step that failed has arrived all the same, or an earlier try of it. */
  hasArrived: (record: EmployeeRecord) => boolean;
}

/** Sends one step of a separation, and gives the answer, if one came. */
async function take({ read, hasArrived, ...call }: Step): Promise<unknown> {
  try {
    return (await send<unknown>({ ...call, hasClient: true })).data;
  } catch (error) {
    if (await read().then(hasArrived, () => false)) return undefined;
    throw error;
  }
}

export async function fetchResignationConfig(orgId: string): Promise<ResignationConfig> {
  const url = addressOf(config.BASE_CUST_URL)`/org/${orgId}/resignation-config`;
  const { data } = await send<ResignationConfig>({ url, hasClient: true });
  if (typeof data !== 'object') throw new Error('The answer holds no rules');
  return data;
}

interface ResignationRequest {
  empId: string;
  requestedLastWorkingDate: Day;
  resignationReason: string;
}

export const initiateResignation = (orgId: string, request: ResignationRequest) =>
  take({
    method: 'POST',
    url: `${inOrganisation(orgId)}/initiate-resignation`,
    body: [request],
    read: fetchOwnRecord,
    hasArrived: ({ resignationStatus }) => resignationStatus === 'PENDING',
  });

interface Acceptance {
  empId: string;
  approvedLastWorkingDate: Day;
}

export const acceptResignation = (orgId: string, { empId, approvedLastWorkingDate }: Acceptance) =>
  take({
    method: 'PUT',
    url: `${inOrganisation(orgId)}/update-resignation`,
    body: [{ empId, resignationStatus: 'APPROVED', approvedLastWorkingDate }],
    read: () => fetchEmployee(orgId, empId),
    hasArrived: (record) =>
      record.resignationStatus === 'APPROVED' && readDate(record.approvedLastWorkingDate)?.isSame(approvedLastWorkingDate, 'day') === true,
  });

/** A clearance also says that the resignation is accepted: one that was withdrawn meanwhile would stand again. */
export async function fileResignationClearance(
  orgId: string,
  { empId, approvedLastWorkingDate }: Acceptance,
  clearanceFormData: ClearanceFormData,
) {
  const read = () => fetchEmployee(orgId, empId);
  if ((await read()).resignationStatus !== 'APPROVED') throw new RefusedStep('This resignation has been withdrawn');
  await take({
    method: 'PUT',
    url: `${inOrganisation(orgId)}/update-resignation`,
    body: [{ empId, resignationStatus: 'APPROVED', approvedLastWorkingDate, resignationMetaData: { clearanceFormData } }],
    read,
    hasArrived: ({ resignationMetaData }) => !!resignationMetaData?.clearanceFormData?.separationRemarks,
  });
}

export const fileTerminationClearance = (orgId: string, empId: string, terminationClearanceFormData: ClearanceFormData) =>
  take({
    method: 'POST',
    url: `${inOrganisation(orgId)}/update-termination-form`,
    body: [{ empId, terminationMetaData: { terminationClearanceFormData } }],
    read: () => fetchEmployee(orgId, empId),
    hasArrived: ({ terminationMetaData }) => !!terminationMetaData?.terminationClearanceFormData?.separationRemarks,
  });

/** Fails too when the service names nobody whose resignation it has withdrawn. */
async function withdraw(orgId: string, empId: string, read: Read) {
  const isWithdrawn = ({ resignationStatus }: EmployeeRecord) => resignationStatus === 'WITHDRAWN';
  const answer = await take({
    method: 'POST',
    url: `${inOrganisation(orgId)}/withdraw-resignation`,
    body: { empIds: [empId], resignationStatus: 'WITHDRAWN' },
    read,
    hasArrived: isWithdrawn,
  });
  if (answer !== undefined && !(answer as { uuid?: string }[] | null)?.[0]?.uuid) throw new Error('Nothing was withdrawn');
}

/** Writes a record back as it was just read, but for the change. */
async function updateRecord(orgId: string, empId: string, read: Read, change: (record: EmployeeRecord) => object) {
  const record = await read();
  if (record.uuid !== empId) throw new Error('The record is not the one to change'); // somebody else may have signed in
  await send({
    method: 'PUT',
    url: inOrganisation(orgId) + addressOf('')`/employee/${empId}`,
    body: { ...record, ...change(record) },
    hasClient: true,
  });
}

/** A record that is written back whole while its resignation is withdrawn would bring the resignation back. */
const inTurn = createQueue();

export const setExitContacts = (orgId: string, empId: string, contacts: ExitContacts) =>
  inTurn(() =>
    updateRecord(orgId, empId, fetchOwnRecord, (record) =>
      withExitContacts(record, empId, contacts, config.EXIT_ADDRESS_PINCODE),
    ),
  );

/** A withdrawal stands, whatever becomes of the tidying after it. */
const tidy = (update: Promise<void>) =>
  update.catch((error: Error) => console.warn('A withdrawn resignation has left something in the record', error.message));

/** Takes the own request back, and the contacts that were left with it. */
export const withdrawOwnResignation = (orgId: string, empId: string) =>
  inTurn(async () => {
    await withdraw(orgId, empId, fetchOwnRecord);
    await tidy(updateRecord(orgId, empId, fetchOwnRecord, withoutExitContacts));
  });

/** Revokes an accepted resignation, and the clearance that was filed for it. */
export async function revokeResignation(orgId: string, empId: string) {
  const read = () => fetchEmployee(orgId, empId);
  await withdraw(orgId, empId, read);
  await tidy(updateRecord(orgId, empId, read, () => ({ resignationMetaData: {} })));
}
