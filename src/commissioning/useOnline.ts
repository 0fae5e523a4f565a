import { useEffect } from 'react';
import { network, useNetworkState } from '@/platform/network';

/** Whether the cloud can be reached; undefined until the phone knows. */
export function useOnline(): boolean | undefined {
  const { isConnected, isInternetReachable } = useNetworkState();
  useEffect(() => {
    if (isInternetReachable === null) void network.refresh();
  }, [isInternetReachable]);
  if (isConnected === false) return false;
  if (isInternetReachable === null) return undefined;
  return isConnected === true && isInternetReachable;
}
