import { createStoredList } from '@/services/storedList';
import type { Requester } from './requests';

/**
 * The true requesters of tickets that are being rated. They are stored, as the app can be closed before they are set
 * back.
 */
export const replacedRequesters = createStoredList<{ id: number; requester: Requester }>('zendesk_requesters', 'requester');
