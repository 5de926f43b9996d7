import type { Unsubscribe } from '../types';

export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Hands an address to the system: another app, the dialler, a new browser tab. */
  open(url: string): Promise<void>;
  /** The link that started the app, or null. */
  initial(): Promise<string | null>;
  /** In a browser, where the settings give the app an address to come back to: how it can leave for another page. */
  webReturn?: {
    address: string;
    leaveFor(url: string): void;
  };
  /** Links of the app's own scheme that arrive while it runs. */
  onOpened(listener: (url: string) => void): Unsubscribe;
}
