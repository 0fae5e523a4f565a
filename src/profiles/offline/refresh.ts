import {
  GET_CLIMATE_ZONE_MAPPING,
  GET_CLIMATE_ZONE_SETTINGS,
  GET_EQUIPMENT_MODELS,
  GET_EQUIPMENT_SETTINGS,
  GET_SYSTEM_PROFILES,
  GET_THERMOSTAT_MODELS,
  GET_THERMOSTAT_PROTOCOL,
  GET_WRITABLE_KEYS,
  LIST_OPTIONS,
  type GraphqlDocument,
} from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { SyncStatus } from './syncStatus';
import { SystemProfileTable } from './tables';
import { addDataToRealm, replaceData, type OfflineTable } from './writers';

export const SyncTableNames = {
  ClimateZoneSettings: 'ClimateZoneSettings',
  ClimateZoneMapping: 'ClimateZoneMapping',
  SystemProfiles: 'SystemProfile',
  SystemProfile: 'SystemProfiles',
  ThermostatProtocol: 'ThermostatProtocol',
  EquipmentModels: 'EquipmentModels',
  ThermostatModel: 'ThermostatModel',
  SystemTestList: 'SystemTestList',
  WritableKeys: 'WritableKeys',
  EquipmentSettings: 'EquipmentSettings',
} as const;

/** The field of a refresh answer that holds the table's data. */
export const queryResultFieldName = {
  GetClimateZoneSettings: 'getClimateZoneSettings',
  GetClimateZoneMapping: 'getClimateZoneMapping',
  GetThermostatProtocol: 'getThermostatProtocol',
  GetEquipmentModels: 'getEquipmentModels',
  GetThermostatModels: 'getThermostatModels',
  ListOptions: 'listOptions',
  GetWritableKeys: 'getWritableKeys',
  GetEquipmentSettings: 'getEquipmentSettings',
  GetSystemProfiles: 'getSystemProfiles',
} as const;

export interface RefreshQuery {
  url: GraphqlDocument<Record<string, unknown>, Record<string, unknown>>;
  variables: Record<string, unknown>;
  resultFieldName: string;
}

const refresh = <Result, Variables>(
  document: GraphqlDocument<Result, Variables>,
  resultFieldName: keyof Result & string,
  variables: Variables = {} as Variables,
): RefreshQuery => ({
  url: document as string as RefreshQuery['url'],
  variables: variables as RefreshQuery['variables'],
  resultFieldName,
});

/** Every family of every protocol that system profiles support. */
const everyFamily = { input: { protocolName: 'All', is_system_profile_supported: true } } as const;

/** What fills each table that the cloud owns. */
export const QueryType = {
  ClimateZoneSettings: refresh(GET_CLIMATE_ZONE_SETTINGS, queryResultFieldName.GetClimateZoneSettings),
  ClimateZoneMapping: refresh(GET_CLIMATE_ZONE_MAPPING, queryResultFieldName.GetClimateZoneMapping),
  ThermostatProtocol: refresh(GET_THERMOSTAT_PROTOCOL, queryResultFieldName.GetThermostatProtocol),
  ThermostatModel: refresh(GET_THERMOSTAT_MODELS, queryResultFieldName.GetThermostatModels),
  EquipmentModels: refresh(GET_EQUIPMENT_MODELS, queryResultFieldName.GetEquipmentModels, everyFamily),
  EquipmentSettings: refresh(GET_EQUIPMENT_SETTINGS, queryResultFieldName.GetEquipmentSettings),
  SystemTestList: refresh(LIST_OPTIONS, queryResultFieldName.ListOptions),
  WritableKeys: refresh(GET_WRITABLE_KEYS, queryResultFieldName.GetWritableKeys),
  SystemProfile: refresh(GET_SYSTEM_PROFILES, queryResultFieldName.GetSystemProfiles),
} satisfies Partial<Record<OfflineTable, RefreshQuery>>;

/**
 * Replaces a table by what the cloud sent. A failed read keeps the old rows and counts as a failure,
 * except for the profiles, without which the app can go on unless the caller is strict.
 */
export async function syncDB(
  data: unknown,
  status: SyncStatus,
  tableName: OfflineTable,
  strict = false,
  isOvertaken?: () => boolean,
): Promise<SyncStatus> {
  if (status !== SyncStatus.FailedSync) return replaceData(tableName, data, isOvertaken);
  return tableName === SystemProfileTable && !strict ? SyncStatus.SuccessSync : SyncStatus.FailedSync;
}

/** Adds to a table or replaces it; true when the data was stored. */
export const updateDB = async (data: unknown, tableName: OfflineTable, addOnly = false): Promise<boolean> =>
  (await (addOnly ? addDataToRealm : replaceData)(tableName, data)) === SyncStatus.SuccessSync;

/** What the cloud has for a table. `idToken` is that of a user who is not signed in yet. */
export async function fetchTable(
  { url, variables, resultFieldName }: RefreshQuery,
  idToken?: string,
): Promise<{ data: unknown; status: SyncStatus }> {
  try {
    const { data } = await GraphqlExecutor.execute(url, variables, {
      authorization: idToken === undefined ? undefined : { idToken },
      keepErrors: true,
    });
    const value = data?.[resultFieldName] ?? undefined;
    if (value === undefined) return { data: [], status: SyncStatus.FailedSync };
    const isKeys = resultFieldName === queryResultFieldName.GetWritableKeys;
    return {
      data: isKeys ? (value as string[]).map((key_name) => ({ key_name })) : value,
      status: SyncStatus.SuccessSync,
    };
  } catch {
    return { data: [], status: SyncStatus.FailedSync };
  }
}

export async function refreshTable(table: keyof typeof QueryType, idToken?: string): Promise<SyncStatus> {
  const { data, status } = await fetchTable(QueryType[table], idToken);
  return syncDB(data, status, table);
}
