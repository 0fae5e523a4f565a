import { databases, type Database, type SqlRow } from '@/platform/database';
import { fieldOf, quoted, whereClause, type Condition } from './conditions';
import { createTable, readOldRows, renewTables } from './creation';
import type { Table } from './declarations';
import { RecordWriter } from './RecordWriter';

export interface Selection<Row> {
  /** Conditions that must all hold. */
  where?: readonly Condition<Row>[];
  sortBy?: keyof Row & string;
  descending?: boolean;
}

/** The fields that hold lists of other records. */
type ListsOf<Row> = {
  [Field in keyof Row & string]: Row[Field] extends readonly object[] ? Field : never;
}[keyof Row & string];
type ElementOf<List> = List extends readonly (infer Element)[] ? Element : never;

/** The rows of one table that outlive a change of the declarations. */
type Lasting<Records> = {
  [Name in keyof Records & string]: { table: Name; where: readonly Condition<Records[Name]>[] };
}[keyof Records & string];

type StoredRecord = Record<string, unknown>;

/** Milliseconds of work at a time, so that a touch is answered in between. */
const PIECE = 10;
const answerToTouch = () => new Promise((resolve) => setTimeout(resolve));

/** The table beside a table, where its next rows gather. No declaration names it. */
const STAGED = 'staged ';

/** Each record after the rows of its lists, of which one record may have thousands. */
function* inSteps(table: Table, records: readonly object[]): Generator<[Table, object]> {
  const lists = Object.entries(table.fields).filter(([, { kind }]) => kind === 'list');
  for (const record of records) {
    for (const [name, { of }] of lists) {
      const rows = (record as StoredRecord)[name];
      if (of && Array.isArray(rows)) for (const row of rows as object[]) yield [of, row];
    }
    yield [table, record];
  }
}

/**
 * Records with nested records, kept in one table each. References are stored as keys, so they hold
 * while the table that they refer to is emptied and filled again.
 */
export class ObjectDatabase<Records extends { [Name in keyof Records]: object }> {
  private readonly tables: Map<string, Table>;
  private file: Database | undefined;
  /** Present while a transaction is open. */
  private writer: RecordWriter | undefined;
  private changes = 0;

  constructor(
    private readonly fileName: string,
    tables: readonly Table[],
    private readonly lasting?: Lasting<Records>,
  ) {
    this.tables = new Map(tables.map((table) => [table.name, table]));
  }

  /** How many changes were written so far: what was read since the last one is still true. */
  get revision(): number {
    return this.changes;
  }

  /** The rows that satisfy the selection, in the order in which they were first written unless sorted. */
  read<Name extends keyof Records & string>(
    name: Name,
    { where = [], sortBy, descending }: Selection<Records[Name]> = {},
  ): Records[Name][] {
    const table = this.table(name);
    const { sql, values } = whereClause(table, where);
    if (sortBy) fieldOf(table, sortBy);
    const order = sortBy ? `${quoted(sortBy)}${descending ? ' DESC' : ''}, rowid` : 'rowid';
    const rows = this.database.query(`SELECT * FROM ${quoted(name)}${sql} ORDER BY ${order}`, values);
    return this.toRecords(table, rows) as Records[Name][];
  }

  /** Of the records in a table's lists only those that satisfy the conditions, in the order of the lists. */
  readList<Name extends keyof Records & string, Field extends ListsOf<Records[Name]>>(
    name: Name,
    field: Field,
    where: readonly Condition<ElementOf<Records[Name][Field]>>[],
  ): ElementOf<Records[Name][Field]>[] {
    const { of } = fieldOf(this.table(name), field);
    if (!of) throw new Error(`${name} has no list ${field}.`);
    const { sql, values } = whereClause(of, where);
    const [owner, element] = [quoted(name), quoted(of.name)];
    const rows = this.database.query(
      `SELECT ${element}.* FROM ${owner} JOIN json_each(${owner}.${quoted(field)}) AS item
      JOIN ${element} ON ${element}.${quoted(of.primaryKey ?? '')} = item.value${sql}
      ORDER BY ${owner}.rowid, item.key`,
      values,
    );
    return this.toRecords(of, rows) as ElementOf<Records[Name][Field]>[];
  }

  /** The row with this primary key. */
  find<Name extends keyof Records & string>(name: Name, key: string): Records[Name] | undefined {
    return this.byKey(this.table(name), [key]).get(key) as Records[Name] | undefined;
  }

  isEmpty(name: keyof Records & string): boolean {
    return this.database.query(`SELECT 1 FROM ${quoted(this.table(name).name)} LIMIT 1`).length === 0;
  }

  /** Applies every change that is made inside, or none when it throws. */
  write(change: () => void): void {
    this.transaction(change, new RecordWriter(this.database));
  }

  /** Writes records beside their table, piece by piece. One table is staged at a time. */
  async stage(name: keyof Records & string, records: readonly object[]): Promise<void> {
    const table = { ...this.table(name), name: STAGED + name };
    const writer = new RecordWriter(this.database);
    this.transaction(() => {
      this.database.run(`DROP TABLE IF EXISTS ${quoted(table.name)}`);
      this.database.run(createTable(table));
    }, writer);
    const rows = inSteps(table, records);
    for (let next = rows.next(); !next.done;) {
      await answerToTouch();
      const endsAt = performance.now() + PIECE;
      this.transaction(() => {
        for (; !next.done && performance.now() < endsAt; next = rows.next()) writer.save(...next.value);
      }, writer);
    }
    await answerToTouch();
  }

  /**
   * Puts the staged records in the place of a table's rows, behind those that it still holds: these stay as they are. The
   * few change tables, as to copy megabytes would hold up a touch.
   */
  takeStaged(name: keyof Records & string): void {
    this.openWriter();
    const [staged, table] = [quoted(STAGED + name), quoted(name)];
    const columns = Object.keys(this.table(name).fields).map(quoted).join();
    this.database.run(
      `INSERT OR REPLACE INTO ${staged} (rowid, ${columns})
      SELECT rowid - 1 - (SELECT max(rowid) FROM ${table}), ${columns} FROM ${table}`,
    );
    this.database.run(`DROP TABLE ${table}`);
    this.database.run(`ALTER TABLE ${staged} RENAME TO ${table}`);
  }

  private transaction(change: () => void, writer: RecordWriter): void {
    if (this.writer) throw new Error('A write transaction is already open.');
    const { database } = this;
    database.run('BEGIN IMMEDIATE');
    this.writer = writer;
    try {
      change();
      database.run('COMMIT');
      this.changes += 1;
    } catch (error) {
      database.run('ROLLBACK');
      throw error;
    } finally {
      this.writer = undefined;
    }
  }

  /**
   * Inserts a record, or updates the fields that it holds, by primary key; its nested records likewise.
   * Fields that the table does not declare are ignored.
   */
  save(name: keyof Records & string, record: object): void {
    this.openWriter().save(this.table(name), record);
  }

  /** Deletes the rows that satisfy all conditions, never the rows that they refer to. */
  delete<Name extends keyof Records & string>(
    name: Name,
    where: readonly Condition<Records[Name]>[] = [],
  ): void {
    const { sql, values } = whereClause(this.table(name), where);
    this.openWriter().delete(name, sql, values);
  }

  /** Deletes the row with this primary key, if there is one. */
  deleteOne(name: keyof Records & string, key: string): void {
    const { primaryKey = '' } = this.table(name);
    this.openWriter().delete(name, ` WHERE ${quoted(primaryKey)} = ?`, [key]);
  }

  private openWriter(): RecordWriter {
    if (!this.writer) throw new Error('Changes need a write transaction.');
    return this.writer;
  }

  private get database(): Database {
    return (this.file ??= this.open());
  }

  private open(): Database {
    const tables = [...this.tables.values()];
    const declared = tables.map(createTable).sort().join('\n');
    let rows: ReturnType<typeof readOldRows> | undefined;
    return databases.open(this.fileName, (file) => {
      const stored = file.query(
        `SELECT sql FROM sqlite_master WHERE type = 'table' AND name NOT LIKE '${STAGED}%' ORDER BY sql`,
      );
      if (stored.map(({ sql }) => sql).join('\n') === declared) return;
      // Still there when the file proves too damaged to go on with.
      rows ??= this.lasting && readOldRows(file, this.table(this.lasting.table), this.lasting.where);
      renewTables(file, tables, rows ?? []);
    });
  }

  private table(name: string): Table {
    const table = this.tables.get(name);
    if (!table) throw new Error(`There is no table ${name}.`);
    return table;
  }

  private toRecords({ fields }: Table, rows: SqlRow[]): StoredRecord[] {
    const records: StoredRecord[] = rows;
    for (const [name, { kind, of }] of Object.entries(fields)) {
      if (kind === 'boolean') {
        for (const record of records) if (record[name] !== null) record[name] = record[name] === 1;
      } else if (of && kind === 'list') {
        const keys = rows.map((row) => JSON.parse(String(row[name])) as string[]);
        const found = this.byKey(of, keys.flat());
        records.forEach((record, index) => {
          record[name] = keys[index]?.flatMap((key) => found.get(key) ?? []);
        });
      } else if (of) {
        const found = this.byKey(
          of,
          rows.map((row) => row[name]),
        );
        for (const record of records) record[name] = found.get(record[name]) ?? null;
      }
    }
    return records;
  }

  private byKey(table: Table, keys: unknown[]): Map<unknown, StoredRecord> {
    const primaryKey = table.primaryKey ?? '';
    const rows = this.database.query(
      `SELECT * FROM ${quoted(table.name)} WHERE ${quoted(primaryKey)} IN (SELECT value FROM json_each(?))`,
      [JSON.stringify([...new Set(keys)])],
    );
    return new Map(this.toRecords(table, rows).map((record) => [record[primaryKey], record]));
  }
}
