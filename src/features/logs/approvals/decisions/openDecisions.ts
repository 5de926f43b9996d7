import { createStoredList } from '@/services/storedList';
import type { SentDecision } from '../service';

export interface LogDecision extends SentDecision {
  /** The log's id. */
  id: string;
  decidedBy?: string;
}

/** Decisions that the service hasn't answered yet. They are stored, as the app can be closed before that. */
export const openDecisions = createStoredList<LogDecision>('log_decisions', 'decidedBy', 'approvePayload');
