/*
 * Runs the queued database's work in turns that are shared among tabs.
 */
import { queuedDatabase } from './queuedDatabase';
import { takeTurnAmongTabs } from './tabTurns';
import type { OpenDatabase } from './types';

export const openDatabase: OpenDatabase = (name) => queuedDatabase(takeTurnAmongTabs(name));
