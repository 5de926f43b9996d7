/*
 * Answers what an employee is to do on a given day by combining fixed plans with the leaves and
 * holiday requests of the organisation. Nothing is stored per day: assignmentsOn turns the day
 * into an offset from seededOn and works the answer out at each call, so a new leave shows at
 * once.
 */
import type { Organisation } from './organisation';
import { addDays, daysBetween, type Day } from './days';
import { hasHoliday } from './holidays';
import { compOff, leaveOn, leaveTypeOf } from './leaves';
import { shiftOf } from './sites';
import type { Employee } from './types';

export type DayOff = 'WEEKLY_OFF' | 'HOLIDAY' | 'REST_DAY' | 'LEAVE' | 'COMP_OFF';

export interface Assignment {
  siteId: string;
  shiftId?: string;
  type?: DayOff;
  leaveName?: string;
  overTime?: { hours: number; minutes: number };
}

/** First and last day of the roster, counted from the day the organisation was made. */
export const rosterReach = [-62, 31] as const;

interface Plan {
  shiftId: string;
  /**
   * Offsets from the seeding day, not weekdays: -5 is five days before it and 0 the day itself.
   * The keys of overtimeHours count likewise.
   */
  weeklyOffs?: number[];
  overtimeHours?: Record<number, number>;
}

const plans: Record<string, Plan> = {
  'emp-asha': { shiftId: 'shift-north-day', weeklyOffs: [-13, -5, 2], overtimeHours: { [-6]: 2, 1: 2 } },
  'emp-imran': { shiftId: 'shift-north-night' },
  'emp-karan': { shiftId: 'shift-north-night' },
  'emp-m4': { shiftId: 'shift-north-day', weeklyOffs: [0] },
  'emp-m5': { shiftId: 'shift-north-day' },
};

/** What an employee is to do on a day; empty for who works without a roster. */
export function assignmentsOn(organisation: Organisation, { uuid, defaultLocation }: Employee, day: Day): Assignment[] {
  const plan = plans[uuid];
  const offset = daysBetween(organisation.seededOn, day);
  // Both ends belong to the roster; beyond them even a planned person counts as working without
  // one.
  const isPlanned = plan && offset >= rosterReach[0] && offset <= rosterReach[1];
  const siteId = isPlanned ? shiftOf(plan.shiftId)!.siteId : defaultLocation;

  // The order decides: a weekly off beats a leave, a leave beats a holiday, and the shift comes
  // last.
  if (isPlanned && plan.weeklyOffs?.includes(offset)) return [{ siteId, type: 'WEEKLY_OFF' }];
  const leave = leaveOn(organisation.leaves, uuid, day);
  // A leave with a slot covers half the day, so the shift stays and usualLog shortens the work
  // instead.
  if (leave && !leave.slot) {
    const type = leaveTypeOf(leave);
    return [{ siteId, type: type === compOff ? 'COMP_OFF' : 'LEAVE', leaveName: type.name }];
  }
  if (hasHoliday(organisation.holidayRequests, uuid, day)) return [{ siteId, type: 'HOLIDAY' }];
  if (!isPlanned) return [];
  const overtime = plan.overtimeHours?.[offset];
  // Overtime is a second entry without a shift, so the shift must stay first: readers take it from
  // index 0.
  return [
    { siteId, shiftId: plan.shiftId },
    ...(overtime ? [{ siteId, overTime: { hours: overtime, minutes: 0 } }] : []),
  ];
}

export const dayOffOn = (organisation: Organisation, employee: Employee, day: Day) =>
  assignmentsOn(organisation, employee, day).find(({ type }) => type);

export const rosterDays = (seededOn: Day) => rosterReach.map((offset) => addDays(seededOn, offset));
