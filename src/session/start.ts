import { appControl } from '@/platform/app';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { identify, welcome } from './identify';
import { readStoredIdentity } from './identity';
import { handleRedirectUri } from './redirect';
import { askAgain, endSession, state, tokens } from './session';
import { isShared } from './tokens';

/**
 * A browser's tabs share one session. If another tab ends it, it ends here too; if another person has signed in there,
 * this tab starts anew.
 */
async function followOtherTabs(key: string): Promise<void> {
  if (!isShared(key)) return;
  const change = await tokens.follow();
  if (change === 'ended') await endSession(); // that tab has emptied the store
  if (change === 'replaced') {
    tokens.forget();
    state.set({ phase: 'starting' });
    appControl.restart();
  }
}

/**
 * Takes up the stored session, or the sign-in whose link has started the app. To be called at each start, after the
 * values of an older version were moved.
 */
export async function startSession(link: string | null): Promise<void> {
  askAgain();
  await tokens.load().catch((error) => warn('The stored session could not be read', error));
  keyValueStore.onChangedElsewhere((key) => void followOtherTabs(key));
  if (link) await handleRedirectUri(link);
  if (state.get().phase !== 'starting') return;
  if (!tokens.get()) {
    state.set({ phase: 'signedOut' });
    return;
  }
  const stored = await readStoredIdentity().catch(() => null);
  if (stored) welcome(stored);
  else state.set({ phase: 'identifying' });
  await identify();
}
