import { defaultDatabaseDirectory, openDatabaseAsync } from 'expo-sqlite';
import { doOnce } from '../doOnce';
import { inTurn, queuedDatabase } from './queuedDatabase';
import { toStatements } from './statements';
import type { OpenDatabase } from './types';

/** Android's own place for databases, where earlier versions of the app left theirs. */
const directory = () => String(defaultDatabaseDirectory).replace(/\/files\/SQLite$/, '/databases');

export const openDatabase: OpenDatabase = (name) =>
  queuedDatabase(inTurn(doOnce(() => openDatabaseAsync(name, undefined, directory()).then(toStatements))));
