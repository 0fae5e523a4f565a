import { isSameData } from '@/utils/isSameData';
import { SyncActions } from './changes';
import { OfflineDB } from './database';
import { signedInOwners } from './ownership';
import { SyncStatus } from './syncStatus';
import {
  OfflineSystemProfileTable,
  SystemProfileTable,
  type OfflineRecords,
  type OfflineSystemProfile,
} from './tables';

export type OfflineTable = keyof OfflineRecords;
type ProfileTable = typeof SystemProfileTable | typeof OfflineSystemProfileTable;

/** The fields of a stored profile that can change; those left out keep their value. */
export interface ProfileChange {
  id: string;
  settings?: string | null;
  name?: string | null;
  description?: string | null;
  sync_status?: boolean;
  action?: string;
  updated_at?: string | null;
}

function reportFailure(table: OfflineTable, error: unknown): SyncStatus {
  console.warn('ERROR adding data for ', table, error);
  return SyncStatus.FailedSync;
}

function inTransaction(table: OfflineTable, change: () => void): SyncStatus {
  try {
    OfflineDB.write(change);
    return SyncStatus.SuccessSync;
  } catch (error) {
    return reportFailure(table, error);
  }
}

/** Empties a table, except for profile changes that the cloud does not have yet. */
function clear(table: OfflineTable): void {
  if (table !== SystemProfileTable) return OfflineDB.delete(table);
  OfflineDB.delete(SystemProfileTable, [['type', '=', 'default']]);
  OfflineDB.delete(SystemProfileTable, [['sync_status', '=', true]]);
  OfflineDB.delete(SystemProfileTable, [['action', '=', SyncActions.NoAction]]);
}

/** What to write of an answer: its records, the one that it is, or nothing. */
function recordsOf(data: unknown): object[] {
  if (Array.isArray(data)) return data as object[];
  return data && Object.keys(data).length > 0 ? [data] : [];
}

export const clearPreviousStaleData = (table: OfflineTable): SyncStatus =>
  inTransaction(table, () => clear(table));

/** Inserts or updates one record or a list of them; nothing to write is a success. */
export function addDataToRealm(table: OfflineTable, data: unknown): SyncStatus {
  const records = recordsOf(data);
  if (records.length === 0) return SyncStatus.SuccessSync;
  return inTransaction(table, () => records.forEach((record) => OfflineDB.save(table, record)));
}

let lastReplacement: Promise<unknown> = Promise.resolve();

/** What was stored last, for as long as nothing else is written. */
let newest: { table: OfflineTable; data: unknown; revision: number } | undefined;

const isStored = (table: OfflineTable, data: unknown): boolean =>
  newest?.table === table && newest.revision === OfflineDB.revision && isSameData(newest.data, data);

/**
 * Puts the cloud's data in the place of a table's rows, or leaves the rows as they are when it cannot be stored
 * or has been overtaken meanwhile.
 */
export function replaceData(
  table: OfflineTable,
  data: unknown,
  isOvertaken = () => false,
): Promise<SyncStatus> {
  const replacement = lastReplacement.then(async () => {
    if (isStored(table, data)) return SyncStatus.SuccessSync;
    try {
      await OfflineDB.stage(table, recordsOf(data));
    } catch (error) {
      return reportFailure(table, error);
    }
    if (isOvertaken()) return SyncStatus.SuccessSync;
    const outcome = inTransaction(table, () => {
      clear(table);
      OfflineDB.takeStaged(table);
    });
    if (outcome === SyncStatus.SuccessSync) newest = { table, data, revision: OfflineDB.revision };
    return outcome;
  });
  lastReplacement = replacement;
  return replacement;
}

const mergeSettings = (stored: string, changed: string): string =>
  JSON.stringify({ ...JSON.parse(stored), ...JSON.parse(changed) });

/** Lays the changed settings over the stored ones and replaces the other fields. */
export const updateRealmData = (table: ProfileTable, change: ProfileChange): SyncStatus =>
  inTransaction(table, () => {
    const stored = OfflineDB.find(table, change.id);
    if (!stored) throw new Error('There is no such profile.');
    const isWaiting = change.sync_status === false;
    OfflineDB.save(table, {
      id: change.id,
      settings: change.settings ? mergeSettings(stored.settings, change.settings) : undefined,
      name: change.name || undefined,
      description: change.description ?? undefined,
      sync_status: change.sync_status,
      action: change.action || undefined,
      updated_at: change.updated_at || undefined,
      organization_id: isWaiting && !stored.organization_id ? signedInOwners()[0] : undefined,
    });
  });

/** Gives a stored profile another id, with whatever was changed in it. */
export const changeProfileId = (from: string, to: string): SyncStatus =>
  inTransaction(SystemProfileTable, () => {
    OfflineDB.save(SystemProfileTable, { ...OfflineDB.find(SystemProfileTable, from), id: to });
    OfflineDB.deleteOne(SystemProfileTable, from);
  });

/** A row that is already gone counts as deleted. */
export const deleteItemFromRealm = (table: OfflineTable, id: string): SyncStatus =>
  inTransaction(table, () => OfflineDB.deleteOne(table, id));

export const deleteSystemProfile = (id: string): void => {
  deleteItemFromRealm(SystemProfileTable, id);
};

export const isObjectDataPresentInRealm = async (table: OfflineTable, id: string): Promise<boolean> =>
  OfflineDB.find(table, id) !== undefined;

export async function updateOfflineSystemProfileDataToRealm({
  id,
  settings,
  name,
  description,
}: OfflineSystemProfile): Promise<void> {
  if (!OfflineDB.find(OfflineSystemProfileTable, id)) throw new Error('There is no such profile.');
  OfflineDB.write(() => OfflineDB.save(OfflineSystemProfileTable, { id, settings, name, description }));
}

export const addOfflineSystemProfile = async (profile: OfflineSystemProfile): Promise<boolean> =>
  addDataToRealm(OfflineSystemProfileTable, profile) === SyncStatus.SuccessSync;

export async function updateOfflineSystemProfile(profile: OfflineSystemProfile): Promise<boolean> {
  if (!(await isObjectDataPresentInRealm(OfflineSystemProfileTable, profile.id))) {
    return addOfflineSystemProfile(profile);
  }
  try {
    await updateOfflineSystemProfileDataToRealm(profile);
    return true;
  } catch (error) {
    console.warn('ERROR updating ', OfflineSystemProfileTable, error);
    return false;
  }
}
