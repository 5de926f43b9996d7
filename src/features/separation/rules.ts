import { formatPlain } from '@/languages';
import { dayjs, readDate, toDay, type Dayjs } from '@/services/dates';
import { exitSource, isLeftForExit, type ReceivedRecord } from '@/services/employees';
import type { AnyDate, ClearanceFormData, Day } from '@/store/types';
import type { ExitContacts, Leaver, ResignationConfig } from './types';

const usualNotice = 30;

export const noticeDays = ({ noticePeriodConfigs }: ResignationConfig) =>
  noticePeriodConfigs?.[0]?.noticePeriod ?? usualNotice;

/** As the separation pages write a date, which are in English alone; "" for none. */
export function dateText(date?: AnyDate | Dayjs | null): string {
  const day = dayjs.isDayjs(date) ? date : readDate(date as AnyDate);
  return day ? formatPlain(day, 'DD-MMM-YYYY') : '';
}

export const dayOf = (date?: AnyDate) => {
  const day = readDate(date);
  return day && toDay(day);
};

/** What somebody asks for with a resignation. */
export const wishOf = ({ requestedLastWorkingDate, resignationReason = '' }: Leaver) =>
  [dayOf(requestedLastWorkingDate), resignationReason].join(' ');

export const nameOf = ({ firstName, lastName }: Pick<Leaver, 'firstName' | 'lastName'>) =>
  [firstName, lastName].filter(Boolean).join(' ');

/** With one of these nobody can ask for a new resignation. */
const openStatuses = ['PENDING', 'APPROVED', 'TERMINATED'];
export const mayApply = ({ resignationStatus = '' }: Leaver) => !openStatuses.includes(resignationStatus);

/** The days that a last working day can be: from today to the end of the notice period. */
const isInWindow = (day: Dayjs, last: Dayjs) => !day.isBefore(dayjs(), 'day') && !day.isAfter(last, 'day');

export interface ResignForm extends ExitContacts {
  requestDate: Dayjs;
  /** The last day of the notice period. */
  lastDatePolicy: Dayjs;
  requestLastDate: Day | '';
  resignationReason: string;
}

const getContactFromEmpData = ({ contacts, addresses }: Leaver): ExitContacts => {
  const left = contacts?.filter(isLeftForExit);
  const contact = (wanted: string) => left?.find(({ type }) => type === wanted)?.contact ?? '';
  const address = addresses?.filter(isLeftForExit).find(({ addressType }) => addressType === 'CUSTOM_ADDRESS');
  return { phone: contact('MOBILE'), emailID: contact('EMAIL'), address: address?.addressLine1 ?? '' };
};

/**
 * The values of the present request, or the starting values of a new one, which come from an earlier request while its
 * days can still be chosen. For a manager it's always the present request.
 */
export function fillResignationForm(record: Leaver, config: ResignationConfig, isNew = mayApply(record)): ResignForm {
  const asked = readDate(record.resignationInitiatedOn);
  const lastDay = (asked ?? dayjs()).add(noticeDays(config), 'day');
  const isOver = isNew && lastDay.isBefore(dayjs(), 'day');
  const requested = readDate(record.requestedLastWorkingDate);
  return {
    requestDate: asked && !isOver ? asked : dayjs(),
    lastDatePolicy: isOver ? dayjs().add(noticeDays(config), 'day') : lastDay,
    requestLastDate: requested && (!isNew || (!isOver && isInWindow(requested, lastDay))) ? toDay(requested) : '',
    resignationReason: record.resignationReason ?? '',
    ...getContactFromEmpData(record),
  };
}

/**
 * The chosen day if it can still be chosen. It may not: the form can stay open over midnight, and the rules can arrive
 * late.
 */
export function stillOpen(chosen: Day | '', last: Dayjs): Day | '' {
  const day = readDate(chosen);
  return day && isInWindow(day, last) ? chosen : '';
}

/** The latest last working day that a manager can set. After the notice period that is today. */
export const lastAcceptableDay = (lastDatePolicy: Dayjs) => (lastDatePolicy.isBefore(dayjs(), 'day') ? dayjs() : lastDatePolicy);

/**
 * Contacts or addresses without those left for the exit. The record is the service's own, whose lists can be missing or
 * hold nulls.
 */
const withoutLeftForExit = (list: unknown): unknown[] => (Array.isArray(list) ? list.filter((entry) => !isLeftForExit(entry)) : []);

/** Replaces the record's contacts for the time after the exit. */
export const withExitContacts = (
  { contacts, addresses }: ReceivedRecord,
  uuid: string,
  { phone, emailID, address }: ExitContacts,
  pincode: string,
): ReceivedRecord => ({
  contacts: [
    ...withoutLeftForExit(contacts),
    { isPrimary: false, contact: phone, type: 'MOBILE', uuid, source: exitSource },
    { isPrimary: false, contact: emailID, type: 'EMAIL', uuid, source: exitSource },
  ],
  addresses: [
    ...withoutLeftForExit(addresses),
    { addressLine1: address, addressType: 'CUSTOM_ADDRESS', state: null, uuid, pincode, source: exitSource },
  ],
});

export const withoutExitContacts = ({ contacts, addresses }: ReceivedRecord): ReceivedRecord => ({
  ...(Array.isArray(contacts) && { contacts: withoutLeftForExit(contacts) }),
  ...(Array.isArray(addresses) && { addresses: withoutLeftForExit(addresses) }),
});

export const isWithdrawnByManager = ({ resignationWithdrawnBy, uuid }: Leaver) =>
  !!resignationWithdrawnBy && resignationWithdrawnBy !== uuid;

/** When the last request was refused or withdrawn, and whether a new one is allowed yet. */
export function lastRefusal(record: Leaver, { coolingPeriod = 0 }: ResignationConfig) {
  const last = record.resignationHistory?.at(-1);
  const isWithdrawn = last?.resignationStatus === 'WITHDRAWN' && !!record.resignationWithdrawnBy;
  if (!last || !(isWithdrawn || last.resignationStatus === 'REJECTED')) return undefined;
  const daysSince = dayjs().diff(readDate(last.resignationUpdatedOn), 'day');
  return {
    resignationStatus: last.resignationStatus,
    resignationInitiatedOn: last.resignationUpdatedOn,
    canReapply: !coolingPeriod || daysSince > coolingPeriod,
  };
}

/** An accepted resignation can be taken back up to its last working day. */
export function canRevoke({ resignationStatus, approvedLastWorkingDate }: Leaver) {
  const lastDay = readDate(approvedLastWorkingDate);
  return resignationStatus === 'APPROVED' && !!lastDay && !lastDay.isBefore(dayjs(), 'day');
}

/** The clearance form that has been filed, if any. */
export function filedClearance(leaver: Leaver): ClearanceFormData | undefined {
  const { resignationStatus, resignationMetaData, terminationMetaData } = leaver;
  const form =
    resignationStatus === 'APPROVED' ? resignationMetaData?.clearanceFormData : terminationMetaData?.terminationClearanceFormData;
  return form && Object.keys(form).length > 0 ? form : undefined;
}
