import { useEffect } from 'react';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { deepLinks } from '@/platform/deepLinks';
import { push } from '@/platform/push';
import { keyValueStore } from '@/platform/storage';
import { removeFaceAndProfileOnLogout } from '@/services/pictures';
import { useSession } from '@/session';
import { store } from '@/store';

/**
 * What the device holds of a person besides their session and the store's slices. Whoever keeps more of them adds how
 * it is forgotten; captures stay, for they wait for their owner.
 */
const leftovers: readonly (() => unknown)[] = [
  () => store.dispatch(removeFaceAndProfileOnLogout()),
  push.deleteToken,
  () => keyValueStore.removeItem('fcmToken'),
  analytics.userLogout,
  deepLinks.logout,
  () => crashReports.setContext('User Information', {}),
];

/** Forgets the last person on every road out, also when the app was closed on the way: then at its next start. */
export function useLeftovers(): void {
  const isNobodyHere = useSession().phase === 'signedOut';
  useEffect(() => {
    if (!isNobodyHere) return;
    for (const forget of leftovers)
      Promise.resolve()
        .then(forget)
        .catch((error: Error) => console.warn('Something of the last person stayed behind', error.message));
  }, [isNobodyHere]);
}
