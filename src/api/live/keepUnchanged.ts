type Data = Record<string, unknown>;

const isData = (value: unknown): value is Data => typeof value === 'object' && value !== null;
const idOf = (item: unknown) => (isData(item) ? item.id : undefined);

/**
 * The new value, built from the old one's parts wherever they are equal, and the old one itself when all are:
 * screens that show only unchanged records then don't draw again. List entries are matched by their `id`.
 */
export function keepUnchanged<Value>(old: unknown, value: Value): Value {
  if (Object.is(old, value) || !isData(old) || !isData(value)) return value;
  if (Array.isArray(old) !== Array.isArray(value)) return value;
  return (
    Array.isArray(old) ? keepItems(old, value as unknown as unknown[]) : keepFields(old, value)
  ) as Value;
}

function keepFields(old: Data, value: Data): Data {
  const fields = Object.keys(value);
  const result: Data = {};
  let unchanged = fields.length === Object.keys(old).length;
  for (const field of fields) {
    result[field] = keepUnchanged(old[field], value[field]);
    unchanged &&= field in old && Object.is(result[field], old[field]);
  }
  return unchanged ? old : result;
}

function keepItems(old: unknown[], value: unknown[]): unknown[] {
  let byId: Map<unknown, unknown> | undefined;
  const result = value.map((item, index) => {
    const id = idOf(item);
    if (idOf(old[index]) === id) return keepUnchanged(old[index], item);
    byId ??= new Map(old.map((each) => [idOf(each), each]));
    return keepUnchanged(byId.get(id), item);
  });
  const unchanged = old.length === value.length && result.every((item, index) => Object.is(item, old[index]));
  return unchanged ? old : result;
}
