/*
 * Runs the real AuthService with the identity provider, network, push and device stores mocked,
 * while the Redux store, the GraphQL cache and the stored-credentials logic stay real. A test
 * first puts a sign-in in place, through storeCredentials or straight into the mocked secure
 * store. It then scripts the provider's answer, calls the service and looks at what the stores
 * hold. Much of it concerns order: answers that arrive after somebody else has signed in, and work
 * that a sign-out starts without waiting for it. Mock behaviour and the secure entry are set anew
 * before each test, but the key-value texts live as long as the module.
 */
import { credentials as credentialStore } from '@/platform/credentials';
import { Cache, successorOf } from '@/platform/graphql';
import { type Credentials, createIdentityClient } from '@/platform/identity';
import { network } from '@/platform/network';
import { push } from '@/platform/push';
import { AppStore } from '@/store';
import { setLoggedInUser } from '@/store/user';
import { AuthService } from './auth';

/**
 * The one entry of the mocked secure store. The prefix matters: babel-jest hoists jest.mock calls
 * above the imports and lets a factory use an outer variable only if its name starts with mock.
 */
let mockEntry: { username: string; password: string } | null = null;

jest.mock('@/platform/identity', () => {
  // Made once per factory run and returned by each createIdentityClient call, so the client that
  // auth.ts creates on import is the very object the tests script.
  const client = {
    login: jest.fn(),
    clearSession: jest.fn(),
    refresh: jest.fn(),
    takeReturnedVisit: jest.fn(),
  };
  // A plain function rather than a jest.fn, so resetAllMocks in beforeEach cannot strip it of its
  // return value.
  return { createIdentityClient: () => client };
});
jest.mock('@/platform/keyValue', () => {
  // Not cleared between tests. A remembered open provider session therefore lasts until
  // storeCredentials deletes its key, which the sign-out tests rely on within one test.
  const texts = new Map<string, string>();
  return {
    keyValue: {
      get: async (key: string) => texts.get(key) ?? null,
      set: async (key: string, text: string) => void texts.set(key, text),
      remove: async (key: string) => void texts.delete(key),
    },
  };
});
jest.mock('@/platform/network', () => ({ network: { current: jest.fn() } }));
jest.mock('@/platform/push', () => ({ push: { disablePush: jest.fn() } }));
jest.mock('@/platform/credentials', () => ({
  credentials: {
    read: async () => mockEntry,
    write: async (username: string, password: string) => {
      mockEntry = { username, password };
    },
    erase: async () => {
      mockEntry = null;
    },
  },
}));

/**
 * The arguments are ignored by the mock; this call only fetches the shared client with its mock
 * types.
 */
const identity = jest.mocked(createIdentityClient({ clientId: '', domain: '' }));

const online = { isConnected: true, isInternetReachable: true, type: 'wifi' };

/**
 * Thirteen digits in milliseconds, and exactly ten once divided by 1000. expiryOf tells the units
 * apart by that length, so both forms of expiry can be built from this number.
 */
const now = 1_800_000_000_000;
/**
 * Only the middle part is built from the claims, since parseJwt reads nothing but the text between
 * the first two dots.
 */
const tokenOf = (claims: unknown) =>
  `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.c2lnbmF0dXJl`;
/**
 * Goes through the service, so it also empties federatedInfo and forgets an open provider session.
 * A test that needs a cached token must set it after this call. The cast allows credentials with
 * only the fields a case needs.
 */
const store = (credentials: unknown) => AuthService.storeCredentials(credentials as Credentials);
const stored = () => mockEntry && JSON.parse(mockEntry.password);

/**
 * Resolves in a later turn of the event loop, after the promise callbacks that are already queued
 * have run. Tests use it to let unawaited work, such as the erasure in resetUserDetails, finish or
 * reach its next pending answer.
 */
const settle = () => new Promise(setImmediate);

let log: jest.SpyInstance;

beforeEach(() => {
  // Also removes the default answers of the mocks, so those that checkForLoginCredentails and
  // logoutWithAuth0 await have to be given again below.
  jest.resetAllMocks();
  // With the clock standing still, the boundary cases are exact: one millisecond decides whether a
  // token is still valid.
  jest.spyOn(Date, 'now').mockReturnValue(now);
  log = jest.spyOn(console, 'log').mockImplementation();
  identity.takeReturnedVisit.mockResolvedValue(null);
  jest.mocked(network.current).mockResolvedValue(online);
  mockEntry = null;
});

test('claims are read whatever their script', () => {
  // The accented letters and the tick take several bytes each, so they survive only if the bytes
  // are decoded as UTF-8. The closing ~~??? makes the encoded text contain both - and _, the two
  // characters parseJwt has to turn back before atob.
  const claims = { exp: 1, name: 'Zoë Müller ✓ ~~???' };
  expect(AuthService.parseJwt(tokenOf(claims))).toEqual(claims);
  // Without a dot there is no payload, and JSON.parse throws on the empty text that is left.
  expect(() => AuthService.parseJwt('nothing')).toThrow();
});

// In seconds, now / 1000 + 1 is 1800000001, ten digits, and becomes 1800000001000, which is 1000
// ms ahead. An expiry equal to now counts as expired, because checkForValidity compares with a
// strict less-than.
test.each([
  ['a valid token, in seconds', now / 1000 + 1, false],
  ['a valid token, in milliseconds', now + 1, false],
  ['a token at its expiry, in seconds', now / 1000, true],
  ['a token at its expiry, in milliseconds', now, true],
])('%s', async (_case, exp, refreshes) => {
  const credentials = { idToken: tokenOf({ exp }), refreshToken: 'again' };
  const fresh = { idToken: 'fresh' };
  identity.refresh.mockResolvedValue(fresh);
  await store(credentials);
  // The provider sent no new refresh token, so renew carries the old one over; without it the
  // following renewal would have nothing to present.
  const renewed = { ...fresh, refreshToken: 'again' };
  expect(await AuthService.checkForLoginCredentails()).toEqual(refreshes ? renewed : credentials);
  // The entry is unchanged in the refresh cases too: renew writes to the store only when the
  // refresh token was replaced.
  expect(stored()).toEqual(credentials);
});

test('a replaced refresh token is kept for the next start where the phone can store it', async () => {
  // An exp of 1 has one digit, so it is taken as one millisecond after the epoch and is long past.
  await store({ idToken: tokenOf({ exp: 1 }), refreshToken: 'first' });
  identity.refresh.mockResolvedValue({ idToken: 'fresh', refreshToken: 'second' });
  await AuthService.checkForLoginCredentails();
  expect(identity.refresh).toHaveBeenCalledWith(expect.objectContaining({ refreshToken: 'first' }));
  expect(stored()).toEqual({ idToken: 'fresh', refreshToken: 'second' });

  // Stored before write is spied on, so the single rejection hits the saving of the renewed
  // credentials. That failure must not reach the catch in checkForLoginCredentails, which would
  // turn a good renewal into undefined.
  await store({ idToken: tokenOf({ exp: 1 }), refreshToken: 'first' });
  const locked = jest.spyOn(credentialStore, 'write').mockRejectedValueOnce(new Error('Locked'));
  expect(await AuthService.checkForLoginCredentails()).toMatchObject({ idToken: 'fresh' });
  locked.mockRestore();
});

// The last column tells whether the entry survives. Credentials that can be read but hold no
// usable expiry are removed, while an entry whose reading throws is left alone.
test.each([
  ['credentials without a token', JSON.stringify({ accessToken: 'a' }), false],
  ['a token without expiry', JSON.stringify({ idToken: tokenOf({ email: 'a' }) }), false],
  ['a text that is not JSON', 'secret text', true],
  ['a token that cannot be read', JSON.stringify({ idToken: 'secret' }), true],
])('%s sign nobody in', async (_case, password, stays) => {
  mockEntry = { username: 'tovrelDealer', password };
  expect(await AuthService.checkForLoginCredentails()).toBeUndefined();
  expect(mockEntry !== null).toBe(stays);
  // A parse error can quote the text it failed on, so the service logs only the name of the
  // failure.
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

test('a refresh that fails leaves the stored credentials for the next start', async () => {
  const credentials = { idToken: tokenOf({ exp: 1 }), refreshToken: 'again' };
  await store(credentials);
  identity.refresh.mockRejectedValue(new Error('No network'));
  expect(await AuthService.checkForLoginCredentails()).toBeUndefined();
  expect(stored()).toEqual(credentials);
});

test('a browser that comes back from the provider is signed in, or signed out', async () => {
  const credentials = { idToken: 'new', accessToken: 'new' };
  identity.takeReturnedVisit.mockResolvedValueOnce({ kind: 'login', credentials });
  expect(await AuthService.checkForLoginCredentails()).toEqual(credentials);
  expect(stored()).toEqual(credentials);

  identity.takeReturnedVisit.mockResolvedValueOnce({ kind: 'logout' });
  expect(await AuthService.checkForLoginCredentails()).toBeUndefined();
  // resetUserDetails does not wait for the erasure, so the entry may still be there when the call
  // returns.
  await settle();
  expect(mockEntry).toBeNull();
});

// Each case holds one answer back, stores the next user's credentials, and only then lets the
// answer arrive. Whatever the older work does afterwards must leave the newer entry as it is.
describe('who has signed in since keeps the stored credentials when there comes late', () => {
  const expired = { idToken: tokenOf({ exp: 1 }), refreshToken: 'first' };
  const next = { idToken: tokenOf({ exp: now + 1 }), refreshToken: 'of the next user' };
  // A promise that the test resolves when it chooses. The executor runs at once and puts its
  // resolve function in the variable, which the returned answer function calls later.
  const late = <Answer>() => {
    let answer: (value: Answer) => void = () => undefined;
    return {
      promise: new Promise<Answer>((resolve) => (answer = resolve)),
      answer: (value: Answer) => answer(value),
    };
  };

  test.each(['at the start', 'while the app runs'])('a renewal %s', async (when) => {
    const renewal = late<Credentials | null>();
    identity.refresh.mockReturnValue(renewal.promise);
    await store(expired);
    // Has to follow store, which empties federatedInfo; successorOf is asked about the token
    // cached here.
    Cache.setItem('federatedInfo', { token: expired.idToken, refreshToken: 'first' });
    const work =
      when === 'at the start' ? AuthService.checkForLoginCredentails() : successorOf(expired.idToken);
    await settle();
    // Proves that the renewal is already waiting for the provider. If it had not begun, storing
    // the next user would not overlap with it and the case would show nothing.
    expect(identity.refresh).toHaveBeenCalled();
    await store(next);
    renewal.answer({ idToken: 'fresh', refreshToken: 'second' });
    await work;
    expect(stored()).toEqual(next);
  });

  test('an empty answer of the secure store', async () => {
    const reading = late<null>();
    const slow = jest.spyOn(credentialStore, 'read').mockReturnValueOnce(reading.promise);
    const work = AuthService.checkForLoginCredentails();
    await settle();
    // Not awaited until the read has been answered, so that the write is requested while the read
    // is still open. The empty answer must not lead to the new entry being removed.
    const storing = store(next);
    reading.answer(null);
    await Promise.all([work, storing]);
    expect(stored()).toEqual(next);
    slow.mockRestore();
  });

  test("the browser's return from a login that was given up", async () => {
    const visit = late<{ kind: 'login'; credentials: Credentials }>();
    identity.takeReturnedVisit.mockReturnValueOnce(visit.promise);
    const attempt = new AbortController();
    const work = AuthService.checkForLoginCredentails(attempt.signal);
    // The signal is checked once the visit arrives and before its credentials are stored, so the
    // abandoned login cannot overwrite the next user's.
    attempt.abort();
    await store(next);
    visit.answer({ kind: 'login', credentials: expired });
    await work;
    expect(stored()).toEqual(next);
  });

  test('the end of a sign-out', async () => {
    const logout = late<boolean>();
    identity.clearSession.mockReturnValueOnce(logout.promise);
    Cache.setItem('federatedInfo', { token: expired.idToken });
    const work = AuthService.logoutWithAuth0();
    await settle();
    // Storing empties the cached sign-in, so the token that logoutWithAuth0 noted at its start is
    // no longer the current one, and it returns before resetUserDetails.
    await store(next);
    logout.answer(true);
    await work;
    expect(stored()).toEqual(next);
  });
});

test('a login that fails or is left gives nothing', async () => {
  // Null stands for a login the user left, the rejection for one that failed. Both end in the same
  // log line, without the text of the error.
  identity.login.mockResolvedValueOnce(null).mockRejectedValueOnce(new Error('secret'));
  expect(await AuthService.loginWithAuth0()).toBeUndefined();
  expect(await AuthService.loginWithAuth0()).toBeUndefined();
  expect(log.mock.calls).toEqual([['Error with Auth0 Login'], ['Error with Auth0 Login']]);
});

test('a sign-in that is renewed while the app runs keeps a replaced refresh token for the next start', async () => {
  // Consumed in order: the first answer refuses the token, the second serves the repeated request.
  const answers = [
    { ok: false, status: 401 },
    { ok: true, json: async () => ({ data: {} }) },
  ];
  Object.assign(globalThis, { fetch: jest.fn(async () => answers.shift()) });
  Cache.setItem('federatedInfo', { token: 'expired', refreshToken: 'first' });
  identity.refresh.mockResolvedValue({ idToken: 'fresh', refreshToken: 'second' });
  await AuthService.getUserPreference();
  expect(identity.refresh).toHaveBeenCalledWith(expect.objectContaining({ refreshToken: 'first' }));
  expect(Cache.getItem('federatedInfo')).toEqual({ token: 'fresh', refreshToken: 'second' });
  expect(stored()).toEqual({ idToken: 'fresh', refreshToken: 'second' });
});

describe('signing out', () => {
  // Fills the three places that resetUserDetails has to empty. The sid is what clearSession should
  // receive, and the user_id is what leaveDeletedAccount compares.
  const signIn = () => {
    mockEntry = { username: 'tovrelDealer', password: '{}' };
    Cache.setItem('federatedInfo', { token: 'token' });
    AppStore.dispatch(setLoggedInUser({ userPreference: { user_id: 'user' }, email: 'a', sid: 'session' }));
  };
  const signedOut = () => AppStore.getState().user.email === undefined;

  test('the reset empties every place that knows the user', async () => {
    signIn();
    AuthService.resetUserDetails();
    // Checked before settle, because the Redux store must be empty as soon as the call returns,
    // whereas the secure store may take longer.
    expect(AppStore.getState().user).toEqual({});
    await settle();
    expect(mockEntry).toBeNull();
    expect(Cache.getItem('federatedInfo')).toEqual({});
    expect(push.disablePush).toHaveBeenCalledWith(true);
  });

  test('leaves nobody for the sign-in screen to find, however slow the store is', async () => {
    await store({ idToken: tokenOf({ exp: now + 1 }) });
    // Erases one event-loop turn late. The stored token is still valid, so a read that overtook
    // the erasure would sign the user in again.
    const slow = jest.spyOn(credentialStore, 'erase').mockImplementationOnce(async () => {
      await new Promise(setImmediate);
      mockEntry = null;
    });
    AuthService.resetUserDetails();
    expect(await AuthService.checkForLoginCredentails()).toBeUndefined();
    slow.mockRestore();
  });

  test('happens only when the user lets the provider end its session', async () => {
    signIn();
    // False means the user cancelled at the provider, which leaves everything in place; true lets
    // the reset go ahead.
    identity.clearSession.mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    await AuthService.logoutWithAuth0();
    expect(signedOut()).toBe(false);
    await AuthService.logoutWithAuth0();
    expect(signedOut()).toBe(true);
    expect(identity.clearSession).toHaveBeenLastCalledWith('session');
  });

  // Three sign-outs that leave the provider's session open. The mocks are scripted inside the
  // functions because the table is built before beforeEach resets them.
  test.each<[string, () => Promise<void>]>([
    [
      'without a network',
      () => {
        jest.mocked(network.current).mockResolvedValueOnce({ ...online, isConnected: false });
        return AuthService.logoutWithAuth0();
      },
    ],
    [
      'without an answer of the provider',
      () => {
        identity.clearSession.mockRejectedValueOnce(new Error('Silence'));
        return AuthService.logoutWithAuth0();
      },
    ],
    ['by deleting the account', () => AuthService.leaveDeletedAccount('user')],
  ])('works %s, and the next login is not let in as the same user', async (_case, signOut) => {
    signIn();
    await signOut();
    expect(signedOut()).toBe(true);

    // The mocked login gives no credentials, which does not matter here: only the parameters it
    // was called with are read.
    const promptOfLogin = async () => {
      await AuthService.loginWithAuth0();
      return identity.login.mock.lastCall?.[0].parameters?.prompt;
    };
    expect(await promptOfLogin()).toBe('login');
    // A completed sign-in deletes the remembered open session, so the login after it no longer
    // forces the prompt.
    await store({ idToken: 'of the next user' });
    expect(await promptOfLogin()).toBeUndefined();
  });

  test('follows from a call that the cloud refuses', async () => {
    signIn();
    // The HTTP status is a success; the refusal is only in the GraphQL errors, and it must still
    // end the sign-in while the caller gets those errors.
    const errors = [{ message: 'Request failed with status code 401' }];
    Object.assign(globalThis, {
      fetch: async () => ({ ok: true, json: async () => ({ data: null, errors }) }),
    });
    await expect(AuthService.getUserPreference()).rejects.toMatchObject({ errors });
    expect(signedOut()).toBe(true);
  });
});
