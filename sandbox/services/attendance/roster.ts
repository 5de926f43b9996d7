import type { Call } from '../../http/call';
import { Refusal } from '../../http/reply';
import type { Answer } from '../../http/router';
import { employeeOf } from '../../organisation';
import { eachDay, type Day } from '../../organisation/days';
import { assignmentsOn, type Assignment } from '../../organisation/roster';
import { siteOf } from '../../organisation/sites';

const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && !Number.isNaN(Date.parse(text));

/** The days between `startDate` and `endDate`. */
export function daysAsked({ query }: Call): Day[] {
  const [first, last] = ['startDate', 'endDate'].map((name) => query.get(name) ?? '');
  if (!isDay(first) || !isDay(last)) throw new Refusal(400, 'startDate and endDate are days such as 2027-01-31');
  return eachDay(first, last);
}

/** A comp-off day goes by another name in the list of a week. */
const inWeekList = (day: Day, { type, leaveName, ...assignment }: Assignment) => ({
  assignDate: day,
  ...assignment,
  ...(type === 'COMP_OFF' ? { type: 'LEAVE', compOffName: leaveName } : { type, leaveName }),
});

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

  'POST /emp/roster-info': (call, { organisation }, me) => {
    const bySite = new Map<string, object[]>();
    for (const day of daysAsked(call)) {
      for (const assignment of assignmentsOn(organisation, me, day)) {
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
