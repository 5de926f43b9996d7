import type { Unsubscribe } from '../types';

export interface DeepLinkEvent {
  /** The link's own query, and "+clicked_branch_link" as the mark of a deep link. */
  params: Record<string, unknown>;
  uri?: string;
  error?: string | null;
}

/**
 * Links of the hosts in DEEP_LINK_HOSTS, tapped anywhere on the phone. The browser version takes one from its own
 * address: `?link=` and the encoded link.
 */
export interface DeepLinks {
  /** The first listener also hears of a link that was opened before, such as the one that started the app. */
  subscribe(listener: (event: DeepLinkEvent) => void): Unsubscribe;
  setIdentity(userId: string): void;
  /** Opens a deep link as if the person had tapped it. Any other address is ignored. */
  openUrl(url: string): void;
  logout(): void;
}
