import { probe } from './probe';
import type { Connectivity, ConnectivityReport, ProbeSettings } from './types';

/** Tells when the device joins or leaves a network, and when the person comes back to the app. */
type WatchNetwork = (onChange: (hasNetwork: boolean) => void) => void;

/**
 * Tells by probes whether the internet can be reached. A device may report no network and still reach the service, or
 * be in a network without internet. So a report of the system only starts the next probe earlier.
 */
export function createConnectivity(watchNetwork: WatchNetwork): Connectivity {
  const listeners = new Set<(report: ConnectivityReport) => void>();
  let report: ConnectivityReport = { isConnected: true, isInternetReachable: null };
  let hasNetwork = true;
  let settings: ProbeSettings | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let running: Promise<void> | undefined;
  let aborter: AbortController | undefined;

  const tell = () => listeners.forEach((listener) => listener(report));

  function settle(isInternetReachable: boolean) {
    const isConnected = hasNetwork || isInternetReachable;
    if (report.isConnected === isConnected && report.isInternetReachable === isInternetReachable) return;
    report = { isConnected, isInternetReachable };
    tell();
  }

  async function run(current: ProbeSettings, own: AbortController): Promise<void> {
    clearTimeout(timer);
    const isReachable = await probe(current, own);
    if (own !== aborter) return running;
    running = undefined;
    timer = setTimeout(check, isReachable ? current.reachableInterval : current.unreachableInterval);
    settle(isReachable);
  }

  /** Joins a probe that is under way. */
  async function check() {
    if (settings) await (running ??= run(settings, (aborter = new AbortController())));
  }

  /** Starts a new probe even if one is running, which may still be about the last network or address. */
  function checkAfresh() {
    aborter?.abort();
    running = undefined;
    void check();
  }

  watchNetwork((isThere) => {
    const isLost = hasNetwork && !isThere;
    hasNetwork = isThere;
    if (isLost) settle(false);
    checkAfresh();
  });

  function subscribe(listener: (report: ConnectivityReport) => void) {
    listeners.add(listener);
    listener(report);
    return () => void listeners.delete(listener);
  }

  return {
    subscribe,
    configure(next) {
      if (next === settings) return;
      settings = next;
      checkAfresh();
    },
    get: () => report,
    onReturn(listener, of = 'isConnected') {
      let wasThere = true;
      return subscribe(({ [of]: isThere }) => {
        const isBack = isThere && !wasThere;
        wasThere = isThere !== false;
        if (isBack) listener();
      });
    },
    async refresh() {
      const before = report;
      await check();
      if (report === before) tell();
      return report;
    },
  };
}
