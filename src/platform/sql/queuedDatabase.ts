import { createQueue } from '../queue';
import type { SqlDatabase, SqlStatements } from './types';

/** Gives the connection to one piece of work at a time. */
export type TakeTurn = <T>(work: (connection: SqlStatements) => Promise<T>) => Promise<T>;

export function inTurn(connect: () => Promise<SqlStatements>): TakeTurn {
  const inOrder = createQueue();
  return (work) => inOrder(async () => work(await connect()));
}

/** Runs all work in turns: SQLite would let any statement of the connection join an open transaction. */
export const queuedDatabase = (takeTurn: TakeTurn): SqlDatabase => ({
  run: (sql, values) => takeTurn((connection) => connection.run(sql, values)),
  all: (sql, values) => takeTurn((connection) => connection.all(sql, values)),
  transaction: (work) =>
    takeTurn(async (connection) => {
      await connection.run('BEGIN IMMEDIATE');
      try {
        const result = await work(connection);
        await connection.run('COMMIT');
        return result;
      } catch (error) {
        await connection.run('ROLLBACK').catch(() => undefined); // SQLite may have rolled back already
        throw error;
      }
    }),
});
