import type { Database, SqlValue } from '@/platform/database';
import { quoted } from './conditions';
import type { Field, Table } from './declarations';
import { toColumn } from './values';

function insertStatement({ name, primaryKey }: Table, columns: string[]): string {
  const insert = `INSERT INTO ${quoted(name)} (${columns.map(quoted).join()}) VALUES (${columns.map(() => '?').join()})`;
  if (!primaryKey) return insert;
  const changes = columns
    .filter((column) => column !== primaryKey)
    .map((column) => `${quoted(column)} = excluded.${quoted(column)}`);
  const action = changes.length ? `UPDATE SET ${changes.join()}` : 'NOTHING';
  return `${insert} ON CONFLICT (${quoted(primaryKey)}) DO ${action}`;
}

/** Writes records with their nested records during one transaction. */
export class RecordWriter {
  /** Lists repeat the same nested records many times over; each is written once. */
  private readonly written = new Map<Table, Map<SqlValue, SqlValue[]>>();

  /** Statements by the table and the fields that they write. */
  private readonly inserts = new Map<string, string>();

  constructor(private readonly database: Database) {}

  /** Inserts the record, or updates the fields that it holds, and returns its primary key. */
  save(table: Table, record: object): SqlValue {
    const columns: string[] = [];
    const values: SqlValue[] = [];
    let key: SqlValue = null;
    let isComplete = true;
    for (const name in table.fields) {
      const field = table.fields[name] as Field;
      const value = (record as Record<string, unknown>)[name];
      if (value === undefined) {
        isComplete &&= field.optional === true || field.default !== undefined || field.kind === 'list';
        continue;
      }
      const stored = this.toStored(table, name, field, value);
      if (name === table.primaryKey) key = stored;
      columns.push(name);
      values.push(stored);
    }
    const shape = columns.join();
    if (this.isWritten(table, key, [shape, ...values])) return key;
    // SQLite refuses an insert that lacks a required field even where it would only update.
    if (isComplete || !this.update(table, columns, values, key)) this.insert(table, columns, shape, values);
    return key;
  }

  delete(table: string, whereClause: string, values: SqlValue[]): void {
    this.written.clear();
    this.database.run(`DELETE FROM ${quoted(table)}${whereClause}`, values);
  }

  private toStored(table: Table, name: string, field: Field, value: unknown): SqlValue {
    const { kind, of } = field;
    try {
      if (!of) return toColumn(field, value);
      if (kind === 'list')
        return JSON.stringify(((value ?? []) as object[]).map((row) => this.save(of, row)));
      return value === null ? null : this.save(of, value as object);
    } catch (error) {
      throw new Error(`${table.name}.${name}: ${error instanceof Error ? error.message : String(error)}`);
    }
  }

  private isWritten(table: Table, key: SqlValue, row: SqlValue[]): boolean {
    if (key === null) return false;
    const rows = this.written.get(table) ?? new Map<SqlValue, SqlValue[]>();
    this.written.set(table, rows);
    const before = rows.get(key);
    if (before?.every((value, index) => value === row[index]) && before.length === row.length) return true;
    rows.set(key, row);
    return false;
  }

  private insert(table: Table, columns: string[], shape: string, values: SqlValue[]): void {
    const name = `${table.name} ${shape}`;
    const sql = this.inserts.get(name) ?? insertStatement(table, columns);
    this.inserts.set(name, sql);
    this.database.run(sql, values);
  }

  private update({ name, primaryKey }: Table, columns: string[], values: SqlValue[], key: SqlValue): boolean {
    if (!primaryKey || key === null) return false;
    const changes = columns.map((column) => `${quoted(column)} = ?`).join(', ');
    const sql = `UPDATE ${quoted(name)} SET ${changes} WHERE ${quoted(primaryKey)} = ?`;
    return this.database.run(sql, [...values, key]) > 0;
  }
}
