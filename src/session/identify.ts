import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import type { IdentityReply } from '@/store/types';
import { fetchIdentity, type Identity, type Policies } from './identity';
import { fail, http, state, tell, tokens } from './session';

let isNewSignIn = false;
let newcomer: { reply: IdentityReply; isCurrent(): boolean } | undefined;

/** Gives the identity that a sign-in has just loaded, so that the next caller needn't ask again. Gives it only once. */
export function takeNewcomer(): IdentityReply | undefined {
  const taken = newcomer?.isCurrent() ? newcomer.reply : undefined;
  newcomer = undefined;
  return taken;
}

export const welcome = (user: Identity, policy: Policies = {}) => state.set({ phase: 'signedIn', user, policy });

/** Makes the store this person's: items that outlive a session are deleted when somebody else signs in. */
async function claimStore({ userId }: Identity): Promise<void> {
  if ((await keyValueStore.getItem('person')) === userId) return;
  await keyValueStore.forget('person');
  await keyValueStore.setItem('person', userId);
}

async function loadIdentity(): Promise<void> {
  const askedIn = tokens.epoch();
  const isCurrent = () => askedIn === tokens.epoch();
  try {
    const reply = await fetchIdentity(http);
    const { user, policies } = reply;
    if (!isCurrent()) return;
    await claimStore(user);
    await keyValueStore.setItem('userInfoData', JSON.stringify(user));
    if (!isCurrent()) return;
    if (isNewSignIn) newcomer = { reply, isCurrent };
    welcome(user, policies);
    if (isNewSignIn) tell((listener) => listener.onIdentified?.(user));
    isNewSignIn = false;
  } catch (error) {
    warn('The identity could not be loaded', error);
    if (isCurrent() && state.get().phase === 'identifying') fail('networkError');
  }
}

const running = new Map<number, Promise<void>>();

/** Asks who is signed in. A person who is known from the last start can go on without an answer. */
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
