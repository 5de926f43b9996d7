import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Where the page is. A browser can't tell it of a page from another host: then it is the address first loaded. */
export interface PageState {
  url: string;
  canGoBack: boolean;
}

/** Check the origin before trusting a message: a frame inside the page can send messages too. */
export interface WebPageMessage extends PageState {
  data: string;
  /** The sender's, such as "https://pages.example"; "null" for a text without an address. */
  origin: string;
}

export interface WebPageHandle {
  goBack(): void;
  reload(): void;
  injectJavaScript(script: string): void;
}

/**
 * A web page inside a screen. Pages talk to the app with `window.ReactNativeWebView.postMessage(text)` or, in a
 * browser, `parent.postMessage(text, '*')`. Scripts reach a page in a browser only when it has the app's own origin.
 *
 * A redirect to the app's own scheme arrives as an opened link. A browser's frame can't follow one: there the page
 * posts {"type": "redirect", "url": …}, and the link arrives all the same.
 */
export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  /** Addresses inside `html` have to be whole ones. */
  source: { uri: string } | { html: string };
  /** Runs in the page each time it has loaded, where the page allows it. */
  injectedJavaScript?: string;
  userAgentSuffix?: string;
  onMessage?(message: WebPageMessage): void;
  onNavigate?(page: PageState): void;
  onLoadStart?(): void;
  onLoadEnd?(): void;
  onError?(failure: { isOffline: boolean }): void;
  onHttpError?(url: string): void;
  /** How far the page is scrolled down. */
  onScroll?(offset: number): void;
  /**
   * False keeps the page where it is. Otherwise a web address loads in the page, and any other one goes to the system.
   */
  shouldLoad?(url: string): boolean;
  /** Lies over the page until it has loaded for the first time. */
  loading?: ReactNode;
  /** False shows a page that is wider than the phone in its own size. A browser always does. */
  scalesToFit?: boolean;
  /** Lets a refresh control around the page take what a finger pulls down. It can change while the page is there. */
  yieldsPulls?: boolean;
  /** False lets sound and films start by themselves. */
  mediaNeedsTap?: boolean;
  style?: StyleProp<ViewStyle>;
  title?: string;
}

export interface Cookies {
  /** Kept until the browser or the app's web views are closed. A value can't hold ";". */
  set(url: string, cookie: { name: string; value: string; domain?: string; path?: string }): Promise<void>;
  clearAll(): Promise<void>;
}
