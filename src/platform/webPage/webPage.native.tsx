import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { mayLoad } from './mayLoad';
import type { WebPageProps } from './types';
import { useKeyboardOverlap } from './useKeyboardOverlap';

const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : 'null');

/** Whether a failure is the network's. A weak network has other messages than a missing one. */
const isOffline = (failure: string) =>
  /net::ERR_(INTERNET|NETWORK|NAME|ADDRESS|CONNECTION|TIMED_OUT|PROXY|TUNNEL|SOCKET|EMPTY_RESPONSE)/.test(failure);

export function WebPage({
  ref, source, injectedJavaScript, userAgentSuffix, onMessage, onNavigate, onLoadStart, onLoadEnd, onError,
  onHttpError, onScroll, shouldLoad, loading, scalesToFit = true, yieldsPulls = false, mediaNeedsTap = true, style, title,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  const frame = useRef<View>(null);
  const overlap = useKeyboardOverlap(frame);
  const address = useRef('uri' in source ? source.uri : 'about:blank');
  const [life, setLife] = useState(0);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
    injectJavaScript: (script) => view.current?.injectJavaScript(script),
  }));

  const loadInPlace = (url: string) => {
    if (mayLoad(url, shouldLoad)) view.current?.injectJavaScript(`location.href = ${JSON.stringify(url)}; true`);
  };

  return (
    // The page ends above the keyboard, and so scrolls the focused field into sight.
    <View ref={frame} style={[styles.frame, { paddingBottom: overlap }]}>
      <WebView
        key={life}
        ref={view}
        source={source}
        style={style}
        accessibilityLabel={title}
        originWhitelist={['*']} // every address goes through mayLoad; the library would log those it refuses
        onShouldStartLoadWithRequest={({ url }) => mayLoad(url, shouldLoad)}
        onOpenWindow={({ nativeEvent }) => loadInPlace(nativeEvent.targetUrl)}
        injectedJavaScript={injectedJavaScript}
        applicationNameForUserAgent={userAgentSuffix}
        // A message's own address is the sender's, of which most phones tell the origin alone.
        onMessage={({ nativeEvent: { data, url, canGoBack } }) =>
          onMessage?.({ data, origin: originOf(url), url: address.current, canGoBack })
        }
        onNavigationStateChange={({ url, canGoBack }) => {
          address.current = url;
          onNavigate?.({ url, canGoBack });
        }}
        onLoadStart={onLoadStart}
        onLoadEnd={onLoadEnd}
        onError={({ nativeEvent }) => onError?.({ isOffline: isOffline(nativeEvent.description) })}
        onHttpError={({ nativeEvent }) => onHttpError?.(nativeEvent.url)}
        onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
        // Android ends pages in the background when memory runs short, and leaves a blank view. One that crashed would
        // crash again.
        onRenderProcessGone={({ nativeEvent }) =>
          nativeEvent.didCrash ? onError?.({ isOffline: false }) : setLife(life + 1)
        }
        startInLoadingState={loading !== undefined}
        renderLoading={() => <View style={StyleSheet.absoluteFill}>{loading}</View>}
        mediaPlaybackRequiresUserAction={mediaNeedsTap}
        allowsInlineMediaPlayback
        geolocationEnabled
        nestedScrollEnabled={!yieldsPulls}
        setBuiltInZoomControls={false}
        scalesPageToFit={scalesToFit}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        webviewDebuggingEnabled={__DEV__}
      />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
