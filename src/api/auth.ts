import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { getUserPreference, updateUserName } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { StringConstants } from '@/constants/strings';
import { Cache, onEndedSignIn, onRefusedToken } from '@/platform/graphql';
import { type Credentials, createIdentityClient } from '@/platform/identity';
import { network } from '@/platform/network';
import { push } from '@/platform/push';
import { AppStore } from '@/store';
import { setLoggedInUser } from '@/store/user';
import { parseJwt } from './claims';
import { AppConfig } from './config';
import { KeyValueStorage } from './storage';
import { storedCredentials } from './storedCredentials';

const identity = createIdentityClient(AppConfig.Auth0Config);

const scope = 'openid profile email offline_access';
/** There while the provider still holds the session of a user who has signed out on this phone. */
const openSessionKey = 'openProviderSession';

const rememberOpenSession = () => KeyValueStorage.setItem(openSessionKey, 'true').catch(() => undefined);

/** Keeps the credentials of a new sign-in for the next start. */
async function storeCredentials(credentials: Credentials): Promise<void> {
  // Of an earlier sign-in that was given up: when the cloud refuses its token late, this one must not end.
  Cache.setItem('federatedInfo', {});
  await storedCredentials.store(credentials);
  await KeyValueStorage.deleteItem(openSessionKey).catch(() => undefined);
}

const checkForValidity = (expiry: number): boolean => Date.now() < expiry;

/** Null when the provider has ended the sign-in. */
async function renew(refreshToken: string): Promise<Credentials | null> {
  const replaceStored = storedCredentials.replacer();
  const fresh = await identity.refresh({ refreshToken, scope });
  if (!fresh?.refreshToken) return fresh && { ...fresh, refreshToken };
  // A provider that replaces the refresh token refuses the old one at the next start.
  if (fresh.refreshToken !== refreshToken) await replaceStored(fresh);
  return fresh;
}

async function fetchRefreshToken({ refreshToken = '' }: Credentials): Promise<Credentials> {
  const fresh = await renew(refreshToken);
  if (!fresh) throw new Error('The identity provider has ended the sign-in');
  return fresh;
}

onRefusedToken(async (refused) => {
  const { idToken, refreshToken = refused } = (await renew(refused)) ?? {};
  return idToken ? { token: idToken, refreshToken } : undefined;
});

async function signInOfEarlierRun(signal?: AbortSignal): Promise<Credentials | undefined> {
  const stored = await storedCredentials.read();
  if (!stored || signal?.aborted) return undefined;
  const { credentials, expiry } = stored;
  if (checkForValidity(expiry)) {
    console.log('Current JWT token will expire ---> ', formatDistanceToNow(expiry, { addSuffix: true }));
    return credentials;
  }
  console.log('Fetching & Updating with a new Refresh token here');
  return fetchRefreshToken(credentials);
}

/** Signs out on this phone. Nothing waits for the stores: the sign-in screen shows at once. */
function resetUserDetails(): void {
  push.disablePush(true);
  void storedCredentials.erase();
  Cache.setItem('federatedInfo', {});
  AppStore.dispatch(setLoggedInUser({}));
}

onEndedSignIn(resetUserDetails);

export const AuthService = {
  async loginWithAuth0(signal?: AbortSignal): Promise<Credentials | undefined> {
    try {
      const isSessionOpen = await KeyValueStorage.getItem(openSessionKey).catch(() => null);
      const credentials = await identity.login({
        scope,
        parameters: {
          brand: StringConstants.Login.auth0Brand,
          // Else whoever signs in next would be let in as the user before.
          ...(isSessionOpen && { prompt: 'login' }),
        },
        signal,
      });
      if (credentials) return credentials;
    } catch {
      // Reported like a login that the user left.
    }
    console.log('Error with Auth0 Login');
    return undefined;
  },

  /** The sign-in of an earlier run, or the one that a browser has just come back from. */
  async checkForLoginCredentails(signal?: AbortSignal): Promise<Credentials | undefined> {
    try {
      const visit = await identity.takeReturnedVisit();
      if (visit?.kind === 'logout') {
        resetUserDetails();
        return undefined;
      }
      if (visit && signal?.aborted) return undefined;
      if (visit) {
        await storeCredentials(visit.credentials);
        return visit.credentials;
      }
    } catch {
      console.log('Error with Auth0 Login');
      return undefined;
    }
    try {
      return await signInOfEarlierRun(signal);
    } catch (failure) {
      // The message of a failed read can quote what was stored.
      console.log("Keychain couldn't be accessed!", failure instanceof Error ? failure.name : '');
      return undefined;
    }
  },

  storeCredentials,
  Auth0FetchRefreshToken: fetchRefreshToken,
  checkForValidity,
  parseJwt,

  async getUserPreference() {
    return (await GraphqlExecutor.execute(getUserPreference)).data?.getUserPreference;
  },
  async updateUserName() {
    return (await GraphqlExecutor.execute(updateUserName)).data?.updateUserName;
  },

  /**
   * Ends the provider's session too, so that the next login can be another user's. While the provider is out of reach
   * that is left to the next login, and the user is signed out on this phone.
   */
  async logoutWithAuth0(): Promise<void> {
    const { token } = Cache.getItem('federatedInfo');
    const { isConnected, isInternetReachable } = await network.current();
    let isSessionOpen = false;
    try {
      if (isConnected === false || isInternetReachable === false) throw new Error('No network');
      const isOver = await identity.clearSession(AppStore.getState().user.sid);
      if (!isOver) return console.log('Error - Logout has been cancelled');
    } catch {
      isSessionOpen = true;
    }
    // The cloud may have ended the sign-in meanwhile, and the next one begun.
    if (!Cache.isOfSignIn(token)) return;
    if (isSessionOpen) await rememberOpenSession();
    resetUserDetails();
  },

  /** The provider knows nothing of the deletion: its session stays open, and the next login asks who it is. */
  async leaveDeletedAccount(userId: string): Promise<void> {
    await rememberOpenSession();
    if (AppStore.getState().user.userPreference?.user_id === userId) resetUserDetails();
  },
  resetUserDetails,
};
