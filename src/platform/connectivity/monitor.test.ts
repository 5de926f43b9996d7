/*
 * Runs the monitor against a mocked fetch and fake timers, so that intervals and time-outs pass
 * without waiting. A helper starts a configured monitor, collects its reports and hands back the
 * callback that plays the system's network events. The tests change the mock's answer, move the
 * clock and compare the reports.
 */
import { createConnectivity } from './monitor';
import type { ConnectivityReport } from './types';

const settings = { url: 'https://probe.test/', reachableInterval: 60_000, unreachableInterval: 5000, timeout: 15_000 };
const online = { isConnected: true, isInternetReachable: true };
const unreachable = { isConnected: true, isInternetReachable: false };
const offline = { isConnected: false, isInternetReachable: false };

type Answer = number | 'none' | 'hangs';

function start(answer: Answer) {
  const now = { answer };
  const fetchProbe = jest.fn((_url: string, { signal }: { signal: AbortSignal }) => {
    // Read when the probe is sent: a later change of now.answer leaves a probe under way as it
    // was.
    const given = now.answer;
    if (given === 'none') return Promise.reject(new TypeError('Network request failed'));
    if (given !== 'hangs') return Promise.resolve({ status: given });
    // Settles only through the abort signal, so either the time-out or a change of network has to
    // end it.
    return new Promise((_, reject) => signal.addEventListener('abort', () => reject(new Error('aborted'))));
  });
  // Has to be in place before configure, which sends the first probe at once.
  globalThis.fetch = fetchProbe as unknown as typeof fetch;
  let changeNetwork: (hasNetwork: boolean) => void = () => undefined;
  const connectivity = createConnectivity((onChange) => (changeNetwork = onChange));
  const reports: ConnectivityReport[] = [];
  connectivity.subscribe((report) => reports.push(report));
  connectivity.configure(settings);
  return { connectivity, now, fetchProbe, reports, changeNetwork };
}

/**
 * Even 0 ms is of use: the asynchronous advance lets pending promises settle, so the mocked answer
 * reaches the reports.
 */
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[Answer, ConnectivityReport]>([
  [204, online],
  [200, unreachable],
  [302, unreachable],
  [500, unreachable],
  ['none', unreachable],
])('an answer of %s', async (answer, expected) => {
  const { reports } = start(answer);
  await pass(0);
  // The first report comes from subscribing, before any probe has answered, so reachability is
  // still null.
  expect(reports).toEqual([{ isConnected: true, isInternetReachable: null }, expected]);
});

test('probes follow each other at the interval of the last answer, and reports tell changes only', async () => {
  const { now, fetchProbe, reports } = start(204);
  await pass(59_999);
  expect(fetchProbe).toHaveBeenCalledTimes(1);
  now.answer = 'none';
  await pass(1);
  expect(fetchProbe).toHaveBeenCalledTimes(2);
  // After the failure at 60,000 ms the short interval holds: probes at 65,000 and 70,000 ms make
  // four. Their equal answers add no report.
  await pass(10_000);
  expect(fetchProbe).toHaveBeenCalledTimes(4);
  expect(reports.slice(1)).toEqual([online, unreachable]);
});

test('a hanging probe ends at the time-out and no other starts meanwhile', async () => {
  const { connectivity, fetchProbe, reports } = start('hangs');
  // Joins the probe that configure has sent, which is why fetch is still called only once below.
  const refreshed = connectivity.refresh();
  await pass(14_999);
  expect(fetchProbe).toHaveBeenCalledTimes(1);
  expect(reports).toHaveLength(1);
  await pass(1);
  expect(await refreshed).toEqual(unreachable);
  await pass(5000);
  expect(fetchProbe).toHaveBeenCalledTimes(2);
});

test('a lost network is reported at once and its return probed at once', async () => {
  const { now, reports, changeNetwork } = start(204);
  await pass(0);
  now.answer = 'none';
  changeNetwork(false);
  // Checked before any await: the loss is reported within the call itself, not after a probe.
  expect(reports.at(-1)).toEqual(offline);
  // Well short of the 5000 ms until the next timed probe, so the one that finds the network again
  // comes from the change.
  await pass(1000);
  now.answer = 204;
  changeNetwork(true);
  await pass(0);
  expect(reports.at(-1)).toEqual(online);
});

test('a probe sent before the network changed has no say, and who waited for it gets the new answer', async () => {
  const { connectivity, now, reports, changeNetwork } = start('hangs');
  const refreshed = connectivity.refresh();
  now.answer = 204;
  // Aborts the hanging probe and sends another. The aborted run sees that it is no longer the
  // current one and returns the new run's promise, so the earlier refresh resolves with the new
  // answer.
  changeNetwork(true);
  await pass(0);
  expect(await refreshed).toEqual(online);
  expect(reports.slice(1)).not.toContainEqual(unreachable);
});

test('a refresh reaches the subscribers even when nothing changed', async () => {
  const { connectivity, reports } = start(204);
  await pass(0);
  expect(await connectivity.refresh()).toEqual(online);
  // One report is from the first probe, the other from the refresh, which tells the unchanged
  // report again.
  expect(reports.slice(1)).toEqual([online, online]);
});

// By default onReturn follows isConnected, which stays true while the device has a network,
// whatever a probe says. A failed probe alone is therefore no loss.
test('a return is one to a lost network, not one of a service that was slow to answer', async () => {
  const { connectivity, now, changeNetwork } = start(204);
  const onReturn = jest.fn();
  connectivity.onReturn(onReturn);
  const probeWith = async (answer: Answer) => {
    now.answer = answer;
    await connectivity.refresh();
  };
  await probeWith('none');
  await probeWith(204);
  expect(onReturn).not.toHaveBeenCalled();
  changeNetwork(false);
  await probeWith('none');
  changeNetwork(true);
  await probeWith(204);
  expect(onReturn).toHaveBeenCalledTimes(1);
});
