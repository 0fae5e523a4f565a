type Stored<Values> = { [Field in keyof Values]?: Values[Field] | null };

/**
 * What a form has changed of a record; nothing when it has changed nothing. Only that is saved: the rest of what a form
 * shows may be out of date, and would undo what somebody else has changed meanwhile.
 */
export function changedFields<Values extends object>(
  values: Values,
  stored: Stored<Values>,
): Partial<Values> | undefined {
  const fields = Object.keys(values) as (keyof Values)[];
  const changed = fields.filter((field) => (values[field] ?? '') !== (stored[field] ?? ''));
  if (changed.length === 0) return undefined;
  return Object.fromEntries(changed.map((field) => [field, values[field]])) as Partial<Values>;
}
