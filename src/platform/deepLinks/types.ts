import type { Unsubscribe } from '../types';

export interface DeepLinkEvent {
  params: Record<string, unknown>;
  uri?: string;
  error?: string | null;
}

export interface DeepLinks {
  subscribe(listener: (event: DeepLinkEvent) => void): Unsubscribe;
  setIdentity(userId: string): void;
  /** Opens a deep link as if the person had tapped it. */
  openUrl(url: string): void;
  logout(): void;
}
