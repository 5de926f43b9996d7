/*
 * Turns what a web page posts into actions of the app, and writes the cookies that the page reads.
 * A message first has to come from the web app; then it is parsed and looked up among the
 * commands. What is no command is either a file to fetch or a report of where the page is. Cookies
 * are written in the background, and a failure only leaves a warning.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { device } from '@/platform/device';
import { dialogs } from '@/platform/dialogs';
import { warn } from '@/platform/warn';
import type { PageState, WebPageMessage } from '@/platform/webPage';
import { useOpenDestination } from '@/services/navigation';
import { setBottomTabBarVisible } from '@/services/user';
import { useAppDispatch } from '@/store';
import { isStartPage } from '../addresses';
import { commands } from './commands';
import { writeInitial, writeLink, writeShiftTimes } from './cookies';
import { runFileAction } from './fileActions';
import { asFileAction, isFromWebApp, placeIn, readMessage, type FileAction, type HomeWebMessage } from './message';

const warnOfCookie = (error: unknown) => warn('A cookie could not be written', error);

/** Joins one page of the firm's web app with the app: it reads cookies, and posts messages. */
export function useHomeWebviewHook(setPlace: (place: PageState) => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const open = useOpenDestination();
  // Nothing sets this back to false, so writing renewed tokens later doesn't bring the loader
  // back.
  const [initialCookiesSet, setInitialCookiesSet] = useState(false);
  const downloadingPdf = useRef(false);

  /** The page is shown even if the cookies can't be written. */
  const setInitialCookies = useCallback((address: string) => {
    void writeInitial(address)
      .catch(warnOfCookie)
      .then(() => setInitialCookiesSet(true));
  }, []);

  // The empty dependencies keep the function the same between renders; an effect of the page
  // depends on it and would otherwise run at each render.
  const checkLoginLogoutTime = useCallback((address: string) => void writeShiftTimes(address).catch(warnOfCookie), []);

  const setDeeplinkDataInCookies = useCallback(
    (address: string, params: object) => {
      // The `deeplink_data` command comes through here too, with empty data, so it hides the tab
      // bar as well.
      dispatch(setBottomTabBarVisible(false));
      void writeLink(address, params).catch(warnOfCookie);
    },
    [dispatch],
  );

  const handleFile = (file: FileAction) => {
    // Android starts each download that is asked for. Elsewhere a second request is dropped until
    // `onDone` of the first has run.
    if (device.isAndroid) dialogs.toast('Download started...');
    else if (downloadingPdf.current) return;
    downloadingPdf.current = true;
    runFileAction(file, () => {
      downloadingPdf.current = false;
    });
  };

  const handleMessageActions = (message: HomeWebMessage, event: WebPageMessage) => {
    const file = asFileAction(message);
    // Files come before the check of the focus, so they are fetched even when another screen is in
    // front. A place is ignored then, as it would change the tab bar under that other screen.
    if (file) return handleFile(file);
    // Any other message tells where the page is.
    if (!navigation.isFocused()) return;
    const url = placeIn(message, event);
    const isAtStart = isStartPage(url);
    dispatch(setBottomTabBarVisible(isAtStart));
    // The message's own `canGoBack` isn't used; the place alone decides.
    setPlace({ url, canGoBack: !isAtStart });
  };

  const handleOnMessage = (event: WebPageMessage, address: string) => {
    if (!isFromWebApp(event)) return;
    const message = readMessage(event.data);
    // The keys are lower-case texts, so a parsed object finds nothing here. Plain `Logout`
    // matches, but the same word in JSON quotes keeps its capital and doesn't.
    const run = commands.get(message);
    if (run) run({ open, setLink: (params) => setDeeplinkDataInCookies(address, params) });
    else handleMessageActions(message, event);
  };

  return { initialCookiesSet, setInitialCookies, checkLoginLogoutTime, setDeeplinkDataInCookies, handleOnMessage };
}
