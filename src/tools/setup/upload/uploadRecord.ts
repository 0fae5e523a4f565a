import { StringConstants } from '@/constants/strings';
import { UnitToValueMapping } from '@/constants/thermostats';
import { profileSettings, type PartialDatamap } from '@/datamap';
import type { ProfileUploadParams } from '@/routes/profiles';
import type { RootState } from '@/store';

/** The kinds of outdoor family that can cool. */
const OutdoorUnits = {
  AirConditioner: StringConstants.EquipmentName.Air_Conditioner,
  HeatPump: StringConstants.EquipmentName.Heat_Pump,
} as const;

/** The equipment that the thermostat is to be told of. */
export type InstalledEquipment = Pick<
  ProfileUploadParams,
  | 'equipmentType'
  | 'outdoorFamilyName'
  | 'outdoorUnitSelectedModel'
  | 'indoorFamilyName'
  | 'indoorUnitSelectedModel'
  | 'indoorSelectedUnit'
>;

interface Surroundings {
  equipment: InstalledEquipment;
  /** The kind of the outdoor family, where the family is known. */
  outdoorUnit?: string;
  dealer: RootState['organizationReducer'];
}

const unitTypes: Record<string, number | undefined> = UnitToValueMapping;
const FLOOR_MOUNT = UnitToValueMapping['floor-mount unit'];

/** A profile's settings as they go to a thermostat: for this equipment, and with the dealer's contacts. */
export function uploadRecord(
  settings: PartialDatamap,
  { equipment, outdoorUnit, dealer }: Surroundings,
): PartialDatamap {
  const contacts = dealer.isUserInOrg && contactsOf(settings, dealer);
  const record: PartialDatamap = profileSettings({ ...settings, ...contacts });
  const unitType = unitTypes[equipment.indoorSelectedUnit];
  const hasSerialNumbers = record.R33IndoorUnitSerialNumber || record.R33OutdoorUnitSerialNumber;
  const heats = outdoorUnit === OutdoorUnits.HeatPump;
  const cools = heats || outdoorUnit === OutdoorUnits.AirConditioner;
  return {
    ...record,
    // What was not chosen stays as the thermostat has it: a key without a value is not sent.
    R33IndoorUnitModelName: equipment.indoorUnitSelectedModel,
    R33OutdoorUnitModelName: equipment.outdoorUnitSelectedModel,
    R33IndoorUnitType: unitType,
    equipmentCommunication: equipment.equipmentType.thermostatValue,
    R33SyncWithIndoorTemp: unitType !== FLOOR_MOUNT,
    // They belong to the units for which the profile was made.
    ...(hasSerialNumbers && { R33IndoorUnitSerialNumber: '', R33OutdoorUnitSerialNumber: '' }),
    ...(outdoorUnit !== undefined && record.ctSystemCapCool === true && { ctSystemCapCool: cools }),
    ...(outdoorUnit !== undefined && record.ctSystemCapHeat === true && { ctSystemCapHeat: heats }),
  };
}

/** The dealer's, where the profile has none. Until they are known, those of the thermostat stay. */
function contactsOf(settings: PartialDatamap, dealer: RootState['organizationReducer']): PartialDatamap {
  const { organization, organizationCommunicationInfo: communication } = dealer;
  const isKnown = organization !== undefined && communication !== undefined;
  const contacts = {
    dealerName: communication?.business_name || organization?.name,
    dealerEmail: communication?.reply_email_address || organization?.email,
    dealerPhone: communication?.reply_phone_number || organization?.phone_number,
    dealerWebsite: organization?.website,
  };
  const missing = Object.entries(contacts).filter(([key]) => settings[key as keyof typeof contacts] === '');
  return Object.fromEntries(missing.map(([key, text]) => [key, isKnown ? (text ?? '') : undefined]));
}
