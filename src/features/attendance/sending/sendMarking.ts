import { answerOf, send } from '@/services/requests';
import type { Outcome } from './verdict';

export interface MarkingCall {
  transaction: string;
  url: string;
  body: object;
  timeout?: number;
}

/** Sends to the attendance service. It never fails: a call without an answer ends without a status. */
export async function sendMarking(call: MarkingCall, onFailure?: (error: unknown) => void): Promise<Outcome> {
  try {
    const answer = await send<unknown>({ ...call, method: 'POST', hasClient: true });
    return { status: answer.status, body: answer.data };
  } catch (error) {
    onFailure?.(error);
    const answer = answerOf(error);
    return { status: answer?.status, body: answer?.data };
  }
}
