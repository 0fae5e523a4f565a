import type { ThermostatService } from '@/api/services';
import { StringConstants } from '@/constants/strings';
import { ThermostatActionType } from '@/constants/thermostats';
import type { ThermostatRecord } from '@/store/records';

type Answer<Request extends keyof typeof ThermostatService> = Awaited<
  ReturnType<(typeof ThermostatService)[Request]>
>;
export type ThermostatModel = Answer<'getThermostatModels'>[number];
/** What the cloud knows about a thermostat that no system has yet. */
export type ThermostatInformation = Answer<'GetThermostatInformation'>;
export type CreatedThermostat = Answer<'addThermostat'>;

export type ThermostatEntry = Pick<ThermostatRecord, 'certificate_id' | 'serial_number'>;

export interface ThermostatFormResult extends ThermostatEntry {
  /** Empty for a new thermostat. */
  id: string;
  selectedThermostatModel: ThermostatModel;
}

/** A label's text is a row of values with colons between them: the ID is its second, the serial number its fifth. */
export function readThermostatLabel(text: string): ThermostatEntry | undefined {
  const [, id, , , serial] = text.split(':');
  return id && serial ? { certificate_id: id.trim(), serial_number: serial.trim() } : undefined;
}

/** The word "empty" is no value either. */
export const isMissing = (value: string): boolean => value === '' || value === 'empty';

/** Why the entry can't join the list; nothing when it can. */
export function findDuplicate(
  listed: readonly ThermostatEntry[],
  { certificate_id, serial_number }: ThermostatEntry,
  action: ThermostatActionType,
): string | undefined {
  const { Toast } = StringConstants;
  const hasId = listed.some((other) => other.certificate_id === certificate_id);
  if (action !== ThermostatActionType.update) return hasId ? Toast.ThermostatIDExists : undefined;
  const hasSerial = listed.some((other) => other.serial_number === serial_number);
  return hasId && hasSerial ? Toast.ThermostatIDSerialExists : undefined;
}
