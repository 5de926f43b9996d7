/*
 * Shows one page of the web app and keeps the native parts around it in step with it.
 * `usePageLoad` gives the address and the state of the load, and the first attempt to write the
 * cookies for that address has to end before the page is rendered. Messages, navigation and HTTP
 * errors all end up in `place`, which the back key and the pull to refresh depend on. The home
 * page sits in a scroll view with a foot below it; the other types are returned bare.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useTranslate } from '@/languages';
import { appControl } from '@/platform/app';
import { crashReports } from '@/platform/crashReports';
import { WebPage, type PageState, type WebPageHandle } from '@/platform/webPage';
import { refreshPerson } from '@/services/user';
import { session } from '@/session';
import { useAppDispatch } from '@/store';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { NoInternetView } from '@/ui/kit/feedback/NoInternetView';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { isStartPage, isWebAppAddress, loadsInside, withoutQuery } from './addresses';
import { useHomeWebviewHook } from './bridge/useHomeWebviewHook';
import { FeedWebViewLoader, HomeWebViewLoader } from './loaders';
import { historyScript } from './pageScripts';
import type { HomeWebViewProps } from './types';
import { useBackKey } from './useBackKey';
import { useDeepLink } from './useDeepLink';
import { usePageLoad } from './usePageLoad';

/**
 * The empty type is the profile page, and `PageView` falls back to it when no type is given.
 */
const titles = {
  HOME: 'fendra_app.home_page.home',
  FEED: 'fendra_app.home_page.feeds',
  '': 'fendra_app.home_page.profile',
} as const;

/** In points. Further down in the page a pull scrolls the page. */
const pullLimit = 100;

type CookieWriters = Pick<ReturnType<typeof useHomeWebviewHook>, 'setInitialCookies' | 'checkLoginLogoutTime'>;

/** Keeps what the page reads from its cookies up to date: the tokens, and when the last shift began and ended. */
function useFreshCookies(address: string, isLoading: boolean, { setInitialCookies, checkLoginLogoutTime }: CookieWriters) {
  // Shift times are written only while the screen has the focus. `isLoading` isn't read in the
  // second effect; it is a dependency so that the times are written again whenever a load begins
  // or ends.
  const isFocused = useIsFocused();
  useEffect(() => {
    const write = () => setInitialCookies(address);
    write();
    return session.listen({ onRenewed: write }); // the page calls the services too, and needs the new tokens
  }, [setInitialCookies, address]);
  useEffect(() => {
    if (!isFocused) return undefined;
    const write = () => checkLoginLogoutTime(address);
    write();
    return appControl.onStateChange(write); // a shift that nobody has ended runs out, also while the app sleeps
  }, [checkLoginLogoutTime, address, isFocused, isLoading]);
}

/** One page of the firm's web app. It stays inside the app as long as it stays within the web app's own addresses. */
function PageView(props: HomeWebViewProps) {
  const { type = '', mustFinishModule, foot } = props;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isHome = type === 'HOME';
  const page = useRef<WebPageHandle>(null);
  const { address, onReload, isLoading, failure, isRefused, noteBegin, noteEnd, noteFailure, noteRefusal } = usePageLoad(props);

  const [place, setPlace] = useState<Partial<PageState>>({});
  const [isNearTop, setIsNearTop] = useState(true);
  // Until the page has told where it is, it counts as a start page. After that the address has to
  // match one exactly, so a page below it, such as `course/42`, turns pulling off.
  const canPull = isHome && isNearTop && (!place.url || isStartPage(place.url));
  useBackKey(page, place.canGoBack);

  // The hook gets `setPlace` because messages from the page change the same state as navigation
  // does. `writers` is a new object at each render, but `useFreshCookies` takes it apart and
  // depends only on the functions in it.
  const { initialCookiesSet, setDeeplinkDataInCookies, handleOnMessage, ...writers } = useHomeWebviewHook(setPlace);
  useFreshCookies(address, isLoading, writers);
  const canFollowLinks = isHome && !failure && !isRefused;
  useDeepLink(canFollowLinks ? address : '', mustFinishModule, setDeeplinkDataInCookies);

  const loader = type === 'FEED' ? <FeedWebViewLoader /> : <HomeWebViewLoader />;
  // These returns have to stay below all the hooks, since React needs the same hooks at each
  // render. The write that ends this wait is started by `useFreshCookies` above.
  if (!initialCookiesSet) return loader;
  if (failure?.isOffline) return <NoInternetView showHeader={false} onRetryPress={onReload} />;
  if (failure) return <ErrorHandler onRefresh={onReload} />;

  const content = (
    <WebPage
      ref={page}
      source={{ uri: address }}
      title={translate(titles[type])}
      style={styles.fill}
      userAgentSuffix="lumivo/1.0.0"
      injectedJavaScript={historyScript}
      shouldLoad={loadsInside}
      loading={loader}
      mediaNeedsTap={type === 'FEED'}
      scalesToFit={false}
      yieldsPulls={isHome ? canPull : undefined}
      onMessage={(message) => {
        noteBegin();
        handleOnMessage(message, address);
      }}
      onNavigate={(next) => {
        noteBegin();
        // An address outside the web app, such as a deep link that `loadsInside` lets through,
        // leaves `place` as it was. A start page counts as the end of the way back, even if the
        // browser has older pages in its history.
        if (isWebAppAddress(next.url)) setPlace({ ...next, canGoBack: next.canGoBack && !isStartPage(next.url) });
      }}
      onScroll={(offset) => setIsNearTop(offset <= pullLimit)}
      onLoadEnd={noteEnd}
      onError={noteFailure}
      onHttpError={(url) => {
        // A refused start page is noted without its query, because `isStartPage` knows no queries:
        // `?var=0.5` at its end would otherwise turn pulling off on a page that a pull should load
        // anew. Other addresses keep their query, and `canGoBack` stays as it was.
        const bare = withoutQuery(url);
        setPlace((last) => ({ ...last, url: isStartPage(bare) ? bare : url }));
        noteRefusal(url);
      }}
    />
  );
  if (!isHome) return content;
  const refresh = () => {
    onReload();
    dispatch(refreshPerson());
  };
  // A load shows the spinner only while pulling is possible, so one that runs while the page is
  // scrolled beyond `pullLimit` shows none.
  const refreshControl = <PullToRefresh enabled={canPull} refreshing={canPull && isLoading} onRefresh={refresh} />;
  return (
    <HomeLayout canPull={canPull} refreshControl={refreshControl} foot={foot}>
      {content}
    </HomeLayout>
  );
}

interface HomeLayoutProps {
  canPull: boolean;
  refreshControl: ScrollViewProps['refreshControl'];
  foot: ReactNode;
  children: ReactNode;
}

/**
 * The foot lies outside the scroll view, so it stays in place during a pull.
 */
const HomeLayout = ({ canPull, refreshControl, foot, children }: HomeLayoutProps) => (
  <View style={styles.fill}>
    <ScrollView scrollEnabled={canPull} refreshControl={refreshControl} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {foot}
  </View>
);

export const HomeWebView = crashReports.profile('HomeWebView', PageView);

/**
 * `flexGrow` stretches the scroll view's content to at least the full height, which the page with
 * its `flex: 1` needs to fill the screen.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, content: { flexGrow: 1 } });
