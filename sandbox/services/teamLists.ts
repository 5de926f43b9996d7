/*
 * Answers the manager's questions about people: lists, searches, counts of direct reports, and
 * resignations. Lists and searches mostly start from membersAsked, which picks the people and
 * narrows them by the query, and end in countOrPage, which gives either a number or one page of
 * records.
 */
import type { Call } from '../http/call';
import type { Answer } from '../http/router';
import { isActive, isFoundBy, teamOf, type Organisation } from '../organisation';
import { roleOf } from '../organisation/sites';
import type { Employee } from '../organisation/types';

interface EmployeeQuery {
  tavrel?: { faceReg?: string[] };
  termsSieve?: { terminatedBy?: string[] };
}

/**
 * An absent or empty parameter gives an empty list, and "a,,b" gives "a" and "b".
 */
const idsAsked = ({ query }: Call, name: string) => query.get(name)?.split(',').filter(Boolean) ?? [];

/** Lists name the role where a single record has its id. */
const listed = (employee: Employee) => ({ ...employee, defaultRole: roleOf(employee.defaultRole)?.name });

/** Whom a question is about: one manager's people, or everybody below the caller; narrowed as it says. */
function membersAsked(call: Call, organisation: Organisation, me: Employee): Employee[] {
  const { query } = call;
  const manager = query.get('reportsTo');
  // With reportsTo only that manager's direct reports are taken; without it, what teamOf finds for
  // the caller.
  const people = manager
    ? organisation.employees.filter(({ reportsTo }) => reportsTo === manager)
    : teamOf(organisation, me.uuid);
  const isPending = query.get('faceRegistration') === 'PENDING';
  // No tags asked for lets everybody through. Otherwise one shared tag is enough within a
  // parameter, but both parameters must be met: function=a,b with location=c needs a or b, and
  // also c.
  const holdsOne = (tags: string[], { tags: held }: Employee) => tags.length === 0 || tags.some((tag) => held.includes(tag));
  return people
    .filter(isActive)
    .filter((employee) => !isPending || !organisation.faces.has(employee.uuid))
    .filter((employee) => holdsOne(idsAsked(call, 'function'), employee))
    .filter((employee) => holdsOne(idsAsked(call, 'location'), employee));
}

/**
 * The count covers everyone found, not just the page.
 */
const countOrPage = (call: Call, found: Employee[]) =>
  call.query.get('isCount') === 'true' ? { count: found.length } : call.page(found).map(listed);

export const teamListRoutes: Record<string, Answer> = {
  'POST /org/{orgId}/employees': (call, { organisation }, me) => {
    // A question by terminatedBy goes past membersAsked, because that keeps active people only.
    const terminatedBy = call.json<EmployeeQuery>().termsSieve?.terminatedBy;
    const found = terminatedBy
      ? organisation.employees.filter((employee) => terminatedBy.includes(employee.terminatedBy ?? ''))
      : membersAsked(call, organisation, me);
    return countOrPage(call, found);
  },

  'GET /org/{orgId}/employee/search': (call, { organisation }, me) => {
    const key = call.query.get('key') ?? '';
    return countOrPage(call, membersAsked(call, organisation, me).filter((employee) => isFoundBy(key, employee)));
  },

  'POST /org/{orgId}/getReporteesReportee/count': (call, { organisation }) =>
    (call.json<{ empIds?: string[] }>().empIds ?? []).map((empId) => ({
      _id: empId,
      count: organisation.employees.filter((employee) => employee.reportsTo === empId && isActive(employee)).length,
    })),

  'GET /org/{orgId}/resignations/reportsTo/{empId}': ({ params, query }, { organisation }) => {
    const resigned = organisation.employees
      .filter(({ reportsTo }) => reportsTo === params.empId)
      .filter((employee) => isActive(employee) && employee.resignationStatus);
    // The list holds every active direct report with a resignation status, whereas the count takes
    // only those whose status equals the one asked for. Without a status in the query the count is
    // 0, since null equals none of them.
    if (query.get('isCount') !== 'true') return resigned;
    return { count: resigned.filter(({ resignationStatus }) => resignationStatus === query.get('status')).length };
  },
};
