import type { HomeNetwork } from '../attempts';

let chosen: HomeNetwork | undefined;

/**
 * The home network between its choice and its sending. It holds the password, so it stays in memory: parameters of
 * screens can end up in an address or in a stored state.
 */
export const chosenNetwork = {
  get: () => chosen,
  keep(network: HomeNetwork) {
    chosen = network;
  },
  forget() {
    chosen = undefined;
  },
};
