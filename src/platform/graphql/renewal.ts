import { Cache, type FederatedInfo, identityToken } from './tokenCache';

/** Gives the next tokens, or nothing when the identity provider has ended the sign-in; fails when it is out of reach. */
type Renew = (refreshToken: string) => Promise<Required<FederatedInfo> | undefined>;

let renew: Renew = async () => undefined;
let underWay: { refused: string; settled: Promise<void> } | undefined;

/** The sign-in service hands in the provider's refresh. */
export const onRefusedToken = (given: Renew): void => {
  renew = given;
};

async function renewSignIn(): Promise<void> {
  const signIn = Cache.getItem('federatedInfo');
  const next = signIn.refreshToken && (await renew(signIn.refreshToken));
  // Who signed out or in meanwhile must not get this user's token.
  if (next && Cache.getItem('federatedInfo') === signIn) Cache.renew(next);
}

/**
 * The token that follows a refused one. All who were refused together share one renewal. Nothing when the
 * sign-in is over or another one has begun; fails when the identity provider is out of reach.
 */
export async function successorOf(refused: string): Promise<string | undefined> {
  if (identityToken() === refused) {
    if (underWay?.refused !== refused) underWay = { refused, settled: renewSignIn() };
    const renewal = underWay;
    try {
      await renewal.settled;
    } finally {
      if (underWay === renewal) underWay = undefined;
    }
  }
  return Cache.isOfSignIn(refused) && identityToken() !== refused ? identityToken() : undefined;
}
