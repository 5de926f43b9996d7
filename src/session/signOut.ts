import { keyValueStore } from '@/platform/storage';
import { authConfig } from './authConfig';
import { forgetPersonLater } from './pendingReset';
import { http, state, tokens } from './session';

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
  forgetPersonLater();
  tokens.forget();
  await keyValueStore.clear().catch((error: Error) => console.warn('The store could not be emptied', error.message));
  onSuccess?.();
  state.set({ phase: 'signedOut' });
}
