import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageMessage {
  data: string;
  canGoBack: boolean;
}

export interface WebPageHandle {
  goBack(): void;
  reload(): void;
  injectJavaScript(script: string): void;
}

export interface WebPageProps {
  source: { uri: string } | { html: string };
  /** Runs in the page each time it has loaded, where the page allows it. */
  injectedJavaScript?: string;
  userAgentSuffix?: string;
  onMessage?(message: WebPageMessage): void;
  onLoadEnd?(): void;
  onError?(): void;
  /** False keeps the page where it is. */
  shouldLoad?(url: string): boolean;
  style?: StyleProp<ViewStyle>;
  title?: string;
}

export interface Cookies {
  set(url: string, cookie: { name: string; value: string; domain?: string; path?: string }): Promise<void>;
  clearAll(): Promise<void>;
}
