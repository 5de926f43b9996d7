export { openDatabase } from './openDatabase';
export type { OpenDatabase, SqlDatabase, SqlRow, SqlStatements, SqlValue } from './types';
