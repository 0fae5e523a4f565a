import { isSameData } from '@/utils/isSameData';
import { type Data, idOf, isData } from './records';

/**
 * The new value, built from the old one's parts wherever they are equal, and the old one itself when all are:
 * screens that show only unchanged records then don't draw again. List entries are matched by their `id`.
 */
export function keepUnchanged<Value>(old: unknown, value: Value): Value {
  if (isSameData(old, value)) return old as Value;
  if (!isData(old) || !isData(value)) return value;
  if (Array.isArray(old) && Array.isArray(value)) return keepItems(old, value) as Value;
  const result: Data = {};
  for (const field in value) result[field] = keepUnchanged(old[field], value[field]);
  return result as Value;
}

function keepItems(old: unknown[], value: unknown[]): unknown[] {
  const byId = new Map(old.map((item) => [idOf(item), item]));
  return value.map((item) => keepUnchanged(byId.get(idOf(item)), item));
}
