import { callLimits } from '@/platform/callLimits';
import { config } from '@/platform/config';
import { fetchInTime } from '@/platform/fetchInTime';
import { warn } from '@/platform/warn';
import { addressOf, saysNothing } from '@/services/requests';
import type { Score, SupportTicket } from '../types';
import { CUSTOM_FIELDS_OBJ } from './account';
import type { NewTicket } from './newTicket';

/** `data` is there only after a success. A refusal can have an empty text. */
export type DeskResult<Answer> = { data: Answer; error: null } | { data: null; error: unknown };

export interface Requester {
  name: string;
  email: string;
}

export interface Rating {
  satisfaction_rating: { score: Score; comment: string };
}

const desk = addressOf(config.ZENDESK_BASE_URL);

/** Without a key in the settings a relay between app and help desk adds it. */
const getHeaders = (key: string) => ({
  'Content-Type': 'application/json',
  Accept: 'application/json',
  ...(key && { Authorization: `Basic ${key}` }),
});

/** Whether the help desk has decided: neither an outage nor a missing answer counts. */
const isDecided = (status: number) => status < 500 && !saysNothing(status);

/** Asks by a client of its own: the help desk isn't the firm's, and mustn't get the session's tokens. */
async function ask<Answer>(method: string, url: string, body?: object, key = config.ZENDESK_KEY): Promise<DeskResult<Answer>> {
  const limit = method === 'GET' ? callLimits.question : callLimits.change;
  const request = { method, headers: getHeaders(key), body: body && JSON.stringify(body), redirect: 'follow', limit } as const;
  try {
    return await fetchInTime<DeskResult<Answer>>(url, request, async (answer) => {
      const said = (await answer.json()) as Answer;
      if (answer.ok && said) return { data: said, error: null };
      console.warn('The help desk refused a call', method, answer.status);
      return { data: null, error: isDecided(answer.status) ? said : new Error(`Status ${answer.status}`) };
    });
  } catch (error) {
    warn(`The help desk gave no answer to ${method}`, error);
    return { data: null, error };
  }
}

/** Whether a call has got no decision. It may have arrived all the same. */
export const isUndecided = ({ error }: DeskResult<unknown>) => error instanceof Error;

export interface TicketAnswer {
  ticket?: SupportTicket;
}

/** Other characters have a meaning in the search's own language. */
const isCode = (text?: string) => /^[\w.-]+$/.test(text ?? '');

/** Finds the tickets of an employee; nothing without a code. */
export async function getTicketsList(employeeCode?: string) {
  if (!isCode(employeeCode)) return null;
  const query = `custom_field_${CUSTOM_FIELDS_OBJ.EMPLOYEE_CODE.id}:${employeeCode} status:closed status:solved status:open `;
  return ask<{ results?: SupportTicket[] }>('GET', desk`/search?query=${query}`);
}

export const postTicket = (ticket: NewTicket) => ask<TicketAnswer>('POST', desk`/tickets`, ticket);

export const updateTicket = (id: number, ticket: { requester: Requester }) =>
  ask<TicketAnswer>('PUT', desk`/tickets/${id}`, { ticket });

export const rateTicket = (id: number, rating: Rating, key?: string) =>
  ask<object>('POST', desk`/tickets/${id}/satisfaction_rating`, rating, key);
