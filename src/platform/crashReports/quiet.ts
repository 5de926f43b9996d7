/*
 * Fulfils the reporting interface without sending anything, so callers need no check of their own;
 * exceptions go to the console.
 */
import type { CrashReports, Transaction } from './types';

const nothing = () => undefined;
/**
 * Children can be started and finished too, so timing code runs unchanged.
 */
const untimed: Transaction = { finish: nothing, startChild: () => ({ finish: nothing }) };

/** In a build without a reporting service. */
export const quiet: CrashReports = {
  start: nothing,
  captureException: (error) => console.warn(error instanceof Error ? `${error.name}: ${error.message}` : String(error)),
  startTransaction: () => untimed,
  setUser: nothing,
  setContext: nothing,
  attachNavigation: nothing,
  wrapRoot: (root) => root,
  profile: (_name, screen) => screen,
};
