import { defaultDatabaseDirectory, openDatabaseAsync } from 'expo-sqlite';
import { inTurn, queuedDatabase } from './queuedDatabase';
import { toStatements } from './statements';
import type { OpenDatabase, SqlStatements } from './types';

/** Android's own place for databases, where earlier versions of the app left theirs. */
const directory = () => String(defaultDatabaseDirectory).replace(/\/files\/SQLite$/, '/databases');

export const openDatabase: OpenDatabase = (name) => {
  let opened: Promise<SqlStatements> | undefined;
  const connect = () =>
    (opened ??= openDatabaseAsync(name, undefined, directory())
      .then(toStatements)
      .catch((error) => {
        opened = undefined;
        throw error;
      }));
  return queuedDatabase(inTurn(connect));
};
