import { session } from '@/session';
import { openDecisions } from './approvals/decisions/openDecisions';

let lastAsker = '';

/**
 * Sends the decisions that this person made right before the app was closed. A window that Android draws anew asks once
 * more, while the session's own decisions may be under way.
 */
export async function sendLeftDecisions(empId: string): Promise<void> {
  const asker = `${session.epoch()} ${empId}`;
  if (asker === lastAsker) return;
  lastAsker = asker;
  const left = (await openDecisions.read()).filter(({ decidedBy }) => decidedBy === empId);
  if (left.length === 0) return;
  const { sendAgain } = await import('./approvals/decisions/sendAgain');
  sendAgain(left);
}
