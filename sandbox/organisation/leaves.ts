/*
 * Holds the kinds of leave, seeds applications around the current day and answers questions about
 * them. No balance is stored: `daysLeft` takes the counts of pending and approved applications
 * from the total of the type. Cancelling is a flag beside the status, so whoever looks for valid
 * leave has to check both.
 */
import { addDays, daysBetween, timeOn, type Day } from './days';
import { sites } from './sites';
import type { Employee } from './types';

export interface LeaveType {
  id: string;
  name: string;
  total: number;
  rules: Record<string, unknown>;
}

/**
 * Kept out of `leaveTypes`. `leaveTypeOf` falls back to it for any id that the list doesn't have.
 */
export const compOff: LeaveType = { id: 'comp-off', name: 'COMP_OFF', total: 2, rules: {} };

export const leaveTypes: LeaveType[] = [
  { id: 'lt-annual', name: 'annual leaves', total: 12, rules: { isAccuredLeave: true, accuredLeavePerMonth: 1 } },
  {
    id: 'lt-sick',
    name: 'sick leaves',
    total: 8,
    rules: { isDocumentMandate: true, isHalfDayLeaveAllowed: true, backDatedLeaveDays: 7 },
  },
  { id: 'lt-casual', name: 'casual leaves', total: 6, rules: { isHalfDayLeaveAllowed: true } },
];

export interface Leave {
  uuid: string;
  empId: string;
  typeId: string;
  startDate: Day;
  endDate: Day;
  /** Days, 0.5 for a half one. */
  count: number;
  /**
   * Goes with a `count` of 0.5 in the seeds; a leave of whole days has none.
   */
  slot?: 'FIRST_HALF' | 'SECOND_HALF';
  status: 'PENDING' | 'APPROVED' | 'REJECTED';
  isCancelled?: boolean;
  reason: string;
  rejectReason?: string;
  compOffIds?: string[];
  /**
   * May name a site that `sites` doesn't have, which `siteNameOf` allows for.
   */
  siteId: string;
  appliedOn: number;
  decidedOn?: number;
  /**
   * The id of a user, not of an employee as in `empId`.
   */
  createdBy: string;
  file?: LeaveFile;
}

/** A document as it was sent; one of the demo's own has no bytes and is drawn. */
interface LeaveFile {
  fileUrl: string;
  fileName: string;
  type?: string;
  bytes?: Buffer;
}

/**
 * `first` and `last` are days counted from today, negative for the past. `more` overrides what
 * `seedLeaves` works out.
 */
type Seed = [uuid: string, typeId: string, first: number, last: number, status: Leave['status'], more?: Partial<Leave>];

const seeds: Seed[] = [
  ['leave-asha-1', 'lt-annual', 10, 11, 'PENDING', { reason: 'Family visit' }],
  ['leave-asha-2', 'lt-annual', -20, -20, 'APPROVED', { reason: 'Wedding' }],
  ['leave-asha-3', 'lt-sick', -30, -30, 'REJECTED', { reason: 'Fever', rejectReason: 'No document' }],
  ['leave-asha-4', 'lt-casual', -12, -12, 'APPROVED', { count: 0.5, slot: 'FIRST_HALF', reason: 'Bank' }],
  ['leave-asha-5', 'comp-off', -15, -15, 'APPROVED', { compOffIds: ['co-asha-1'] }],
  ['leave-imran-1', 'comp-off', 5, 5, 'PENDING', { compOffIds: ['co-imran-1'] }],
  [
    'leave-neha-1', 'lt-sick', 4, 4, 'PENDING',
    { count: 0.5, slot: 'FIRST_HALF', reason: 'Dentist', file: { fileUrl: 'leaves/leave-neha-1', fileName: 'appointment.pdf' } },
  ],
  ['leave-priya-1', 'lt-annual', 3, 3, 'PENDING', { reason: 'Moving house' }],
  ['leave-m5-1', 'lt-casual', 0, 0, 'APPROVED', { reason: 'At home' }],
  ['leave-ravi-1', 'lt-annual', 8, 8, 'PENDING', { reason: 'Family visit' }],
];

export const seedLeaves = (today: Day, siteOf: (empId: string) => string): Leave[] =>
  seeds.map(([uuid, typeId, first, last, status, more]) => {
    // "leave-asha-1" gives "asha", from which the ids of employee and user are made. A name with a
    // hyphen would be cut short.
    const person = uuid.split('-')[1];
    // Three days before the leave began, or before today if it is still to come: a `first` of -20
    // gives 23 days ago, and 10 gives three days ago. Without the minimum, that second application
    // would lie a week in the future.
    const appliedOn = timeOn(addDays(today, Math.min(first, 0) - 3), 10);
    // Both ends count, so 10 to 11 makes 2 days. `more` has to stay last, or the 0.5 of a half day
    // would be lost to the computed 1.
    return {
      uuid,
      empId: `emp-${person}`,
      typeId,
      startDate: addDays(today, first),
      endDate: addDays(today, last),
      count: last - first + 1,
      status,
      reason: '',
      siteId: siteOf(`emp-${person}`),
      appliedOn,
      decidedOn: status === 'PENDING' ? undefined : appliedOn + 24 * 3600_000,
      createdBy: `user-${person}`,
      ...more,
    };
  });

/** One waiting request for each of these people, two from every site: more sites than the demo has. */
export const moreLeaves = (people: Employee[], today: Day): Leave[] =>
  people.map(({ uuid, userId }, index) => ({
    uuid: `leave-${uuid.slice(4)}-1`,
    empId: uuid,
    typeId: 'lt-annual',
    startDate: addDays(today, 5 + (index % 20)),
    endDate: addDays(today, 6 + (index % 20)),
    count: 2,
    status: 'PENDING',
    reason: 'Family visit',
    siteId: `site-${1 + Math.floor(index / 2)}`,
    appliedOn: timeOn(addDays(today, -1 - Math.floor(index / 8)), 10),
    createdBy: userId,
  }));

/**
 * An unknown "site-7" is shown as "Site 7".
 */
export const siteNameOf = ({ siteId }: Pick<Leave, 'siteId'>) =>
  sites.find(({ id }) => id === siteId)?.name ?? siteId.replace('site-', 'Site ');

/** After a month nothing can be approved any more. */
export const isLocked = ({ startDate, status }: Leave, today: Day) => status === 'PENDING' && daysBetween(startDate, today) > 30;

export const leaveTypeOf = ({ typeId }: Leave) => leaveTypes.find(({ id }) => id === typeId) ?? compOff;

/** The approved leave of a day, if any. */
export const leaveOn = (leaves: Leave[], empId: string, day: Day) =>
  leaves.find(
    (leave) =>
      leave.empId === empId &&
      leave.status === 'APPROVED' &&
      !leave.isCancelled &&
      leave.startDate <= day &&
      day <= leave.endDate,
  );

/** Refused and cancelled applications give their days back. */
export const daysLeft = (leaves: Leave[], empId: string, type: LeaveType) =>
  leaves
    .filter((leave) => leave.empId === empId && leave.typeId === type.id)
    .filter((leave) => leave.status !== 'REJECTED' && !leave.isCancelled)
    .reduce((left, { count }) => left - count, type.total);
