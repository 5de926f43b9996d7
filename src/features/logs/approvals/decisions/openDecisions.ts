import { createStoredList } from '@/services/storedList';
import type { ApprovePayload } from '../service';

export interface LogDecision {
  /** Of the log. */
  id: string;
  decidedBy?: string;
  /** Whose request it is. */
  empName: string;
  approvePayload: ApprovePayload;
}

/** What somebody was told is decided, until the service has answered: the app can be closed before that. */
export const openDecisions = createStoredList<LogDecision>('log_decisions', 'decidedBy', 'approvePayload');
