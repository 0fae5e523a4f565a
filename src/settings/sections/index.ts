import { StringConstants } from '@/constants/strings';
import type { Datamap } from '@/datamap';
import { Equipment } from '@/datamap/accessors';
import { findPrefixByType } from '@/utils/common';
import type { SettingItem } from '../items';
import { itemsOf, type SettingsSection } from '../sectionLayout';
import { AirHandlerSection } from './airHandler';
import { DisinfectionSection, FiltrationSection, SensorsSection } from './airQuality';
import { AuxHeatSourceSection } from './auxHeatSource';
import { CirculateAirSection } from './circulateAir';
import { VAC24CondenserSection } from './condenser';
import { DateTimeSection } from './dateTime';
import { DealerInformationSection } from './dealerInformation';
import { DeviceNameSection } from './deviceName';
import { DisplaySection } from './display';
import { FurnaceSection } from './furnace';
import { CoolingBoostModeSection, HeatPumpSection, QuietModeSection } from './heatPump';
import { DeHumidifierSection, HumidifierSection } from './humidifiers';
import { HumiditySection } from './humidity';
import { RemindersSection } from './reminders';
import { TemperatureSection } from './temperature';
import { ZoningSection } from './zoning';

const { EquipmentName, EquipmentType } = StringConstants;

/** One unit of a profile's equipment. */
export interface EquipmentFamily {
  type: string;
  name: string;
}

/** The sections of a unitary profile from top to bottom. */
const sections: readonly SettingsSection[] = [
  DeviceNameSection,
  DisplaySection,
  DateTimeSection,
  TemperatureSection,
  HumiditySection,
  CirculateAirSection,
  HeatPumpSection,
  AirHandlerSection,
  FurnaceSection,
  VAC24CondenserSection,
  AuxHeatSourceSection,
  HumidifierSection,
  DeHumidifierSection,
  FiltrationSection,
  DisinfectionSection,
  SensorsSection,
  ZoningSection,
  RemindersSection,
  DealerInformationSection,
];

/** Left out where the profile's equipment has no such unit. */
const sectionsOfUnits = new Map<string, string>([
  [HeatPumpSection.name, EquipmentName.Heat_Pump],
  [AirHandlerSection.name, EquipmentName.Air_Handler],
  [FurnaceSection.name, EquipmentName.Furnace],
]);

export const SettingsComponents = (hidden: readonly string[]): readonly SettingsSection[] =>
  sections.filter(({ name }) => !hidden.includes(sectionsOfUnits.get(name) ?? ''));

export const outdoorUnitOf = (equipments: readonly EquipmentFamily[] = []) =>
  findPrefixByType(EquipmentType.Outdoor, equipments);

/** The units whose sections are hidden: those that the profile is not for, and on a zone's thermostat all of them. */
export function getHiddenSections(datamap: Datamap, equipments?: readonly EquipmentFamily[]): string[] {
  const { Air_Handler, Furnace, Heat_Pump } = EquipmentName;
  const all = [Air_Handler, Furnace, Heat_Pump];
  if (!equipments) return all;
  if (equipments.length < 2) return [Air_Handler, Heat_Pump];
  if (Equipment.ZoneBoard.isSecondary(datamap)) return all;
  const indoor = findPrefixByType(EquipmentType.Indoor, equipments);
  return all.filter((unit) => (unit === Heat_Pump ? !outdoorUnitOf(equipments) : unit !== indoor));
}

const items = new Map<string, SettingItem>(
  itemsOf([...sections, CoolingBoostModeSection, QuietModeSection]).map((item) => [item.id, item]),
);

/** The row that a route names. */
export const settingItem = (id: string): SettingItem | undefined => items.get(id);
