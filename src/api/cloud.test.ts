/*
 * Exercises the services, the GraphQL client, the Redux store and the live subscriptions together
 * against a cloud that runs within the tests. Faults are queued on that cloud, a service is
 * called, and the outcome is read from the cloud's records, the cached sign-in or the store.
 * Sign-out and token renewal are mocks registered once with the client, so tests can script the
 * provider's answer and count the calls. The cloud, the sign-in and the mocks are put back before
 * each test, because all tests share them.
 */
import { GET_APP_VERSION, updateCustomer } from '@/api/documents';
import { Cache, GraphqlFailure, graphqlClient, onEndedSignIn, onRefusedToken } from '@/platform/graphql';
import { AppStore } from '@/store';
import type { Fault, RunningCloud } from '../../dev/cloud';
import { people, tokenFor } from '../../dev/cloud/testClient';
import { CustomerSubscriptions } from './live';
import { answerOrFound } from './lostAnswer';
import { CustomerService, JobsService, LocationService, SystemService } from './services';
import { getUpdatedSystem, setCustomer, setSystem } from './services/actions';
import { connectToCloud } from './testing';

const organization = 'organization-northwind';
const customers = new CustomerService();
/**
 * Empties the cached sign-in, so that requests made after a sign-out carry no token, as they would
 * in the app.
 */
const signOut = jest.fn(() => Cache.setItem('federatedInfo', {}));
/**
 * A negative lifetime gives a token that has already expired; leaving it out gives one that lasts
 * through the test.
 */
const signIn = (email = people.owner, secondsToLive?: number) =>
  Cache.setItem('federatedInfo', { token: tokenFor(email, secondsToLive), refreshToken: 'again' });
const refresh = jest.fn<ReturnType<Parameters<typeof onRefusedToken>[0]>, []>();
let cloud: RunningCloud;
let written: jest.SpyInstance;

/**
 * Polls every 10 ms, for changes that arrive over a socket and have no promise to await. After 20
 * seconds it throws, and the message quotes the source of the condition.
 */
const until = async (condition: () => unknown) => {
  for (const start = Date.now(); !condition();) {
    if (Date.now() - start > 20_000) throw new Error(`Waited in vain for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
};
const shownCustomer = () => AppStore.getState().customers.customer.data;

beforeAll(async () => {
  cloud = await connectToCloud();
  onEndedSignIn(signOut);
  onRefusedToken(refresh);
});

beforeEach(() => {
  // Tests rename customer-1, and one of them expects the original name Amelia, so the records must
  // be restored first.
  cloud.reset();
  signIn();
  // Clears the recorded calls but keeps implementations, which signOut needs to go on emptying the
  // cache. refresh is reset separately, since its scripted answers must not leak into the next
  // test; by default it yields no new token.
  jest.clearAllMocks();
  refresh.mockReset().mockResolvedValue(undefined);
  written = jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'debug').mockImplementation();
});

afterAll(async () => {
  Cache.setItem('federatedInfo', {});
  await cloud.close();
});

/**
 * Takes an identifier from the first page and reads that customer by itself, so the tests work
 * with the full record and do not depend on fixed identifiers.
 */
async function someCustomer(index = 0) {
  const page = await customers.getCustomers({ page: 1, pageSize: 10 });
  const customer = await customers.getCustomer(page?.items[index]?.id ?? '');
  if (!customer) throw new Error('The cloud has too few customers');
  return customer;
}

describe('an expired token', () => {
  const fresh = () => ({ token: tokenFor(people.owner), refreshToken: 'again' });
  const rename = () =>
    customers.updateCustomerRequest({ id: 'customer-1', first_name: 'Zoe', last_name: 'Hart' });

  test('is renewed once for all requests under way, and what was typed arrives', async () => {
    signIn(people.owner, -1);
    refresh.mockResolvedValue(fresh());
    // All three start with the same expired token. They must share one renewal, and the rename
    // must be sent again with its input intact.
    await Promise.all([rename(), LocationService.getCountries(), customers.getInvitedCustomerCount()]);
    expect(cloud.state.customers.get('customer-1')).toMatchObject({ first_name: 'Zoe' });
    expect(refresh).toHaveBeenCalledTimes(1);
    expect(signOut).not.toHaveBeenCalled();
  });

  test('keeps the user signed in while the provider is out of reach', async () => {
    signIn(people.owner, -1);
    // Only the first renewal fails, as it would without a network. The sign-in has to stay usable,
    // so the second call can renew the token and succeed.
    refresh.mockRejectedValueOnce(new TypeError('Failed to fetch')).mockResolvedValue(fresh());
    await expect(customers.getInvitedCustomerCount()).rejects.toMatchObject({
      errors: [{ message: 'Network request failed' }],
    });
    expect(signOut).not.toHaveBeenCalled();
    await expect(customers.getInvitedCustomerCount()).resolves.toBeDefined();
  });

  test('is not replaced by that of a user who signed in meanwhile', async () => {
    signIn(people.owner, -1);
    // The technician signs in while the owner's renewal is still running. The owner's fresh token
    // must then be discarded, and the rename must not go out in the technician's name: the record
    // keeps its first name.
    refresh.mockImplementation(async () => {
      signIn(people.technician);
      return fresh();
    });
    await expect(rename()).rejects.toBeInstanceOf(GraphqlFailure);
    expect(cloud.state.customers.get('customer-1')?.first_name).toBe('Amelia');
    expect(signOut).not.toHaveBeenCalled();
    expect(Cache.getItem('federatedInfo').token).toBe(tokenFor(people.technician));
  });
});

describe('a failure', () => {
  // A string is the exact value the service rejects with; an object is matched against the fields
  // of the failure. The calls are wrapped in functions so that none starts before its fault is
  // set.
  test.each<[string, Fault['kind'], () => Promise<unknown>, string | object]>([
    [
      'an error answer',
      'error',
      () => customers.getCustomer('c'),
      { errors: [{ message: 'Something failed in the cloud.' }] },
    ],
    [
      'an unreachable cloud',
      'unreachable',
      () => customers.getCustomer('c'),
      { errors: [{ message: 'Network request failed' }] },
    ],
    ['data null for a record', 'nullData', () => SystemService.getSystem('s'), 'Failed to get system'],
    ['data null for a list', 'nullData', () => LocationService.getCountries(), 'Failed to Fetch Countries'],
    ['data null for the jobs', 'nullData', () => new JobsService().getJobs(), 'Failed to fetch jobs'],
    [
      'data null for a change',
      'nullData',
      () => customers.updateCustomerRequest({ id: 'customer-1', first_name: 'Zoe' }),
      'Failed to update customer',
    ],
    [
      'data null for an address',
      'nullData',
      () => LocationService.updateLocation({ id: 'location-1' }),
      'Failed to update location',
    ],
    [
      'data null for a deletion',
      'nullData',
      () => SystemService.removeSystem('system-1'),
      'Failed to delete system',
    ],
  ])('%s fails in the one form, and nobody is signed out', async (_case, kind, call, failure) => {
    cloud.fault({ kind });
    // If a call succeeds by mistake, its result ends up here and fails the comparison below.
    const caught = await call().catch((cause) => cause);
    if (typeof failure === 'string') expect(caught).toBe(failure);
    else expect(caught).toMatchObject(failure);
    expect(signOut).not.toHaveBeenCalled();
  });

  test('a rejected sign-in in the middle of several calls signs out; the other calls complete', async () => {
    // Limited to getSystem, so the other two calls are answered normally although the sign-in ends
    // while they are under way.
    cloud.fault({ kind: 'unauthorized', operation: 'getSystem' });
    const results = await Promise.allSettled([
      LocationService.getCountries(),
      SystemService.getSystem('s'),
      customers.getInvitedCustomerCount(),
      SystemService.getSystem('s'),
    ]);
    expect(results.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled', 'rejected']);
    // Two calls are refused, yet the user is signed out once.
    expect(signOut).toHaveBeenCalledTimes(1);
    expect(Cache.getItem('federatedInfo')).toEqual({});
  });

  test("a late refusal of an earlier user's token leaves the next user signed in", async () => {
    // The delay holds the refusal back for 50 ms, long enough for the technician to sign in while
    // the owner's request is still open.
    cloud.fault({ kind: 'delay', milliseconds: 50 });
    cloud.fault({ kind: 'unauthorized' });
    const late = SystemService.getSystem('s');
    signIn(people.technician);
    await expect(late).rejects.toBeInstanceOf(GraphqlFailure);
    expect(signOut).not.toHaveBeenCalled();
  });

  test('leaves no token on the console', async () => {
    cloud.fault({ kind: 'unauthorized' });
    await customers.getCustomer('c').catch(() => {});
    // Compares the complete list of log calls, so any extra output, such as a request with its
    // headers, would fail here.
    expect(written.mock.calls).toEqual([['Cloud request failed', 'Request failed with status code 401']]);
  });
});

test.each<[string, Fault]>([
  ['breaks off', { kind: 'lostAnswer' }],
  ['says that the cloud gave up waiting for itself', { kind: 'lostAnswer', message: 'Execution timed out.' }],
  ['carries an error beside its data', { kind: 'partAnswer' }],
])('a change that was made although its answer %s is no failure', async (_case, fault) => {
  // Limited to the change itself, so the getCustomer call that looks up the record gets through
  // and can show that the new name was saved.
  cloud.fault({ ...fault, operation: 'UpdateCustomer' });
  const change = customers.updateCustomerRequest({ id: 'customer-1', first_name: 'Zoe' });
  const made = answerOrFound<unknown>(change, () => customers.getCustomer('customer-1'));
  await expect(made).resolves.toMatchObject({ first_name: 'Zoe' });
});

test('what must work without a valid user is sent with the API key', async () => {
  Cache.setItem('federatedInfo', {});
  const request = { document: GET_APP_VERSION, variables: { app: 'TVXS' } } as const;
  // First shows that the same request is refused without a user, so the success below is due to
  // the API key.
  await expect(graphqlClient.query(request)).rejects.toBeInstanceOf(GraphqlFailure);
  const { data } = await graphqlClient.query({ ...request, authorization: 'apiKey' });
  expect(data?.getAppVersion).toBeTruthy();
});

test('the thermostats and equipment that were asked for do not reach a system opened meanwhile', async () => {
  const [asked, opened] = (await Promise.all([someCustomer(0), someCustomer(1)])).map(
    ({ locations }) => locations?.[0]?.systems?.[0],
  );
  const shown = () => AppStore.getState().system.data;
  // Emptied so that the arrival of the thermostats and equipment can be seen in the store.
  AppStore.dispatch(setSystem({ ...asked, thermostats: [], equipments: [] }));
  // Not awaited: the other system is opened while the answer for the first is still on its way.
  // That answer belongs to a system no longer shown and must leave the opened one exactly as it
  // is.
  const late = AppStore.dispatch(getUpdatedSystem());
  AppStore.dispatch(setSystem({ ...opened }));
  await late;
  expect(shown()).toEqual(opened);

  // The same request without a change of system does fill both lists, which shows that the first
  // half did not pass merely because nothing arrived.
  AppStore.dispatch(setSystem({ ...asked, thermostats: [], equipments: [] }));
  await AppStore.dispatch(getUpdatedSystem());
  expect(shown()).toMatchObject({
    id: asked?.id,
    thermostats: [{ id: asked?.thermostats?.[0]?.id }],
    equipments: expect.arrayContaining([expect.objectContaining({ id: asked?.equipments?.[0]?.id })]),
  });
});

test('a token that expires while a stream is open costs no change', async () => {
  const customer = await someCustomer();
  AppStore.dispatch(setCustomer(customer));
  // Lives for two seconds: long enough to open the streams, and expired once the wait below is
  // over.
  signIn(people.owner, 2);
  refresh.mockImplementation(async () => ({ token: tokenFor(people.owner), refreshToken: 'again' }));
  const subscriptions = new CustomerSubscriptions();
  subscriptions.addSubscriptions(customer.id, organization);
  // The three streams of the customer must be registered first, or the wait would not test a token
  // expiring under an open stream.
  await until(() => cloud.subscriptionCount === 3);
  await new Promise((resolve) => setTimeout(resolve, 2_000));
  // Made directly in the cloud as the owner, not through the app's client, so the new name can
  // reach the store only by way of the subscriptions.
  await cloud.runAs(people.owner, updateCustomer, {
    customer: { id: customer.id, first_name: 'Late', last_name: 'Hart' },
  });
  await until(() => shownCustomer()?.first_name === 'Late');
  expect(refresh).toHaveBeenCalledTimes(1);
  subscriptions.removeSubscriptions();
});

test('a change whose push the cloud cannot fill is read', async () => {
  const customer = await someCustomer();
  AppStore.dispatch(setCustomer(customer));
  const subscriptions = new CustomerSubscriptions();
  subscriptions.addSubscriptions(customer.id, organization);
  await until(() => cloud.subscriptionCount === 3);
  cloud.state.customers.update(customer.id, { first_name: 'Untold' });
  // The push carries just the two identifiers and not the new first name, so the app has to read
  // the customer to learn it.
  cloud.push('onCustomerUpdate', { id: customer.id, organization_id: organization });
  await until(() => shownCustomer()?.first_name === 'Untold');
  subscriptions.removeSubscriptions();
});

test('a socket that drops between subscribing and the first push costs no change', async () => {
  const customer = await someCustomer();
  AppStore.dispatch(setCustomer(customer));
  const subscriptions = new CustomerSubscriptions();
  subscriptions.addSubscriptions(customer.id, organization);
  const rename = (first_name: string) =>
    cloud.runAs(people.owner, updateCustomer, {
      customer: { id: customer.id, first_name, last_name: 'Hart' },
    });

  await until(() => cloud.subscriptionCount === 3);
  // The socket goes before the rename, so no push for it can arrive over the old connection; the
  // change has to be caught up with afterwards.
  cloud.fault({ kind: 'dropSocket' });
  await rename('Missed');
  await until(() => shownCustomer()?.first_name === 'Missed');
  // A second change shows that the streams work again after the drop, and not only that the missed
  // change was read once.
  await rename('Pushed');
  await until(() => shownCustomer()?.first_name === 'Pushed');

  subscriptions.removeSubscriptions();
  // Streams opened again after the drop must end as well, so the count has to return to zero.
  await until(() => cloud.subscriptionCount === 0);
});
