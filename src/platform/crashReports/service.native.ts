/*
 * Connects crash reporting on a phone to a library that is imported along with this module, so
 * actions run at once and need no queue. Call start before reporting, since it initialises the
 * library.
 */
import {
  captureException, init, reactNativeTracingIntegration, reactNavigationIntegration, setContext, setUser,
  startInactiveSpan, wrap,
} from '@sentry/react-native';
import { reports } from './reports';
import { idleTimeout, settings } from './settings';
import type { CrashReports } from './types';

const library = { captureException, setContext, setUser, startInactiveSpan };
const navigation = reactNavigationIntegration({ routeChangeTimeoutMs: 500 });

export const service: CrashReports = {
  ...reports((action) => action(library)),
  start: () =>
    init({
      ...settings(captureException),
      enableAutoSessionTracking: true,
      sessionTrackingIntervalMillis: 10_000,
      enableNdkScopeSync: true,
      enableAutoPerformanceTracing: true,
      attachScreenshot: false, // pictures of faces and salaries
      integrations: [reactNativeTracingIntegration({ idleTimeoutMs: idleTimeout }), navigation],
    }),
  // This has to be the same integration object that init receives, or the container's route
  // changes would not reach the tracing that start set up.
  attachNavigation: (container) => navigation.registerNavigationContainer(container),
  wrapRoot: (root) => wrap(root as Parameters<typeof wrap>[0]),
};
