import { useCallback } from 'react';
import { useNetworkState } from '@/platform/network';
import { AppStore } from '@/store';
import { SyncActions } from './offline/changes';
import type { ProfileToSave } from './profileParameters';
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
    const phone = new SystemProfilesSyncManager();
    const status = await (action === SyncActions.Add
      ? phone.createSystemProfile(profile)
      : phone.editSystemProfile(profile));
    if (isOnline) void manager().syncRealmProfilesToCloud();
    return status;
  };

  return { isOnline, isKnown: isConnected !== null && isInternetReachable !== null, manager, save };
}
