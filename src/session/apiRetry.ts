import type { AxiosInstance, AxiosResponse } from 'axios';
import { isAxiosError } from 'axios';
import { callLimits } from '@/platform/callLimits';
import type { Unsubscribe } from '@/platform/types';

export interface RetryRequest {
  endpoint: string;
  payload: unknown;
  headers: Record<string, string>;
  maxRetries?: number;
}

export type RetryOutcome =
  | { answer: AxiosResponse }
  /** The service answered 401, so asking again won't help. */
  | { refused: unknown }
  | { maxRetry: true }
  /** No answer came for so long that whoever waits has given up. */
  | { isLate: true };

/** In ms, for all tries together. */
const longest = 2 * callLimits.renewal;

/**
 * Posts again at once until there is an answer or a 401, or until attempts or time run out. A call that was under way
 * when the network went gets no answer: the network's return begins the next attempt.
 */
export const makeApiRetry =
  (http: AxiosInstance, onNetworkReturn: (listener: () => void) => Unsubscribe) =>
  async ({ endpoint, payload, headers, maxRetries = 5 }: RetryRequest): Promise<RetryOutcome> => {
    const end = performance.now() + longest;
    for (let attempt = 0; attempt < maxRetries; attempt += 1) {
      const left = end - performance.now();
      if (left <= 0) return { isLate: true };
      const aborter = new AbortController();
      const stopListening = onNetworkReturn(() => aborter.abort());
      const timeout = Math.min(left, callLimits.renewal);
      try {
        return { answer: await http.post(endpoint, payload, { headers, timeout, signal: aborter.signal }) };
      } catch (error) {
        if (isAxiosError(error) && error.response?.status === 401) return { refused: error };
      } finally {
        stopListening();
      }
    }
    return { maxRetry: true };
  };
