import { failureMessage, isRefusal, send, statusOf, type Call } from '@/services/requests';

/**
 * Gives what `read` takes from the answer. A failure is only noted, as marking goes on without the answer: null when the
 * service refuses to give one, undefined when there was none.
 */
export async function ask<Body, Answer>(call: Call, read: (body: Body) => Answer): Promise<Answer | null | undefined> {
  try {
    return read((await send<Body>({ ...call, hasClient: true })).data);
  } catch (error) {
    console.warn(call.transaction, failureMessage(error));
    return isRefusal(statusOf(error)) ? null : undefined;
  }
}
