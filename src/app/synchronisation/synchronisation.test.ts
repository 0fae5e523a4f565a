/*
 * Drives LoginSyncManager and the two requests for users without an organisation against a
 * pretended cloud, an offline database and a clock that the tests move. The usual path is to set
 * the cloud's answers, sign in, let time pass, then compare what was sent with what was stored.
 * Every test starts with empty tables and storage, as on a new phone; the group for a known phone
 * signs in once beforehand.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Cache } from '@/platform/graphql';
import { network, type NetworkState } from '@/platform/network';
import { offlineDataArrival } from '@/profiles/offline/arrival';
import { OfflineDB, prepareOfflineDB } from '@/profiles/offline/database';
import { QueryType, syncDB } from '@/profiles/offline/refresh';
import type { OfflineTable } from '@/profiles/offline/writers';
import { CloudOfProfiles } from '@/profiles/testing/cloudOfProfiles';
import { family, profile } from '@/profiles/testing/records';
import { AppStore } from '@/store';
import { setLoggedInUser } from '@/store/user';
import { storeOrganization } from '@/tools/menu/storeOrganization';
import { HEAD_START } from '@/utils/fetchQuietly';
import { getEquipmentModelsWithoutOrg, getSystemProfilesWithoutOrg, LoginSyncManager } from '.';

/**
 * The protocol id matches the one protocol that the cloud offers in beforeEach.
 */
const unit = { ...family('outdoor'), title: '', thermostat_protocol_id: 'protocol' };
const refuse = () => {
  throw new Error('Refused');
};

/** What has to be there before the tabs. */
const first = ['getThermostatProtocol', 'getThermostatModels', 'getEquipmentModels', 'getWritableKeys'];
/**
 * Keeps the order of QueryType, in which catchUp refreshes the tables one after the other.
 */
const everything = Object.values(QueryType).map(({ resultFieldName }) => resultFieldName);

/**
 * These requests come from learnOrganization, which runs beside the tables, so they are left out
 * where the order of requests is compared.
 */
const dealerFields = ['getOrganization', 'getOrganizationCommunicationInfo'];

let cloud: CloudOfProfiles;

beforeAll(prepareOfflineDB);
beforeEach(async () => {
  // This also removes the mark that the first data have been stored, so handleSync takes the path
  // of a first sign-in.
  await AsyncStorage.clear();
  // Timeouts stand still until a test advances the clock, while the functions named here go on
  // working in real time.
  jest.useFakeTimers({ doNotFake: ['performance', 'nextTick', 'setImmediate', 'queueMicrotask'] });
  OfflineDB.write(() => {
    for (const table of Object.keys(QueryType)) OfflineDB.delete(table as OfflineTable);
  });
  cloud = new CloudOfProfiles();
  // Only fields for which the cloud has no answer yet get an empty list; the lines below then
  // replace four of them.
  for (const field of everything) cloud.answers[field] ??= () => [];
  cloud.answers.getThermostatProtocol = () => [{ id: 'protocol', name: 'Unitary' }];
  cloud.answers.getThermostatModels = () => [{ id: 'model', name: 'Axo' }];
  cloud.answers.getEquipmentModels = () => [unit];
  cloud.answers.getWritableKeys = () => ['tempSP', 'humSP'];
});
afterEach(() => {
  // Signs out, so that whatever still checks the past test's token finds that it no longer counts.
  Cache.setItem('federatedInfo', {});
  jest.useRealTimers();
});

const letPass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
/**
 * The work has already begun when it is passed in. Awaiting it before the clock moves could hang,
 * as a timeout inside it would never fire.
 */
const during = async <Result>(work: Promise<Result>): Promise<Result> => {
  await letPass(1000);
  return work;
};
/** What was asked for besides the dealer's own records. */
const sentForTables = () => cloud.sent.filter((field) => !dealerFields.includes(field));
const signIn = () => {
  // The token must be in the cache first: handleSync compares it after the answers and returns
  // FailedSync if it differs.
  Cache.setItem('federatedInfo', { token: 'the token' });
  return during(new LoginSyncManager('the token', { organization_id: 'northwind' }).handleSync());
};
const keys = () => OfflineDB.read('WritableKeys').map(({ key_name }) => key_name);

test('the first sign-in waits for what the lists choose from; everything else follows with the token', async () => {
  cloud.profiles.set('one', profile('one'));
  expect(await signIn()).toBe('SuccessSync');
  expect(cloud.sent).toEqual(first);
  // Asking for the arrival fills the database without waiting for the head start. The rows were
  // fetched during the sign-in, so no table is requested again.
  await during(offlineDataArrival());
  expect(OfflineDB.read('EquipmentModels')).toHaveLength(1);
  expect(sentForTables()).toEqual(first);

  // One head start passes before the database is filled and another before catchUp asks for the
  // remaining tables.
  await letPass(2 * HEAD_START);
  // Sorted, because the four first tables came ahead of their turn. Equal lists also show that
  // none was asked for twice.
  expect(sentForTables().sort()).toEqual([...everything].sort());
  expect(new Set(cloud.requests.map(({ headers }) => headers.Authorization))).toEqual(new Set(['the token']));
  expect(keys()).toEqual(['tempSP', 'humSP']);
  expect(OfflineDB.read('SystemProfile')).toHaveLength(1);
});

test.each(first)('the first sign-in fails without %s', async (field) => {
  // Whether the refusal arrives as a status or as an exception, handleSync turns it into
  // FailedSync.
  cloud.answers[field] = refuse;
  expect(await signIn()).toBe('FailedSync');
});

describe('on a phone that has been signed in before', () => {
  beforeEach(async () => {
    await signIn();
    await letPass(2 * HEAD_START);
    // Forgets the requests of the first sign-in, so that the tests below count only their own.
    cloud.requests.length = 0;
  });

  test('the user is in at once, and the tables are refreshed behind', async () => {
    cloud.answers.getEquipmentModels = () => [unit, { ...unit, id: 'newer' }];
    expect(await signIn()).toBe('SuccessSync');
    // The stored mark makes handleSync skip the four tables, so it succeeds without a request.
    expect(cloud.sent).toEqual([]);
    await letPass(2 * HEAD_START);
    expect(sentForTables()).toEqual(everything);
    expect(OfflineDB.read('EquipmentModels')).toHaveLength(2);
  });

  test('an update of the app that has left only unsent profiles is made good before the lists open', async () => {
    // The rows go but the mark stays, so the sign-in fetches nothing and fillDatabase has to
    // notice the empty tables.
    OfflineDB.write(() => {
      for (const table of Object.keys(QueryType)) OfflineDB.delete(table as OfflineTable);
      OfflineDB.save('SystemProfile', profile('mine', { sync_status: false, action: 'ProfileAdded' }));
    });
    // The saved profile may bring one protocol along; two rows prove that the whole list was
    // fetched.
    cloud.answers.getThermostatProtocol = () => [
      { id: 'protocol', name: 'Unitary' },
      { id: 'other', name: 'R33' },
    ];
    await signIn();
    await during(offlineDataArrival());
    expect(OfflineDB.read('ThermostatProtocol')).toHaveLength(2);
    // catchUp sends offline changes before its first pause, so the new profile goes out while the
    // other tables still wait.
    expect(sentForTables()).toEqual([...first, 'createSystemProfile']);
  });

  test('a full phone uses the data that it has', async () => {
    // fillDatabase catches a failure to write its mark, so the arrival still resolves and the rows
    // can be used.
    jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('database or disk is full'));
    expect(await signIn()).toBe('SuccessSync');
    await during(offlineDataArrival());
    expect(keys()).toEqual(['tempSP', 'humSP']);
  });

  test('a bad row or a refusal keeps nobody out and no other table old', async () => {
    jest.spyOn(console, 'warn').mockImplementation();
    // The row cannot be stored, so the old one stays. A table with rows is not tried again in this
    // run, and the loop moves on to the next table.
    cloud.answers.getEquipmentModels = () => [{ ...unit, prefix: null }];
    cloud.answers.getSystemProfiles = refuse;
    cloud.answers.getWritableKeys = () => ['fanSP'];
    expect(await signIn()).toBe('SuccessSync');
    await letPass(2 * HEAD_START);
    expect(OfflineDB.read('EquipmentModels')).toMatchObject([{ id: unit.id }]);
    expect(keys()).toEqual(['fanSP']);
  });

  test('changes made offline are sent; one that the cloud refuses waits beside the new profiles', async () => {
    cloud.answers.updateSystemProfile = refuse;
    const change = { sync_status: false, action: 'ProfileEdited' };
    OfflineDB.write(() => OfflineDB.save('SystemProfile', profile('mine', change)));
    cloud.profiles.set('one', profile('one'));
    expect(await signIn()).toBe('SuccessSync');
    // Enough for the arrival and the sending of changes, but not for the second pause, after which
    // the tables are refreshed.
    await letPass(HEAD_START);
    expect(sentForTables()).toEqual(['updateSystemProfile']);
    await letPass(2 * HEAD_START);
    // The refresh adds the cloud's profile and leaves the unsent change with its flag, so a later
    // attempt can still send it.
    expect(OfflineDB.read('SystemProfile')).toMatchObject([{ id: 'mine', ...change }, { id: 'one' }]);
  });

  test('what is saved without the internet is sent once it is back, wherever the user is then', async () => {
    let change = (_: NetworkState) => {};
    // Keeps the listener, so that the test can play the network itself. It must be in place before
    // signIn, because catchUp registers the listener afterwards.
    jest.spyOn(network, 'listen').mockImplementation((listener) => {
      change = listener;
      return () => undefined;
    });
    const become = (isOnline: boolean) =>
      change({ isConnected: isOnline, isInternetReachable: isOnline, type: 'wifi' });
    await signIn();
    await letPass(2 * HEAD_START);
    // Being online sends nothing by itself: false sets wasAway, and only the following true then
    // sends the changes.
    become(false);
    cloud.profiles.set('mine', profile('mine'));
    const waiting = { name: 'changed', sync_status: false, action: 'ProfileEdited' };
    OfflineDB.write(() => OfflineDB.save('SystemProfile', profile('mine', waiting)));
    become(true);
    await letPass(1000);
    expect(cloud.profiles.get('mine')?.name).toBe('changed');
  });

  test('who has signed out meanwhile asks for nothing more', async () => {
    await signIn();
    // The sign-out falls within the first head start, so both the search for the organisation and
    // the filling find the token gone.
    Cache.setItem('federatedInfo', {});
    await letPass(2 * HEAD_START);
    expect(cloud.sent).toEqual([]);
  });
});

test('first data that cannot be stored are asked for again by the screen that needs them', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  // Fetching works and only storing fails, so the sign-in succeeds. The table stays empty, the
  // refresh brings the same bad row, and fillDatabase throws.
  cloud.answers.getEquipmentModels = () => [{ ...unit, prefix: null }];
  expect(await signIn()).toBe('SuccessSync');
  const arrival = offlineDataArrival();
  // The expectation is attached before the clock moves; otherwise the promise could reject while
  // nothing handles it.
  await Promise.all([expect(arrival).rejects.toThrow(), letPass(1000)]);
  cloud.answers.getEquipmentModels = () => [unit];
  // The second arrival starts the filling again. The answers kept from the sign-in still hold the
  // bad row, but the refresh of the empty table now brings a good one.
  await during(offlineDataArrival());
  expect(OfflineDB.read('EquipmentModels')).toHaveLength(1);
});

test('a table that the phone has never had is asked for until it is there', async () => {
  cloud.answers.getClimateZoneMapping = refuse;
  await signIn();
  await letPass(10_000);
  cloud.answers.getClimateZoneMapping = () => ({ usClimateZone: [], canadaClimateZone: [] });
  // An empty table is tried again after at least 30 seconds, so the retry falls within this
  // minute.
  await letPass(60_000);
  expect(OfflineDB.read('ClimateZoneMapping')).toHaveLength(1);
  // Tables that succeeded leave the waiting list, so the retry does not ask for them again.
  expect(cloud.sent.filter((field) => field === 'getWritableKeys')).toHaveLength(1);
});

test('the dealer is known from the sign-in on, and a late answer never outlives the sign-out', async () => {
  const dealer = () => AppStore.getState().organizationReducer;
  AppStore.dispatch(setLoggedInUser({}));
  cloud.answers.getOrganization = refuse;
  await signIn();
  await letPass(HEAD_START);
  expect(dealer()).toMatchObject({ isUserInOrg: true, organizationCommunicationInfo: null });
  expect(dealer().organization).toBeUndefined();
  cloud.answers.getOrganization = () => ({ name: 'Northwind' });
  // The first request went out at HEAD_START and the next follows 30,000 ms later. signIn had
  // already moved the clock by 1,000 ms, so this step passes that moment.
  await letPass(30_000);
  expect(dealer().organization).toEqual({ name: 'Northwind' });

  let answer = (_: object) => {};
  cloud.answers.getOrganization = () => new Promise((resolve) => (answer = resolve));
  const storing = storeOrganization(true);
  // Lets the request go out, which puts the real resolve into answer. Without it the call below
  // would do nothing and storing would never end.
  await letPass(0);
  Cache.setItem('federatedInfo', {});
  AppStore.dispatch(setLoggedInUser({}));
  answer({ name: 'Northwind' });
  await storing;
  expect(dealer()).toEqual({ isUserInOrg: false });
});

describe('without an organisation', () => {
  test('the default profiles and the families come with the API key', async () => {
    // Only the profile of type default may reach the database; the other shows that the filter
    // works.
    cloud.profiles.set('one', profile('one')).set('default', profile('default', { type: 'default' }));
    expect(await during(getSystemProfilesWithoutOrg())).toBe('SuccessSync');
    expect(await during(getEquipmentModelsWithoutOrg())).toBe('SuccessSync');
    expect(OfflineDB.read('SystemProfile').map(({ id }) => id)).toEqual(['default']);
    // Exactly two requests, each with the API key and without a token.
    expect(cloud.requests.map(({ headers }) => [headers['x-api-key'], headers.Authorization])).toEqual(
      Array(2).fill([process.env.SERVALINE_API_KEY, undefined]),
    );
  });

  test('an answer without the list changes nothing', async () => {
    cloud.answers.getSystemProfiles = refuse;
    cloud.answers.getEquipmentModels = refuse;
    // Stores a row first, so that a wrongly emptied table would show.
    await during(syncDB([unit], 'SuccessSync', 'EquipmentModels'));
    // Without a list the profiles reject while the models return FailedSync; the caller in
    // useSignIn counts both as failure.
    await expect(getSystemProfilesWithoutOrg()).rejects.toThrow();
    expect(await during(getEquipmentModelsWithoutOrg())).toBe('FailedSync');
    expect(OfflineDB.read('EquipmentModels')).toHaveLength(1);
  });
});
