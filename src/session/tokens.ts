import type { KeyValueStore, Lifetime } from '@/platform/storage';

export interface Tokens {
  access_token: string;
  refresh_token: string;
}

/** The id of the sign-in that the stored tokens belong to, which a browser's tabs share. */
const idKey = 'session_id';
const tokenKeys = ['refresh_token', 'access_token'] as const;
const sharedKeys = [idKey, ...tokenKeys] as const;

export const isShared = (key: string) => (sharedKeys as readonly string[]).includes(key);

/** What has become of this tab's session in the store that all tabs share. */
type StoredSession = 'own' | 'ended' | 'replaced';

type Store = Pick<KeyValueStore, 'getItem' | 'setItem' | 'forget'>;

/**
 * The only place that holds the tokens. Each sign-in and each end of a session begins a new epoch, and tokens that were
 * asked for in an earlier one are dropped.
 */
export function createTokenHolder(store: Store) {
  let tokens: Tokens | null = null;
  let id: string | null = null;
  let epoch = 0;

  let finishLoading: () => void;
  const loaded = new Promise<void>((resolve) => {
    finishLoading = resolve;
  });

  async function readStored() {
    const [storedId = null, refresh_token, access_token] = await Promise.all(sharedKeys.map((key) => store.getItem(key)));
    return { id: storedId, tokens: access_token && refresh_token ? { access_token, refresh_token } : null };
  }

  const write = (next: Tokens) => Promise.all(tokenKeys.map((key) => store.setItem(key, next[key])));

  const hold = ({ access_token, refresh_token }: Tokens) => {
    tokens = { access_token, refresh_token };
  };

  const forget = () => {
    epoch += 1;
    tokens = null;
    id = null;
  };

  return {
    /** Settles once the stored tokens are held: calls that start with the app wait for it. */
    loaded,

    async load(): Promise<void> {
      try {
        const started = epoch;
        const stored = await readStored();
        if (started === epoch) ({ id, tokens } = stored);
      } finally {
        finishLoading();
      }
    },

    get: () => tokens,
    epoch: () => epoch,

    /** Stores, then holds, the tokens of a new sign-in. False when something else has begun or ended meanwhile. */
    async begin(next: Tokens, askedIn: number): Promise<boolean> {
      if (askedIn !== epoch) return false;
      id = String(Date.now());
      await Promise.all([store.setItem(idKey, id), write(next)]);
      if (askedIn !== epoch) return false;
      epoch += 1;
      hold(next);
      return true;
    },

    /** The same for renewed tokens. False when the session they belong to has ended, here or in another tab. */
    async keep(next: Tokens, askedIn: number): Promise<boolean> {
      const storedId = await store.getItem(idKey);
      if (askedIn !== epoch || storedId !== id) return false;
      await write(next);
      if (askedIn !== epoch) return false;
      hold(next);
      return true;
    },

    /** Takes up the tokens that another tab has renewed. */
    async follow(): Promise<StoredSession> {
      const started = epoch;
      const stored = await readStored();
      if (started !== epoch) return 'own';
      if (!stored.tokens) return tokens ? 'ended' : 'own';
      if (!tokens || stored.id !== id) return 'replaced';
      hold(stored.tokens);
      return 'own';
    },

    /** Forgets the tokens of this tab alone. */
    forget,

    /** Forgets the tokens at once; the store follows, unless another tab has begun a session there. */
    async drop(...lifetimes: Lifetime[]): Promise<void> {
      const ended = id;
      forget();
      const storedId = await store.getItem(idKey);
      if (!storedId || storedId === ended) await store.forget(...lifetimes);
    },
  };
}

export type TokenHolder = ReturnType<typeof createTokenHolder>;

export const isTokens = (body: unknown): body is Tokens =>
  typeof body === 'object' &&
  body !== null &&
  tokenKeys.every((key) => typeof (body as Record<string, unknown>)[key] === 'string' && (body as Tokens)[key] !== '');
