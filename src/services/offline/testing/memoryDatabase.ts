/*
 * Gives tests an SQL database in memory behind the app's own queue. Connections made from one file
 * share its rows, so reopening keeps the data.
 */
import initSqlJs, { type Database } from 'sql.js';
import type { SqlStatements } from '@/platform/sql/types';
import { inTurn, queuedDatabase } from '@/platform/sql/queuedDatabase';

/** Real SQLite in memory. It outlives whoever uses it, as a file does. */
export async function createMemoryFile(): Promise<Database> {
  const { Database } = await initSqlJs();
  return new Database();
}

export const connectTo = (file: Database): SqlStatements => ({
  async run(sql, values = []) {
    file.run(sql, [...values]);
    // The count belongs to the statement just run, so nothing may run in between.
    return file.getRowsModified();
  },
  async all<Row extends object>(sql: string, values: readonly (string | number | null)[] = []) {
    const statement = file.prepare(sql, [...values]);
    const rows: Row[] = [];
    while (statement.step()) rows.push(statement.getAsObject() as Row);
    // Statements hold memory that JavaScript doesn't collect, so each is freed by hand.
    statement.free();
    return rows;
  },
});

export const openMemoryDatabase = (connection: SqlStatements) => queuedDatabase(inTurn(async () => connection));
