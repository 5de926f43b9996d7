import type { Unsubscribe } from '../types';

export interface ConnectivityReport {
  isConnected: boolean;
  /** null while it isn't known yet. */
  isInternetReachable: boolean | null;
}

export interface ProbeSettings {
  url: string;
  /** Between two probes while the internet was reachable, in ms. */
  reachableInterval: number;
  /** Between two probes while it was not, in ms. */
  unreachableInterval: number;
  /** The longest that one probe may take, in ms. */
  timeout: number;
}

export interface Connectivity {
  /** Sets how reachability is probed: only status 204 counts. Subscriptions stay. */
  configure(settings: ProbeSettings): void;
  subscribe(listener: (report: ConnectivityReport) => void): Unsubscribe;
  get(): ConnectivityReport;
  /**
   * Tells each time that the internet can be reached again, or that the device is in a network again: calls from before
   * get no answer any more.
   */
  onReturn(listener: () => void, of?: keyof ConnectivityReport): Unsubscribe;
  /** Probes now and gives the fresh answer. */
  refresh(): Promise<ConnectivityReport>;
}
