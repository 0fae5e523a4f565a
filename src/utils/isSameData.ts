/** Whether two parsed JSON texts hold the same. */
export function isSameData(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const [values, others] = [one, other] as [Record<string, unknown>, Record<string, unknown>];
  const names = Object.keys(values);
  return (
    names.length === Object.keys(others).length &&
    names.every((name) => isSameData(values[name], others[name]))
  );
}
