import { isAxiosError, type AxiosResponse } from 'axios';

export type FailureField = 'errorMessage' | 'message' | 'errorType';

/** The message of a change that has come too late: somebody else has decided. */
export const alreadyDecided = 'Decided before';

/** The message of a step that isn't taken, as what it was about is no longer what was seen. */
export const changedSince = 'Changed since';

/** What the service answered to a failed call; nothing when there was no answer. */
export const answerOf = (error: unknown): AxiosResponse<unknown> | undefined =>
  isAxiosError(error) ? error.response : undefined;

export const statusOf = (error: unknown): number | undefined => answerOf(error)?.status;

/** Not signed in, too slow, too many: these say nothing about what was asked. */
export const saysNothing = (status: number) => [401, 408, 429].includes(status);

/** Whether the service has refused what was asked. A service that fails itself (5xx) has refused nothing. */
export const isRefusal = (status = 0) => status >= 400 && status < 499 && !saysNothing(status);

/** A gateway's page, or that of a network which wants one to sign in. It comes in a service's place, even as a success. */
export const isWebPage = (body: unknown) => typeof body === 'string' && body.trimStart().startsWith('<');

/** The words in a failed answer: a plain text, or the service's own field. */
function wordsIn(body: unknown, field: string): string | undefined {
  if (typeof body === 'string') return isWebPage(body) ? undefined : body.trim();
  const said = (body as Record<string, unknown> | null | undefined)?.[field];
  // Registering a face wraps its message once more.
  return typeof said === 'string' ? said : (said as { message?: string } | null | undefined)?.message;
}

/** What the service says of a failure; undefined when it has said nothing. */
export const wordsOf = (error: unknown, field: FailureField = 'errorMessage'): string | undefined =>
  wordsIn(answerOf(error)?.data, field) || undefined;

/** The same, else what the transport says. */
export const failureMessage = (error: unknown, field?: FailureField): string =>
  wordsOf(error, field) ?? (error instanceof Error ? error.message : String(error));
