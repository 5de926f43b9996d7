/*
 * Builds the options that both targets give to the reporting library: what share of errors and
 * traces is sent, which hosts get trace headers, and what happens to data on its way out. Events,
 * transactions and the texts and data of breadcrumbs pass through `clean` here.
 */
import type { Breadcrumb, ErrorEvent, EventHint } from '@sentry/browser';
import { config } from '../config';
import { manifest } from '../config/build';
import { hostsIn } from '../config/hosts';
import { clean } from './clean';
import { asNonError, nonErrorText } from './nonError';

/**
 * The dots of a host must match only dots: `a.b` becomes `a\.b`, which doesn't match `axb`.
 */
const escaped = (host: string) => host.replace(/[^\w-]/g, '\\$&');

/** Matches exactly these hosts, not an address that only contains one of them. */
export const traceTargets = (hosts: string) =>
  hostsIn(hosts).map((host) => new RegExp(`^https?://${escaped(host)}(:\\d+)?(/|$)`));

export const idleTimeout = 5000;

/** What both targets tell the reporting library. */
export const settings = (captureException: (text: string, context: typeof asNonError) => void) => ({
  dsn: config.CRASH_REPORT_DSN,
  environment: config.ENV,
  release: `com.tavrel_employee_app@${manifest.version}`,
  dist: manifest.buildNumber,
  sampleRate: 0.25,
  tracesSampleRate: 0.2,
  tracePropagationTargets: traceTargets(config.TRACE_HOSTS),
  debug: __DEV__,
  beforeSend(event: ErrorEvent, hint: EventHint) {
    // Null means that the event goes out cleaned. Any other text is captured anew in its place,
    // and returning null drops the first event.
    const text = nonErrorText(event, hint);
    if (text === null) return clean(event);
    captureException(text, asNonError);
    return null;
  },
  beforeSendTransaction: <Event>(event: Event) => clean(event),
  beforeBreadcrumb: (breadcrumb: Breadcrumb) => ({
    ...breadcrumb,
    message: clean(breadcrumb.message),
    data: clean(breadcrumb.data, 1),
  }),
});
