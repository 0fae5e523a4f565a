export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export interface SqlStatement {
  sql: string;
  values: SqlValue[];
}

/** An open SQLite file. Every call is complete when it returns. */
export interface Database {
  query(sql: string, values?: SqlValue[]): SqlRow[];
  /** Runs a statement that changes rows and returns how many it changed. */
  run(sql: string, values?: SqlValue[]): number;
}

export interface Databases {
  /** Completes once the file can be opened. */
  prepare(name: string): Promise<void>;
  /** Opens a file and completes it. One that proves damaged is deleted, and an empty one is completed in its place. */
  open(name: string, complete: (file: Database) => void): Database;
}
