import { idOf, isData } from './records';

/** What every customer, home, system or device has where it has the field at all; no screen can show one without. */
const needed = ['status', 'first_name', 'name', 'address_1'];

const isUsable = (item: unknown) => !isData(item) || needed.every((field) => item[field] !== null);

/**
 * A pushed record is empty wherever the change that caused it did not select the field, and also where the field was
 * really emptied. The completed record keeps what is known there, and `isDoubtful` says that only the cloud can tell.
 * A new record of which too little is known to show it does not come about. Unchanged parts stay the known ones. A push
 * that is a part by nature, such as a status, has no `known` and stays as it is.
 */
export function complete<Item extends { id: string }>(
  known: readonly object[] | undefined,
  pushed: Item,
): { record?: Item; isDoubtful: boolean } {
  if (!known) return { record: pushed, isDoubtful: false };
  let isDoubtful = false;

  const fill = (old: unknown, value: unknown): unknown => {
    if (value === null || value === undefined) {
      isDoubtful ||= value === null && old !== null;
      return old ?? value;
    }
    if (Array.isArray(value) && value.includes(null)) {
      isDoubtful = true;
      return old ?? [];
    }
    if (Array.isArray(value)) return fillItems(Array.isArray(old) ? old : [], value);
    if (!isData(value)) return value;
    const counterpart = isData(old) && old.id === value.id ? old : undefined;
    let filled = counterpart ?? {};
    for (const field in value) {
      const before = filled[field];
      if (value[field] === before && before !== undefined) continue;
      const whole = fill(before, value[field]);
      if (whole === before) continue;
      if (filled === counterpart) filled = { ...counterpart };
      filled[field] = whole;
    }
    return filled;
  };

  const fillItems = (old: readonly unknown[], value: readonly unknown[]): readonly unknown[] => {
    const items: unknown[] = [];
    let isSame = old.length === value.length;
    value.forEach((item, index) => {
      const id = idOf(item);
      const before = idOf(old[index]) === id ? old[index] : old.find((each) => idOf(each) === id);
      const whole = fill(before, item);
      isSame &&= whole === old[index];
      if (before || isUsable(whole)) items.push(whole);
    });
    return isSame ? old : items;
  };

  return { record: fillItems(known, [pushed])[0] as Item | undefined, isDoubtful };
}
