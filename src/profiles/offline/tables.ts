import {
  boolean,
  integer,
  listOf,
  optional,
  real,
  reference,
  table,
  text,
  withDefault,
  type RecordOf,
} from './objects/declarations';

// The offline data lie in SQLite. "Realm" in the names of functions means this store; `SyncTableNames` leads from the
// name by which a refresh knows a table to the table's own, and back.

export const ClimateZoneTable = 'ClimateZone';
export const BrandSettingTable = 'BrandSetting';
export const ClimateZoneSettingsTable = 'ClimateZoneSettings';
export const USClimateZoneTable = 'USClimateZone';
export const CanadaClimateZoneTable = 'CanadaClimateZone';
export const ClimateZoneMappingTable = 'ClimateZoneMapping';
export const ModelMemberTable = 'ModelMember';
export const EquipmentModelsTable = 'EquipmentModels';
export const SystemProfileTable = 'SystemProfile';
export const ThermostatProtocolTable = 'ThermostatProtocol';
export const ThermostatModelTable = 'ThermostatModel';
export const ModelTable = 'Model';
export const OfflineSystemProfileTable = 'OfflineSystemProfile';
export const SystemTestListTable = 'SystemTestList';
export const WritableKeysTable = 'WritableKeys';
export const EquipmentSettingsTable = 'EquipmentSettings';

/**
 * Default settings for one climate zone and kind of outdoor equipment. In every table `settings` is long
 * JSON text and comes last: SQLite reads a row only as far as the last field that it needs.
 */
export const ClimateZoneSchema = table(ClimateZoneTable, 'id', {
  id: text,
  climate_zone: text,
  name: text,
  operating_model: text,
  refrigerant_type: optional(text),
  created_at: text,
  updated_at: text,
  settings: text,
});

export const BrandSettingSchema = table(BrandSettingTable, 'id', {
  id: text,
  brand: text,
  created_at: text,
  updated_at: text,
  settings: text,
});

/** One row that holds everything, as the cloud sends it. */
export const ClimateZoneSettingsSchema = table(ClimateZoneSettingsTable, undefined, {
  climateZoneSetting: listOf(ClimateZoneSchema),
  brandProfileSetting: listOf(BrandSettingSchema),
});

export const ClimateZoneStateSchema = table('ClimateZoneState', 'id', {
  id: text,
  name: text,
  short_code: text,
});

export const USClimateZoneSchema = table(USClimateZoneTable, 'id', {
  id: text,
  county: text,
  climate_zone: text,
  created_at: text,
  updated_at: text,
  state: reference(ClimateZoneStateSchema),
});

export const CanadaClimateZoneSchema = table(CanadaClimateZoneTable, 'id', {
  id: text,
  latitude: text,
  longitude: text,
  climate_zone: text,
  created_at: text,
  updated_at: text,
});

/** One row that holds everything, as the cloud sends it. */
export const ClimateZoneMappingSchema = table(ClimateZoneMappingTable, undefined, {
  usClimateZone: listOf(USClimateZoneSchema),
  canadaClimateZone: listOf(CanadaClimateZoneSchema),
});

export const ModelMemberSchema = table(ModelMemberTable, 'id', {
  id: text,
  model_number: text,
  name: text,
});

/** An equipment family of the reference data. */
export const EquipmentModelsSchema = table(EquipmentModelsTable, 'id', {
  id: text,
  prefix: text,
  name: text,
  type: text,
  operating_model: optional(text),
  title: text,
  description: optional(text),
  imageURL: optional(text),
  thermostat_protocol_id: text,
  equipment_model_members: listOf(ModelMemberSchema),
  dummy_model_number: optional(text),
  refrigerant_type: optional(text),
  efficiency_type: optional(text),
  is_halvern_brand: optional(boolean),
  is_tovrel_brand: optional(boolean),
  is_orvik_brand: optional(boolean),
});

export const ThermostatProtocolSchema = table(ThermostatProtocolTable, 'id', {
  id: text,
  name: text,
  is_orvik_brand: optional(boolean),
  is_tovrel_brand: optional(boolean),
  is_halvern_brand: optional(boolean),
  created_at: optional(text),
  updated_at: optional(text),
});

export const ThermostatModelSchema = table(ThermostatModelTable, 'id', {
  id: text,
  name: text,
  type: optional(text),
});

/** An equipment family as a profile holds it. */
export const ModelSchema = table(ModelTable, 'id', {
  id: text,
  prefix: text,
  name: text,
  type: text,
  equipment_model_members: listOf(ModelMemberSchema),
});

export const SystemProfileSchema = table(SystemProfileTable, 'id', {
  id: text,
  name: text,
  description: optional(text),
  thermostat_protocol_id: text,
  thermostat_protocol: reference(ThermostatProtocolSchema),
  thermostat_model: reference(ThermostatModelSchema),
  type: text,
  organization_id: optional(text),
  equipment_models: listOf(ModelSchema),
  updated_at: text,
  sync_status: withDefault(boolean, false),
  action: withDefault(text, 'NoAction'),
  settings: text,
});

export const OfflineSystemProfileSchema = table(OfflineSystemProfileTable, 'id', {
  profile_type: text,
  id: text,
  name: text,
  description: text,
  thermostat_protocol: reference(ThermostatProtocolSchema),
  thermostat_model: reference(ThermostatModelSchema),
  type: text,
  organization_id: optional(text),
  equipment_models: listOf(ModelSchema),
  updated_at: text,
  settings: text,
});

/** One option of the system test, with the coefficients of its trim-charge formula. */
export const SystemTestListSchema = table(SystemTestListTable, 'id', {
  id: text,
  type: text,
  tonnage: real,
  liquid_pipe: text,
  vapor_pipe: text,
  pipe_length_min: integer,
  pipe_length_max: integer,
  indoor_coil_installed: boolean,
  coil_type: optional(text),
  refrigerant_type: optional(text),
  efficiency_type: optional(text),
  a: real,
  b: real,
  c: real,
  d: real,
});

/** A datamap key that may be written to a thermostat. */
export const WritableKeysSchema = table(WritableKeysTable, 'key_name', {
  key_name: text,
});

export const EquipmentSettingsSchema = table(EquipmentSettingsTable, 'id', {
  id: text,
  name: text,
  operating_model: optional(text),
  refrigerant_type: optional(text),
  created_at: text,
  updated_at: text,
  settings: text,
});

export const tables = [
  ClimateZoneSchema,
  BrandSettingSchema,
  ClimateZoneSettingsSchema,
  ClimateZoneStateSchema,
  USClimateZoneSchema,
  CanadaClimateZoneSchema,
  ClimateZoneMappingSchema,
  ModelMemberSchema,
  EquipmentModelsSchema,
  SystemProfileSchema,
  ThermostatProtocolSchema,
  ThermostatModelSchema,
  ModelSchema,
  OfflineSystemProfileSchema,
  SystemTestListSchema,
  WritableKeysSchema,
  EquipmentSettingsSchema,
] as const;

/** The records of every table, by the table's name. */
export type OfflineRecords = {
  [Declared in (typeof tables)[number] as Declared['name']]: RecordOf<Declared>;
};

export type ClimateZone = OfflineRecords['ClimateZone'];
export type BrandSetting = OfflineRecords['BrandSetting'];
export type ClimateZoneSettings = OfflineRecords['ClimateZoneSettings'];
export type USClimateZone = OfflineRecords['USClimateZone'];
export type CanadaClimateZone = OfflineRecords['CanadaClimateZone'];
export type ClimateZoneMapping = OfflineRecords['ClimateZoneMapping'];
export type ModelMember = OfflineRecords['ModelMember'];
export type EquipmentModels = OfflineRecords['EquipmentModels'];
export type ThermostatProtocol = OfflineRecords['ThermostatProtocol'];
export type ThermostatModel = OfflineRecords['ThermostatModel'];
export type Model = OfflineRecords['Model'];
export type SystemProfile = OfflineRecords['SystemProfile'];
export type OfflineSystemProfile = OfflineRecords['OfflineSystemProfile'];
export type SystemTestOption = OfflineRecords['SystemTestList'];
export type WritableKey = OfflineRecords['WritableKeys'];
export type EquipmentSettings = OfflineRecords['EquipmentSettings'];
