/*
 * Answers the supervisor's questions about sites, shifts and staff: which sites there are, how
 * many people fall under a figure and who they are. Counts and lists both come from peopleWith,
 * given the same day, site, shift and moment, so a number matches its list. counter fixes that
 * place once per call and returns a function that the routes ask for one figure after another.
 */
import type { TeamShift, TeamSite } from '../../../src/store/types';
import type { Call } from '../../http/call';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { isFoundBy } from '../../organisation';
import { peopleWith, type Figure } from '../../organisation/figures';
import { clockTime, isRunning, permittedRoles, permittedSites, roleOf, siteOf } from '../../organisation/sites';
import type { Employee } from '../../organisation/types';
import type { World } from '../../world';
import { dayAsked } from '../asked';
import { sitesByDistance } from './sites';

/** Counts are the lengths of the lists that `employee-list` hands out. */
const counter = (call: Call, { organisation, clock }: World, me: Employee, siteId: string, shiftId?: string) => {
  // The clock is read once here, so the figures of one answer describe the same moment.
  const place = { day: dayAsked(call, 'date'), siteId: siteOf(siteId).id, shiftId, now: clock.now() };
  return (figure: Figure) => peopleWith(organisation, me, figure, place).length;
};

/**
 * Of status only the first entry is used.
 */
interface ListQuery {
  siteId: string;
  status: [Figure];
  shiftId?: string;
}

export const figureRoutes: Record<string, Answer> = {
  'GET /org/{orgId}/employee-site-list': (call, _world, me) => {
    const permitted = permittedSites(me);
    // Filtering keeps the order of sitesByDistance, and it precedes both counting and paging, so
    // sites outside the caller's rights show up in neither.
    const found = sitesByDistance(call, me, call.query.get('searchText') ?? '').filter(({ site }) => permitted.includes(site.id));
    // The count covers the whole match, not one page of it.
    if (call.query.get('isCount') === 'true') return { count: found.length };
    return {
      list: call.page(found).map(({ site }): TeamSite => ({ siteId: site.id, siteName: site.name, totalShift: site.shifts.length })),
      permittedSites: permitted,
      permittedFunctions: permittedRoles(me),
    };
  },

  'GET /org/{orgId}/site/{siteId}/shift': (call, { clock }) =>
    call.page(siteOf(call.params.siteId).shifts).map((shift): TeamShift => ({
      _id: shift.id,
      siteId: shift.siteId,
      shiftName: shift.name,
      startTime: clockTime(shift.start),
      endTime: clockTime(shift.end),
      isActiveShift: isRunning(shift, clock.now()),
    })),

  'POST /org/{orgId}/metrics': (call, world, me) => {
    const { siteId, shiftId } = call.json<{ siteId: string; shiftId?: string }>();
    // The keys of this answer differ from the figures' names: MISSED_PUNCH holds the count of
    // ACTIVE_WORKER and noShow that of NO_SHOW.
    const count = counter(call, world, me, siteId, shiftId);
    return {
      MISSED_PUNCH: count('ACTIVE_WORKER'),
      noShow: count('NO_SHOW'),
      loggedOut: count('LOGGED_OUT'),
      halfDay: count('HALFDAY'),
      OVER_TIME: count('OVER_TIME'),
    };
  },

  'POST /org/{orgId}/logs/stats': (call, world, me) => {
    const { locations = [], shiftIds = [] } = call.json<{ locations?: string[]; shiftIds?: string[] }>();
    // Only the first location and the first shift are counted; without shiftIds the shift stays
    // undefined.
    const count = counter(call, world, me, locations[0], shiftIds[0]);
    // Here the figures' names are the keys of the answer, so an added figure needs nothing else.
    const figures: Figure[] = ['PRESENT', 'ABSENT', 'HALFDAY', 'MISSED_PUNCH', 'OVER_TIME'];
    return Object.fromEntries(figures.map((figure) => [figure, count(figure)]));
  },

  'POST /org/{orgId}/metrics/employee-list': (call, { organisation, clock }, me) => {
    const { siteId, shiftId, status } = call.json<ListQuery>();
    const place = { day: dayAsked(call, 'date'), siteId: siteOf(siteId).id, shiftId, now: clock.now() };
    const found = peopleWith(organisation, me, status?.[0], place);
    const key = call.query.get('key');
    // A search goes through everybody found and returns the matches without paging; an empty key
    // in the query counts as a search too, since only an absent one is null.
    const listed = key === null ? call.page(found) : found.filter((employee) => isFoundBy(key, employee));
    return listed.map(({ uuid, orgId, defaultRole, nameInLowerCase, employeeId, reportsTo, contacts, isSuspended }) => ({
      empId: uuid,
      orgId,
      defaultRoleName: roleOf(defaultRole)?.name,
      nameInLowerCase,
      employeeId,
      reportsTo,
      contacts,
      isSuspended,
    }));
  },

  'GET /user/{userId}': ({ params }, { organisation }) => {
    // Looks up by userId, which is distinct from the uuid that the answer gives as empId.
    const user = organisation.employees.find(({ userId }) => userId === params.userId);
    if (!user) throw new Refusal(404, 'There is no such user');
    return { firstName: user.firstName, lastName: user.lastName, empId: user.uuid };
  },
};
