/*
 * Plays the help desk: it creates, finds, reassigns and rates the tickets kept in the
 * organisation. Each route checks its key first, because the service is open to calls without a
 * session. To rate a ticket, the app must first make the persona its requester through the PUT
 * route, and then post the rating with the second key. Tickets are changed in place, so each step
 * sees what the one before it did.
 */
import { sandboxValues as settings } from '../../src/platform/config/keys';
import type { Call } from '../http/call';
import { Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { employeeCodeOf, type NewTicket, type Ticket } from '../organisation/tickets';
import type { World } from '../world';

/**
 * The requester's name that a ticket must carry before it can be rated.
 */
const persona = 'QeltuSupport';

/**
 * The header must match in full, with "Basic " in front of the key.
 */
function checkKey({ headers }: Call, key: string) {
  if (headers.authorization !== `Basic ${key}`) throw new Refusal(401, 'This key does not fit');
}

function ticketOf({ params }: Call, { organisation }: World) {
  // Ids are numbers while the path holds text. Text that is no number becomes NaN, which equals no
  // id, and ends in the 404 below.
  const ticket = organisation.tickets.find(({ id }) => id === Number(params.id));
  if (!ticket) throw new Refusal(404, `There is no ticket ${params.id}`);
  return ticket;
}

/** "custom_field_1006:emp-asha status:open status:solved" */
function search(query: string, tickets: Ticket[]) {
  // The code runs up to the next space, so the query above yields "emp-asha".
  const code = new RegExp(`custom_field_${settings.ZENDESK_FIELD_EMPLOYEE_CODE}:(\\S+)`).exec(query)?.[1];
  if (!code) throw new Refusal(422, 'The query names no employee');
  // Several states widen the search: "status:open status:solved" finds tickets in either. A query
  // without a state finds none.
  const states = Array.from(query.matchAll(/status:(\w+)/g), ([, state]) => state);
  return tickets.filter((ticket) => employeeCodeOf(ticket) === code && states.includes(ticket.status));
}

/** It knows nobody's session, only its two keys. */
export const helpDesk: Service = {
  at: pathOf('ZENDESK_BASE_URL'),
  access: 'open',
  routes: {
    'POST /tickets': (call, { organisation, clock }) => {
      checkKey(call, settings.ZENDESK_KEY);
      const { ticket: sent } = call.json<{ ticket?: NewTicket }>();
      if (!sent?.requester?.email || !sent.comment?.body) throw new Refusal(422, 'A ticket has a requester and a comment');
      // The first id is 9001 at the lowest. With 9004 as the highest so far, the next is 9005.
      const id = Math.max(9000, ...organisation.tickets.map((ticket) => ticket.id)) + 1;
      const created_at = new Date(clock.now()).toISOString();
      // The sent fields come first, so a caller can't set the id, the time, the state or the
      // rating.
      const ticket: Ticket = { ...sent, id, created_at, status: 'open', satisfaction_rating: { score: 'unoffered' } };
      // New tickets go to the front, and search keeps that order.
      organisation.tickets.unshift(ticket);
      return { ticket };
    },

    'GET /search': (call, { organisation }) => {
      checkKey(call, settings.ZENDESK_KEY);
      return { results: search(call.query.get('query') ?? '', organisation.tickets) };
    },

    'PUT /tickets/{id}': (call, world) => {
      checkKey(call, settings.ZENDESK_KEY);
      const { requester } = call.json<{ ticket: Pick<Ticket, 'requester'> }>().ticket;
      if (!requester?.email) throw new Refusal(422, 'A requester has an address');
      // Only the requester is taken from the body and written onto the stored ticket. Other fields
      // that were sent are ignored.
      return { ticket: Object.assign(ticketOf(call, world), { requester }) };
    },

    // Only the person who stands in for the requester can rate, so a wrong order of the calls shows.
    'POST /tickets/{id}/satisfaction_rating': (call, world) => {
      // Rating needs the other key. The one for the remaining routes gets 401 here.
      checkKey(call, settings.ZENDESK_DUMMY_USER_TOKEN);
      const ticket = ticketOf(call, world);
      if (ticket.requester.name !== persona) throw new Refusal(403, 'Only the requester rates a ticket');
      if (!['solved', 'closed'].includes(ticket.status)) throw new Refusal(422, 'This ticket is not solved yet');
      ticket.satisfaction_rating = call.json<Pick<Ticket, 'satisfaction_rating'>>().satisfaction_rating;
      return { satisfaction_rating: ticket.satisfaction_rating };
    },
  },
};
