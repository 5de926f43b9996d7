import { callLimits } from '@/platform/callLimits';
import { inTime } from '@/platform/inTime';
import { keyValueStore } from '@/platform/storage';
import { authConfig } from './authConfig';
import { forgetPersonLater } from './pendingReset';
import { http, state, tokens } from './session';

/** In milliseconds. */
const storePatience = 3000;

/** What the device, not the person, has seen: how to take a picture. */
const deviceKey = 'firstCapture';

async function emptyStore(): Promise<void> {
  const isSet = await keyValueStore.getItem(deviceKey).catch(() => null);
  await keyValueStore.clear();
  if (isSet) await keyValueStore.setItem(deviceKey, 'true');
}

async function leave(onSuccess?: () => void, onFailure?: () => void): Promise<void> {
  const askedIn = tokens.epoch();
  try {
    // An answer that comes later has ended the session all the same: the next call finds that out.
    const { status } = await http.get(authConfig.logout_endpoint, { timeout: callLimits.signIn });
    if (status !== 200 && status !== 201) return;
  } catch (error) {
    if (askedIn !== tokens.epoch()) return;
    console.warn('Unable to logout', (error as Error).message);
    onFailure?.();
    return;
  }
  forgetPersonLater();
  tokens.forget();
  await inTime(emptyStore(), storePatience).catch((error: Error) =>
    console.warn('The store could not be emptied', error.message),
  );
  state.set({ phase: 'signedOut' });
  onSuccess?.();
}

let leaving: Promise<void> | undefined;

/**
 * The one way out, for every screen and page that offers it. Signs out at the service and, once it has agreed, on this
 * device: nothing of the person stays in the key-value store, and the slices follow when their screens are gone. The
 * rest follows the session's end, as on every other road. A second tap changes nothing.
 */
export const signOut = (onSuccess?: () => void, onFailure?: () => void): Promise<void> =>
  (leaving ??= leave(onSuccess, onFailure).finally(() => {
    leaving = undefined;
  }));
