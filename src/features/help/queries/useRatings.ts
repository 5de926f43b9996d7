import { useEffect, useRef, useState } from 'react';
import { useTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { session } from '@/session';
import { useAppSelector } from '@/store';
import { getCategoryAndSubCategory } from '../catalogue';
import { rateTicketViaReqesterSwitch } from '../desk/rating';
import { valueIn, withScore } from '../desk/ticketFields';
import type { useTickets } from '../desk/useTickets';
import { onPressFeedbackSubmit } from '../pageEvents';
import type { Score, SupportTicket } from '../types';

/** In ms. */
const thanksTime = 3000;

/**
 * Rates tickets of the list. Thanks and rating show at once. When the rating isn't accepted, both go again and a
 * message says so.
 */
export function useRatings({ setLists, load }: ReturnType<typeof useTickets>) {
  const translate = useTranslate();
  const user = useAppSelector(({ user: { userData } }) => userData.user);
  const [thanks, setThanks] = useState<Score>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const mark = (id: number, score: Score | 'unoffered') =>
    setLists((lists) => lists && { ...lists, closed: lists.closed.map((ticket) => (ticket.id === id ? withScore(ticket, score) : ticket)) });

  const thank = (score?: Score) => {
    clearTimeout(timer.current);
    setThanks(score);
    if (score) timer.current = setTimeout(() => setThanks(undefined), thanksTime);
  };

  async function send(score: Score, ticket: SupportTicket): Promise<SupportTicket | undefined> {
    const { category, subCategory } = getCategoryAndSubCategory(ticket);
    onPressFeedbackSubmit(category, subCategory, score === 'good');
    mark(ticket.id, score);
    thank(score);
    const requester = { name: user?.firstName ?? '', email: user?.email || valueIn(ticket, 'EMAIL') };
    const rating = { satisfaction_rating: { score, comment: '' } };
    const { isRated, data } = await session.during(rateTicketViaReqesterSwitch(ticket.id, rating, requester, load));
    if (isRated) return withScore(data?.ticket ?? ticket, score);
    mark(ticket.id, 'unoffered');
    void load(); // an earlier try may have arrived
    thank();
    dialogs.toast(translate('fendra_app.helpAndSupport.request_error_msg'));
    return undefined;
  }

  const underWay = useRef(new Map<number, ReturnType<typeof send>>());

  /** Gives the ticket with its rating, or nothing when it wasn't accepted. A second tap waits for the first one's answer. */
  function rateATicket(score: Score, ticket: SupportTicket) {
    const sent = underWay.current.get(ticket.id) ?? send(score, ticket).finally(() => underWay.current.delete(ticket.id));
    underWay.current.set(ticket.id, sent);
    return sent;
  }

  return { thanks, rateATicket, ratingOf: ({ id }: SupportTicket) => underWay.current.get(id) };
}
