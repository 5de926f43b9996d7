import { addDays, dayOf, eachDay, type Day } from './days';
import { leaveOn } from './leaves';
import { isEmployedOn, type Organisation } from './organisation';
import { reportOf } from './reports';
import type { Employee } from './types';

export const monthOf = (day: Day) => day.slice(0, 7);

/** The days of a month such as "2027-01". */
export const daysOf = (month: string): Day[] =>
  eachDay(`${month}-01`, addDays(`${month}-01`, 30)).filter((day) => monthOf(day) === month);

/** Leaves and days off are paid; of half a day's work the other half only with a leave for it. */
function shareOf(organisation: Organisation, employee: Employee, day: Day, now: number): number {
  if (!isEmployedOn(day, employee)) return 0;
  const status = reportOf(organisation, employee, day, now)?.status;
  if (status === 'ABSENT') return 0;
  return status === 'HALFDAY' && !leaveOn(organisation.leaves, employee.uuid, day) ? 0.5 : 1;
}

/** So many days of a month, up to now, somebody is paid for. */
export const paidDaysOf = (organisation: Organisation, employee: Employee, month: string, now: number): number =>
  daysOf(month)
    .filter((day) => day <= dayOf(now))
    .reduce((sum, day) => sum + shareOf(organisation, employee, day, now), 0);
