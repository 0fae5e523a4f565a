/** Rows in the order of their arrival. Looking rows up by a field's value stays quick with thousands of rows. */
export class Table<Row extends { id: string }> {
  private readonly rows = new Map<string, Row>();
  private readonly indexes = new Map<keyof Row, Map<unknown, Map<string, Row>>>();

  constructor(rows: Iterable<Row> = []) {
    for (const row of rows) this.add(row);
  }

  get(id: string): Row | undefined {
    return this.rows.get(id);
  }

  get size(): number {
    return this.rows.size;
  }

  all(): Row[] {
    return [...this.rows.values()];
  }

  where<Key extends keyof Row>(key: Key, value: Row[Key]): Row[] {
    let index = this.indexes.get(key);
    if (!index) {
      index = new Map();
      this.indexes.set(key, index);
      for (const row of this.rows.values()) file(index, row[key], row);
    }
    return [...(index.get(value)?.values() ?? [])];
  }

  add(row: Row): Row {
    this.rows.set(row.id, row);
    for (const [key, index] of this.indexes) file(index, row[key], row);
    return row;
  }

  /** The row with these changes in place of the one before; undefined values change nothing. */
  update(id: string, changes: { [Key in keyof Row]?: Row[Key] | null }): Row {
    const before = this.rows.get(id);
    if (!before) throw new Error(`No row ${id}`);
    const given = Object.entries(changes).filter(([, value]) => value !== undefined);
    const after = { ...before, ...Object.fromEntries(given) } as Row;
    for (const [key, index] of this.indexes) {
      if (before[key] !== after[key]) index.get(before[key])?.delete(id);
    }
    return this.add(after);
  }

  remove(id: string): void {
    const row = this.rows.get(id);
    if (!row) return;
    this.rows.delete(id);
    for (const [key, index] of this.indexes) index.get(row[key])?.delete(id);
  }
}

function file<Row extends { id: string }>(
  index: Map<unknown, Map<string, Row>>,
  value: unknown,
  row: Row,
): void {
  const shelf = index.get(value);
  if (shelf) shelf.set(row.id, row);
  else index.set(value, new Map([[row.id, row]]));
}
