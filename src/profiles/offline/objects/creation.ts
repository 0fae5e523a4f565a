import type { Database, SqlRow, SqlStatement } from '@/platform/database';
import { quoted, whereClause, type Condition } from './conditions';
import type { Table } from './declarations';
import { columnDefinition } from './values';

export function createTable({ name, primaryKey, fields }: Table): string {
  const columns = Object.entries(fields).map(
    ([field, declared]) =>
      `${quoted(field)} ${columnDefinition(declared)}${field === primaryKey ? ' PRIMARY KEY' : ''}`,
  );
  return `CREATE TABLE ${quoted(name)} (${columns.join(', ')})`;
}

type OldRow = readonly [Table, SqlRow];

function readWhere(
  database: Database,
  table: Table,
  { sql, values }: SqlStatement,
  needed: readonly string[],
): OldRow[] {
  const columns = database
    .query('SELECT name FROM pragma_table_info(?)', [table.name])
    .map(({ name }) => String(name))
    .filter((name) => name in table.fields);
  if (!needed.every((name) => columns.includes(name))) return [];
  // Named, not *: an engine may give a statement that it knows the columns of the table before.
  const rows = database.query(
    `SELECT ${columns.map(quoted).join()} FROM ${quoted(table.name)}${sql} ORDER BY rowid`,
    values,
  );
  const referred = Object.entries(table.fields).flatMap(([name, { kind, of }]) => {
    if (!of || !columns.includes(name)) return [];
    const keys = rows.flatMap((row) => (kind === 'list' ? JSON.parse(String(row[name])) : row[name]));
    const { primaryKey = '' } = of;
    const sql = ` WHERE ${quoted(primaryKey)} IN (SELECT value FROM json_each(?))`;
    return readWhere(database, of, { sql, values: [JSON.stringify([...new Set(keys)])] }, [primaryKey]);
  });
  return [...referred, ...rows.map((row) => [table, row] as const)];
}

/** The rows of an older file that satisfy the conditions, with all that they refer to. */
export function readOldRows<Row>(
  database: Database,
  table: Table,
  conditions: readonly Condition<Row>[],
): OldRow[] {
  const fields = conditions.map(([field]) => field);
  return readWhere(database, table, whereClause(table, conditions), fields);
}

function keep(database: Database, [{ name }, row]: OldRow): void {
  // What was empty takes the default that its field may have now.
  const cells = Object.entries(row).filter(([, value]) => value !== null);
  const columns = cells.map(([column]) => quoted(column)).join();
  const added = database.run(
    `INSERT OR IGNORE INTO ${quoted(name)} (${columns}) VALUES (${cells.map(() => '?').join()})`,
    cells.map(([, value]) => value),
  );
  if (added === 0) console.warn('A row does not fit into the new table ', name, row.id);
}

/** Replaces all tables of a file by the declared ones, which then hold those of the rows that fit. */
export function renewTables(database: Database, declared: readonly Table[], rows: readonly OldRow[]): void {
  database.run('BEGIN IMMEDIATE');
  try {
    const old = database.query(`SELECT name FROM sqlite_master WHERE type = 'table'`);
    for (const { name } of old) database.run(`DROP TABLE ${quoted(String(name))}`);
    for (const table of declared) database.run(createTable(table));
    for (const row of rows) keep(database, row);
    database.run('COMMIT');
  } catch (error) {
    database.run('ROLLBACK');
    throw error;
  }
}
