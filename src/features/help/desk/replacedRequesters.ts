import { createQueue } from '@/platform/queue';
import { keyValueStore } from '@/platform/storage';
import { readEntries } from '@/services/requests';
import { readStored } from './readStored';
import type { Requester } from './requests';

interface Replaced {
  id: number;
  requester: Requester;
}

/** Whose the tickets under rating are: the app can be closed before they have their requester back. */
const listKey = 'zendesk_requesters';

/** Each writer changes the whole list. */
const inTurn = createQueue();

const read = async () => readEntries<Replaced>(await readStored(listKey), 'id', 'requester');

export const readReplaced = () => inTurn(read);

/** Without a requester the ticket has its own again. */
export const noteReplaced = (id: number, requester?: Requester) =>
  inTurn(async () => {
    const others = (await read()).filter((entry) => entry.id !== id);
    const list = requester ? [...others, { id, requester }] : others;
    await (list.length > 0 ? keyValueStore.setItem(listKey, JSON.stringify(list)) : keyValueStore.removeItem(listKey));
  }).catch((error: Error) => console.warn('The requester of a ticket could not be noted', error.message));
