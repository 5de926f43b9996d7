import { Reply } from '../http/reply';
import type { Service } from '../http/router';

/** What the app asks beside its services. */
export const outside: Service = {
  at: '',
  access: 'open',
  routes: {
    'GET /probe': () => new Reply(204, '', { 'Cache-Control': 'no-store' }),
    'GET /remote-config': () => ({ tavrel_employee_app_mandatory_version: 0 }),
    'POST /analytics': () => new Reply(204),
    'GET /geocode': ({ query }) => ({
      results: [{ formatted_address: `${query.get('lat')}, ${query.get('lng')}, Lake Road, Bengaluru` }],
    }),
  },
};
