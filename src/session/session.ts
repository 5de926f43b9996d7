import axios from 'axios';
import { connectivity } from '@/platform/connectivity';
import { keyValueStore } from '@/platform/storage';
import type { Unsubscribe } from '@/platform/types';
import { resetLanguage } from '@/languages';
import { store } from '@/store';
import { makeApiRetry } from './apiRetry';
import { authConfig, headers } from './authConfig';
import { fetchIdentity, readStoredIdentity, type Identity, type Policies } from './identity';
import { installInterceptors } from './interceptors';
import { createObservable } from './observable';
import { resetStore, resetStoreLater, runPendingReset } from './pendingReset';
import { createRenewal } from './renewal';
import { isServiceAddress } from './serviceAddresses';
import { createTokenHolder, isTokens } from './tokens';

export type SessionState =
  /** The stored session is being read. */
  | { phase: 'starting' }
  | { phase: 'signedOut' }
  /** Tokens are held, but it isn't known yet whose they are. */
  | { phase: 'identifying' }
  | { phase: 'signedIn'; user: Identity; policy: Policies };

/** Why a person can't go on: the start screen has a message for each. */
export type SessionFailure = 'error' | 'tokenError' | 'networkError';

export interface SessionListener {
  onFailure?(failure: SessionFailure): void;
  /** The redirect was accepted and its tokens are held. */
  onSignIn?(): void;
  /** The first identity after a sign-in. */
  onIdentified?(user: Identity): void;
}

/** Everything of one session but the device's own settings. */
const sessionKeys = ['access_token', 'refresh_token', 'loginTime', 'siteId', 'shiftId', 'userInfoData'];
const signInKeys = ['state', 'code_verifier'];

export const http = axios.create();
export const apiRetry = makeApiRetry(http);

const state = createObservable<SessionState>({ phase: 'starting' });
const listeners = new Set<SessionListener>();
const tokens = createTokenHolder(keyValueStore);
let exchanging: string | null = null;
let isNewSignIn = false;

const tell = (call: (listener: SessionListener) => void) => listeners.forEach(call);
const fail = (failure: SessionFailure) => tell((listener) => listener.onFailure?.(failure));

/** Ends the session on this device: the tokens go at once, and one sign-in follows. */
async function resetSession(): Promise<void> {
  const dropped = tokens.drop();
  state.set({ phase: 'signedOut' });
  await Promise.all([dropped, keyValueStore.multiRemove(sessionKeys)]);
}

const freshToken = createRenewal({
  tokens,
  apiRetry,
  endpoint: authConfig.token_endpoint,
  headers,
  onRefused: resetSession,
  onExhausted: () => fail('tokenError'),
});

installInterceptors(http, {
  tokens,
  freshToken,
  isServiceAddress,
  onNetworkError: () => void connectivity.refresh(),
});

/** Another person than the last one finds nothing of theirs. */
function welcome(user: Identity, policy: Policies = {}): void {
  const lastUserId = store.getState().user.userData.user?.userId;
  if (lastUserId && lastUserId !== user.userId) resetStore();
  state.set({ phase: 'signedIn', user, policy });
}

let identifying: Promise<void> | undefined;

/** Asks who is signed in. A person known from the last start goes on without an answer. */
export const identify = (): Promise<void> =>
  (identifying ??= loadIdentity().finally(() => {
    identifying = undefined;
  }));

async function loadIdentity(): Promise<void> {
  const askedIn = tokens.epoch();
  try {
    const reply = await fetchIdentity(http);
    if (!reply || askedIn !== tokens.epoch()) return;
    await keyValueStore.setItem('userInfoData', JSON.stringify(reply.user));
    if (askedIn !== tokens.epoch()) return;
    welcome(reply.user, reply.policies);
    if (isNewSignIn) tell((listener) => listener.onIdentified?.(reply.user));
    isNewSignIn = false;
  } catch (error) {
    console.warn('The identity could not be loaded', (error as Error).message);
    if (askedIn === tokens.epoch() && state.get().phase === 'identifying') fail('networkError');
  }
}

/** Takes up the stored session. Called once, when everything that an older version stored is in place. */
export async function startSession(): Promise<void> {
  await tokens.load();
  if (!tokens.get()) {
    state.set({ phase: 'signedOut' });
    return;
  }
  const stored = await readStoredIdentity().catch(() => null);
  if (stored) welcome(stored);
  else state.set({ phase: 'identifying' });
  await identify();
}

async function exchange(code: string, code_verifier: string | null): Promise<void> {
  const askedIn = tokens.epoch();
  const outcome = await apiRetry({
    endpoint: authConfig.token_endpoint,
    payload: {
      code,
      code_verifier: code_verifier ?? undefined,
      redirect_uri: authConfig.redirect_uri,
      grant_type: 'authorization_code',
    },
    headers,
  });
  if ('refused' in outcome) return;
  if (!('answer' in outcome) || !isTokens(outcome.answer.data)) {
    await keyValueStore.multiRemove([...signInKeys, 'access_token', 'refresh_token']);
    fail('error');
    return;
  }
  runPendingReset();
  await keyValueStore.multiRemove(['user_data', 'fcmToken', 'userInfoData']);
  if (!(await tokens.keep(outcome.answer.data, askedIn))) return;
  isNewSignIn = true;
  state.set({ phase: 'identifying' });
  tell((listener) => listener.onSignIn?.());
  await identify();
}

/** Takes the link that ends a sign-in. Any other link, or one that answers an older request, changes nothing. */
export async function handleRedirectUri(url: string): Promise<void> {
  const query = new URLSearchParams(url.split('?')[1]?.split('#')[0]);
  const [code, returned] = [query.get('code'), query.get('state')];
  if (!code || !returned || exchanging === returned) return;
  exchanging = returned;
  try {
    const [expected, verifier] = await Promise.all(signInKeys.map((key) => keyValueStore.getItem(key)));
    if (returned !== expected) return;
    await keyValueStore.multiRemove(signInKeys);
    await exchange(code, verifier ?? null);
  } catch (error) {
    console.warn('[Failed Access-Token Request - Error: ]', (error as Error).message);
    await keyValueStore.multiRemove([...signInKeys, 'access_token', 'refresh_token']).catch(() => undefined);
    fail('error');
  } finally {
    exchanging = null;
  }
}

/**
 * Signs out at the service and, once it has agreed, on this device: nothing of the person stays in the key-value
 * store, and the slices follow when their screens are gone.
 */
export async function signOut(onSuccess?: () => void, onFailure?: () => void): Promise<void> {
  try {
    const { status } = await http.get(authConfig.logout_endpoint);
    if (status !== 200 && status !== 201) return;
  } catch (error) {
    console.warn('Unable to logout', (error as Error).message);
    onFailure?.();
    return;
  }
  resetStoreLater();
  await tokens.drop();
  await keyValueStore.clear();
  resetLanguage();
  onSuccess?.();
  state.set({ phase: 'signedOut' });
}

export const session = {
  get: state.get,
  subscribe: state.subscribe,
  listen(listener: SessionListener): Unsubscribe {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** The tokens that the firm's own web pages get. */
  tokens: tokens.get,
  /** Another number once a session has ended: what was begun before then is of nobody here any more. */
  epoch: tokens.epoch,
};
