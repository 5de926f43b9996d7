import { useEffect, useRef } from 'react';
import { crashReports } from '@/platform/crashReports';
import { deepLinks } from '@/platform/deepLinks';
import { push } from '@/platform/push';
import { warn } from '@/platform/warn';
import { cookies } from '@/platform/webPage';
import { DeeplinkManager } from '@/services/deepLinkHolder';
import { removeFaceAndProfileOnLogout } from '@/services/pictures';
import { useSession } from '@/session';
import { store } from '@/store';

/**
 * Deletes what the device holds of a person, besides the slices and the stored items. Anything new of this kind belongs
 * here. Captures stay: they wait for their owner.
 */
const leftovers: readonly (() => unknown)[] = [
  () => store.dispatch(removeFaceAndProfileOnLogout()),
  push.deleteToken,
  cookies.clearAll,
  deepLinks.logout,
  () => crashReports.setContext('User Information', {}),
];

/**
 * Deletes everything of the last person when their session ends. If the app was closed meanwhile, its next start does
 * so.
 */
export function useLeftovers(): void {
  const { phase } = useSession();
  const lastPhase = useRef(phase);
  useEffect(() => {
    const wasSomebodyHere = lastPhase.current === 'signedIn';
    lastPhase.current = phase;
    if (phase !== 'signedOut') return;
    // A link that has started the app stays for the person who signs in.
    if (wasSomebodyHere) DeeplinkManager.getInstance().resetData(store.dispatch);
    for (const forget of leftovers)
      Promise.resolve()
        .then(forget)
        .catch((error) => warn('Something of the last person stayed behind', error));
  }, [phase]);
}
