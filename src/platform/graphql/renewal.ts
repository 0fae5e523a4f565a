import { Cache, type FederatedInfo, identityToken } from './tokenCache';

/** Gives the next tokens, or nothing when the identity provider has ended the sign-in; fails when it is out of reach. */
type Renew = (refreshToken: string) => Promise<Required<FederatedInfo> | undefined>;

let renew: Renew = async () => undefined;
let underWay: { refused: string; settled: Promise<void> } | undefined;

/** The sign-in service hands in the provider's refresh. */
export const onRefusedToken = (given: Renew): void => {
  renew = given;
};

let signOut = () => {};

/** The sign-in service hands in how a user is signed out on this phone. */
export const onEndedSignIn = (given: () => void): void => {
  signOut = given;
};

/** The first refusal signs out for all; a late one of an earlier user must not touch the next. */
export const endSignInOf = (token: string): void => {
  if (Cache.isOfSignIn(token)) signOut();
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
