import { failureMessage, send, type Call } from '@/services/requests';

/** Gives what `read` takes from the answer, or null after a failure, as marking goes on without it. */
export async function ask<Body, Answer>(call: Call, read: (body: Body) => Answer): Promise<Answer | null> {
  try {
    return read((await send<Body>({ ...call, hasClient: true })).data);
  } catch (error) {
    console.warn(call.transaction, failureMessage(error));
    return null;
  }
}
