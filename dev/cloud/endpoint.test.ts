import { generateKeyPairSync, sign } from 'node:crypto';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import {
  GET_APP_VERSION,
  getCustomers,
  getProfile,
  onCustomerStatusUpdate,
  onSystemUpdateUsingCustomerID,
  updateSystem,
} from '../../src/api/documents';
import { type Fault, type RunningCloud, startCloud } from '.';
import { clientOf, people, tokenFor } from './testClient';

let cloud: RunningCloud;
const { ask, connect, post } = clientOf(() => cloud);

beforeAll(async () => {
  cloud = await startCloud();
});
beforeEach(() => cloud.reset());
afterAll(() => cloud.close());

describe('credentials', () => {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const stranger = generateKeyPairSync('rsa', { modulusLength: 2048 });
  let issuer = '';
  let guarded: RunningCloud;
  const provider = createServer((request, response) => {
    const keys = { keys: [{ ...publicKey.export({ format: 'jwk' }), kid: 'one' }] };
    response.end(JSON.stringify(request.url === '/jwks' ? keys : { jwks_uri: `${issuer}/jwks` }));
  });

  beforeAll(async () => {
    await new Promise<void>((resolve) => provider.listen(0, '127.0.0.1', resolve));
    issuer = `http://127.0.0.1:${(provider.address() as AddressInfo).port}`;
    guarded = await startCloud({ issuer });
  });
  afterAll(async () => {
    await guarded.close();
    provider.closeAllConnections();
    provider.close();
  });

  const signed = (claims: object = {}, key = privateKey) => {
    const body = [
      { alg: 'RS256', kid: 'one' },
      { iss: issuer, email: people.owner, exp: Date.now() / 1000 + 60, ...claims },
    ]
      .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
      .join('.');
    return `${body}.${sign('RSA-SHA256', Buffer.from(body), key).toString('base64url')}`;
  };

  test.each<[string, () => Record<string, string>, number]>([
    ['a token of the provider', () => ({ Authorization: signed() }), 200],
    ['an API key', () => ({ 'x-api-key': process.env.SERVALINE_API_KEY ?? '' }), 200],
    ['an expired token', () => ({ Authorization: signed({ exp: Date.now() / 1000 - 1 }) }), 401],
    ['a token signed by somebody else', () => ({ Authorization: signed({}, stranger.privateKey) }), 401],
    ['a token of another provider', () => ({ Authorization: signed({ iss: 'https://other.example' }) }), 401],
    ['an unsigned token', () => ({ Authorization: tokenFor(people.owner) }), 401],
    ['a wrong API key', () => ({ 'x-api-key': 'guessed' }), 401],
    ['nothing', () => ({}), 401],
  ])('%s', async (_, headers, status) => {
    const body = JSON.stringify({ query: GET_APP_VERSION, variables: { app: 'TVXS' } });
    const answer = await fetch(`${guarded.url}/graphql`, { method: 'POST', headers: headers(), body });
    expect(answer.status).toBe(status);
  });
});

test('large answers travel compressed, to those who take it', async () => {
  const headers = { Authorization: tokenFor(people.owner) };
  const encodings = await Promise.all(
    ['gzip', 'identity'].map(async (accepted) => {
      const answer = await post({ query: getCustomers }, { ...headers, 'accept-encoding': accepted });
      expect(await answer.json()).toMatchObject({ data: { getCustomers: {} } });
      return answer.headers.get('content-encoding');
    }),
  );
  expect(encodings).toEqual(['gzip', null]);
});

test('an API key opens only what everyone may see', async () => {
  const answer = await post({ query: getCustomers }, { 'x-api-key': process.env.SERVALINE_API_KEY ?? '' });
  expect(await answer.json()).toMatchObject({
    data: { getCustomers: null },
    errors: [{ errorType: 'Unauthorized', message: 'Not Authorized to access getCustomers on type Query' }],
  });
});

describe('live updates', () => {
  const rename = (name: string) => ask(updateSystem, { system: { id: 'system-1-1-1', name } });

  test('a change reaches whoever listens to that customer, until they stop', async () => {
    const live = connect();
    expect(await live.next()).toMatchObject({ type: 'connection_ack' });
    live.start('a', onSystemUpdateUsingCustomerID, { CustomerId: 'customer-1' });
    live.start('b', onSystemUpdateUsingCustomerID, { CustomerId: 'customer-2' });
    expect([await live.next(), await live.next()]).toEqual([
      { type: 'start_ack', id: 'a' },
      { type: 'start_ack', id: 'b' },
    ]);

    await rename('Attic');
    const pushed = { onSystemUpdate: { id: 'system-1-1-1', name: 'Attic', location_id: 'location-1-1' } };
    expect(await live.next()).toMatchObject({ type: 'data', id: 'a', payload: { data: pushed } });

    live.stop('a');
    expect(await live.next()).toEqual({ type: 'complete', id: 'a' });
    await rename('Cellar');
    live.stop('b');
    expect(await live.next()).toEqual({ type: 'complete', id: 'b' });
    live.close();
  });

  test('another organisation cannot listen, and an expired token opens no connection', async () => {
    const neighbour = connect('neighbour');
    await neighbour.next();
    neighbour.start('a', onCustomerStatusUpdate, { OrganizationId: 'organization-northwind' });
    expect(await neighbour.next()).toMatchObject({
      type: 'error',
      id: 'a',
      payload: { errors: [{ errorType: 'Unauthorized' }] },
    });
    neighbour.start('b', onSystemUpdateUsingCustomerID, { CustomerId: 'customer-1' });
    await neighbour.next();
    await rename('Attic');
    neighbour.stop('b');
    expect(await neighbour.next()).toMatchObject({ type: 'complete' });
    neighbour.close();

    const late = connect('owner', tokenFor(people.owner, -1));
    expect(await late.next()).toMatchObject({
      type: 'connection_error',
      payload: { errors: [{ errorType: 'UnauthorizedException' }] },
    });
    expect(await late.next()).toEqual({ type: 'closed' });
  });

  test('a dropped socket ends the connection between start and first push', async () => {
    await control('fault', { kind: 'dropSocket', operation: 'onSystemUpdate', once: true });
    const live = connect();
    await live.next();
    live.start('a', onSystemUpdateUsingCustomerID, { CustomerId: 'customer-1' });
    expect([await live.next(), await live.next()]).toEqual([
      { type: 'start_ack', id: 'a' },
      { type: 'closed' },
    ]);
    expect(cloud.subscriptionCount).toBe(0);
  });
});

const control = (name: string, body: object) =>
  fetch(`${cloud.url}/dev/${name}`, { method: 'POST', body: JSON.stringify(body) });

describe('faults on demand', () => {
  const profile = async () => {
    const answer = await post({ query: getProfile }, { Authorization: tokenFor(people.owner) });
    return { status: answer.status, ...((await answer.json()) as object) };
  };

  test.each<[Fault['kind'], object | 'fails']>([
    ['error', { status: 200, errors: [{ message: 'Out of order' }] }],
    ['nullData', { status: 200, data: null }],
    ['unauthorized', { status: 401 }],
    ['unreachable', 'fails'],
  ])('%s, once, for the named operation alone', async (kind, expected) => {
    await control('fault', { kind, operation: 'GetProfile', once: true, message: 'Out of order' });
    const bystander = await ask(getCustomers, {});
    expect(bystander.errors).toBeUndefined();
    if (expected === 'fails') await expect(profile()).rejects.toThrow();
    else expect(await profile()).toMatchObject(expected);
    expect(await profile()).toMatchObject({ status: 200, data: { getProfile: { email: people.owner } } });
  });

  test('a fault for everything stays until it is cleared', async () => {
    const clear = cloud.fault({ kind: 'nullData' });
    expect([await profile(), await profile()]).toMatchObject([{ data: null }, { data: null }]);
    clear();
    expect(await profile()).toMatchObject({ data: { getProfile: {} } });
  });
});

test('a test can change a record as another user, and start over', async () => {
  const variables = { system: { id: 'system-1-1-1', name: 'Attic' } };
  await control('run', { email: people.technician, query: updateSystem, variables });
  expect(cloud.state.systems.get('system-1-1-1')?.name).toBe('Attic');
  await control('reset', {});
  expect(cloud.state.systems.get('system-1-1-1')?.name).toBe('Main floor');
});
