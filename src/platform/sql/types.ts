export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export interface SqlStatements {
  /** Runs one statement and tells how many rows it changed. */
  run(sql: string, values?: readonly SqlValue[]): Promise<number>;
  all<Row extends object = SqlRow>(sql: string, values?: readonly SqlValue[]): Promise<Row[]>;
}

export interface SqlDatabase extends SqlStatements {
  /** All or nothing: settles after the commit, and nothing else runs in between. */
  transaction<T>(work: (statements: SqlStatements) => Promise<T>): Promise<T>;
}

/** Opens when first used. Calls wait their turn, also behind another browser tab. */
export type OpenDatabase = (name: string) => SqlDatabase;
