/*
 * Makes up the attendance of the past weeks: a usual log for each working day, hand-written logs
 * where a day went differently, and two that are still running. Leaves, holiday requests, faces
 * and employees are read from the organisation, so they must be in place before seedLogs is
 * called. Corrections are attached at the very end, once the logs they refer to exist.
 */
import { isEmployedOn, type Organisation } from './organisation';
import { addDays, eachDay, hours, minutes, timeOn, type Day } from './days';
import { isPublicHoliday } from './holidays';
import { leaveOn } from './leaves';
import type { Correction, Log } from './logs';
import { assignmentsOn, dayOffOn, rosterReach } from './roster';
import { addCorrections } from './seedCorrections';
import { shiftOf, shiftTimes, siteOf, type Shift } from './sites';
import type { Employee } from './types';

const position = (siteId: string) => {
  const { latitude, longitude } = siteOf(siteId);
  return { latitude, longitude };
};

/**
 * Without an end the log is still running and has no end position. Both positions are those of the
 * site itself.
 */
function log(employee: Employee, id: string, shift: Shift, start: number, end?: number): Log {
  const place = position(shift.siteId);
  return {
    id,
    empId: employee.uuid,
    siteId: shift.siteId,
    shiftId: shift.id,
    start,
    end,
    roleId: employee.defaultRole,
    counts: true,
    startPosition: place,
    endPosition: end ? place : undefined,
  };
}

/** At the annexe, open at any hour, people work from nine to six. */
const usualTimes = (shift: Shift, day: Day) =>
  shift.id === 'shift-annexe-any' ? { start: timeOn(day, 9), end: timeOn(day, 18) } : shiftTimes(shift, day);

function usualLog(organisation: Organisation, employee: Employee, day: Day): Log | undefined {
  const { uuid, defaultLocation } = employee;
  // Days before joining or after leaving, public holidays and whole days off leave no log. Half a
  // day's leave passes, as dayOffOn doesn't report it.
  if (!isEmployedOn(day, employee) || isPublicHoliday(day) || dayOffOn(organisation, employee, day)) return undefined;
  // Who has no roster gets an empty list of assignments and so falls back to the first shift of
  // the default site.
  const shift = shiftOf(assignmentsOn(organisation, employee, day)[0]?.shiftId) ?? siteOf(defaultLocation).shifts[0];
  const { start, end } = usualTimes(shift, day);
  const halfLeave = leaveOn(organisation.leaves, uuid, day);
  // For a shift from 9:00 to 18:00 this is 13:30. A leave in the first half starts the work there,
  // one in the second half ends it there, and either way 4.5 hours remain, enough for a half day.
  const middle = (start + end) / 2;
  // The id drops "emp-" from the uuid, giving log-m4 and the day; addCorrections searches for
  // exactly this form.
  return log(
    employee,
    `log-${uuid.slice(4)}-${day}`,
    shift,
    halfLeave?.slot === 'FIRST_HALF' ? middle : start,
    halfLeave?.slot === 'SECOND_HALF' ? middle : end,
  );
}

interface Exception {
  id: string;
  /**
   * Days from the seeding day, negative for the past.
   */
  offset: number;
  /**
   * Minutes since midnight, as is to: 13 * 60 + 10 means 13:10.
   */
  from: number;
  to?: number;
  correction?: Partial<Correction>;
  isInReview?: boolean;
}

/** Days that differ from the usual; without an id the person was absent. */
const exceptions: Record<string, Exception[]> = {
  'emp-asha': [
    {
      id: 'log-asha-2',
      offset: -2,
      from: 9 * 60,
      to: 13 * 60 + 10,
      correction: { action: 'UPDATE', reason: 'missed out punch', waitsFor: 'emp-ravi' },
    },
    { id: '', offset: -3, from: 0 },
    {
      id: 'log-asha-4',
      offset: -4,
      from: 9 * 60,
      to: 18 * 60,
      correction: { action: 'UPDATE', status: 'REJECTED', reason: 'network issue', waitsFor: '' },
    },
    // With the two hours of overtime that the roster grants.
    { id: 'log-asha-6', offset: -6, from: 9 * 60, to: 20 * 60 },
    { id: 'log-asha-13', offset: -13, from: 9 * 60, to: 13 * 60, isInReview: true },
  ],
  'emp-priya': [
    {
      id: 'log-priya-1',
      offset: -2,
      from: 9 * 60,
      to: 18 * 60,
      correction: { action: 'CREATE', reason: 'device not working', waitsFor: 'emp-ravi' },
    },
  ],
  'emp-m1': [
    {
      id: 'log-m1-1',
      offset: -3,
      from: 8 * 60,
      to: 16 * 60,
      correction: {
        action: 'CREATE',
        kind: 'supervisorRegularisation',
        reason: 'late employee registration',
        waitsFor: 'emp-ravi',
      },
    },
  ],
};

function exceptionalLog(employee: Employee, today: Day, { id, offset, from, to, correction, isInReview }: Exception): Log {
  const day = addDays(today, offset);
  // Taken from the default site and not from the roster, so an exception for somebody on another
  // shift would carry the wrong shiftId.
  const shift = siteOf(employee.defaultLocation).shifts[0];
  // A missing to stays undefined, which leaves the log open.
  const made = log(employee, id, shift, timeOn(day, 0, from), to && timeOn(day, 0, to));
  if (!correction) return { ...made, isInReview };
  // Proposes the same start with an end at 18:00, so Asha's 9:00 to 13:10 would grow to a full
  // day.
  const proposal = { siteId: shift.siteId, shiftId: shift.id, start: made.start, end: timeOn(day, 18), roleId: made.roleId };
  // A log that is itself the thing asked for doesn't count; one that is merely to be changed still
  // does.
  made.counts = correction.action !== 'CREATE';
  // The exception's own fields override these defaults, such as REJECTED for the status. A
  // proposal is made just for an update that wasn't refused: with CREATE the log already carries
  // the times asked for.
  made.correction = {
    action: 'UPDATE',
    kind: 'employeeRegularisation',
    status: 'AWAITING_APPROVAL',
    reason: '',
    othersRemark: '',
    modifiedOn: timeOn(addDays(day, 1), 9),
    waitsFor: '',
    proposal: correction.action === 'UPDATE' && correction.status !== 'REJECTED' ? proposal : undefined,
    ...correction,
  };
  return made;
}

/** Two people are at work whenever somebody tries the app. */
function runningLog(organisation: Organisation, empId: string, id: string, now: number): Log {
  // The assertion relies on the id being among the employees; seedLogs passes two that are in the
  // table of people.
  const employee = organisation.employees.find(({ uuid }) => uuid === empId)!;
  // Rounds down to the full minute before going back two hours: at 14:07:35 the work began at
  // 12:07:00.
  const start = Math.floor(now / minutes(1)) * minutes(1) - hours(2);
  return log(employee, id, shiftOf('shift-annexe-any')!, start);
}

export function seedLogs(organisation: Organisation, now: number): Log[] {
  const today = organisation.seededOn;
  // Ends with yesterday, so that today holds no finished usual log beside the running ones.
  const days = eachDay(addDays(today, rosterReach[0]), addDays(today, -1));
  // Whoever has no face registered gets no past logs at all.
  const people = organisation.employees.filter(({ uuid }) => organisation.faces.has(uuid));
  const logs = [
    ...people.flatMap((employee) => {
      const own = exceptions[employee.uuid] ?? [];
      // Includes entries with an empty id, so their day loses its usual log and gets no other in
      // return: that is how Asha is absent three days ago.
      const exceptionalDays = own.map(({ offset }) => addDays(today, offset));
      // Logs that would end after now are dropped: at 3:00 last night's shift, which lasts until
      // 6:00, isn't finished and mustn't appear as if it were.
      return [
        ...days
          .filter((day) => !exceptionalDays.includes(day))
          .map((day) => usualLog(organisation, employee, day))
          .filter((made) => made !== undefined)
          .filter(({ end }) => end! <= now),
        ...own.filter(({ id }) => id).map((exception) => exceptionalLog(employee, today, exception)),
      ];
    }),
    runningLog(organisation, 'emp-ravi', 'log-ravi-1', now),
    runningLog(organisation, 'emp-priya', 'log-priya-2', now),
  ];
  return addCorrections(logs, today);
}
