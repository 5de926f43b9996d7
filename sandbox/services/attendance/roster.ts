import type { Answer } from '../../http/router';
import { employeeOf } from '../../organisation';
import type { Day } from '../../organisation/days';
import { assignmentsOn, type Assignment } from '../../organisation/roster';
import { siteOf, sites } from '../../organisation/sites';
import { daysAsked } from '../asked';

/** Holidays aren't in the list of a week. */
const isInWeekList = ({ type }: Assignment) => type !== 'HOLIDAY';

/** A comp-off day goes by another name there. */
const inWeekList = (day: Day, { type, leaveName, ...assignment }: Assignment) => ({
  assignDate: day,
  ...assignment,
  ...(type === 'COMP_OFF' ? { type: 'LEAVE', compOffName: leaveName } : { type, leaveName }),
});

/** One more shift at each of so many sites. */
const moreAssignments = (count: number): Assignment[] =>
  sites.slice(0, count).map(({ id, shifts }) => ({ siteId: id, shiftId: shifts[0].id }));

export const rosterRoutes: Record<string, Answer> = {
  'POST /org/{orgId}/emp/{empId}/roster': (call, { organisation }) => {
    const employee = employeeOf(organisation, call.params.empId);
    const { siteIds = [] } = call.json<{ siteIds?: string[] }>();
    return daysAsked(call).flatMap((day) => {
      const assignments = assignmentsOn(organisation, employee, day).filter(
        ({ siteId, shiftId, type }) => siteIds.includes(siteId) && (shiftId || type),
      );
      if (!assignments.length) return [];
      return [{ [day]: { [assignments[0].siteId]: assignments.map(({ shiftId, type }) => ({ shiftId, type })) } }];
    });
  },

  'POST /emp/roster-info': (call, { organisation, switches }, me) => {
    const bySite = new Map<string, object[]>();
    for (const day of daysAsked(call)) {
      const assignments = [...assignmentsOn(organisation, me, day).filter(isInWeekList), ...moreAssignments(switches.moreAssignments)];
      for (const assignment of assignments) {
        const rows = bySite.get(assignment.siteId) ?? [];
        bySite.set(assignment.siteId, [...rows, inWeekList(day, assignment)]);
      }
    }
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
