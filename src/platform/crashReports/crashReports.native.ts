import { config } from '../config';
import { quiet } from './quiet';
import type { CrashReports } from './types';

/** Loads the library only in a build with a reporting service, since it slows down each start. */
function load(): CrashReports {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- the only import that a phone can put off and still have at once
  return (require('./service') as typeof import('./service')).service;
}

export const crashReports = config.CRASH_REPORT_DSN ? load() : quiet;
