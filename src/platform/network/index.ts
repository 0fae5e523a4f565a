import NetInfo, { type NetInfoState, useNetInfo } from '@react-native-community/netinfo';

/** Null: not known yet. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  /** The kind of network: "wifi", "cellular", "none", ... */
  type: string;
}

NetInfo.configure({ reachabilityShortTimeout: 2000, reachabilityRequestTimeout: 15000 });

const stateOf = ({ isConnected, isInternetReachable, type }: NetInfoState): NetworkState => ({
  isConnected,
  isInternetReachable,
  type,
});

export const network = {
  current: async (): Promise<NetworkState> => stateOf(await NetInfo.fetch()),
  /** Asks anew whether the internet answers. */
  refresh: async (): Promise<NetworkState> => stateOf(await NetInfo.refresh()),
  /** Calls the listener with the state now and after each change, until the returned function is called. */
  listen: (listener: (state: NetworkState) => void): (() => void) =>
    NetInfo.addEventListener((state) => listener(stateOf(state))),
};

export const useNetworkState = (): NetworkState => stateOf(useNetInfo());
