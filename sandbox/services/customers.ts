import { pathOf, type Service } from '../http/router';
import { orgId, orgName } from '../organisation/ids';

export const customers: Service = {
  at: pathOf('BASE_CUST_URL'),
  access: 'bearer',
  routes: {
    'POST /org-list': (call) =>
      (call.json<{ orgIds?: string[] }>().orgIds ?? [])
        .filter((id) => id === orgId)
        .map(() => ({ name: orgName, brandColor: '#2255AA', industry: 'Facility Services' })),
  },
};
