/*
 * Shows the start picture until the session and the network allow the tabs to open, then replaces
 * the whole navigation with them. The session's phase, the connection and the failure flags among
 * the route's parameters decide between going on and showing a dialog. On mounting it notes the
 * launch time, which `openTabs` clears again if nobody is signed in.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate, type TranslationKey } from '@/languages';
import { appControl } from '@/platform/app';
import { crashReports } from '@/platform/crashReports';
import { useParams } from '@/services/navigation';
import { DeviceContext, identify, session, useSession } from '@/session';
import { store } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { ErrorModal } from '@/ui/kit/overlays/ErrorModal';
import { tabsAlone } from '../navigation/wholeScreens';
import { useIsConnectionKnown } from '../startUp/useConnectivity';
import { StartPicture } from './StartPicture';

const setLaunchTime = (key: 'openHomeLand' | 'openHomeLoad', payload: Date | '') =>
  store.dispatch({ type: actionTypes.HOME_LAUNCH_TIMESTAMP, payload, key });

/** Notes when the app was started, unless the home page still has to report an earlier start. */
function markLaunch() {
  // Each time is checked by itself, so one that is still set survives while the other is renewed.
  const { openHomeLand, openHomeLoad } = store.getState().user;
  const now = new Date();
  if (!openHomeLand) setLaunchTime('openHomeLand', now);
  if (!openHomeLoad) setLaunchTime('openHomeLoad', now);
}

function clearLaunch() {
  setLaunchTime('openHomeLand', '');
  setLaunchTime('openHomeLoad', '');
}

/** The first screen: it waits until somebody can go on, and says why when nobody can. */
function Splash() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const { login, error, networkError, tokenError } = useParams<'Splash'>();
  const { isConnected } = useContext(DeviceContext);
  const isConnectionKnown = useIsConnectionKnown();
  const { phase } = useSession();
  const hasFailed = error || networkError || tokenError;
  // A person known from the last start gets in without a network. Their captures are stored until there is one.
  const canGoOn = phase === 'signedIn' || (isConnected && phase !== 'starting');

  useEffect(markLaunch, []);

  const openTabs = useCallback(() => {
    // A sign-in has a launch time of its own.
    if (session.get().phase === 'signedOut') clearLaunch();
    // A reset instead of a `navigate`, so that the start screen doesn't stay below the tabs for a
    // back press to return to.
    navigation.reset(tabsAlone);
  }, [navigation]);

  // `login` opens the tabs whatever the other values say. Otherwise a failure flag holds the
  // screen until a button is pressed. With a connection and no flags, the phase 'signedOut' goes
  // on at once, while 'starting' waits for the next phase.
  useEffect(() => {
    if (login || (canGoOn && !hasFailed)) openTabs();
  }, [canGoOn, hasFailed, login, openTabs]);

  // The tabs open without waiting for the answer. They are opened by hand because the failure flag
  // still stands in the parameters and keeps the effect above from doing it.
  const identifyAgain = () => {
    void identify();
    openTabs();
  };

  // The conditions don't exclude one another, so more than one dialog can be shown. The first
  // waits until the connection is known, or it could appear before the network was looked up. The
  // button's text key is also the React key below and must differ in each entry; the messages
  // couldn't serve, as two are the same.
  const dialogs: { isShown?: boolean; message: TranslationKey; button: TranslationKey; onPress(): void }[] = [
    {
      isShown: isConnectionKnown && !isConnected && !canGoOn,
      message: 'fendra_app.splash.check_internet',
      button: 'fendra_app.splash.quit_app',
      onPress: appControl.exit,
    },
    {
      isShown: tokenError,
      message: 'fendra_app.splash.service_down',
      button: 'fendra_app.splash.try_again_later',
      onPress: appControl.exit,
    },
    {
      isShown: error,
      message: 'fendra_app.splash.service_down',
      button: 'fendra_app.splash.login_again',
      onPress: openTabs,
    },
    {
      isShown: networkError,
      message: 'fendra_app.splash.internet_slow',
      button: 'fendra_app.splash.try_again',
      onPress: identifyAgain,
    },
  ];

  return (
    <View style={styles.page}>
      <StartPicture />
      {dialogs.map(
        ({ isShown, message, button, onPress }) =>
          isShown && (
            <ErrorModal
              key={button}
              modalErrorMsg={translate(message)}
              btnTitle={translate(button)}
              btnAction={onPress}
            />
          ),
      )}
    </View>
  );
}

export default crashReports.profile('Splash', Splash);

const styles = StyleSheet.create({ page: { flex: 1 } });
