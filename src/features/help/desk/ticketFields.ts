import { readList } from '@/services/requests';
import type { Score, SupportTicket } from '../types';
import { CUSTOM_FIELDS_OBJ } from './account';

/** The tickets of a list that can be read. */
export const readTickets = (list: unknown) =>
  readList<SupportTicket>(list, 'id').filter(
    ({ status, subject = '', tags = [], custom_fields = [] }) =>
      [status, subject].every((text) => typeof text === 'string') && [tags, custom_fields].every(Array.isArray),
  );

/** What a ticket holds in one of the help desk's own fields; "" for nothing. */
export const valueIn = ({ custom_fields = [] }: Pick<SupportTicket, 'custom_fields'>, field: keyof typeof CUSTOM_FIELDS_OBJ): string =>
  String(custom_fields?.find(({ id }) => id === CUSTOM_FIELDS_OBJ[field].id)?.value ?? '');

/** Whether a ticket counts as answered. Only then it can be rated. */
export const isResolved = ({ status }: SupportTicket) => ['solved', 'closed'].includes(status);

export const withScore = (ticket: SupportTicket, score: Score | 'unoffered'): SupportTicket => ({
  ...ticket,
  satisfaction_rating: { ...ticket.satisfaction_rating, score },
});
