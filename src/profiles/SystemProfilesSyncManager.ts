import { StringConstants } from '@/constants/strings';
import { GraphqlFailure, graphqlClient, type GraphqlAnswer, type GraphqlDocument } from '@/platform/graphql';
import { randomUUID } from '@/platform/randomId';
import { SyncActions } from './offline/changes';
import { OfflineDB } from './offline/database';
import { signedInOwners } from './offline/ownership';
import { getSystemProfilesBasedOnProtocols, getUnsyncedProfiles } from './offline/profileStore';
import { syncDB } from './offline/refresh';
import { SystemProfileTable, type SystemProfile } from './offline/tables';
import { addDataToRealm, deleteItemFromRealm, updateRealmData, type ProfileChange } from './offline/writers';
import { getSystemProfileParams, type ProfileToSave } from './profileParameters';
import { SyncStatus, type SyncResult } from './syncStatus';
import { SystemProfileAction } from './systemProfileActions';

const { DuplicateSystemProfile, NetworkRequestFailed, ProfileUnavailable } = StringConstants.Errors;
const { FailedSync, SuccessSync } = SyncStatus;

const MOST_NEW_IDS = 3;
const confirmed = { sync_status: true, action: SyncActions.NoAction };

/** Pushes under way by owner: managers share them, so that nothing is sent twice. */
const pushes = new Map<string, Promise<SyncStatus>>();

/** Whether the row still holds what was sent: it may have been changed again meanwhile. */
function isUnchanged(storedId: string, sent: ProfileToSave): boolean {
  const stored = OfflineDB.find(SystemProfileTable, storedId);
  const fields = ['name', 'description', 'settings', 'action'] as const;
  return stored !== undefined && fields.every((field) => stored[field] === sent[field]);
}

async function allSucceed<Item>(
  items: readonly Item[],
  send: (item: Item) => Promise<SyncStatus>,
): Promise<boolean> {
  const results = await Promise.allSettled(items.map(send));
  return results.every((result) => result.status === 'fulfilled' && result.value === SuccessSync);
}

/**
 * Moves system profiles between the phone and the cloud: for one operation, with the connectivity of
 * that time and the token of the user whose work it is. What cannot be sent waits in the database.
 */
export class SystemProfilesSyncManager {
  constructor(
    private readonly internetConnected = false,
    private readonly idToken = '',
    /** Whose changes are sent; given where the user is not in the store yet. */
    private readonly owners = signedInOwners(),
  ) {}

  handleAPIResponse(
    { data, errors }: GraphqlAnswer<unknown>,
    { resultFieldName }: Pick<SystemProfileAction, 'resultFieldName'>,
  ): SyncResult<unknown> {
    const value = (data as Record<string, unknown> | null)?.[resultFieldName];
    if (value) return { data: value, status: SuccessSync };
    return { data: [], status: FailedSync, error: errors?.[0]?.message || NetworkRequestFailed };
  }

  systemProfileQuery(action: SystemProfileAction): Promise<SyncResult<unknown>> {
    return this.send(action);
  }

  systemProfileMutation(action: SystemProfileAction, variables: object): Promise<SyncResult<unknown>> {
    return this.send(action, variables);
  }

  /** Sends the changes made offline: new profiles, then edits, then deletions. */
  syncRealmProfilesToCloud(): Promise<SyncStatus> {
    const [owner] = this.owners;
    const running = pushes.get(owner);
    if (running) return running;
    const push = this.push().finally(() => pushes.delete(owner));
    pushes.set(owner, push);
    return push;
  }

  /** The protocol's profiles as the phone holds them, after bringing them up to date when online. */
  async getSystemProfiles(includeDefault: boolean, protocolId: string): Promise<SyncResult<SystemProfile[]>> {
    if (this.internetConnected && (await this.syncRealmProfilesToCloud()) === SuccessSync) {
      const { data, status } = await this.systemProfileQuery(SystemProfileAction.GetProfiles);
      // A change made while the answer was on its way is not in it.
      if (status === SuccessSync && !this.hasWaitingChanges()) {
        syncDB(data, SuccessSync, SystemProfileTable, true);
      }
    }
    return getSystemProfilesBasedOnProtocols(includeDefault, protocolId);
  }

  /** A profile whose id the cloud knows already gets a new one, in the given record too. */
  async createSystemProfile(profile: ProfileToSave, isSync = false): Promise<SyncStatus> {
    if (this.internetConnected) {
      const storedId = profile.id;
      let answer = await this.sendNewProfile(profile, isSync);
      // The id of a waiting profile is usually known from an earlier push whose answer was lost.
      if (isSync && answer.error?.includes(DuplicateSystemProfile)) {
        const known = await this.sendEditedProfile(profile, isSync);
        if (!known.error?.includes(ProfileUnavailable)) answer = known;
      }
      for (let left = MOST_NEW_IDS; left > 0 && answer.error?.includes(DuplicateSystemProfile); left -= 1) {
        profile.id = randomUUID();
        answer = await this.sendNewProfile(profile, isSync);
      }
      if (answer.status === SuccessSync) {
        return isSync
          ? this.confirmPushed(storedId, profile, answer.data)
          : addDataToRealm(SystemProfileTable, { ...(answer.data as SystemProfile), ...confirmed });
      }
    }
    if (isSync) return FailedSync;
    return addDataToRealm(SystemProfileTable, {
      ...getSystemProfileParams(profile, SyncActions.Add, false, true),
      organization_id: this.owners[0],
    });
  }

  async editSystemProfile(profile: ProfileToSave, isSync = false): Promise<SyncStatus> {
    if (this.internetConnected) {
      const { data, status, error } = await this.sendEditedProfile(profile, isSync);
      if (status === SuccessSync) {
        return isSync
          ? this.confirmPushed(profile.id, profile, data)
          : updateRealmData(SystemProfileTable, { ...(data as SystemProfile), ...confirmed });
      }
      if (error?.includes(ProfileUnavailable)) return this.createSystemProfile(profile, isSync);
    }
    if (isSync) return FailedSync;
    return updateRealmData(
      SystemProfileTable,
      getSystemProfileParams(profile, SyncActions.Edit, false, true) as ProfileChange,
    );
  }

  async deleteSystemProfiles(id: string, isSync = false): Promise<SyncStatus> {
    if (this.internetConnected) {
      const { status, error } = await this.systemProfileMutation(SystemProfileAction.DeleteProfile, { id });
      if (status === SuccessSync || error?.includes(ProfileUnavailable)) {
        return deleteItemFromRealm(SystemProfileTable, id);
      }
    }
    if (isSync) return FailedSync;
    return updateRealmData(SystemProfileTable, { id, sync_status: false, action: SyncActions.Delete });
  }

  private async send(action: SystemProfileAction, variables: object = {}): Promise<SyncResult<unknown>> {
    try {
      const answer = await graphqlClient.query({
        document: action.url as string as GraphqlDocument<unknown, object>,
        variables,
        authorization: { idToken: this.idToken },
        keepErrors: true,
      });
      return this.handleAPIResponse(answer, action);
    } catch (failure) {
      const error = failure instanceof GraphqlFailure ? failure.message : NetworkRequestFailed;
      return { data: [], status: FailedSync, error };
    }
  }

  private async push(): Promise<SyncStatus> {
    const { added, edited, deleted } = getUnsyncedProfiles(this.owners);
    if (!added || !edited || !deleted) return FailedSync;
    let succeeded = await allSucceed(added, (profile) => this.createSystemProfile(profile, true));
    if (edited.length > 0) {
      const sent = await allSucceed(edited, (profile) => this.editSystemProfile(profile, true));
      if (!succeeded) return FailedSync;
      succeeded = sent;
    }
    if (deleted.length > 0) {
      const sent = await allSucceed(deleted, ({ id }) => this.deleteSystemProfiles(id, true));
      succeeded &&= sent;
    }
    return succeeded ? SuccessSync : FailedSync;
  }

  private hasWaitingChanges(): boolean {
    const { added, edited, deleted } = getUnsyncedProfiles(this.owners);
    return !added || !edited || !deleted || added.length + edited.length + deleted.length > 0;
  }

  private sendNewProfile(profile: ProfileToSave, isSync: boolean): Promise<SyncResult<unknown>> {
    return this.systemProfileMutation(SystemProfileAction.NewProfile, {
      system_profile: getSystemProfileParams(profile, SyncActions.Add, isSync),
    });
  }

  private sendEditedProfile(profile: ProfileToSave, isSync: boolean): Promise<SyncResult<unknown>> {
    return this.systemProfileMutation(SystemProfileAction.EditProfile, {
      system_profile: getSystemProfileParams(profile, SyncActions.Edit, isSync),
    });
  }

  /** Stores the cloud's answer to a pushed row, unless the row was changed again and has to be sent once more. */
  private confirmPushed(storedId: string, sent: ProfileToSave, answer: unknown): SyncStatus {
    if (!isUnchanged(storedId, sent)) return SuccessSync;
    const record = { ...(answer as SystemProfile), ...confirmed };
    if (sent.id === storedId) return updateRealmData(SystemProfileTable, record);
    const status = addDataToRealm(SystemProfileTable, record);
    return status === SuccessSync ? deleteItemFromRealm(SystemProfileTable, storedId) : status;
  }
}
