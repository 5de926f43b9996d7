import { isEmployedOn, teamOf, type Organisation } from './organisation';
import { dayOf, type Day } from './days';
import { isOpen, workOn } from './logs';
import { reportOf } from './reports';
import { assignmentsOn } from './roster';
import { shiftOf, shiftTimes, siteOf } from './sites';
import type { Employee } from './types';

export type Figure =
  | 'ACTIVE_WORKER' | 'NO_SHOW' | 'LOGGED_OUT' | 'HALFDAY' | 'OVER_TIME' | 'PRESENT' | 'ABSENT' | 'MISSED_PUNCH';

interface Place {
  siteId: string;
  shiftId?: string;
}

/** Where somebody worked on a day, else was to work. */
function placeOf(organisation: Organisation, employee: Employee, day: Day): Place {
  const [log] = workOn(organisation, employee.uuid, day);
  if (log) return log;
  const assigned = assignmentsOn(organisation, employee, day)[0];
  const siteId = assigned?.siteId ?? employee.defaultLocation;
  return { siteId, shiftId: assigned?.shiftId ?? siteOf(siteId).shifts[0].id };
}

function figuresOf(organisation: Organisation, employee: Employee, day: Day, now: number): Figure[] {
  const logs = workOn(organisation, employee.uuid, day);
  if (logs.some((log) => isOpen(log, now))) return ['ACTIVE_WORKER'];
  const report = reportOf(organisation, employee, day, now);
  const overtime: Figure[] = report?.extraHours ? ['OVER_TIME'] : [];
  if (day < dayOf(now)) {
    const status = report?.isMissedPunch ? 'MISSED_PUNCH' : report?.status;
    return status === 'PRESENT' || status === 'HALFDAY' || status === 'ABSENT' || status === 'MISSED_PUNCH'
      ? [status, ...overtime]
      : [];
  }
  if (logs.length) return [report?.status === 'HALFDAY' ? 'HALFDAY' : 'LOGGED_OUT', ...overtime];
  const shift = shiftOf(placeOf(organisation, employee, day).shiftId);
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
      const place = placeOf(organisation, employee, day);
      return place.siteId === siteId && (!shiftId || place.shiftId === shiftId);
    })
    .filter((employee) => figuresOf(organisation, employee, day, now).includes(figure));
}
