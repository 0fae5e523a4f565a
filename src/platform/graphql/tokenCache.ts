export interface FederatedInfo {
  /** The identity provider's identity token. */
  token?: string;
  /** Gets the next identity token when the cloud refuses this one. */
  refreshToken?: string;
}

let federatedInfo: FederatedInfo = {};
/** Every identity token that the present sign-in has had. */
let tokensOfSignIn = new Set<string>();
const listeners = new Set<() => void>();

/** Where signing in leaves the identity token for the client; held in memory only. */
export const Cache = {
  getItem: (_entry: 'federatedInfo'): FederatedInfo => federatedInfo,
  setItem: (_entry: 'federatedInfo', info: FederatedInfo): void => {
    const changed = info.token !== federatedInfo.token;
    federatedInfo = info;
    tokensOfSignIn = new Set(info.token ? [info.token] : []);
    if (changed) listeners.forEach((listener) => listener());
  },
  /** Gives the present sign-in its next tokens. */
  renew: (info: Required<FederatedInfo>): void => {
    federatedInfo = info;
    tokensOfSignIn.add(info.token);
  },
  /** Whether a token belongs to who is signed in now, however often it was renewed. */
  isOfSignIn: (token?: string): boolean => token !== undefined && tokensOfSignIn.has(token),
  /** Hears of each sign-in and sign-out, not of renewed tokens. */
  onSignInChange: (listener: () => void): void => {
    listeners.add(listener);
  },
};

export const identityToken = (): string | undefined => Cache.getItem('federatedInfo').token;
