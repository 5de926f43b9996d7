import { createStoredList } from '@/services/storedList';
import type { ApprovePayload } from '../service';

export interface LogDecision {
  /** The log's id. */
  id: string;
  decidedBy?: string;
  /** Whose request it is. */
  empName: string;
  approvePayload: ApprovePayload;
}

/** Decisions that the service hasn't answered yet. They are stored, as the app can be closed before that. */
export const openDecisions = createStoredList<LogDecision>('log_decisions', 'decidedBy', 'approvePayload');
