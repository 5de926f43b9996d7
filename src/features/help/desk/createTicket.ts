import { tellChanged } from '@/services/changes';
import { holds } from '@/services/requests';
import { session } from '@/session';
import type { SupportTicket } from '../types';
import type { NewTicket } from './newTicket';
import { keepTicket } from './ownTickets';
import { getTicketsList, isUndecided, postTicket, type DeskResult, type TicketAnswer } from './requests';
import { readTickets, valueIn } from './ticketFields';

/** Tickets without an answer yet, with the time when each was first sent. */
const unanswered = new Map<string, number>();

/** When the answer to each ticket came. */
const answered = new Map<number, number>();

/** In ms. The same ticket sent later than this counts as a new one. */
const retryTime = 15 * 60_000;

/** In ms. How far the help desk's clock may differ from the phone's. */
const clockDifference = 60_000;

/**
 * The parts by which a ticket is recognised. The help desk sorts its fields anew and adds some of its own, so the whole
 * ticket can't be compared.
 */
const contentOf = ({ subject, comment, description, custom_fields: fields }: Partial<SupportTicket>) => ({
  subject,
  text: String(comment?.body ?? description).trim(),
  fields: Object.fromEntries((fields ?? []).map(({ id, value }) => [id, value])),
});

/** Finds a ticket at the help desk whose answer was lost. */
async function findArrived({ ticket }: NewTicket, sentAt: number): Promise<SupportTicket | undefined> {
  const search = await getTicketsList(valueIn(ticket, 'EMPLOYEE_CODE'));
  return readTickets(search?.data?.results ?? []).find(
    (found) =>
      !(answered.get(found.id)! <= sentAt) && // else it's an earlier ticket of the same text
      Date.parse(found.created_at ?? '') > sentAt - clockDifference &&
      holds(contentOf(found), contentOf(ticket)),
  );
}

/** Keeps a ticket from being filed twice when it's sent again after a lost answer, or before the first answer. */
async function sendOnce(ticket: NewTicket): Promise<DeskResult<TicketAnswer>> {
  const text = JSON.stringify(ticket);
  const firstSentAt = unanswered.get(text) ?? 0;
  const isRetry = Date.now() - firstSentAt < retryTime;
  if (!isRetry) unanswered.set(text, Date.now());
  const arrived = isRetry ? await findArrived(ticket, firstSentAt) : undefined;
  const result = arrived ? { data: { ticket: arrived }, error: null } : await postTicket(ticket);
  if (!isUndecided(result)) unanswered.delete(text);
  return result;
}

/** A ticket with an id in the answer means success. */
export async function createTicket(ticket: NewTicket) {
  const isSessionHere = session.watch();
  const result = await sendOnce(ticket);
  const created = result.data?.ticket;
  if (created?.id) {
    answered.set(created.id, Date.now());
    void keepTicket(created, isSessionHere);
    tellChanged('tickets');
  }
  return result;
}
