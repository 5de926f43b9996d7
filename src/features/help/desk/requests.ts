import { config } from '@/platform/config';
import { session } from '@/session';
import { addressOf, readList } from '@/services/requests';
import type { Score, SupportTicket } from '../types';
import { CUSTOM_FIELDS_OBJ } from './account';
import type { NewTicket } from './newTicket';
import { keepTicket } from './ownTickets';
import { valueIn } from './ticketFields';

/** A refusal can be without words; `data` is there only after a success. */
export type DeskResult<Answer> = { data: Answer; error: null } | { data: null; error: unknown };

export interface Requester {
  name: string;
  email: string;
}

export interface Rating {
  satisfaction_rating: { score: Score; comment: string };
}

const desk = addressOf(config.ZENDESK_BASE_URL);

/** Without a key in the settings a relay on the way adds it. */
const getHeaders = (key: string) => ({
  'Content-Type': 'application/json',
  Accept: 'application/json',
  ...(key && { Authorization: `Basic ${key}` }),
});

/** The help desk is no service of the firm: it gets no bearer and knows nothing of the session. */
async function ask<Answer>(method: string, url: string, body?: object, key = config.ZENDESK_KEY): Promise<DeskResult<Answer>> {
  try {
    const answer = await fetch(url, { method, headers: getHeaders(key), body: body && JSON.stringify(body), redirect: 'follow' });
    const said = (await answer.json()) as Answer;
    if (answer.ok && said) return { data: said, error: null };
    console.warn('The help desk refused a call', method, answer.status);
    return { data: null, error: said ?? answer.status };
  } catch (error) {
    console.warn('The help desk gave no answer', method, (error as Error).message);
    return { data: null, error };
  }
}

/** Without a readable answer a call may have arrived all the same. */
export const isUnanswered = ({ error }: DeskResult<unknown>) => error instanceof Error;

interface TicketAnswer {
  ticket?: SupportTicket;
}

/** When each ticket that got no answer was first sent. */
const unanswered = new Map<string, number>();

/** In ms. The help desk goes by its own clock. */
const clockDifference = 60_000;

/** The ticket as the help desk has it, where only the answer was lost. */
async function findArrived({ ticket }: NewTicket, sentAt: number): Promise<DeskResult<TicketAnswer> | undefined> {
  const employeeCode = valueIn(ticket, 'EMPLOYEE_CODE');
  const search = await getTicketsList(employeeCode);
  const arrived = readList<SupportTicket>(search?.data?.results ?? [], 'id', 'created_at').find(
    (found) =>
      found.subject === ticket.subject &&
      valueIn(found, 'EMPLOYEE_CODE') === employeeCode &&
      Date.parse(found.created_at!) > sentAt - clockDifference,
  );
  return arrived && { data: { ticket: arrived }, error: null };
}

/** A ticket with an id in the answer means success. Sent again after a lost answer, it isn't filed twice. */
export async function createTicket(ticket: NewTicket) {
  const isSessionHere = session.watch();
  const text = JSON.stringify(ticket);
  const firstSentAt = unanswered.get(text);
  const sentAt = firstSentAt ?? Date.now();
  const arrived = firstSentAt === undefined ? undefined : await findArrived(ticket, firstSentAt);
  const result = arrived ?? (await ask<TicketAnswer>('POST', desk`/tickets`, ticket));
  if (result.data) unanswered.delete(text);
  else if (isUnanswered(result)) unanswered.set(text, sentAt);
  if (result.data?.ticket?.id) void keepTicket(result.data.ticket, isSessionHere);
  return result;
}

/** Any other character would change what is searched for. */
const isCode = (text?: string) => /^[\w.-]+$/.test(text ?? '');

/** Nothing without an employee to search for. */
export async function getTicketsList(employeeCode?: string) {
  if (!isCode(employeeCode)) return null;
  const query = `custom_field_${CUSTOM_FIELDS_OBJ.EMPLOYEE_CODE.id}:${employeeCode} status:closed status:solved status:open `;
  return ask<{ results?: SupportTicket[] }>('GET', desk`/search?query=${query}`);
}

export const updateTicket = (id: number, ticket: { requester: Requester }) =>
  ask<TicketAnswer>('PUT', desk`/tickets/${id}`, { ticket });

export const rateTicket = (id: number, rating: Rating, key?: string) =>
  ask<object>('POST', desk`/tickets/${id}/satisfaction_rating`, rating, key);
