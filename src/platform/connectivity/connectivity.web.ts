/*
 * Passes the browser's online flag to the monitor, also when the tab becomes visible again, which
 * starts a fresh probe.
 */
import { createConnectivity } from './monitor';

export const connectivity = createConnectivity((onChange) => {
  const report = () => onChange(navigator.onLine);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') report();
  });
});
