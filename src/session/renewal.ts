import { runAlone } from '@/platform/tabs';
import { warn } from '@/platform/warn';
import type { RetryOutcome, RetryRequest } from './apiRetry';
import { isTokens, type TokenHolder } from './tokens';

interface Renewal {
  tokens: TokenHolder;
  apiRetry(request: RetryRequest): Promise<RetryOutcome>;
  endpoint: string;
  headers: Record<string, string>;
  mayAsk(): boolean;
  onRenewed(): void;
  /** The session is over. */
  onRefused(): Promise<void>;
  /** The service didn't answer; the tokens stay. */
  onExhausted(): void;
}

/**
 * One renewal at a time; whoever asks meanwhile waits for it. A refresh token works once, so of a browser's tabs one
 * renews and the others take up what it has stored.
 */
export function createRenewal({ tokens, apiRetry, endpoint, headers, mayAsk, onRenewed, onRefused, onExhausted }: Renewal) {
  let isRenewing = false;
  let waiting: ((token: string | null) => void)[] = [];

  /** The held token, unless it is the refused one. */
  const findNewer = async (refused: string) => {
    await tokens.follow();
    const held = tokens.get()?.access_token;
    return held && !refused.endsWith(held) ? held : null;
  };

  const renew = async (refused: string): Promise<string | null> => {
    const askedIn = tokens.epoch();
    const newer = await findNewer(refused);
    const refresh_token = tokens.get()?.refresh_token;
    if (newer || !refresh_token || !mayAsk()) return newer;

    const payload = { grant_type: 'refresh_token', refresh_token };
    const outcome = await apiRetry({ endpoint, payload, headers, maxRetries: 20 });
    if (askedIn !== tokens.epoch()) return null;
    if ('answer' in outcome) {
      const { status, data } = outcome.answer;
      const isNew = (status === 200 || status === 201) && isTokens(data) && (await tokens.keep(data, askedIn));
      return isNew ? data.access_token : null;
    }
    if ('isLate' in outcome) return null;
    if ('maxRetry' in outcome) {
      onExhausted();
      return null;
    }
    // Tokens that another tab has stored can arrive here a little after its turn.
    const newerMeanwhile = await findNewer(refused);
    if (!newerMeanwhile) await onRefused();
    return newerMeanwhile;
  };

  const release = (token: string | null) => {
    isRenewing = false;
    if (token) onRenewed();
    const released = waiting;
    waiting = [];
    released.forEach((resolve) => resolve(token));
  };

  /**
   * Another access token than the one in the refused header, or null when there can't be one. The asker that starts
   * the renewal is answered last.
   */
  return (refused: string): Promise<string | null> =>
    new Promise((resolve) => {
      if (isRenewing) {
        waiting.push(resolve);
        return;
      }
      isRenewing = true;
      runAlone('session renewal', () => renew(refused))
        .catch((error: unknown) => {
          warn('Renewed tokens could not be kept', error);
          return null;
        })
        .then((token) => {
          waiting.push(resolve);
          release(token);
        });
    });
}
