/*
 * Answers two roster questions from the same source: one employee's assignments at chosen sites,
 * and the caller's own assignments grouped by site. Both routes walk the days that daysAsked reads
 * from the call and ask assignmentsOn for each. The first keeps the days apart, while the second
 * collects rows from all days under their site. Nothing is stored between calls.
 */
import type { RosterAssignment, RosterDay, RosterSite } from '../../../src/store/types';
import type { Answer } from '../../http/router';
import { employeeOf } from '../../organisation';
import type { Day } from '../../organisation/days';
import { assignmentsOn, type Assignment, type DayOff } from '../../organisation/roster';
import { siteOf, sites } from '../../organisation/sites';
import { daysAsked } from '../asked';

/** Holidays aren't in the list of a week. */
type WeekAssignment = Assignment & { type?: Exclude<DayOff, 'HOLIDAY'> };
/**
 * The type predicate lets filter narrow the array, so inWeekList takes the result without a cast.
 * An assignment with no type at all passes too.
 */
const isInWeekList = (assignment: Assignment): assignment is WeekAssignment => assignment.type !== 'HOLIDAY';

/** A comp-off day goes by another name there. */
const inWeekList = (day: Day, { type, leaveName, ...assignment }: WeekAssignment): RosterAssignment => ({
  assignDate: day,
  ...assignment,
  ...(type === 'COMP_OFF' ? { type: 'LEAVE', compOffName: leaveName } : { type, leaveName }),
});

/** One more shift at each of so many sites. */
const moreAssignments = (count: number): WeekAssignment[] =>
  sites.slice(0, count).map(({ id, shifts }) => ({ siteId: id, shiftId: shifts[0].id }));

export const rosterRoutes: Record<string, Answer> = {
  'POST /org/{orgId}/emp/{empId}/roster': (call, { organisation }): RosterDay[] => {
    const employee = employeeOf(organisation, call.params.empId);
    // Without siteIds the list is empty, no assignment matches and the answer is an empty array.
    const { siteIds = [] } = call.json<{ siteIds?: string[] }>();
    return daysAsked(call).flatMap((day) => {
      const assignments = assignmentsOn(organisation, employee, day).filter(
        ({ siteId, shiftId, type }) => siteIds.includes(siteId) && (shiftId || type),
      );
      // flatMap drops the empty array, so a day without a match leaves no entry, and
      // assignments[0] below exists.
      if (!assignments.length) return [];
      return [{ [day]: { [assignments[0].siteId]: assignments.map(({ shiftId, type }) => ({ shiftId, type })) } }];
    });
  },

  'POST /emp/roster-info': (call, { organisation, switches }, me): RosterSite[] => {
    const bySite = new Map<string, RosterAssignment[]>();
    for (const day of daysAsked(call)) {
      // The extra shifts are added again for each day: a count of 2 over 7 days gives 14 more
      // rows.
      const assignments = [...assignmentsOn(organisation, me, day).filter(isInWeekList), ...moreAssignments(switches.moreAssignments)];
      for (const assignment of assignments) {
        const rows = bySite.get(assignment.siteId) ?? [];
        bySite.set(assignment.siteId, [...rows, inWeekList(day, assignment)]);
      }
    }
    // A Map keeps the order of insertion, so sites come in the order in which the days first named
    // them.
    return [...bySite].map(([siteId, rosterData]) => {
      const { name, shifts } = siteOf(siteId);
      return {
        siteName: name,
        rosterData,
        shiftData: shifts.map((shift) => ({ _id: shift.id, shiftName: shift.name })),
      };
    });
  },
};
