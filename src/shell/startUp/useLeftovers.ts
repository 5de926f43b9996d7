import { useEffect, useRef } from 'react';
import { crashReports } from '@/platform/crashReports';
import { deepLinks } from '@/platform/deepLinks';
import { push } from '@/platform/push';
import { cookies } from '@/platform/webPage';
import { DeeplinkManager } from '@/services/deepLinkHolder';
import { removeFaceAndProfileOnLogout } from '@/services/pictures';
import { useSession } from '@/session';
import { store } from '@/store';

/**
 * What the device holds of a person besides the store's slices and its stored items. Whoever keeps more of them adds how
 * it is forgotten; captures stay, for they wait for their owner.
 */
const leftovers: readonly (() => unknown)[] = [
  () => store.dispatch(removeFaceAndProfileOnLogout()),
  push.deleteToken,
  cookies.clearAll,
  deepLinks.logout,
  () => crashReports.setContext('User Information', {}),
];

/** Forgets the last person on every road out, also when the app was closed on the way: then at its next start. */
export function useLeftovers(): void {
  const { phase } = useSession();
  const lastPhase = useRef(phase);
  useEffect(() => {
    const wasSomebodyHere = lastPhase.current === 'signedIn';
    lastPhase.current = phase;
    if (phase !== 'signedOut') return;
    // A link that starts the app waits for whoever signs in.
    if (wasSomebodyHere) DeeplinkManager.getInstance().resetData(store.dispatch);
    for (const forget of leftovers)
      Promise.resolve()
        .then(forget)
        .catch((error: Error) => console.warn('Something of the last person stayed behind', error.message));
  }, [phase]);
}
