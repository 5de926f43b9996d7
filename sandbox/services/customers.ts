/*
 * Serves the organisation's summary, its sites and roles as tags, terminations, resignation rules
 * and portraits. The tag routes share one list, which tagsIn builds anew for each call, and differ
 * only in how they filter and wrap it. A termination is the one route here that writes: it changes
 * the shared employee record, so later answers made from that record show it.
 */
import type { OrgSummary } from '../../src/store/types';
import { picture, Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { employeeOf, teamOf } from '../organisation';
import { dayOf } from '../organisation/days';
import { orgId, orgName } from '../organisation/ids';
import { roles, sites } from '../organisation/sites';
import type { Employee } from '../organisation/types';
import { portraitOf } from '../portraits';
import type { World } from '../world';

/**
 * Everything is optional except what the employee type itself demands, because the body comes from
 * outside. The route checks the values before it uses them.
 */
type TerminationForm = Pick<Employee, 'terminationDate' | 'terminationReason' | 'terminationType'> & { entityList?: string[] };

/**
 * The category goes with the type: sites are geographical and roles functional. The search route
 * filters by category, app-tags by type.
 */
const siteTag = ({ id, name }: { id: string; name: string }) => ({ uuid: id, name, orgId, category: 'geographical', type: 'site' });
const roleTag = ({ id, name }: { id: string; name: string }) => ({ uuid: id, name, orgId, category: 'functional', type: 'role' });

/** Every site and role, by the id that it has everywhere else, and those that a switch adds. */
function tagsIn({ switches }: World) {
  // Numbers start at 1, so with moreTags at 2 the sites gain "site-more-1" and "site-more-2", and
  // the roles likewise.
  const more = (kind: string) =>
    Array.from({ length: switches.moreTags }, (_, index) => ({ id: `${kind}-more-${index + 1}`, name: `More ${kind} ${index + 1}` }));
  return [...[...sites, ...more('site')].map(siteTag), ...[...roles, ...more('role')].map(roleTag)];
}

export const customers: Service = {
  at: pathOf('BASE_CUST_URL'),
  access: 'bearer',
  routes: {
    'POST /org-list': (call) =>
      (call.json<{ orgIds?: string[] }>().orgIds ?? [])
        .filter((id) => id === orgId)
        .map((): OrgSummary => ({ name: orgName, brandColor: '#2255AA', industry: 'Facility Services' })),

    'GET /tag': ({ query }, world) => tagsIn(world).filter(({ uuid }) => query.getAll('tagId').includes(uuid)),

    'GET /org/{orgId}/app-tags': ({ query }, world) => {
      const kind = query.get('type');
      // Sites are narrowed by "locations", any other type by "functions". Without the parameter
      // there is no limit.
      const only = query.get(kind === 'site' ? 'locations' : 'functions')?.split(',');
      // Tags added by the switch pass even when the call names certain ids, since no employee data
      // needs to list them for them to show up.
      const found = tagsIn(world)
        .filter(({ type }) => type === kind)
        .filter(({ uuid }) => !only || only.includes(uuid) || uuid.includes('-more-'));
      // The count is wrapped in an array, so both forms of the answer are lists.
      return query.get('isCount') === 'true' ? [{ count: found.length }] : found;
    },

    'GET /org/{orgId}/tags/search': ({ query }, world) =>
      tagsIn(world)
        .filter(({ category }) => category === query.get('category'))
        .filter(({ name }) => name.toLowerCase().includes((query.get('key') ?? '').toLowerCase()))
        .map((tag) => [{ ...tag, uuid: orgId, name: orgName }, tag]),

    'PUT /org/{orgId}/employee/terminate': (call, { organisation, clock }, me) => {
      const { entityList = [], terminationDate, terminationReason, terminationType } = call.json<TerminationForm>();
      // Only the first id of the list is terminated. The empty default keeps this line from
      // failing on a body without a list.
      const employee = employeeOf(organisation, entityList[0]);
      // The checks stand before the write, so a refused call leaves the record as it was.
      if (!teamOf(organisation, me.uuid).includes(employee)) throw new Refusal(403, 'This is not your team');
      if (!terminationDate || !terminationReason || !terminationType) throw new Refusal(400, 'A termination has a day, a type and a reason');
      // The day of the entry comes from the sandbox clock, while terminationDate is the day that
      // the form asks for.
      const terminatedOn = dayOf(clock.now());
      Object.assign(employee, { terminationDate, terminationReason, terminationType, terminatedOn, terminatedBy: me.userId });
      return {};
    },

    'GET /org/{orgId}/resignation-config': (_call, { switches }) => switches.resignationRules,

    'GET /profiles/{name}': ({ params }) => {
      // The pattern covers the whole name: "emp-asha.jpg" gives "emp-asha", while "emp-asha.png"
      // is answered with 404.
      const empId = /^(emp-\w+)\.jpg$/.exec(params.name)?.[1];
      if (!empId) throw new Refusal(404, 'There is no such picture');
      return picture(portraitOf(empId));
    },
  },
};
