import axios from 'axios';
import { connectivity } from '@/platform/connectivity';
import { inTime, lateAnswer } from '@/platform/inTime';
import { keyValueStore, type Lifetime } from '@/platform/storage';
import type { Unsubscribe } from '@/platform/types';
import { makeApiRetry } from './apiRetry';
import { authConfig, headers } from './authConfig';
import type { Identity, Policies } from './identity';
import { installInterceptors } from './interceptors';
import { createObservable } from '@/platform/observable';
import { warn } from '@/platform/warn';
import { forgetPersonLater } from './pendingReset';
import { createRenewal } from './renewal';
import { isServiceAddress } from './serviceAddresses';
import { createTokenHolder } from './tokens';

type SessionState =
  /** The stored session is being read. */
  | { phase: 'starting' }
  | { phase: 'signedOut' }
  /** Tokens are held, but it isn't known yet whose they are. */
  | { phase: 'identifying' }
  | { phase: 'signedIn'; user: Identity; policy: Policies };

/** Why a person can't go on: the start screen has a message for each. */
type SessionFailure = 'error' | 'tokenError' | 'networkError';

interface SessionListener {
  onFailure?(failure: SessionFailure): void;
  /** The redirect was accepted and its tokens are held. */
  onSignIn?(): void;
  /** Other tokens are held than before. */
  onRenewed?(): void;
  /** The first identity after a sign-in. */
  onIdentified?(user: Identity): void;
  /** At every end of a session: listeners drop what they hold of it in memory. */
  onEnded?(): void;
}

/** In milliseconds. A store that fails or hangs holds nobody back. */
const storePatience = 3000;

export const http = axios.create({ timeoutErrorMessage: lateAnswer });
export const apiRetry = makeApiRetry(http, connectivity.onReturn);

export const state = createObservable<SessionState>({ phase: 'starting' });
export const tokens = createTokenHolder(keyValueStore);

const listeners = new Set<SessionListener>();
export const tell = (call: (listener: SessionListener) => void) => listeners.forEach(call);
export const fail = (failure: SessionFailure) => tell((listener) => listener.onFailure?.(failure));

let ending = new AbortController();

/**
 * Every end of a session goes through here. It drops the tokens and all open calls at once, then deletes the stored
 * items of these lifetimes. After that the sign-in opens, once.
 */
export async function endSession(...lifetimes: Lifetime[]): Promise<void> {
  const dropped = tokens.drop(...lifetimes);
  ending.abort();
  ending = new AbortController();
  forgetPersonLater();
  tell((listener) => listener.onEnded?.());
  state.set({ phase: 'signedOut' });
  await inTime(dropped, storePatience).catch((error) => warn('The store could not be emptied', error));
}

/** The service is down, and the start screen says so. It isn't asked again until the person starts again. */
let isDown = false;
export const askAgain = () => {
  isDown = false;
};

/**
 * Reports that no renewal got an answer. Without a network that is no failure of the service: the session simply waits.
 */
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
    onRefused: () => endSession('session'),
    onExhausted: () => void reportExhausted(),
  }),
  isServiceAddress,
  ending: () => ending.signal,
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
  /**
   * A number that changes when a session begins or ends. Work that began under another number belongs to somebody else.
   */
  epoch: tokens.epoch,
  /**
   * Gives the work's result, or its failure, unless the present session ends first. Then it never settles, so that no
   * dialog and no page follows for somebody who has left.
   */
  async during<Result>(work: Promise<Result>): Promise<Result> {
    const isHere = session.watch();
    await Promise.allSettled([work]);
    return isHere() ? work : new Promise(() => undefined);
  },
  /** Gives a function that tells whether the present session still lasts. */
  watch() {
    const startedIn = session.epoch();
    return () => session.epoch() === startedIn;
  },
};
