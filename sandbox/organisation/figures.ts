/*
 * Sorts the people below a viewer by how their day went and returns those who match one figure.
 * For each person it settles the place of the day and then the figures: an open duty wins, a past
 * day follows its report, and the current day looks at finished logs or a shift that began without
 * any. The caller hands in `now`, so that all steps judge by the same moment.
 */
import { isEmployedOn, teamOf, type Organisation } from './organisation';
import { dayOf, type Day } from './days';
import { isOpen, workOn, type Log } from './logs';
import { reportOf } from './reports';
import { assignmentsOn } from './roster';
import { shiftOf, shiftTimes, siteOf } from './sites';
import type { Employee } from './types';

/**
 * ACTIVE_WORKER, LOGGED_OUT and NO_SHOW don't come up for a past day, and PRESENT, ABSENT and
 * MISSED_PUNCH come up only there.
 */
export type Figure =
  | 'ACTIVE_WORKER' | 'NO_SHOW' | 'LOGGED_OUT' | 'HALFDAY' | 'OVER_TIME' | 'PRESENT' | 'ABSENT' | 'MISSED_PUNCH';

interface Place {
  siteId: string;
  shiftId?: string;
}

/** Whoever is at work now counts today, also when the duty began yesterday. */
const dutyOf = ({ logs }: Organisation, { uuid }: Employee, day: Day, now: number): Log | undefined =>
  day === dayOf(now) ? logs.find((log) => log.empId === uuid && isOpen(log, now)) : undefined;

/** Where somebody is at work, else has worked on the day or was to work. */
function placeOf(organisation: Organisation, employee: Employee, day: Day, now: number): Place {
  const log = dutyOf(organisation, employee, day, now) ?? workOn(organisation, employee.uuid, day)[0];
  if (log) return log;
  const assigned = assignmentsOn(organisation, employee, day)[0];
  const siteId = assigned?.siteId ?? employee.defaultLocation;
  // Without a shift in the roster the first one of the site stands in, so a site needs at least
  // one.
  return { siteId, shiftId: assigned?.shiftId ?? siteOf(siteId).shifts[0].id };
}

function figuresOf(organisation: Organisation, employee: Employee, day: Day, now: number): Figure[] {
  // Returns alone: overtime isn't shown while the duty is still open.
  if (dutyOf(organisation, employee, day, now)) return ['ACTIVE_WORKER'];
  const logs = workOn(organisation, employee.uuid, day);
  const report = reportOf(organisation, employee, day, now);
  const overtime: Figure[] = report?.extraHours ? ['OVER_TIME'] : [];
  if (day < dayOf(now)) {
    // A missed punch outranks the status of the report. Any status not listed below yields no
    // figure, not even overtime.
    const status = report?.isMissedPunch ? 'MISSED_PUNCH' : report?.status;
    return status === 'PRESENT' || status === 'HALFDAY' || status === 'ABSENT' || status === 'MISSED_PUNCH'
      ? [status, ...overtime]
      : [];
  }
  if (logs.length) return [report?.status === 'HALFDAY' ? 'HALFDAY' : 'LOGGED_OUT', ...overtime];
  const shift = shiftOf(placeOf(organisation, employee, day, now).shiftId);
  // Any report for the day rules out a no-show, and so does a shift that has yet to start.
  const isExpected = !report && shift && shiftTimes(shift, day).start <= now;
  return isExpected ? ['NO_SHOW'] : [];
}

/** The viewer's people at a site, and at one of its shifts, whose day went as asked for. */
export function peopleWith(
  organisation: Organisation,
  viewer: Employee,
  figure: Figure,
  { day, siteId, shiftId, now }: Place & { day: Day; now: number },
): Employee[] {
  return teamOf(organisation, viewer.uuid)
    .filter((employee) => isEmployedOn(day, employee))
    .filter((employee) => {
      const place = placeOf(organisation, employee, day, now);
      // Without a `shiftId` every shift of the site matches.
      return place.siteId === siteId && (!shiftId || place.shiftId === shiftId);
    })
    .filter((employee) => figuresOf(organisation, employee, day, now).includes(figure));
}
