/*
 * Keeps crash reports in a queue while the reporting library loads, and runs them in order once it
 * is initialised. Until then, listeners on the window catch errors that nobody handled.
 */
import { config } from '../config';
import { doOnce } from '../doOnce';
import { quiet } from './quiet';
import { reports, type Library } from './reports';
import { idleTimeout, settings } from './settings';
import type { CrashReports } from './types';

type Action = (library: Library) => void;

const waiting: Action[] = [];
let library: Library | undefined;

/**
 * A rejection carries its value in reason, an error event in error.
 */
const captureEarly = (event: ErrorEvent | PromiseRejectionEvent) =>
  withLibrary(({ captureException }) => captureException('reason' in event ? event.reason : event.error));

const load = doOnce(async () => {
  const loaded = await import('@sentry/browser');
  window.removeEventListener('error', captureEarly);
  window.removeEventListener('unhandledrejection', captureEarly);
  loaded.init({
    ...settings(loaded.captureException),
    integrations: [loaded.browserTracingIntegration({ idleTimeout })],
  });
  // Set before the queue is emptied, so a report made by a waiting action goes straight to the
  // library.
  library = loaded;
  waiting.splice(0).forEach((action) => action(loaded));
});

/** The library is a chunk of its own. Reports wait for it; when it can't be fetched, the next report tries again. */
function withLibrary(action: Action) {
  if (library) return action(library);
  // Beyond 100 waiting actions, new ones are dropped, which bounds the memory used if loading
  // keeps failing.
  if (waiting.length < 100) waiting.push(action);
  load().catch(() => undefined);
}

/**
 * The order of the spreads matters: quiet remains only for attachNavigation and wrapRoot.
 */
const service: CrashReports = {
  ...quiet,
  ...reports(withLibrary),
  start() {
    window.addEventListener('error', captureEarly);
    window.addEventListener('unhandledrejection', captureEarly);
    // An empty action, just to begin loading before there is anything to report.
    withLibrary(() => undefined);
  },
};

export const crashReports = config.CRASH_REPORT_DSN ? service : quiet;
