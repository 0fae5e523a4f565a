import { useCallback } from 'react';
import { useNetworkState } from '@/platform/network';
import { AppStore } from '@/store';
import { SystemProfilesSyncManager } from './SystemProfilesSyncManager';

/** What moves profiles: each operation gets a manager with the connectivity and the user of its time. */
export function useProfileSync() {
  const { isConnected, isInternetReachable } = useNetworkState();
  const isOnline = isConnected === true && isInternetReachable === true;
  const manager = useCallback(
    () => new SystemProfilesSyncManager(isOnline, AppStore.getState().user.idToken),
    [isOnline],
  );
  return { isOnline, isKnown: isConnected !== null && isInternetReachable !== null, manager };
}
