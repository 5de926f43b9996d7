/*
 * Ties the session, opened links, the network and the store together while the calling component
 * is mounted. Session events lead to navigation resets and analytics, and opened links go to the
 * session. Separate effects load the user data, set the language and pass on the employee's id. A
 * reset is dropped while the navigation ref is still empty, so the container has to be mounted
 * before the session reports.
 */
import type { NavigationContainerRef } from '@react-navigation/native';
import { useEffect, type RefObject } from 'react';
import { sendLeftDecisions } from '@/features/logs/startUp';
import { setBaseLanguage, setBaseLocale } from '@/languages';
import { analytics } from '@/platform/analytics';
import { connectivity } from '@/platform/connectivity';
import { deepLinks } from '@/platform/deepLinks';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { returnBrowserName } from '@/services/events';
import { askOwnRecordEarly, getUserData } from '@/services/user';
import { handleRedirectUri, identify, session, useSession, type Identity } from '@/session';
import { store, useAppSelector } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId } from '@/store/selectors';
import { startAlone, tabsAlone } from '../navigation/wholeScreens';
import { useLeftovers } from './useLeftovers';

/** What the analytics service learns of a sign-in. */
const signInAttributes = (user: Identity) => ({
  Timestamp: new Date().toISOString(),
  UserName: user.nameInLowerCase,
  UserZVKTID: user.empId,
  OrgId: user.orgId,
  Userdefaultrole: user.defaultRole,
  Userdefaultlocation: user.defaultLocation,
  Usermobileno: user.mobileNumber,
  Useremailid: user.email,
  eventSource: 'Fendra App',
  BrowserName: returnBrowserName(),
  deviceMake: device.brand,
});

function recordSignIn(user: Identity): void {
  const attributes = signInAttributes(user);
  analytics.recordEvent('ZV_tavrel_App_signIn', attributes);
  store.dispatch({ type: actionTypes.CLEVER_TAP_ATTRIBUTES, payload: attributes });
}

function openRedirect(url: string): void {
  void handleRedirectUri(url);
  // Both stamps share one Date, and are set without waiting for the session to handle the link.
  const payload = new Date();
  for (const key of ['loginHomeLand', 'loginHomeLoad'])
    store.dispatch({ type: actionTypes.HOME_LAUNCH_TIMESTAMP, payload, key });
}

/** Loads the person's data with the first network, for a start without one that could show only stored data. */
function catchUpOnline() {
  // Undefined until the first report with a known reachability, then true if that one was offline.
  let isBehind: boolean | undefined;
  return connectivity.subscribe(({ isInternetReachable }) => {
    if (isInternetReachable === null) return;
    // The first known report decides. A start with a network gives false, and later reports end at
    // the next line. The reports offline, offline, online lead to one load, at the third.
    isBehind ??= !isInternetReachable;
    if (!isBehind || !isInternetReachable) return;
    // Lowered before the phase is looked at, so the catch-up is spent even if nobody is signed in.
    // The effect on `phase` loads the data after a later sign-in.
    isBehind = false;
    if (session.get().phase !== 'signedIn') return;
    void identify();
    void store.dispatch(getUserData({ key: 'userData' }));
  });
}

/** Opens the right screen after a sign-in, after a failed one, and for a link. */
export function useSessionEvents(navigation: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>) {
  useLeftovers();
  useEffect(() => {
    const ends = [
      session.listen({
        onSignIn: () => {
          askOwnRecordEarly();
          navigation.current?.reset(tabsAlone);
        },
        onIdentified: recordSignIn,
        onEnded: analytics.userLogout,
        // The failure serves as the parameter's name, so each kind of failure sets its own flag to
        // true.
        onFailure: (failure) => navigation.current?.reset(startAlone({ [failure]: true })),
      }),
      links.onOpened(openRedirect),
      catchUpOnline(),
    ];
    return () => ends.forEach((end) => end());
  }, [navigation]);

  const { phase } = useSession();
  useEffect(() => {
    if (phase === 'signedIn') void store.dispatch(getUserData({ key: 'userData' }));
  }, [phase]);

  // Sets the person's language. A language whose texts couldn't be loaded is tried again with each newer record.
  const person = useAppSelector(({ user }) => user.userData.user);
  useEffect(() => {
    const code = person?.language?.code;
    if (!code) return;
    void setBaseLanguage(code);
    void setBaseLocale(code);
  }, [person]);

  const empId = useAppSelector(selectEmployeeId);
  useEffect(() => {
    // Without an id there is nobody to send for. The effect runs again when the id changes, so the
    // next person gets their own identity and decisions.
    if (!empId) return;
    deepLinks.setIdentity(empId);
    void sendLeftDecisions(empId);
  }, [empId]);
}
