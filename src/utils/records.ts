import { type Drawing, Images } from '@/constants/images';
import { dateText } from './dateText';

const { axoMini, axoPlus, axoTouch } = Images.SVGs;

const thermostatModels: Record<string, { name: string; icon: Drawing }> = {
  'Halvern KVTR Thermostat': { name: 'KVTR', icon: axoMini },
  'Axo Touch Smart Thermostat': { name: 'Touch', icon: axoTouch },
  'Orvik Smart Thermostat': { name: 'Orvik', icon: axoTouch },
  'Axo Lite Smart Thermostat': { name: 'Lite', icon: axoMini },
};

const thermostatModel = (modelName?: string | null) =>
  thermostatModels[modelName ?? ''] ?? { name: 'Axo+', icon: axoPlus };

export const getThermostatIcon = (modelName?: string | null): Drawing => thermostatModel(modelName).icon;

/** The short name of a thermostat's model. */
export const getThermostatDisplayName = (modelName?: string | null): string =>
  thermostatModel(modelName).name;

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
export const getAlertTitle = ({ code, header }: { code: string; header: string }): string =>
  code === 'LOC' ? header : `${code} - ${header}`;

/** The local date, "March 5, 2025"; nothing for a record that has no date yet. */
export const timestampToDate = (timestamp: number | string | Date): string =>
  dateText(timestamp, 'MMMM d, yyyy');
