export { crashReports } from './crashReports';
export type { CrashReports, Span, Transaction } from './types';
