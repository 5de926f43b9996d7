import { isAxiosError, type AxiosResponse } from 'axios';

export type FailureField = 'errorMessage' | 'message' | 'errorType';

/** What the service answered to a failed call; nothing when there was no answer. */
export const answerOf = (error: unknown): AxiosResponse<unknown> | undefined =>
  isAxiosError(error) ? error.response : undefined;

export const statusOf = (error: unknown): number | undefined => answerOf(error)?.status;

const isMarkup = (text: string) => text.trimStart().startsWith('<');

/** The words in a failed answer: a plain text that is no gateway's page, or the service's own field. */
function wordsIn(body: unknown, field: string): string | undefined {
  if (typeof body === 'string') return isMarkup(body) ? undefined : body.trim();
  const said = (body as Record<string, unknown> | null | undefined)?.[field];
  // Registering a face wraps its message once more.
  return typeof said === 'string' ? said : (said as { message?: string } | null | undefined)?.message;
}

/** What the service says of a failure, else what the transport says. */
export const failureMessage = (error: unknown, field: FailureField = 'errorMessage'): string =>
  wordsIn(answerOf(error)?.data, field) || (error instanceof Error ? error.message : String(error));
