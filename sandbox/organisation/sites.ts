import type { ClockTime } from '../../src/store/types';
import { Refusal } from '../http/reply';
import { addDays, dayOf, timeOn, type Day } from './days';
import type { Employee } from './types';

/** Minutes since midnight; an end at or before the start lies on the next day. */
export interface Shift {
  id: string;
  name: string;
  siteId: string;
  start: number;
  end: number;
}

interface Place {
  latitude: number;
  longitude: number;
}

export interface Site extends Place {
  id: string;
  name: string;
  address: string;
  radius: number;
  enforceRoster: boolean;
  autoSelectShift: boolean;
  /** Every shift is suggested, not only the next one. */
  suggestsAll?: boolean;
  shifts: Shift[];
}

interface Role {
  id: string;
  name: string;
  functionId: string;
  functionName: string;
}

export const roles: Role[] = [
  { id: 'role-manager', name: 'Manager', functionId: 'func-management', functionName: 'Management' },
  { id: 'role-supervisor', name: 'Supervisor', functionId: 'func-security', functionName: 'Security' },
  { id: 'role-guard', name: 'Guard', functionId: 'func-security', functionName: 'Security' },
  { id: 'role-cleaner', name: 'Cleaner', functionId: 'func-services', functionName: 'Services' },
];

type ShiftSeed = [part: string, name: string, start: number, end: number];

function site(
  part: string,
  name: string,
  [latitude, longitude]: [number, number],
  radius: number,
  shifts: ShiftSeed[],
  rules: Partial<Site> = {},
): Site {
  const id = `site-${part}`;
  return {
    id,
    name,
    address: `${name}, Lake Road, Bengaluru`,
    latitude,
    longitude,
    radius,
    enforceRoster: false,
    autoSelectShift: false,
    shifts: shifts.map(([shift, shiftName, start, end]) => ({
      id: `shift-${part}-${shift}`,
      name: shiftName,
      siteId: id,
      start: start * 60,
      end: end * 60,
    })),
    ...rules,
  };
}

const minute = 1 / 60;

export const sites: Site[] = [
  site('north', 'North Gate', [12.97, 77.59], 200, [['day', 'Day shift', 9, 18], ['night', 'Night shift', 22, 6]], { enforceRoster: true }),
  site('annexe', 'North Annexe', [12.97, 77.59], 300, [['any', 'Any hour', 0, 24 - minute]]),
  site('south', 'South Depot', [12.95, 77.59], 150, [['day', 'Morning shift', 8, 16]], { autoSelectShift: true }),
  site('office', 'Head Office', [12.98, 77.61], 100, [['day', 'Office hours', 9.5, 18.5]]),
  ...[1, 2, 3, 4, 5, 6, 7].map((number) =>
    site(`far-${number}`, `Far Site ${number}`, [13 + number / 100, 77.59], 100, [['day', 'Day shift', 9, 18]]),
  ),
];

const gate: [number, number] = [12.97, 77.59];

/** Only a switch brings these: a site without shifts, one that leaves the choice to the person, and a long list of others. */
export const spareSites: Site[] = [
  site('store', 'Store Room', gate, 200, []),
  site('bay', 'Loading Bay', gate, 200, [['early', 'Early shift', 6, 14], ['day', 'Day shift', 9, 18], ['late', 'Late shift', 14, 22]], {
    autoSelectShift: true,
    suggestsAll: true,
  }),
  ...Array.from({ length: 300 }, (_, index) =>
    site(`post-${index + 1}`, `Post ${index + 1}`, gate, 200, [['day', 'Day shift', 9, 18]]),
  ),
];

/** What a full and a half day of every shift take. */
export const fullDay = { hours: 8, minutes: 0 };
export const halfDay = { hours: 4, minutes: 0 };

const everySite = [...sites, ...spareSites];
const shifts = everySite.flatMap((each) => each.shifts);

export const shiftOf = (shiftId?: string) => shifts.find(({ id }) => id === shiftId);
export const roleOf = (roleId?: string) => roles.find(({ id }) => id === roleId);

export function siteOf(siteId: string): Site {
  const found = everySite.find(({ id }) => id === siteId);
  if (!found) throw new Refusal(404, `There is no site "${siteId}"`);
  return found;
}

export const sitesOf = ({ tags }: Employee) => sites.filter(({ id }) => tags.includes(id));

/** Supervisors see the sites and roles of their area, a manager everything. */
export const permittedSites = ({ defaultRole }: Employee) =>
  (defaultRole === 'role-manager' ? sites : sites.slice(0, 3)).map(({ id }) => id);
export const permittedRoles = ({ defaultRole }: Employee) =>
  roles.map(({ id }) => id).filter((id) => id !== 'role-manager' || defaultRole === 'role-manager');

/** Start and end of a shift that begins on a day. */
export const shiftTimes = (shift: Shift, day: Day) => {
  const end = shift.end > shift.start ? shift.end : shift.end + 24 * 60;
  return { start: timeOn(day, 0, shift.start), end: timeOn(day, 0, end) };
};

/** Whether a shift that began today or yesterday is under way. */
export const isRunning = (shift: Shift, now: number) =>
  [0, -1].map((daysBack) => shiftTimes(shift, addDays(dayOf(now), daysBack))).some(({ start, end }) => start <= now && now < end);

export function clockTime(minutes: number): Required<ClockTime> {
  const hour = Math.floor(minutes / 60) % 24;
  return { hours: hour % 12 || 12, minutes: Math.round(minutes % 60), period: hour < 12 ? 'AM' : 'PM' };
}

export function metresBetween(from: Place, to: Place) {
  const radians = Math.PI / 180;
  const north = (to.latitude - from.latitude) * radians;
  const east = (to.longitude - from.longitude) * radians * Math.cos(((from.latitude + to.latitude) / 2) * radians);
  return 6371_000 * Math.hypot(north, east);
}

/** The sites lie in one city. Whoever is in another part of the world finds them around themselves. */
export function siteSeenFrom(place: Place, site: Site): Site {
  const [latitude, longitude] = gate;
  if (metresBetween(place, { latitude, longitude }) < 100_000) return site;
  return {
    ...site,
    latitude: site.latitude - latitude + place.latitude,
    longitude: site.longitude - longitude + place.longitude,
  };
}
