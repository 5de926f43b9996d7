import { isAxiosError, type AxiosResponse } from 'axios';

export type FailureField = 'errorMessage' | 'message' | 'errorType';

/** What the service answered to a failed call; nothing when there was no answer. */
export const answerOf = (error: unknown): AxiosResponse<unknown> | undefined =>
  isAxiosError(error) ? error.response : undefined;

export const statusOf = (error: unknown): number | undefined => answerOf(error)?.status;

/** What the service says of a failure in its own field, else what the transport says. */
export function failureMessage(error: unknown, field: FailureField = 'errorMessage'): string {
  const body = answerOf(error)?.data;
  const said = typeof body === 'object' && body !== null ? (body as Record<string, unknown>)[field] : undefined;
  if (typeof said === 'string' && said) return said;
  return error instanceof Error ? error.message : String(error);
}
