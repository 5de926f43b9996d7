import { failureMessage, send, type Call } from '@/services/requests';

/** The answer's body, or null when the request failed: marking goes on without it. */
export async function ask<Answer>(call: Call): Promise<Answer | null> {
  try {
    return (await send<Answer>({ ...call, hasClient: true })).data;
  } catch (error) {
    console.warn(call.transaction, failureMessage(error));
    return null;
  }
}
