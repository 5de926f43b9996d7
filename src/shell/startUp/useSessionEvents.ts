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
  const payload = new Date();
  for (const key of ['loginHomeLand', 'loginHomeLoad'])
    store.dispatch({ type: actionTypes.HOME_LAUNCH_TIMESTAMP, payload, key });
}

/** Whoever started without a network sees what is stored, and gets the rest with the first network. */
function catchUpOnline() {
  let isBehind: boolean | undefined;
  return connectivity.subscribe(({ isInternetReachable }) => {
    if (isInternetReachable === null) return;
    isBehind ??= !isInternetReachable;
    if (!isBehind || !isInternetReachable) return;
    isBehind = false;
    if (session.get().phase !== 'signedIn') return;
    void identify();
    void store.dispatch(getUserData({ key: 'userData' }));
  });
}

const openTabs = { index: 0, routes: [{ name: 'AuthStack' }] };

/** Joins the session with the screens: where a sign-in, a failure and a link lead. */
export function useSessionEvents(navigation: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>) {
  useLeftovers();
  useEffect(() => {
    const ends = [
      session.listen({
        onSignIn: () => {
          askOwnRecordEarly();
          navigation.current?.reset(openTabs);
        },
        onIdentified: recordSignIn,
        onEnded: analytics.userLogout,
        onFailure: (failure) =>
          navigation.current?.reset({ index: 0, routes: [{ name: 'Splash', params: { [failure]: true } }] }),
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

  // Each newer record of the person tries again for texts that couldn't be loaded.
  const person = useAppSelector(({ user }) => user.userData.user);
  useEffect(() => {
    const code = person?.language?.code;
    if (!code) return;
    void setBaseLanguage(code);
    void setBaseLocale(code);
  }, [person]);

  const empId = useAppSelector(selectEmployeeId);
  useEffect(() => {
    if (!empId) return;
    deepLinks.setIdentity(empId);
    void sendLeftDecisions(empId);
  }, [empId]);
}
