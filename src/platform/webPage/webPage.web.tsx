/*
 * Shows an address or a given text inside an iframe. A page that `ownPage` can reach is wired up
 * directly after every load; what `hearFrame` hears from the frame is either a redirect to open or
 * a message to pass on. Handlers live longer than the draw that made them, so most calls back to
 * the owner go through `latest`, which holds the newest props. Changing `life` or the address
 * replaces the whole frame, and with it all that was wired to the old one.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { callLimits } from '../callLimits';
import { config } from '../config';
import { fetchInTime } from '../fetchInTime';
import { links } from '../links';
import { frameRights, hearFrame } from './frame';
import { mayLoad } from './mayLoad';
import { connect, ownPage, pageState, runScript, statusOf } from './ownPage';
import { yieldPulls } from './pulls';
import { redirectIn } from './redirect';
import type { PageState, WebPageProps } from './types';

/** As data, a given text has an origin of its own and can't reach into the app. */
const textAddress = (html: string) => `data:text/html;charset=utf-8,${encodeURIComponent(html)}`;

/**
 * Whether a page can't be reached. A frame loads the browser's own error page without telling. Only the firm's hosts
 * can be asked: others may refuse the question although their page works.
 */
async function isOutOfReach(address: string) {
  if (!navigator.onLine) return true;
  if (!new URL(address, window.location.href).hostname.endsWith(config.COOKIE_DOMAIN)) return false;
  // With `no-cors` the answer can't be read, so only the outcome of the call counts: resolved
  // means reached, rejected means out of reach.
  return fetchInTime(address, { method: 'HEAD', mode: 'no-cors', limit: callLimits.question }, () => undefined).then(
    () => false,
    () => true,
  );
}

export function WebPage(props: WebPageProps) {
  const { ref, source, loading, style, title } = props;
  const address = 'uri' in source ? source.uri : textAddress(source.html);
  // The origin of a `data:` address is the text 'null'.
  const { origin } = new URL(address, window.location.href);

  const frame = useRef<HTMLIFrameElement>(null);
  const [life, setLife] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  const latest = useRef(props);
  // Without a dependency list this runs after each draw. It stands before the other effects
  // because effects run in order: the one for `onLoadStart` would otherwise call the handler of
  // the previous draw.
  useEffect(() => {
    latest.current = props;
  });

  // For a page out of reach this is the address first given, even if the person has since followed
  // a link.
  const state = (): PageState => {
    const page = ownPage(frame.current);
    return page ? pageState(page) : { url: 'uri' in source ? source.uri : 'about:blank', canGoBack: false };
  };
  const passOn = (data: string, sender: string) => latest.current.onMessage?.({ data, origin: sender, ...state() });

  useImperativeHandle(ref, () => ({
    goBack: () => ownPage(frame.current)?.history.back(),
    // A page out of reach can't be told to reload. A new `life` changes the frame's key instead,
    // so it starts again at `address`.
    reload() {
      const page = ownPage(frame.current);
      if (page) page.location.reload();
      else setLife((count) => count + 1);
    },
    injectJavaScript(script) {
      const page = ownPage(frame.current);
      if (page) runScript(page, script);
    },
  }));

  useEffect(() =>
    hearFrame(
      () => frame.current,
      (data, sender) => {
        // Only the page that was asked for may redirect the app. 'null' is ruled out because
        // unrelated pages can share it, so two equal ones prove nothing.
        const redirect = redirectIn(data);
        if (!redirect) passOn(data, sender);
        else if (sender === origin && origin !== 'null') links.open(redirect);
      },
    ),
  );

  // Runs for each new frame, not when a page inside the frame leads to another.
  useEffect(() => latest.current.onLoadStart?.(), [address, life]);

  const welcomePage = () => {
    const page = ownPage(frame.current);
    if (page) {
      connect(page, {
        onMessage: (data) => passOn(data, page.origin),
        onNavigate: (next) => latest.current.onNavigate?.(next),
        onScroll: (offset) => latest.current.onScroll?.(offset),
        mayLoad: (url) => mayLoad(url, latest.current.shouldLoad),
      });
      // Whether pulls are yielded is asked anew through `latest`, but a page that loaded while the
      // property was undefined is not wired for it until its next load.
      if (props.yieldsPulls !== undefined) yieldPulls(page, frame.current!, () => latest.current.yieldsPulls === true);
      if (props.injectedJavaScript) runScript(page, props.injectedJavaScript);
      if (statusOf(page) >= 400) props.onHttpError?.(page.location.href);
    } else if (props.onError) {
      // A new key makes a new element, and an unmounted frame leaves null, so comparing elements
      // drops an answer that comes too late.
      const asked = frame.current;
      isOutOfReach(address).then((isOffline) => {
        // Another load may have begun since.
        if (isOffline && frame.current === asked) latest.current.onError?.({ isOffline });
      });
    }
    // Never set back, so `loading` covers the first load only, not a reload.
    setHasLoaded(true);
    props.onNavigate?.(state());
    props.onLoadEnd?.();
  };

  return (
    <View style={[styles.page, style]}>
      <iframe
        key={`${life} ${address}`} // a new frame adds nothing to the browser's own history
        ref={frame}
        src={address}
        title={title}
        {...frameRights(origin)}
        onLoad={welcomePage}
        style={{ border: 0, width: '100%', height: '100%' }}
      />
      {loading !== undefined && !hasLoaded && <View style={StyleSheet.absoluteFill}>{loading}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
