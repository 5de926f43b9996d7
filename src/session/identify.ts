import { keyValueStore } from '@/platform/storage';
import { fetchIdentity, type Identity, type Policies } from './identity';
import { forgetPerson } from './pendingReset';
import { fail, http, state, tell, tokens } from './session';

let lastUserId: string | undefined;
let isNewSignIn = false;

/** Another person than the last one finds nothing of theirs. */
export function welcome(user: Identity, policy: Policies = {}): void {
  if (lastUserId && lastUserId !== user.userId) forgetPerson();
  lastUserId = user.userId;
  state.set({ phase: 'signedIn', user, policy });
}

async function loadIdentity(): Promise<void> {
  const askedIn = tokens.epoch();
  const isCurrent = () => askedIn === tokens.epoch();
  try {
    const { user, policies } = await fetchIdentity(http);
    if (!isCurrent()) return;
    await keyValueStore.setItem('userInfoData', JSON.stringify(user));
    if (!isCurrent()) return;
    welcome(user, policies);
    if (isNewSignIn) tell((listener) => listener.onIdentified?.(user));
    isNewSignIn = false;
  } catch (error) {
    console.warn('The identity could not be loaded', (error as Error).message);
    if (isCurrent() && state.get().phase === 'identifying') fail('networkError');
  }
}

const running = new Map<number, Promise<void>>();

/** Asks who is signed in. A person known from the last start goes on without an answer. */
export function identify(): Promise<void> {
  const epoch = tokens.epoch();
  const asked = running.get(epoch) ?? loadIdentity().finally(() => running.delete(epoch));
  running.set(epoch, asked);
  return asked;
}

export function identifyNewcomer(): Promise<void> {
  isNewSignIn = true;
  state.set({ phase: 'identifying' });
  tell((listener) => listener.onSignIn?.());
  return identify();
}
