import { OfflineDB } from './database';
import {
  BrandSettingTable,
  ClimateZoneMappingTable,
  ClimateZoneSettingsTable,
  EquipmentModelsTable,
  EquipmentSettingsTable,
  type BrandSetting,
  type ClimateZone,
  type EquipmentModels,
  type EquipmentSettings,
} from './tables';

export const getEquipmentModels = (): EquipmentModels[] => OfflineDB.read(EquipmentModelsTable);

export const findEquipmentModel = (id = ''): EquipmentModels | undefined =>
  OfflineDB.find(EquipmentModelsTable, id);

/** A family without an operating model has no settings of its own. */
export const getEquipmentSettings = (name: string, operatingModel?: string): EquipmentSettings[] =>
  operatingModel === undefined
    ? []
    : OfflineDB.read(EquipmentSettingsTable, {
        where: [
          ['name', '=', name],
          ['operating_model', '=', operatingModel],
        ],
      });

export const getBrandSettings = (brand: string): BrandSetting[] =>
  OfflineDB.read(BrandSettingTable, { where: [['brand', '=', brand]] });

/** The counties of the United States that bear a name. */
export const getCounties = (county: string) =>
  OfflineDB.readList(ClimateZoneMappingTable, 'usClimateZone', [['county', '=', county]]);

export const getCanadianPoints = () => OfflineDB.readList(ClimateZoneMappingTable, 'canadaClimateZone', []);

export const getClimateZoneSettings = (zone: string, name: string, operatingModel: string): ClimateZone[] =>
  OfflineDB.readList(ClimateZoneSettingsTable, 'climateZoneSetting', [
    ['climate_zone', '=', zone],
    ['name', '=', name],
    ['operating_model', '=', operatingModel],
  ]);
