import { GET_EQUIPMENT_MODELS_WITHOUT_ORG, GET_SYSTEM_PROFILES_WITHOUT_ORG } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { KeyValueStorage } from '@/api/storage';
import { Cache } from '@/platform/graphql';
import { network } from '@/platform/network';
import { bringOfflineDataBy, offlineDataArrival } from '@/profiles/offline/arrival';
import { OfflineDB, prepareOfflineDB } from '@/profiles/offline/database';
import { ownersOf } from '@/profiles/offline/ownership';
import { fetchTable, QueryType, refreshTable, syncDB, SyncTableNames } from '@/profiles/offline/refresh';
import { SyncStatus } from '@/profiles/offline/syncStatus';
import { SystemProfilesSyncManager } from '@/profiles/SystemProfilesSyncManager';
import type { UserPreference } from '@/store/user';
import { storeOrganization } from '@/tools/menu/storeOrganization';
import { HEAD_START } from '@/utils/fetchQuietly';

const { FailedSync, SuccessSync } = SyncStatus;

type RefreshedTable = keyof typeof QueryType;

interface Answer {
  table: RefreshedTable;
  data: unknown;
  status: SyncStatus;
}

/**
 * What profiles and commissioning choose from: without it the tabs would offer empty lists. The writable keys are few,
 * and nothing can be sent to a thermostat without them; on its own network they are out of reach.
 */
const firstNeeded: readonly RefreshedTable[] = [
  'ThermostatProtocol',
  'ThermostatModel',
  'EquipmentModels',
  'WritableKeys',
];

/** Remembered outside the database, so that a start need not open it to know. */
const HAS_FIRST_NEEDED = 'hasOfflineData';

const NEXT_TRY = 30_000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Brings the offline database up to date for a user who signs in and is not in the store yet. */
export class LoginSyncManager {
  constructor(
    private readonly idToken: string,
    private readonly userPreference: UserPreference,
  ) {}

  /** Waits only for what the phone has never had, and leaves it to be stored once the first screen stands. */
  async handleSync(): Promise<SyncStatus> {
    try {
      const isFirst = (await KeyValueStorage.getItem(HAS_FIRST_NEEDED).catch(() => null)) === null;
      const answers = await Promise.all(
        (isFirst ? firstNeeded : []).map(async (table) => ({
          table,
          ...(await fetchTable(QueryType[table], this.idToken)),
        })),
      );
      if (answers.some(({ status }) => status === FailedSync)) return FailedSync;
      // Given up at the sign-in screen, where somebody else may have signed in since.
      if (!Cache.isOfSignIn(this.idToken)) return FailedSync;
      bringOfflineDataBy(() => this.fillDatabase(answers));
      void this.startQuietly();
      return SuccessSync;
    } catch {
      return FailedSync;
    }
  }

  private async startQuietly(): Promise<void> {
    await pause(HEAD_START);
    void this.learnOrganization();
    // A screen that needs the data tries again.
    if (Cache.isOfSignIn(this.idToken)) await offlineDataArrival().catch(() => undefined);
  }

  private async learnOrganization(): Promise<void> {
    for (let rest = NEXT_TRY; Cache.isOfSignIn(this.idToken); rest *= 2) {
      if (await storeOrganization(true)) return;
      await pause(rest);
    }
  }

  private async fillDatabase(answers: readonly Answer[]): Promise<void> {
    await prepareOfflineDB();
    await Promise.all(answers.map(({ data, status, table }) => syncDB(data, status, table)));
    // A profile brings its own protocol and model along: rows alone do not make their tables whole.
    const missing = firstNeeded.some((table) => OfflineDB.isEmpty(table)) ? firstNeeded : [];
    const results = await Promise.all(missing.map((table) => this.refresh(table)));
    if (results.includes(FailedSync)) throw new Error('The phone lacks the data that its lists choose from.');
    // A full phone still uses the data that it has.
    await KeyValueStorage.setItem(HAS_FIRST_NEEDED, 'yes').catch(() => undefined);
    const upToDate = [...answers.map(({ table }) => table), ...missing];
    const tables = Object.keys(QueryType) as RefreshedTable[];
    void this.catchUp(tables.filter((table) => !upToDate.includes(table)));
  }

  /**
   * Sends the changes made offline, then refreshes the tables one by one. A table that has rows can wait for
   * the next start when its refresh fails; one without is tried again, at growing intervals.
   */
  private async catchUp(tables: readonly RefreshedTable[]): Promise<void> {
    await this.profiles.syncRealmProfilesToCloud();
    this.sendOnReturn();
    let waiting = tables;
    for (let rest = HEAD_START; waiting.length > 0; rest = Math.max(NEXT_TRY, rest * 2)) {
      await pause(rest);
      const failed: RefreshedTable[] = [];
      for (const table of waiting) {
        if (!Cache.isOfSignIn(this.idToken)) return;
        if ((await this.refresh(table)) === FailedSync && OfflineDB.isEmpty(table)) failed.push(table);
      }
      waiting = failed;
    }
  }

  /** Whoever has saved without the internet may be anywhere in the app once it is back. */
  private sendOnReturn(): void {
    if (!Cache.isOfSignIn(this.idToken)) return;
    let wasAway = false;
    const stop = network.listen(({ isInternetReachable }) => {
      if (!Cache.isOfSignIn(this.idToken)) return stop();
      if (isInternetReachable && wasAway) void this.profiles.syncRealmProfilesToCloud();
      if (isInternetReachable !== null) wasAway = !isInternetReachable;
    });
  }

  private async refresh(table: RefreshedTable): Promise<SyncStatus> {
    if (table === SyncTableNames.SystemProfiles) return this.profiles.refreshSystemProfiles();
    return refreshTable(table, this.idToken);
  }

  private get profiles(): SystemProfilesSyncManager {
    return new SystemProfilesSyncManager(true, this.idToken, ownersOf(this.userPreference));
  }
}

/** For a user without an organisation: the cloud's default profiles alone. */
export async function getSystemProfilesWithoutOrg(): Promise<SyncStatus> {
  await prepareOfflineDB();
  const { data } = await GraphqlExecutor.execute(
    GET_SYSTEM_PROFILES_WITHOUT_ORG,
    {},
    { authorization: 'apiKey', keepErrors: true },
  );
  if (!data?.getSystemProfiles) throw new Error('The cloud sent no system profiles.');
  const defaults = data.getSystemProfiles.filter(({ type }) => type === 'default');
  return syncDB(defaults, SuccessSync, SyncTableNames.SystemProfiles);
}

/** For a user without an organisation: every equipment family. */
export async function getEquipmentModelsWithoutOrg(): Promise<SyncStatus> {
  await prepareOfflineDB();
  const { data } = await GraphqlExecutor.execute(
    GET_EQUIPMENT_MODELS_WITHOUT_ORG,
    {},
    { authorization: 'apiKey', keepErrors: true },
  );
  if (!data?.getEquipmentModels) return FailedSync;
  return syncDB(data.getEquipmentModels, SuccessSync, SyncTableNames.EquipmentModels);
}
