import { callLimits } from '@/platform/callLimits';
import { authConfig } from './authConfig';
import { endSession, http, tokens } from './session';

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
  await endSession('session', 'person');
  onSuccess?.();
}

let leaving: Promise<void> | undefined;

/**
 * The one way out, for every screen and page that offers it. Signs out at the service and, once it has agreed, on this
 * device, where nothing stays that is the person's. A second tap changes nothing.
 */
export const signOut = (onSuccess?: () => void, onFailure?: () => void): Promise<void> =>
  (leaving ??= leave(onSuccess, onFailure).finally(() => {
    leaving = undefined;
  }));
