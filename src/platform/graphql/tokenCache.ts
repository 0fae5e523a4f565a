export interface FederatedInfo {
  /** The identity provider's identity token. */
  token?: string;
}

let federatedInfo: FederatedInfo = {};
const listeners = new Set<() => void>();

/** Where signing in leaves the identity token for the client; held in memory only. */
export const Cache = {
  getItem: (_entry: 'federatedInfo'): FederatedInfo => federatedInfo,
  setItem: (_entry: 'federatedInfo', info: FederatedInfo): void => {
    const changed = info.token !== federatedInfo.token;
    federatedInfo = info;
    if (changed) listeners.forEach((listener) => listener());
  },
  onTokenChange: (listener: () => void): void => {
    listeners.add(listener);
  },
};

export const identityToken = (): string | undefined => Cache.getItem('federatedInfo').token;
