import { GraphqlExecutor } from '@/api/executor';
import { StringConstants } from '@/constants/strings';
import { GraphqlFailure, type GraphqlAnswer, type GraphqlDocument } from '@/platform/graphql';
import { randomUUID } from '@/platform/randomId';
import { inTurn } from '@/utils/inTurn';
import { SyncActions } from './offline/changes';
import { OfflineDB } from './offline/database';
import { signedInOwners } from './offline/ownership';
import { getSystemProfilesBasedOnProtocols, getUnsyncedProfiles } from './offline/profileStore';
import { syncDB } from './offline/refresh';
import { SyncStatus, type SyncResult } from './offline/syncStatus';
import { SystemProfileTable, type SystemProfile } from './offline/tables';
import {
  addDataToRealm,
  changeProfileId,
  deleteItemFromRealm,
  isObjectDataPresentInRealm,
  updateRealmData,
} from './offline/writers';
import {
  editedProfileInput,
  editedRow,
  newProfileInput,
  newRow,
  type ProfileToSave,
} from './profileParameters';
import { SystemProfileAction } from './systemProfileActions';

const { DuplicateSystemProfile, NetworkRequestFailed, ProfileUnavailable } = StringConstants.Errors;
const { FailedSync, SuccessSync } = SyncStatus;

const MOST_NEW_IDS = 3;

/** Counts the lists that were asked for and the changes that the cloud has taken, in their order. */
let count = 0;

/** What the stored profiles are as new as: a list that was asked for before it is out of date. */
let newest = 0;

function storedProfile(id: string): SystemProfile | undefined {
  try {
    return OfflineDB.find(SystemProfileTable, id);
  } catch {
    return undefined;
  }
}

/** What a request sends: a push hands in the row itself, which may have been changed since it was read. */
const rowOf = (profile: ProfileToSave, isSync: boolean) =>
  isSync ? (profile as SystemProfile) : storedProfile(profile.id);

/** Whether the row still holds what was sent: it may have been changed again meanwhile. */
function isUnchanged(sent: SystemProfile): boolean {
  const stored = storedProfile(sent.id);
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
 * that time and the token of the user whose work it is. A change is stored before it is sent, so that
 * what the cloud does not take, or not yet, waits in the database.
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

  /** Sends the changes that wait, after those that are being sent already: new profiles, then edits, then deletions. */
  syncRealmProfilesToCloud(): Promise<SyncStatus> {
    return inTurn(`push of ${this.owners[0]}`, () => this.push());
  }

  /** The protocol's profiles as the phone holds them, after bringing them up to date when online. */
  async getSystemProfiles(includeDefault: boolean, protocolId: string): Promise<SyncResult<SystemProfile[]>> {
    await this.bringUpToDate();
    return getSystemProfilesBasedOnProtocols(includeDefault, protocolId);
  }

  /** Sends what waits and takes over the cloud's profiles, when online; completes with whether the phone has them now. */
  async bringUpToDate(): Promise<boolean> {
    if (!this.internetConnected) return false;
    await this.syncRealmProfilesToCloud();
    return (await this.refreshSystemProfiles()) === SuccessSync;
  }

  /** Replaces the profiles by the cloud's, beside those whose changes still wait. */
  async refreshSystemProfiles(): Promise<SyncStatus> {
    const asked = ++count;
    const { data, status } = await this.systemProfileQuery(SystemProfileAction.GetProfiles);
    const outcome = await syncDB(data, status, SystemProfileTable, true, () => newest > asked);
    if (outcome === SuccessSync) newest = Math.max(newest, asked);
    return outcome;
  }

  /** Stores a new profile, or with `isSync` takes one that is stored, and sends it. One whose id the cloud knows gets another. */
  async createSystemProfile(profile: ProfileToSave, isSync = false): Promise<SyncStatus> {
    if (!isSync) {
      const stored = addDataToRealm(SystemProfileTable, {
        ...newRow(profile),
        organization_id: this.owners[0],
      });
      if (stored !== SuccessSync) return stored;
    }
    return this.deliver(rowOf(profile, isSync), isSync, (row) => this.sendNewProfile(row, isSync));
  }

  async editSystemProfile(profile: ProfileToSave, isSync = false): Promise<SyncStatus> {
    if (!isSync) {
      // Someone else has deleted it, and the list was read again while it was open here.
      if (!storedProfile(profile.id)) return this.createSystemProfile(profile);
      const stored = updateRealmData(SystemProfileTable, editedRow(profile));
      if (stored !== SuccessSync) return stored;
    }
    return this.deliver(rowOf(profile, isSync), isSync, async (row) => {
      const { data, status, error } = await this.sendEditedProfile(row);
      if (status === SuccessSync) return this.confirm(row, data);
      return error?.includes(ProfileUnavailable) ? this.sendNewProfile(row, isSync) : FailedSync;
    });
  }

  async deleteSystemProfiles(id: string, isSync = false): Promise<SyncStatus> {
    if (!isSync) {
      const change = { id, sync_status: false, action: SyncActions.Delete };
      const stored = updateRealmData(SystemProfileTable, change);
      if (stored !== SuccessSync) {
        // Someone else may have deleted it, and the list was read again while the user was asked.
        const isThere = await isObjectDataPresentInRealm(SystemProfileTable, id).catch(() => true);
        return isThere ? stored : SuccessSync;
      }
    }
    return this.deliver(storedProfile(id), isSync, async () => {
      const { status, error } = await this.systemProfileMutation(SystemProfileAction.DeleteProfile, { id });
      if (status !== SuccessSync && !error?.includes(ProfileUnavailable)) return FailedSync;
      newest = ++count;
      return deleteItemFromRealm(SystemProfileTable, id);
    });
  }

  private async send(action: SystemProfileAction, variables: object = {}): Promise<SyncResult<unknown>> {
    try {
      const answer = await GraphqlExecutor.execute(
        action.url as string as GraphqlDocument<unknown, object>,
        variables,
        { authorization: { idToken: this.idToken }, keepErrors: true },
      );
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

  /**
   * Sends a stored change when its turn comes, unless another has taken its place by then. The user's own save has
   * succeeded already: what the cloud does not take waits.
   */
  private async deliver(
    row: SystemProfile | undefined,
    isSync: boolean,
    send: (row: SystemProfile) => Promise<SyncStatus>,
  ): Promise<SyncStatus> {
    if (!this.internetConnected) return isSync ? FailedSync : SuccessSync;
    if (!row) return SuccessSync;
    const status = await inTurn(row.id, async () => (isUnchanged(row) ? send(row) : SuccessSync)).catch(
      () => FailedSync,
    );
    return isSync ? status : SuccessSync;
  }

  private async sendNewProfile(row: SystemProfile, isSync: boolean): Promise<SyncStatus> {
    const input = newProfileInput(row);
    const create = (id: string) =>
      this.systemProfileMutation(SystemProfileAction.NewProfile, { system_profile: { ...input, id } });
    let sent = row;
    let answer = await create(row.id);
    // The id of a waiting profile is usually known from an earlier push whose answer was lost.
    if (isSync && answer.error?.includes(DuplicateSystemProfile)) {
      const known = await this.sendEditedProfile(row);
      if (!known.error?.includes(ProfileUnavailable)) answer = known;
    }
    for (let left = MOST_NEW_IDS; left > 0 && answer.error?.includes(DuplicateSystemProfile); left -= 1) {
      const id = randomUUID();
      if (changeProfileId(sent.id, id) !== SuccessSync) return FailedSync;
      sent = { ...sent, id };
      answer = await create(id);
    }
    return answer.status === SuccessSync ? this.confirm(sent, answer.data) : FailedSync;
  }

  private sendEditedProfile(row: SystemProfile): Promise<SyncResult<unknown>> {
    return this.systemProfileMutation(SystemProfileAction.EditProfile, {
      system_profile: editedProfileInput(row),
    });
  }

  /** Stores the cloud's answer, unless the row was changed again and has to be sent once more. */
  private confirm(sent: SystemProfile, answer: unknown): SyncStatus {
    newest = ++count;
    if (!isUnchanged(sent)) return SuccessSync;
    return updateRealmData(SystemProfileTable, {
      ...(answer as SystemProfile),
      sync_status: true,
      action: SyncActions.NoAction,
    });
  }
}
