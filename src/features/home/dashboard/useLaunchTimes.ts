/*
 * Measures from stamps in the store to the moments when the home screen appears and when its data
 * is there. Each stamp is cleared once it is reported, so the effects can run again without
 * reporting the same start twice.
 */
import { useEffect } from 'react';
import { analytics, type EventProperties } from '@/platform/analytics';
import { returnAttributes } from '@/services/events';
import { store, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { useIsLoading } from '@/store/selectors';

type Stamp = 'openHomeLand' | 'loginHomeLand' | 'openHomeLoad' | 'loginHomeLoad';

const events: Record<Stamp, string> = {
  openHomeLand: 'ZV_tavrel_after_app_open_home_land',
  loginHomeLand: 'ZV_tavrel_after_login_home_land',
  openHomeLoad: 'ZV_tavrel_after_app_open_home_load',
  loginHomeLoad: 'ZV_tavrel_after_login_home_load',
};

/** Reports the time since the stamp was set, and clears the stamp. */
function tellTime(stamp: Stamp, attributes: EventProperties = returnAttributes()): void {
  // Read straight from the store, so that clearing a stamp doesn't render the screen again.
  const since = store.getState().user[stamp];
  if (!since) return;
  // In ms: a stamp set 1.8 seconds ago gives 1800.
  analytics.recordEvent(events[stamp], { ...attributes, homeLandTimeTaken: Date.now() - since.getTime() });
  store.dispatch({ type: actionTypes.HOME_LAUNCH_TIMESTAMP, payload: '', key: stamp });
}

/** Reports how long the home screen took to appear, and to have its data. */
export function useLaunchTimes(): void {
  const signInAttributes = useAppSelector(({ user }) => user.cleverTapAttributes);
  const isUserLoading = useIsLoading('user', 'userData');

  useEffect(() => tellTime('openHomeLand'), []);
  // Waits for the sign-in attributes, which go out with this event.
  useEffect(() => {
    if (Object.keys(signInAttributes).length > 0) tellTime('loginHomeLand', signInAttributes);
  }, [signInAttributes]);
  useEffect(() => {
    // If nothing is loading when the screen appears, both times are reported at once.
    if (isUserLoading) return;
    tellTime('loginHomeLoad');
    tellTime('openHomeLoad');
  }, [isUserLoading]);
}
