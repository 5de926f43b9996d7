import { failureMessage, send, type Call } from '@/services/requests';

/** What is read of the answer's body, or null when the request failed: marking goes on without it. */
export async function ask<Body, Answer>(call: Call, read: (body: Body) => Answer): Promise<Answer | null> {
  try {
    return read((await send<Body>({ ...call, hasClient: true })).data);
  } catch (error) {
    console.warn(call.transaction, failureMessage(error));
    return null;
  }
}
