import { session } from '@/session';
import type { SupportTicket } from '../types';
import type { NewTicket } from './newTicket';
import { keepTicket } from './ownTickets';
import { getTicketsList, isUndecided, postTicket, type DeskResult, type TicketAnswer } from './requests';
import { readTickets, valueIn } from './ticketFields';

/** When each ticket that got no answer was first sent. */
const unanswered = new Map<string, number>();

/** The tickets whose answers came. */
const filed = new Set<number>();

/** In ms. Whoever asks the same again later than this has a new question. */
const retryTime = 15 * 60_000;

/** In ms. The help desk goes by its own clock. */
const clockDifference = 60_000;

/** The ticket as the help desk has it, where only the answer was lost. */
async function findArrived({ ticket }: NewTicket, sentAt: number): Promise<SupportTicket | undefined> {
  const employeeCode = valueIn(ticket, 'EMPLOYEE_CODE');
  const search = await getTicketsList(employeeCode);
  return readTickets(search?.data?.results ?? []).find(
    (found) =>
      !filed.has(found.id) &&
      found.subject === ticket.subject &&
      valueIn(found, 'EMPLOYEE_CODE') === employeeCode &&
      Date.parse(found.created_at ?? '') > sentAt - clockDifference,
  );
}

async function sendOnce(ticket: NewTicket): Promise<DeskResult<TicketAnswer>> {
  const text = JSON.stringify(ticket);
  const firstSentAt = unanswered.get(text) ?? 0;
  const isRetry = Date.now() - firstSentAt < retryTime;
  const sentAt = isRetry ? firstSentAt : Date.now();
  const arrived = isRetry ? await findArrived(ticket, firstSentAt) : undefined;
  const result = arrived ? { data: { ticket: arrived }, error: null } : await postTicket(ticket);
  if (isUndecided(result)) unanswered.set(text, sentAt);
  else unanswered.delete(text);
  return result;
}

/** A ticket with an id in the answer means success. Sent again after a lost answer, it isn't filed twice. */
export async function createTicket(ticket: NewTicket) {
  const isSessionHere = session.watch();
  const result = await sendOnce(ticket);
  const created = result.data?.ticket;
  if (created?.id) {
    filed.add(created.id);
    void keepTicket(created, isSessionHere);
  }
  return result;
}
