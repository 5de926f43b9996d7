import { callLimits } from '@/platform/callLimits';
import { warn } from '@/platform/warn';
import { authConfig } from './authConfig';
import { endSession, http, tokens } from './session';

async function leave(onSuccess?: () => void, onFailure?: () => void): Promise<void> {
  const askedIn = tokens.epoch();
  try {
    // A late answer may still mean that the service has ended the session. The next call finds that out.
    const { status } = await http.get(authConfig.logout_endpoint, { timeout: callLimits.signIn });
    if (status !== 200 && status !== 201) return;
  } catch (error) {
    if (askedIn !== tokens.epoch()) return;
    warn('Unable to logout', error);
    onFailure?.();
    return;
  }
  await endSession('session', 'person');
  onSuccess?.();
}

let leaving: Promise<void> | undefined;

/**
 * Signs out, for every screen and page that offers it: at the service and, once that has agreed, on this device, from
 * which everything of the person is deleted. A second tap changes nothing.
 */
export const signOut = (onSuccess?: () => void, onFailure?: () => void): Promise<void> =>
  (leaving ??= leave(onSuccess, onFailure).finally(() => {
    leaving = undefined;
  }));
