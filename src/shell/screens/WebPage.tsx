/*
 * Shows the sign-in page in a web view and resets to the tabs once the session is signed in, or at
 * once when no address was given. An injected script posts messages about the page's history. The
 * handler keeps the last known answer to whether the page can go back, and uses it when the page
 * is about to unload.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { crashReports } from '@/platform/crashReports';
import { pageScript, tellSteps, WebPage as Page, type WebPageHandle, type WebPageMessage } from '@/platform/webPage';
import { useParams } from '@/services/navigation';
import { useSession } from '@/session';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { tabsAlone } from '../navigation/wholeScreens';

/** Makes the sign-in page tell of each step in its history. */
const historyScript = pageScript(`${tellSteps('pushState', 'replaceState')}
  window.addEventListener('popstate', function () { post('navigationStateChange'); });
  window.addEventListener('beforeunload', function () { post('navigationStatePopped'); });`);

const Loading = () => (
  <View style={styles.loading}>
    <View style={styles.box}>
      <Image source={icons.splashLoadergif} style={styles.picture} resizeMode="contain" />
    </View>
  </View>
);

/** The sign-in page. It ends with a redirect to the app, which the session takes. */
function WebPage() {
  const translate = useTranslate();
  const { uri } = useParams<'WebPage'>();
  const navigation = useNavigation();
  const isOver = useSession().phase === 'signedIn' || !uri;
  useEffect(() => {
    if (isOver) navigation.reset(tabsAlone);
  }, [isOver, navigation]);

  const page = useRef<WebPageHandle>(null);
  // A ref rather than state, as only the handler reads it and a change needs no new render.
  const canGoBack = useRef(false);

  const handleMessage = (message: WebPageMessage) => {
    if (message.data === 'navigationStateChange') canGoBack.current = message.canGoBack;
    // This message's own `canGoBack` is not read. The value kept from the last
    // `navigationStateChange` decides, and before the first of those it is false, so nothing
    // happens.
    if (message.data === 'navigationStatePopped' && canGoBack.current) page.current?.goBack();
  };

  // The reset runs in an effect, after this render, so the picture fills the gap and no page is
  // loaded without an address.
  if (isOver) return <Loading />;
  return (
    <Page
      ref={page}
      source={{ uri }}
      title={translate('fendra_app.login_page.login')}
      injectedJavaScript={historyScript}
      onMessage={handleMessage}
      loading={<Loading />}
      style={styles.page}
    />
  );
}

export default crashReports.profile('WebPage', WebPage);

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  box: { padding: size[25], borderRadius: size[10], backgroundColor: colors.white },
  picture: { width: size[100], height: size[100] },
});
