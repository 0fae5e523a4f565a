import { formatDistanceToNow } from 'date-fns/formatDistanceToNow';
import { StringConstants } from '@/constants/strings';
import { credentials as credentialStore } from '@/platform/credentials';
import { Cache, onEndedSignIn, onRefusedToken } from '@/platform/graphql';
import { type Credentials, createIdentityClient } from '@/platform/identity';
import { network } from '@/platform/network';
import { push } from '@/platform/push';
import { AppStore } from '@/store';
import { setLoggedInUser } from '@/store/user';
import { isKeyValueObject } from '@/utils/common';
import { AppConfig } from './config';
import { getUserPreference, updateUserName } from '@/api/documents';
import { GraphqlExecutor } from '@/api/executor';
import { KeyValueStorage } from './storage';

const identity = createIdentityClient(AppConfig.Auth0Config);

const scope = 'openid profile email offline_access';
const storedUserName = 'tovrelDealer';
/** There while the provider still holds the session of a user who signed out without a network. */
const openSessionKey = 'openProviderSession';

type Claims = { exp?: number; email?: string; [claim: string]: unknown };

/** Keeps the credentials for the next start. A phone that cannot store them still signs in for this run. */
async function storeCredentials(credentials: Credentials): Promise<void> {
  await credentialStore
    .write(storedUserName, JSON.stringify(credentials))
    .catch(() => console.log("The credentials couldn't be stored"));
  await KeyValueStorage.deleteItem(openSessionKey).catch(() => undefined);
}

/** Reads a token's claims; the cloud is the one to verify it. */
function parseJwt(token: string): Claims {
  const payload = token.split('.')[1] ?? '';
  const bytes = Uint8Array.from(atob(payload.replace(/-/g, '+').replace(/_/g, '/')), (character) =>
    character.charCodeAt(0),
  );
  return JSON.parse(new TextDecoder().decode(bytes));
}

/** The expiry in milliseconds; providers give it in seconds. */
function expiryOf(idToken: string): number | undefined {
  const claims: unknown = parseJwt(idToken);
  if (!isKeyValueObject(claims) || claims.exp === undefined) return undefined;
  return Number(claims.exp) * (String(claims.exp).length === 10 ? 1000 : 1);
}

const checkForValidity = (expiry: number): boolean => Date.now() < expiry;

async function fetchRefreshToken({ refreshToken = '' }: Credentials): Promise<Credentials> {
  const fresh = await identity.refresh({ refreshToken, scope });
  if (!fresh) throw new Error('The identity provider has ended the sign-in');
  return fresh;
}

async function refreshed(stored: Credentials): Promise<Credentials> {
  const fresh = await fetchRefreshToken(stored);
  if (!fresh.refreshToken) return { ...fresh, refreshToken: stored.refreshToken };
  // A provider that replaces the refresh token refuses the old one at the next start.
  if (fresh.refreshToken !== stored.refreshToken) await storeCredentials({ ...stored, ...fresh });
  return fresh;
}

onRefusedToken(async (refreshToken) => {
  const { token } = Cache.getItem('federatedInfo');
  const fresh = await identity.refresh({ refreshToken, scope });
  if (!fresh?.idToken) return undefined;
  const isReplaced = fresh.refreshToken && fresh.refreshToken !== refreshToken;
  if (isReplaced && Cache.isOfSignIn(token)) await storeCredentials(fresh);
  return { token: fresh.idToken, refreshToken: fresh.refreshToken ?? refreshToken };
});

async function storedCredentials(): Promise<Credentials | undefined> {
  const entry = await credentialStore.read();
  const stored: Credentials | null = entry?.password ? JSON.parse(entry.password) : null;
  const expiry = stored?.idToken ? expiryOf(stored.idToken) : undefined;
  if (!stored || expiry === undefined) {
    console.log('No credentials stored');
    await credentialStore.erase();
    return undefined;
  }
  if (checkForValidity(expiry)) {
    console.log('Current JWT token will expire ---> ', formatDistanceToNow(expiry, { addSuffix: true }));
    return stored;
  }
  console.log('Fetching & Updating with a new Refresh token here');
  return refreshed(stored);
}

let erasure = Promise.resolve();

/** Signs out on this phone. Nothing waits for the stores: the sign-in screen shows at once. */
function resetUserDetails(): void {
  push.disablePush(true);
  erasure = credentialStore.erase().catch(() => console.log("The stored credentials couldn't be erased"));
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
  async checkForLoginCredentails(): Promise<Credentials | undefined> {
    try {
      const visit = await identity.takeReturnedVisit();
      if (visit?.kind === 'logout') {
        resetUserDetails();
        return undefined;
      }
      if (visit) {
        await storeCredentials(visit.credentials);
        return visit.credentials;
      }
    } catch {
      console.log('Error with Auth0 Login');
      return undefined;
    }
    try {
      // The sign-in screen asks as soon as the user is out: it must not find who has just left.
      await erasure;
      return await storedCredentials();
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
    const { isConnected, isInternetReachable } = await network.current();
    try {
      if (isConnected === false || isInternetReachable === false) throw new Error('No network');
      const isOver = await identity.clearSession(AppStore.getState().user.sid);
      if (!isOver) return console.log('Error - Logout has been cancelled');
    } catch {
      await KeyValueStorage.setItem(openSessionKey, 'true').catch(() => undefined);
    }
    resetUserDetails();
  },
  resetUserDetails,
};
