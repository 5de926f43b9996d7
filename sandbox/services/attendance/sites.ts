/*
 * Lists the sites around a place, with the shifts and roles that a person is offered at each. A
 * call is first resolved to an employee and a place, then sitesByDistance sorts the sites, and the
 * route keeps those whose radius holds the place or those whose radius does not. The shift helpers
 * compare each site's shifts with the sandbox clock, which decides both the suggestion and, for
 * sites inside the radius, the final order.
 */
import type { Shift as ShiftRecord, Site as SiteRecord } from '../../../src/store/types';
import type { Call } from '../../http/call';
import type { Answer } from '../../http/router';
import type { Organisation } from '../../organisation';
import { dayOf, minutes } from '../../organisation/days';
import { assignmentsOn } from '../../organisation/roster';
import {
  clockTime, fullDay, halfDay, isRunning, metresBetween, roles, shiftTimes, siteSeenFrom, sites, spareSites, type Shift, type Site,
} from '../../organisation/sites';
import type { Employee } from '../../organisation/types';
import { employeeAsked, placeAsked } from '../asked';

/**
 * How long before its start a shift already counts as open. The app gets the same number as
 * punchTimeTolerance, so both sides agree.
 */
const earlyMinutes = 15;
const outsidePage = 5;

/** A shift as every answer but the site list carries it. */
export const shiftRecord = ({ id, name, start, end }: Shift) => ({
  _id: id,
  shiftName: name,
  startTime: clockTime(start),
  endTime: clockTime(end),
  pValue: fullDay,
  hValue: halfDay,
});

/**
 * The new _id must follow the spread, or the plain id of shiftRecord would win.
 */
const siteShift = (shift: Shift): ShiftRecord => ({ ...shiftRecord(shift), _id: { $oid: shift.id }, siteId: shift.siteId });

/** The rostered shift; without a roster the one that runs now, else the next to start. */
function suggestedShift(organisation: Organisation, employee: Employee, site: Site, now: number): Shift[] {
  // This comes before the roster check, so such a site offers all its shifts even when it enforces
  // a roster.
  if (site.suggestsAll) return site.shifts;
  const today = dayOf(now);
  if (site.enforceRoster) {
    // Only today's assignments count. If none of them names a shift of this site, the result is
    // empty and there is no fallback to the clock.
    const rostered = assignmentsOn(organisation, employee, today).map(({ shiftId }) => shiftId);
    return site.shifts.filter(({ id }) => rostered.includes(id));
  }
  const wait = (shift: Shift) => {
    const { start, end } = shiftTimes(shift, today);
    // A shift from 9:00 has no wait from 8:45 on, until the moment it ends.
    if (start - minutes(earlyMinutes) <= now && now < end) return 0;
    // Adding a day before the remainder moves a start that has passed to tomorrow. At 20:00 a 9:00
    // start gives (-660 + 1440) % 1440 = 780 minutes, and a 22:00 start gives 1560 % 1440 = 120,
    // so the later shift is suggested.
    return (start - now + minutes(24 * 60)) % minutes(24 * 60);
  };
  // Sorting a copy keeps the shared site.shifts in its own order. Shifts with equal waits stay in
  // that order, so the first listed wins.
  return [...site.shifts].sort((one, other) => wait(one) - wait(other)).slice(0, 1);
}

/** Whether the person has a shift there, but at another time. */
function isAtAnotherTime(organisation: Organisation, employee: Employee, site: Site, now: number) {
  const suggested = suggestedShift(organisation, employee, site, now);
  const canStart = (shift: Shift) => isRunning(shift, now) || isRunning(shift, now + minutes(earlyMinutes));
  // A site that suggests nothing is not "at another time", so it keeps its rank among the nearest.
  return suggested.length > 0 && !suggested.some(canStart);
}

/**
 * The manager role is offered only to those who have it as their default. A mapId joins both ids:
 * "site-a" with "role-manager" gives "map-a-manager".
 */
export const siteRoles = (site: Site, { defaultRole }: Employee) =>
  roles
    .filter(({ id }) => id !== 'role-manager' || id === defaultRole)
    .map((role) => ({ ...role, mapId: site.id.replace('site', 'map') + role.id.replace('role', ''), isDefault: role.id === defaultRole }));

/** Nearest first; at one place the own default site, then those without a roster. */
export function sitesByDistance(call: Call, { defaultLocation }: Employee, search = '', moreSites = 0) {
  // The search ignores case, and the empty default matches every name.
  const place = placeAsked(call, 'latitude', 'longitude');
  return [...sites, ...spareSites.slice(0, moreSites)]
    .filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()))
    .map((site) => siteSeenFrom(place, site))
    .map((site) => ({ site, distance: metresBetween(place, site) }))
    .sort(
      (one, other) =>
        Math.round(one.distance - other.distance) ||
        Number(other.site.id === defaultLocation) - Number(one.site.id === defaultLocation) ||
        Number(one.site.enforceRoster) - Number(other.site.enforceRoster),
    );
}

export const siteRoutes: Record<string, Answer> = {
  'GET /site-details': (call, { organisation, clock, switches }, me) => {
    const { query } = call;
    const employee = employeeAsked(call, organisation, me);
    const isInside = query.get('isRadius') === 'true';
    // The comparison with the radius runs first and its result is then compared with isInside. A
    // place exactly on the radius counts as outside.
    const found = sitesByDistance(call, employee, query.get('search') ?? '', switches.moreSites).filter(
      ({ site, distance }) => distance < site.radius === isInside,
    );
    // The app chooses the first: whoever tries it can start a shift at any hour.
    const rank = ({ site }: (typeof found)[0]) => Number(isAtAnotherTime(organisation, employee, site, clock.now()));
    // The sort is stable, so sites of equal rank stay nearest first.
    if (isInside) found.sort((one, other) => rank(one) - rank(other));
    return {
      isSiteAssigned: true,
      sites: (isInside ? found : call.page(found, outsidePage)).map(({ site }): SiteRecord => ({
        siteId: site.id,
        siteName: site.name,
        address: site.address,
        latitude: site.latitude,
        longitude: site.longitude,
        radius: site.radius,
        isValidSite: isInside,
        enforceRoster: site.enforceRoster,
        autoSelectShift: site.autoSelectShift,
        punchTimeTolerance: earlyMinutes,
        shifts: site.shifts.map(siteShift),
        suggestedShift: suggestedShift(organisation, employee, site, clock.now()).map(siteShift),
        suggestedRoles: siteRoles(site, employee).map(({ mapId, id, name, isDefault }) => ({
          _id: mapId,
          roleId: id,
          roleName: name,
          isActive: true,
          isDefault,
          isSelected: isDefault,
        })),
      })),
    };
  },
};
