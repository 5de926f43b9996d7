import { tellChanged } from '@/services/changes';
import { holds } from '@/services/requests';
import { session } from '@/session';
import type { SupportTicket } from '../types';
import type { NewTicket } from './newTicket';
import { keepTicket } from './ownTickets';
import { getTicketsList, isUndecided, postTicket, type DeskResult, type TicketAnswer } from './requests';
import { readTickets, valueIn } from './ticketFields';

interface Unanswered {
  ticket: NewTicket['ticket'];
  /** When it was sent first. */
  sentAt: number;
}

/** Tickets without an answer yet, by their text. */
const unanswered = new Map<string, Unanswered>();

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
const contentOf = ({ subject = '', comment, description, custom_fields: fields }: Partial<SupportTicket>) => ({
  subject: subject.trim(),
  text: (comment?.body ?? description)?.trim(),
  fields: Object.fromEntries((fields ?? []).map(({ id, value }) => [id, value])),
});

/** Whether a ticket that was found can be the one that was sent. A search may leave its text out. */
function canBe(found: SupportTicket, { ticket, sentAt }: Unanswered) {
  const { text, ...held } = contentOf(found);
  const sent = contentOf(ticket);
  const isEarlier = (answered.get(found.id) ?? Infinity) <= sentAt; // another ticket of the same text
  return (
    !isEarlier &&
    Date.parse(found.created_at ?? '') > sentAt - clockDifference &&
    holds({ ...held, text: text ?? sent.text }, sent)
  );
}

/**
 * Finds a ticket at the help desk whose answer was lost. Where others without an answer look the same, it has arrived
 * for sure only if all of them have.
 */
async function findArrived(sent: Unanswered): Promise<SupportTicket | undefined> {
  const search = await getTicketsList(valueIn(sent.ticket, 'EMPLOYEE_CODE'));
  const found = readTickets(search?.data?.results ?? []).filter((ticket) => canBe(ticket, sent));
  const alike = [...unanswered.values()].filter((other) => found.some((ticket) => canBe(ticket, other)));
  return found.length >= alike.length ? found[0] : undefined;
}

/** Keeps a ticket from being filed twice when it's sent again after a lost answer, or before the first answer. */
async function sendOnce(ticket: NewTicket): Promise<DeskResult<TicketAnswer>> {
  const now = Date.now();
  for (const [text, { sentAt }] of unanswered) if (now - sentAt >= retryTime) unanswered.delete(text);
  const text = JSON.stringify(ticket);
  const earlier = unanswered.get(text);
  if (!earlier) unanswered.set(text, { ticket: ticket.ticket, sentAt: now });
  const arrived = earlier && (await findArrived(earlier));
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
