import { GET_EQUIPMENT_MODELS_WITHOUT_ORG, GET_SYSTEM_PROFILES_WITHOUT_ORG } from '@/api/documents';
import { graphqlClient } from '@/platform/graphql';
import { prepareOfflineDB } from '@/profiles/offline/database';
import { ownersOf } from '@/profiles/offline/ownership';
import {
  queryResultFieldName,
  QueryType,
  syncDB,
  SyncTableNames,
  type RefreshQuery,
} from '@/profiles/offline/refresh';
import { SyncStatus } from '@/profiles/syncStatus';
import { SystemProfilesSyncManager } from '@/profiles/SystemProfilesSyncManager';
import type { UserPreference } from '@/store/user';

const { FailedSync, SuccessSync } = SyncStatus;

/** Reading a large answer, storing it and drawing what follows are separate pieces of work. */
const answerToTouch = () => new Promise((resolve) => setTimeout(resolve));

type RefreshedTable = keyof typeof QueryType;

/** Brings the offline database up to date for a user who signs in and is not in the store yet. */
export class LoginSyncManager {
  constructor(
    private readonly idToken: string,
    private readonly userPreference: UserPreference,
  ) {}

  async getDataFromAPI({
    url,
    variables,
    resultFieldName,
  }: RefreshQuery): Promise<{ data: unknown; status: SyncStatus }> {
    try {
      const { data } = await graphqlClient.query({
        document: url,
        variables,
        authorization: { idToken: this.idToken },
        keepErrors: true,
      });
      const value = data?.[resultFieldName] ?? undefined;
      if (value === undefined) return { data: [], status: FailedSync };
      const isKeys = resultFieldName === queryResultFieldName.GetWritableKeys;
      return {
        data: isKeys ? (value as string[]).map((key_name) => ({ key_name })) : value,
        status: SuccessSync,
      };
    } catch {
      return { data: [], status: FailedSync };
    }
  }

  /** Sends the changes made offline, then refreshes every table at once. */
  async handleSync(): Promise<SyncStatus> {
    try {
      await prepareOfflineDB();
      const profiles = new SystemProfilesSyncManager(true, this.idToken, ownersOf(this.userPreference));
      const sent = await profiles.syncRealmProfilesToCloud();
      // Changes that the cloud refuses stay with the old profiles and keep nobody out of the app.
      const tables = (Object.keys(QueryType) as RefreshedTable[]).filter(
        (table) => sent === SuccessSync || table !== SyncTableNames.SystemProfiles,
      );
      const results = await Promise.all(tables.map((table) => this.refresh(table)));
      return results.includes(FailedSync) ? FailedSync : SuccessSync;
    } catch {
      return FailedSync;
    }
  }

  private async refresh(table: RefreshedTable): Promise<SyncStatus> {
    const { data, status } = await this.getDataFromAPI(QueryType[table]);
    await answerToTouch();
    const stored = syncDB(data, status, table);
    await answerToTouch();
    // The app can go on with the profiles that it has.
    return table === SyncTableNames.SystemProfiles ? SuccessSync : stored;
  }
}

/** For a user without an organisation: the cloud's default profiles alone. */
export async function getSystemProfilesWithoutOrg(): Promise<SyncStatus> {
  await prepareOfflineDB();
  const { data } = await graphqlClient.query({
    document: GET_SYSTEM_PROFILES_WITHOUT_ORG,
    authorization: 'apiKey',
    keepErrors: true,
  });
  if (!data?.getSystemProfiles) throw new Error('The cloud sent no system profiles.');
  const defaults = data.getSystemProfiles.filter(({ type }) => type === 'default');
  return syncDB(defaults, SuccessSync, SyncTableNames.SystemProfiles);
}

/** For a user without an organisation: every equipment family. */
export async function getEquipmentModelsWithoutOrg(): Promise<SyncStatus> {
  await prepareOfflineDB();
  const { data } = await graphqlClient.query({
    document: GET_EQUIPMENT_MODELS_WITHOUT_ORG,
    authorization: 'apiKey',
    keepErrors: true,
  });
  if (!data?.getEquipmentModels) return FailedSync;
  return syncDB(data.getEquipmentModels, SuccessSync, SyncTableNames.EquipmentModels);
}
