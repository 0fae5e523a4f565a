import satisfies from 'semver/functions/satisfies';
import type { PartialDatamap } from '@/datamap';
import { formatDateToTime } from '@/utils/common';

/** What the homeowner lets the dealer do with a thermostat, as the cloud says it. */
export const ThermostatAccessLevel = {
  Offline: 'Offline',
  Noaccess: 'Noaccess',
  Full: 'Full',
  /** Full until it expires. */
  Temp: 'Temp',
  View: 'View',
} as const;

/** Values of the datamap's `statModel`; the first is only the beginning of one. */
export const ThermostatDatamapModelType = {
  AxoLite: 'AXOLITE',
  AxoPlus: 'AXOPLUS',
  AxoTouch: 'AXOTOUCH',
} as const;

/** The name under which the cloud keeps what was changed on a job's thermostat, not by a profile. */
export const customProfile = 'Custom';

export const mayEdit = (level?: string | null): boolean =>
  level === ThermostatAccessLevel.Full || level === ThermostatAccessLevel.Temp;

/** Some thermostats report a fourth part, which no version has. */
export const isFirmware = (statFirmware: string, range: string): boolean =>
  satisfies(statFirmware.split('.').slice(0, 3).join('.'), range);

/** Whether the thermostat's own screen is the one that newer firmware of all models shares. */
export function isUniversal({ statModel = '', statFirmware = '' }: PartialDatamap): boolean {
  const { AxoLite, AxoPlus, AxoTouch } = ThermostatDatamapModelType;
  if (statModel.startsWith(AxoLite)) return true;
  return (statModel === AxoPlus || statModel === AxoTouch) && isFirmware(statFirmware, '>=3.2');
}

const accessTexts: Record<string, string> = {
  [ThermostatAccessLevel.Full]: 'You can view and edit this thermostat.',
  [ThermostatAccessLevel.View]: 'You can view this thermostat.',
  [ThermostatAccessLevel.Offline]: 'This thermostat cannot be reached.',
};

export function accessText(level: string, expiration?: Date): string {
  if (level !== ThermostatAccessLevel.Temp) {
    return accessTexts[level] ?? 'You have no access to this thermostat.';
  }
  return expiration
    ? `You can view and edit this thermostat until ${formatDateToTime(expiration)}.`
    : 'You can view and edit this thermostat.';
}
