import type { Database as SqlJsFile, SqlJsStatic, Statement } from 'sql.js';
import { isDamage, readFirst } from './damage';
import type { Database, SqlRow, SqlStatement, SqlValue } from './types';

/** A database in memory that can be saved as the bytes of a SQLite file. */
export interface MemoryDatabase extends Database {
  bytes(): Uint8Array;
}

function memoryDatabase(file: SqlJsFile, onRun: (statement: SqlStatement) => void): MemoryDatabase {
  const statements = new Map<string, Statement>();
  // Nothing to flush to disk: few large pages, all of them in memory, and the roll-back journal too.
  file.exec('PRAGMA page_size = 16384; PRAGMA journal_mode = MEMORY; PRAGMA cache_size = -65536');
  const prepared = (sql: string): Statement => {
    const statement = statements.get(sql) ?? file.prepare(sql);
    statements.set(sql, statement);
    return statement;
  };
  return {
    query: (sql, values = []) => {
      const statement = prepared(sql);
      const rows: SqlRow[] = [];
      try {
        statement.bind(values);
        const columns = statement.getColumnNames();
        while (statement.step()) {
          const cells = statement.get() as SqlValue[];
          const row: SqlRow = {};
          columns.forEach((column, index) => (row[column] = cells[index] ?? null));
          rows.push(row);
        }
      } finally {
        statement.reset();
      }
      return rows;
    },
    run: (sql, values = []) => {
      prepared(sql).run(values);
      onRun({ sql, values });
      return file.getRowsModified();
    },
    bytes: () => file.export(),
  };
}

/** Opens the bytes of a file and completes it, or an empty one in its place when the bytes prove damaged. */
export function openMemoryDatabase(
  engine: SqlJsStatic,
  stored: Uint8Array | undefined,
  complete: (database: Database, isStored: boolean) => void,
  onRun: (statement: SqlStatement) => void,
): MemoryDatabase {
  const openWhole = (file: SqlJsFile, isStored: boolean): MemoryDatabase => {
    const database = memoryDatabase(file, onRun);
    readFirst(database);
    complete(database, isStored);
    return database;
  };
  const file = new engine.Database(stored);
  try {
    return openWhole(file, true);
  } catch (error) {
    if (!isDamage(error)) throw error;
  }
  file.close();
  return openWhole(new engine.Database(), false);
}
