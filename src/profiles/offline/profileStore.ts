import { getBrandName } from '@/constants/brand';
import { ReducerType, SyncActions } from './changes';
import { OfflineDB } from './database';
import type { Condition } from './objects/conditions';
import type { Selection } from './objects/ObjectDatabase';
import { belongsTo, signedInOwners } from './ownership';
import { SyncStatus, type SyncResult } from './syncStatus';
import {
  EquipmentModelsTable,
  OfflineSystemProfileTable,
  SystemProfileTable,
  ThermostatModelTable,
  ThermostatProtocolTable,
  WritableKeysTable,
  type EquipmentModels,
  type OfflineSystemProfile,
  type SystemProfile,
  type ThermostatModel,
  type ThermostatProtocol,
  type WritableKey,
} from './tables';

/** Changes that wait to be sent, by kind; empty when they could not be read. */
export interface UnsyncedProfiles {
  added?: SystemProfile[];
  edited?: SystemProfile[];
  deleted?: SystemProfile[];
}

/** Profiles that another organisation left on this phone are never shown or sent. */
const readProfiles = (selection: Selection<SystemProfile> = {}, owners = signedInOwners()): SystemProfile[] =>
  OfflineDB.read(SystemProfileTable, selection).filter((profile) => belongsTo(owners, profile));

const notDefault: Condition<SystemProfile> = ['type', '!=', 'default'];
const newestFirst = { sortBy: 'updated_at', descending: true } as const;

/**
 * Whether the phone has ever had the cloud's list for this user: it takes the place of what another organisation has left,
 * but for changes that wait.
 */
export function hasOwnProfiles(): boolean {
  const owners = signedInOwners();
  const ofOthers = owners.map((owner) => ['organization_id', '!=', owner] as const);
  const left = OfflineDB.read(SystemProfileTable, {
    where: [notDefault, ['action', '=', SyncActions.NoAction], ...ofOthers],
  });
  return !OfflineDB.isEmpty(SystemProfileTable) && left.every((profile) => belongsTo(owners, profile));
}

export function getUnsyncedProfiles(owners = signedInOwners()): UnsyncedProfiles {
  const waiting = (action: SyncActions) =>
    readProfiles({ where: [notDefault, ['sync_status', '=', false], ['action', '=', action]] }, owners);
  try {
    return {
      added: waiting(SyncActions.Add),
      edited: waiting(SyncActions.Edit),
      deleted: waiting(SyncActions.Delete),
    };
  } catch {
    return {};
  }
}

export function getSystemProfilesByName(name: string): SystemProfile[] {
  try {
    return readProfiles({ where: [['name', 'begins with', name]], sortBy: 'name' });
  } catch {
    return [];
  }
}

export const getSystemProfiles = (includeDefault: boolean): SystemProfile[] =>
  readProfiles({ where: includeDefault ? [] : [notDefault], ...newestFirst });

/** What was read last, as hundreds of profiles take a slow phone long: it holds until something is written. */
let lastRead: { of: string; profiles: SystemProfile[] } | undefined;

export function getSystemProfilesBasedOnProtocols(
  includeDefault: boolean,
  protocolId: string,
): SyncResult<SystemProfile[]> {
  const of = JSON.stringify([OfflineDB.revision, includeDefault, protocolId, signedInOwners()]);
  if (lastRead?.of === of) return { data: lastRead.profiles, status: SyncStatus.SuccessSync };
  const ofProtocol: Condition<SystemProfile>[] = [
    ['thermostat_protocol_id', '=', protocolId],
    ['action', '!=', SyncActions.Delete],
  ];
  try {
    const where = includeDefault ? ofProtocol : [...ofProtocol, notDefault];
    lastRead = { of, profiles: readProfiles({ where, ...newestFirst }) };
    return { data: lastRead.profiles, status: SyncStatus.SuccessSync };
  } catch {
    return { data: [], status: SyncStatus.FailedSync };
  }
}

/** The one that the maker gives everyone. */
export function getStandardProfile(protocolId: string): SystemProfile | undefined {
  const where: Condition<SystemProfile>[] = [
    ['thermostat_protocol_id', '=', protocolId],
    ['type', '=', 'default'],
  ];
  try {
    return readProfiles({ where, ...newestFirst })[0];
  } catch {
    return undefined;
  }
}

export const getCustomOfflineProfiles = (): SystemProfile[] => readProfiles({ where: [notDefault] });

/** The protocol's Standard profiles, then those for the two families: a profile that is both comes twice. */
export async function getSystemProfilesBasedOnEquipmentFamily(
  protocolId: string,
  outdoorFamilyId: string,
  indoorFamilyId: string,
): Promise<(SystemProfile | OfflineSystemProfile)[]> {
  const ofProtocol = ['thermostat_protocol.id', '=', protocolId] as const;
  const ofFamilies = [
    ofProtocol,
    ['equipment_models.id', '=', outdoorFamilyId],
    ['equipment_models.id', '=', indoorFamilyId],
  ] as const;
  const notDeleted = ['action', '!=', SyncActions.Delete] as const;
  return [
    ...readProfiles({ where: [['name', '=', 'Standard'], ofProtocol, notDeleted] }),
    ...readProfiles({ where: [...ofFamilies, notDeleted] }),
    ...OfflineDB.read(OfflineSystemProfileTable, { where: ofFamilies }),
  ];
}

export const getOfflineSystemProfiles = async (hideRemoved = true): Promise<OfflineSystemProfile[]> =>
  OfflineDB.read(OfflineSystemProfileTable, {
    where: hideRemoved ? [['profile_type', '!=', ReducerType.Remove]] : [],
  });

/** The families that the app's brand offers; Orvik sells Tovrel's R33 equipment. */
export function getUnitsBasedOnProtocol(
  type: string,
  protocolId: string,
  protocolName: string,
): EquipmentModels[] {
  const flag = getBrandName() === 'Tovrel' || protocolName === 'R33' ? 'is_tovrel_brand' : 'is_orvik_brand';
  return OfflineDB.read(EquipmentModelsTable, {
    where: [
      ['type', '=', type],
      ['thermostat_protocol_id', '=', protocolId],
      [flag, '=', true],
    ],
  });
}

const getUnits = async (type: string, protocolId?: string): Promise<EquipmentModels[]> =>
  OfflineDB.read(EquipmentModelsTable, {
    where:
      protocolId === undefined
        ? [['type', '=', type]]
        : [
            ['type', '=', type],
            ['thermostat_protocol_id', '=', protocolId],
          ],
  });

export const getOutdoorUnits = (protocolId?: string) => getUnits('Outdoor', protocolId);
export const getIndoorUnits = (protocolId?: string) => getUnits('Indoor', protocolId);

export const getThermostatProtocols = (): ThermostatProtocol[] => OfflineDB.read(ThermostatProtocolTable);

export const getThermostatProtocolByName = (name: string): ThermostatProtocol | undefined =>
  OfflineDB.read(ThermostatProtocolTable, { where: [['name', '=', name]] })[0];

export const getThermostatProtocolId = (name: string): string | undefined =>
  getThermostatProtocolByName(name)?.id;

export const getThermostatModels = (): ThermostatModel[] => OfflineDB.read(ThermostatModelTable);

export const getThermostatModelId = (name: string): string | undefined =>
  OfflineDB.read(ThermostatModelTable, { where: [['name', '=', name]] })[0]?.id;

export const getWritableKeys = (): WritableKey[] => OfflineDB.read(WritableKeysTable);
