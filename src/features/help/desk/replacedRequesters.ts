import { createStoredList } from '@/services/storedList';
import type { Requester } from './requests';

/** Whose the tickets under rating are: the app can be closed before they have their requester back. */
export const replacedRequesters = createStoredList<{ id: number; requester: Requester }>('zendesk_requesters', 'requester');
