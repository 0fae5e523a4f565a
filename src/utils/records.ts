import { format } from 'date-fns';

const thermostatNames: Record<string, string> = {
  'Halvern KVTR Thermostat': 'KVTR',
  'Axo Touch Smart Thermostat': 'Touch',
  'Orvik Smart Thermostat': 'Orvik',
  'Axo Lite Smart Thermostat': 'Lite',
};

/** The short name of a thermostat's model. */
export const getThermostatDisplayName = (modelName?: string | null): string =>
  thermostatNames[modelName ?? ''] ?? 'Axo+';

interface NamedEquipment {
  type?: string | null;
  model_number?: string | null;
  prefix?: string | null;
}

/** The models of a system or profile, outdoor units first: "A1 + B + C". */
export function getEquipmentNames(equipments?: readonly NamedEquipment[] | null): string {
  const namesOf = (type: string) =>
    (equipments ?? [])
      .filter((equipment) => equipment.type === type)
      .map(({ model_number, prefix }) => model_number ?? prefix ?? '-')
      .join(' + ');
  return [namesOf('Outdoor'), namesOf('Indoor')].filter(Boolean).join(' + ');
}

/** Renames the records in place so that no two bear the same name; the last of equal names stays. */
export function renameDuplicateProfileNames<T extends { name: string }>(profiles: readonly T[]): T[] {
  const lastFirst = [...profiles].reverse();
  for (const current of lastFirst) {
    const namesakes = lastFirst.filter((other) => other !== current && other.name === current.name);
    namesakes.forEach((other, copy) => {
      other.name = `${current.name}(copy${copy ? ` ${copy}` : ''})`;
    });
  }
  return [...profiles];
}

export function removeDuplicatesById<T extends { id: unknown }>(list: readonly T[]): T[] {
  const seen = new Set<unknown>();
  return list.filter(({ id }) => !seen.has(id) && seen.add(id));
}

/** Faults without a code of their own share the code "LOC", which says nothing to the user. */
export const getAlertTitle = ({ code, header }: { code?: string | null; header?: string | null }): string =>
  code === 'LOC' ? (header ?? '') : `${code} - ${header}`;

/** The local date: "March 5, 2025". */
export const timestampToDate = (timestamp: number | string | Date): string =>
  format(new Date(timestamp), 'MMMM d, yyyy');
