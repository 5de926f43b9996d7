import type { CodeUpdates } from './types';

/** A browser fetches the newest code with each visit. */
export const codeUpdates: CodeUpdates = { synchronise: () => undefined };
