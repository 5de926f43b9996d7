import { createQueue } from '@/platform/queue';
import { keyValueStore } from '@/platform/storage';
import { readStored } from '@/services/storedList';
import type { SupportTicket, TicketLists } from '../types';
import { CALL_REQUEST_TYPES } from './issueTypes';
import { isResolved, readTickets, valueIn } from './ticketFields';

/**
 * Tickets raised on this device, which the help desk's search doesn't find at once. Only a sign-out empties the list, so
 * it can hold those of somebody whose session has run out.
 */
const listKey = 'zendesk_tickets';

/** Each writer changes the whole list. */
const inTurn = createQueue();

const isCallRequest = ({ tags = [] }: SupportTicket) => tags.includes(CALL_REQUEST_TYPES.CALL_REQUEST.tag);

const readOwn = async () => readTickets(await readStored(listKey));

const isOf = (employeeCode: string) => (ticket: SupportTicket) =>
  [employeeCode, ''].includes(valueIn(ticket, 'EMPLOYEE_CODE'));

export const keepTicket = (ticket: SupportTicket, isSessionHere: () => boolean) =>
  inTurn(async () => {
    const stored = (await readOwn()).filter(({ id }) => id !== ticket.id);
    const added = readTickets([ticket]).filter((each) => !isCallRequest(each));
    if (isSessionHere() && added.length > 0) await keyValueStore.setItem(listKey, JSON.stringify([...stored, ...added]));
  });

/** Splits what a search has found, with the device's own tickets in front: the latest first. */
export const handleTicketList = (results: unknown, employeeCode: string, isSessionHere: () => boolean): Promise<TicketLists> =>
  inTurn(async () => {
    const found = readTickets(results)
      .filter(isOf(employeeCode))
      .filter((ticket) => !isCallRequest(ticket));
    const stored = await readOwn();
    const ids = new Set(found.map(({ id }) => id));
    const unfound = stored.filter(isOf(employeeCode)).filter(({ id }) => !ids.has(id));
    if (isSessionHere() && unfound.length < stored.length) await keyValueStore.setItem(listKey, JSON.stringify(unfound));
    return {
      open: [...unfound.reverse(), ...found.filter((ticket) => !isResolved(ticket))],
      closed: found.filter(isResolved),
    };
  });
