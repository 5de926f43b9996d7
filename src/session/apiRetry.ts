import type { AxiosInstance, AxiosResponse } from 'axios';
import { isAxiosError } from 'axios';

export interface RetryRequest {
  endpoint: string;
  payload: unknown;
  headers: Record<string, string>;
  maxRetries?: number;
}

export type RetryOutcome =
  | { answer: AxiosResponse }
  /** The service said 401: asking again won't help. */
  | { refused: unknown }
  | { maxRetry: true };

/** Posts again at once until there is an answer, a 401, or no attempt left. */
export const makeApiRetry =
  (http: AxiosInstance) =>
  async ({ endpoint, payload, headers, maxRetries = 5 }: RetryRequest): Promise<RetryOutcome> => {
    for (let attempt = 0; attempt < maxRetries; attempt += 1) {
      try {
        return { answer: await http.post(endpoint, payload, { headers }) };
      } catch (error) {
        if (isAxiosError(error) && error.response?.status === 401) return { refused: error };
      }
    }
    return { maxRetry: true };
  };
