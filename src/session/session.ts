import axios from 'axios';
import { connectivity } from '@/platform/connectivity';
import { lateAnswer } from '@/platform/inTime';
import { keyValueStore } from '@/platform/storage';
import type { Unsubscribe } from '@/platform/types';
import { makeApiRetry } from './apiRetry';
import { authConfig, headers } from './authConfig';
import type { Identity, Policies } from './identity';
import { installInterceptors } from './interceptors';
import { createObservable } from './observable';
import { createRenewal } from './renewal';
import { isServiceAddress } from './serviceAddresses';
import { createTokenHolder } from './tokens';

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
  /** Other tokens are held than before. */
  onRenewed?(): void;
  /** The first identity after a sign-in. */
  onIdentified?(user: Identity): void;
}

/** What else is stored of one session. */
const sessionKeys = ['loginTime', 'siteId', 'shiftId', 'userInfoData'];

export const http = axios.create({ timeoutErrorMessage: lateAnswer });
export const apiRetry = makeApiRetry(http, connectivity.onReturn);

export const state = createObservable<SessionState>({ phase: 'starting' });
export const tokens = createTokenHolder(keyValueStore);

const listeners = new Set<SessionListener>();
export const tell = (call: (listener: SessionListener) => void) => listeners.forEach(call);
export const fail = (failure: SessionFailure) => tell((listener) => listener.onFailure?.(failure));

/** The service has ended the session: the tokens go at once, and one sign-in follows. */
async function endSession(): Promise<void> {
  const dropped = tokens.drop(sessionKeys);
  state.set({ phase: 'signedOut' });
  await dropped;
}

/** The start screen says that the service is down, which is left in peace until the person starts again. */
let isDown = false;
export const askAgain = () => {
  isDown = false;
};

/** A network that has gone is no failure of the service: the calls fail, and the session waits. */
async function reportExhausted(): Promise<void> {
  isDown = true;
  isDown = (await connectivity.refresh()).isInternetReachable !== false;
  if (isDown) fail('tokenError');
}

installInterceptors(http, {
  tokens,
  freshToken: createRenewal({
    tokens,
    apiRetry,
    endpoint: authConfig.token_endpoint,
    headers,
    mayAsk: () => !isDown,
    onRenewed: () => tell((listener) => listener.onRenewed?.()),
    onRefused: endSession,
    onExhausted: () => void reportExhausted(),
  }),
  isServiceAddress,
  onNetworkError: () => void connectivity.refresh(),
});

export const session = {
  get: state.get,
  subscribe: state.subscribe,
  listen(listener: SessionListener): Unsubscribe {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** The tokens that the firm's own web pages get. */
  tokens: tokens.get,
  /** Another number once a session has begun or ended: what was begun before then is of nobody here any more. */
  epoch: tokens.epoch,
  /** Tells, whenever it is asked, whether the session of this moment still lasts. */
  watch() {
    const startedIn = session.epoch();
    return () => session.epoch() === startedIn;
  },
};
