import { isAxiosError } from 'axios';

export type FailureField = 'errorMessage' | 'message' | 'errorType';

export const statusOf = (error: unknown): number | undefined =>
  isAxiosError(error) ? error.response?.status : undefined;

/** What the service says of a failure in its own field, else what the transport says. */
export function failureMessage(error: unknown, field: FailureField = 'errorMessage'): string {
  const body: unknown = isAxiosError(error) ? error.response?.data : undefined;
  const said = typeof body === 'object' && body !== null ? (body as Record<string, unknown>)[field] : undefined;
  if (typeof said === 'string' && said) return said;
  return error instanceof Error ? error.message : String(error);
}
