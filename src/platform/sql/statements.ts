/*
 * Adapts an expo-sqlite database to SqlStatements, copying the readonly values into fresh arrays
 * for its calls.
 */
import type { SQLiteDatabase } from 'expo-sqlite';
import type { SqlStatements } from './types';

export const toStatements = (database: SQLiteDatabase): SqlStatements => ({
  run: async (sql, values = []) => (await database.runAsync(sql, [...values])).changes,
  all: (sql, values = []) => database.getAllAsync(sql, [...values]),
});
