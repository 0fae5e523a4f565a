type Data = Record<string, unknown>;

const isData = (value: unknown): value is Data => typeof value === 'object' && value !== null;

/** Whether two values hold the same texts, numbers, truth values, lists and records, as JSON has them. */
export function isSameData(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isData(one) || !isData(other)) return false;
  let surplus = 0;
  for (const field in other) {
    if (!isSameData(one[field], other[field])) return false;
    surplus++;
  }
  for (const _field in one) surplus--;
  return surplus === 0;
}
