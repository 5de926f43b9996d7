import type { KeyValueStore } from '@/platform/storage/types';

export interface Tokens {
  access_token: string;
  refresh_token: string;
}

const tokenKeys = ['access_token', 'refresh_token'] as const;

/**
 * The one place that holds the tokens. Each sign-in or end of a session begins a new epoch; tokens that were
 * asked for in an earlier one are never taken.
 */
export function createTokenHolder(store: KeyValueStore) {
  let tokens: Tokens | null = null;
  let epoch = 0;

  let finishLoading: () => void;
  const loaded = new Promise<void>((resolve) => {
    finishLoading = resolve;
  });

  return {
    /** Settles once the stored tokens are held: calls that start with the app wait for it. */
    loaded,

    async load(): Promise<void> {
      const started = epoch;
      const [access_token, refresh_token] = await Promise.all(tokenKeys.map((key) => store.getItem(key)));
      if (started === epoch && access_token && refresh_token) tokens = { access_token, refresh_token };
      finishLoading();
    },

    get: () => tokens,
    epoch: () => epoch,

    /** Stores the tokens, then holds them. False when the session they belong to has ended meanwhile. */
    async keep(next: Tokens, askedIn: number): Promise<boolean> {
      if (askedIn !== epoch) return false;
      await Promise.all(tokenKeys.map((key) => store.setItem(key, next[key])));
      if (askedIn !== epoch) return false;
      tokens = { access_token: next.access_token, refresh_token: next.refresh_token };
      return true;
    },

    /** Forgets the tokens at once; the store follows. */
    async drop(): Promise<void> {
      epoch += 1;
      tokens = null;
      await store.multiRemove(tokenKeys);
    },
  };
}

export type TokenHolder = ReturnType<typeof createTokenHolder>;

export const isTokens = (body: unknown): body is Tokens =>
  typeof body === 'object' &&
  body !== null &&
  tokenKeys.every((key) => typeof (body as Record<string, unknown>)[key] === 'string' && (body as Tokens)[key] !== '');
