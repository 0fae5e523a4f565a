import type { Database } from '@/platform/database';
import { quoted } from './conditions';
import type { Table } from './declarations';
import { columnDefinition } from './values';

export function createTable({ name, primaryKey, fields }: Table): string {
  const columns = Object.entries(fields).map(
    ([field, declared]) =>
      `${quoted(field)} ${columnDefinition(declared)}${field === primaryKey ? ' PRIMARY KEY' : ''}`,
  );
  return `CREATE TABLE ${quoted(name)} (${columns.join(', ')})`;
}

/** Marks the tables that make way. No declaration names them. */
const OLD = 'old ';

/** Replaces the tables of a file by the declared ones. Rows that fit into those come along. */
export function renewTables(database: Database, declared: readonly Table[]): void {
  database.run('BEGIN IMMEDIATE');
  try {
    const names = database
      .query(`SELECT name FROM sqlite_master WHERE type = 'table'`)
      .map(({ name }) => String(name));
    for (const name of names) database.run(`ALTER TABLE ${quoted(name)} RENAME TO ${quoted(OLD + name)}`);
    for (const table of declared) database.run(createTable(table));
    for (const { name, fields } of declared) {
      const columns = database
        .query('SELECT name FROM pragma_table_info(?)', [OLD + name])
        .map((column) => String(column.name))
        .filter((column) => column in fields)
        .map(quoted);
      if (columns.length === 0) continue;
      database.run(
        `INSERT OR IGNORE INTO ${quoted(name)} (${columns.join()})
        SELECT ${columns.join()} FROM ${quoted(OLD + name)} ORDER BY rowid`,
      );
    }
    for (const name of names) database.run(`DROP TABLE ${quoted(OLD + name)}`);
    database.run('COMMIT');
  } catch (error) {
    database.run('ROLLBACK');
    throw error;
  }
}
