import { OfflineDB } from './offline/database';
import {
  BrandSettingTable,
  ClimateZoneMappingTable,
  ClimateZoneSettingsTable,
  EquipmentModelsTable,
  EquipmentSettingsTable,
  type BrandSetting,
  type ClimateZoneMapping,
  type ClimateZoneSettings,
  type EquipmentModels,
  type EquipmentSettings,
} from './offline/tables';

export const getEquipmentModels = (): EquipmentModels[] => OfflineDB.read(EquipmentModelsTable);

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

export const getClimateZoneMapping = (): ClimateZoneMapping[] => OfflineDB.read(ClimateZoneMappingTable);

export const getClimateZoneSettings = (): ClimateZoneSettings[] => OfflineDB.read(ClimateZoneSettingsTable);
