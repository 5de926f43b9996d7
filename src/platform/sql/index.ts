export { openDatabase } from './openDatabase';
export type { SqlDatabase, SqlRow, SqlStatements, SqlValue } from './types';
