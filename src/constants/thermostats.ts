import { Routes } from './routes';
import { EquipmentName } from './strings/values';

type ValueOf<Table> = Table[keyof Table];

/** In the order of the sheet; the second deletes. */
export const ThermostatActionSheetOptions = ['Thermostat Info', 'Delete Thermostat', 'Cancel'] as const;

/** What the thermostat's screen shows. */
export const viewType = {
  thermostat: 'thermostat',
  performanceChart: 'performanceChart',
} as const;

/** What is done to a list of thermostats. */
export const ThermostatActionType = {
  add: 'Add',
  update: 'Update',
  delete: 'delete',
  getThermostatInformation: 'GetThermostatInformation',
} as const;
export type ThermostatActionType = ValueOf<typeof ThermostatActionType>;

/** Model names as the cloud writes them. */
export const ThermostatModelTypes = {
  AxoLite: 'Axo Lite Smart Thermostat',
  AxoPlus: 'Axo+Smart Thermostat',
  AxoTouch: 'Axo Touch Smart Thermostat',
  Orvik: 'Orvik Smart Thermostat',
  Halvern: 'Halvern KVTR Thermostat',
} as const;

/** The short names of the same models. */
export const ThermostatDisplayNames = {
  KVTR: 'KVTR',
  Touch: 'Touch',
  Orvik: 'Orvik',
  Lite: 'Lite',
  AxoPlus: 'Axo+',
} as const;

/** The datamap's number for each indoor unit of R33 equipment. */
export const UnitToValueMapping = {
  'wall-mount unit': 0,
  'four-way ceiling cassette': 1,
  'one-way blow cassette': 2,
  'floor-mount unit': 3,
  'concealed ducted unit': 4,
} as const;

/** Indoor equipment that a new system profile does not offer. */
export const NotAllowedIndoorEquipments = { Coils: EquipmentName.Coils } as const;

/** The settings that a new system profile opens, by the thermostat's protocol. */
export const ProtocolToNavigationMap = {
  R33: Routes.SystemProfileSetup.Settings,
  Unitary: Routes.CloudCommissioningJobs.SystemProfileSetup.Settings,
} as const;

/** The user's temperature unit as the cloud stores it. */
export const Temperature = {
  celsius: 'celsius',
  fahrenheit: 'fahrenheit',
} as const;
