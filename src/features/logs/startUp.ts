import { openDecisions } from './approvals/decisions/openDecisions';

/** Sends the decisions that this person made right before the app was closed. */
export async function sendLeftDecisions(empId: string): Promise<void> {
  const left = (await openDecisions.read()).filter(({ decidedBy }) => decidedBy === empId);
  if (left.length === 0) return;
  const { sendAgain } = await import('./approvals/decisions/sendAgain');
  sendAgain(left);
}
