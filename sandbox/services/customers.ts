import { picture, Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { orgId, orgName } from '../organisation/ids';
import { roles, sites } from '../organisation/sites';
import { portraitOf } from '../portraits';

/** Every site and role, by the id that it has everywhere else. */
const tags = [
  ...sites.map(({ id, name }) => ({ uuid: id, name, orgId, category: 'geographical', type: 'site' })),
  ...roles.map(({ id, name }) => ({ uuid: id, name, orgId, category: 'functional', type: 'role' })),
];

export const customers: Service = {
  at: pathOf('BASE_CUST_URL'),
  access: 'bearer',
  routes: {
    'POST /org-list': (call) =>
      (call.json<{ orgIds?: string[] }>().orgIds ?? [])
        .filter((id) => id === orgId)
        .map(() => ({ name: orgName, brandColor: '#2255AA', industry: 'Facility Services' })),

    'GET /tag': ({ query }) => tags.filter(({ uuid }) => query.getAll('tagId').includes(uuid)),

    'GET /profiles/{name}': ({ params }) => {
      const empId = /^(emp-\w+)\.jpg$/.exec(params.name)?.[1];
      if (!empId) throw new Refusal(404, 'There is no such picture');
      return picture(portraitOf(empId));
    },
  },
};
