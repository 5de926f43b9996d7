import type { RetryOutcome, RetryRequest } from './apiRetry';
import { isTokens, type TokenHolder } from './tokens';

interface Renewal {
  tokens: TokenHolder;
  apiRetry(request: RetryRequest): Promise<RetryOutcome>;
  endpoint: string;
  headers: Record<string, string>;
  /** The session is over: there is no refresh token, or it was refused. */
  onRefused(): Promise<void>;
  /** The service didn't answer; the tokens stay. */
  onExhausted(): void;
}

/** One renewal at a time; whoever asks meanwhile waits for it. */
export function createRenewal({ tokens, apiRetry, endpoint, headers, onRefused, onExhausted }: Renewal) {
  let isRenewing = false;
  let waiting: ((token: string | null) => void)[] = [];

  const renew = async (): Promise<string | null> => {
    const askedIn = tokens.epoch();
    const refresh_token = tokens.get()?.refresh_token;
    if (!refresh_token) {
      await onRefused();
      return null;
    }
    const payload = { grant_type: 'refresh_token', refresh_token };
    const outcome = await apiRetry({ endpoint, payload, headers, maxRetries: 20 });
    if (askedIn !== tokens.epoch()) return null;
    if ('answer' in outcome) {
      const { status, data } = outcome.answer;
      const isNew = (status === 200 || status === 201) && isTokens(data) && (await tokens.keep(data, askedIn));
      return isNew ? data.access_token : null;
    }
    if ('refused' in outcome) await onRefused();
    else onExhausted();
    return null;
  };

  const release = (token: string | null) => {
    isRenewing = false;
    const released = waiting;
    waiting = [];
    released.forEach((resolve) => resolve(token));
  };

  /** A fresh access token, or null when there can't be one. The asker that starts the renewal is answered last. */
  return (): Promise<string | null> =>
    new Promise((resolve) => {
      if (isRenewing) {
        waiting.push(resolve);
        return;
      }
      isRenewing = true;
      renew()
        .catch((error: unknown) => {
          console.warn('Renewed tokens could not be kept', error);
          return null;
        })
        .then((token) => {
          waiting.push(resolve);
          release(token);
        });
    });
}
