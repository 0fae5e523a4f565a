import { useCallback } from 'react';
import { useNetworkState } from '@/platform/network';
import { AppStore } from '@/store';
import { SyncActions } from './offline/changes';
import { OfflineDB } from './offline/database';
import { SystemProfileTable } from './offline/tables';
import type { ProfileToSave } from './profileParameters';
import { SyncStatus } from './syncStatus';
import { SystemProfilesSyncManager } from './SystemProfilesSyncManager';

/** What moves profiles: each operation gets a manager with the connectivity and the user of its time. */
export function useProfileSync() {
  const { isConnected, isInternetReachable } = useNetworkState();
  const isOnline = isConnected === true && isInternetReachable === true;
  const manager = useCallback(
    () => new SystemProfilesSyncManager(isOnline, AppStore.getState().user.idToken),
    [isOnline],
  );

  /** Completes as soon as the phone holds the profile. The cloud gets it meanwhile, or once it is in reach. */
  const save = async (profile: ProfileToSave, action: 'ProfileAdded' | 'ProfileEdited') => {
    const isNew = action === SyncActions.Add;
    const phone = new SystemProfilesSyncManager();
    const status = await (isNew ? phone.createSystemProfile(profile) : phone.editSystemProfile(profile));
    const stored = OfflineDB.find(SystemProfileTable, profile.id);
    if (status === SyncStatus.SuccessSync && isOnline && stored) {
      void (isNew ? manager().createSystemProfile(stored, true) : manager().editSystemProfile(stored, true));
    }
    return status;
  };

  return { isOnline, isKnown: isConnected !== null && isInternetReachable !== null, manager, save };
}
