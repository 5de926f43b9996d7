import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { crashReports } from '@/platform/crashReports';
import { device } from '@/platform/device';
import { WebPage, type PageState, type WebPageHandle } from '@/platform/webPage';
import { requestAudioVideo } from '@/services/permissions';
import { setBottomTabBarVisible, setHomePageLoader } from '@/services/user';
import { useAppDispatch, useAppSelector } from '@/store';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { NoInternetView } from '@/ui/kit/feedback/NoInternetView';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { addParameter, isStartPage, isWebAppAddress, loadsInside, randomParameter, withoutQuery } from './addresses';
import { useHomeWebviewHook } from './bridge/useHomeWebviewHook';
import { FeedWebViewLoader, HomeWebViewLoader } from './loaders';
import { historyScript } from './pageScripts';
import type { HomePWAProps } from './types';
import { useBackKey } from './useBackKey';
import { useDeepLink } from './useDeepLink';

interface HomeWebViewProps extends HomePWAProps {
  mustFinishModule: boolean;
}

/** Further down in the page, a pull moves the page. */
const pullLimit = 100;

/** The home page was left for something that it tells of: it loads again when the person is back. */
function useReloadOnReturn(isHome: boolean, reload: () => void) {
  const isOutdated = useAppSelector(({ user }) => user.isPwaHomeLoading) && isHome;
  const wasOpened = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isOutdated && wasOpened.current) reload();
      wasOpened.current = true;
    }, [isOutdated, reload]),
  );
}

/** One page of the firm's web app. It stays inside the app as long as it stays within the web app's own addresses. */
function PageView({ uri, type, mustFinishModule, onNetworkFailure, foot }: HomeWebViewProps) {
  const dispatch = useAppDispatch();
  const isHome = type === 'HOME';
  const isFocused = useIsFocused();
  const page = useRef<WebPageHandle>(null);

  const [parameter, onReload] = useReducer(randomParameter, undefined, randomParameter);
  const address = addParameter(uri, parameter);
  useReloadOnReturn(isHome, onReload);

  const [loaded, setLoaded] = useState<string>();
  const [failure, setFailure] = useState<{ address: string; isOffline: boolean }>();
  const [place, setPlace] = useState<Partial<PageState>>({});
  const [isNearTop, setIsNearTop] = useState(true);
  const canPull = isHome && isNearTop && (!place.url || isStartPage(place.url));
  useBackKey(page, place.canGoBack);

  const { initialCookiesSet, setInitialCookies, checkLoginLogoutTime, setDeeplinkDataInCookies, handleOnMessage } =
    useHomeWebviewHook(setPlace);
  useEffect(() => setInitialCookies(address), [setInitialCookies, address]);
  useEffect(() => {
    if (isFocused) checkLoginLogoutTime(address);
  }, [checkLoginLogoutTime, address, isFocused, loaded]);
  useDeepLink(isHome ? address : '', mustFinishModule, setDeeplinkDataInCookies);

  useEffect(() => {
    if (device.isAndroid) void requestAudioVideo();
  }, []);

  const handleLoadEnd = () => {
    setLoaded(address);
    if (isHome) dispatch(setHomePageLoader({ isLoading: false }));
  };

  const handleError = ({ isOffline }: { isOffline: boolean }) => {
    setFailure({ address, isOffline });
    dispatch(setBottomTabBarVisible(!mustFinishModule));
    onNetworkFailure?.();
  };

  const handleHttpError = (url: string) => {
    const bare = withoutQuery(url);
    setPlace({ ...place, url: isStartPage(bare) ? bare : url });
    if (bare === withoutQuery(address)) onNetworkFailure?.();
  };

  const loader = type === 'FEED' ? <FeedWebViewLoader /> : <HomeWebViewLoader />;
  if (!initialCookiesSet) return loader;
  if (failure?.address === address)
    return failure.isOffline ? <NoInternetView showHeader={false} onRetryPress={onReload} /> : <ErrorHandler onRefresh={onReload} />;

  const content = (
    <WebPage
      ref={page}
      source={{ uri: address }}
      style={styles.fill}
      userAgentSuffix="lumivo/1.0.0"
      injectedJavaScript={historyScript}
      shouldLoad={loadsInside}
      loading={loader}
      mediaNeedsTap={type === 'FEED'}
      yieldsPulls={canPull}
      onMessage={(message) => handleOnMessage(message, address)}
      onNavigate={(next) => isWebAppAddress(next.url) && setPlace(next)}
      onScroll={(offset) => setIsNearTop(offset <= pullLimit)}
      onLoadEnd={handleLoadEnd}
      onError={handleError}
      onHttpError={handleHttpError}
    />
  );
  if (!isHome) return content;
  return (
    <View style={styles.fill}>
      <ScrollView
        scrollEnabled={canPull}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh enabled={canPull} refreshing={canPull && loaded !== address} onRefresh={onReload} />}
      >
        {content}
      </ScrollView>
      {foot}
    </View>
  );
}

export const HomeWebView = crashReports.profile('HomeWebView', PageView);

const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
