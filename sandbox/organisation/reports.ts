import { isEmployedOn, type Organisation } from './organisation';
import { dayOf, hours, timeOn, type Day } from './days';
import { isPublicHoliday } from './holidays';
import { isOpen, workOn } from './logs';
import { assignmentsOn, rosterDays, type DayOff } from './roster';
import { fullDay, halfDay, shiftOf, shiftTimes } from './sites';
import type { Employee } from './types';

interface DayReport {
  siteId: string;
  status: 'PRESENT' | 'HALFDAY' | 'ABSENT' | DayOff;
  /** Seconds. */
  elapsedTime?: number;
  extraHours?: number;
  /** A log of the day was never ended. */
  isMissedPunch?: boolean;
}

const workedStatus = (worked: number) =>
  worked >= hours(fullDay.hours) ? 'PRESENT' : worked >= hours(halfDay.hours) ? 'HALFDAY' : 'ABSENT';

/** Only overtime that the roster grants counts, and only what was worked beyond the shift. */
function overtime(organisation: Organisation, employee: Employee, day: Day, worked: number): number {
  const assignments = assignmentsOn(organisation, employee, day);
  const granted = assignments.find(({ overTime }) => overTime)?.overTime?.hours ?? 0;
  const shift = shiftOf(assignments[0]?.shiftId);
  if (!granted || !shift) return 0;
  const { start, end } = shiftTimes(shift, day);
  return Math.min(granted, Math.max(0, (worked - (end - start)) / hours(1)));
}

/** How a day went, or nothing while that is still open. */
export function reportOf(organisation: Organisation, employee: Employee, day: Day, now: number): DayReport | undefined {
  const logs = workOn(organisation, employee.uuid, day);
  if (logs.some((log) => isOpen(log, now))) return undefined;
  if (logs.length) {
    const worked = logs.reduce((sum, { start, end = start }) => sum + end - start, 0);
    return {
      siteId: logs[0].siteId,
      status: logs.some(({ isInReview }) => isInReview) ? 'WEEKLY_OFF' : workedStatus(worked),
      elapsedTime: Math.round(worked / 1000),
      extraHours: overtime(organisation, employee, day, worked),
      isMissedPunch: logs.some(({ end }) => !end),
    };
  }
  const [assignment] = assignmentsOn(organisation, employee, day);
  const siteId = assignment?.siteId ?? employee.defaultLocation;
  if (assignment?.type) return { siteId, status: assignment.type };
  const isOver = day < dayOf(now) && now >= dutyEnd(assignment?.shiftId, day);
  // Somebody rostered on a public holiday is expected, so the day is a holiday only once nobody came.
  if (isPublicHoliday(day) && (isOver || !assignment)) return { siteId, status: 'HOLIDAY' };
  const isExpected = isEmployedOn(day, employee) && day >= rosterDays(organisation.seededOn)[0];
  return isOver && isExpected ? { siteId, status: 'ABSENT' } : undefined;
}

const dutyEnd = (shiftId: string | undefined, day: Day) => {
  const shift = shiftOf(shiftId);
  return shift ? shiftTimes(shift, day).end : timeOn(day, 24);
};
