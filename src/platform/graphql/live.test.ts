import type { AddressInfo } from 'node:net';
import { WebSocket, WebSocketServer } from 'ws';
import { LiveConnection } from './live';

interface Message {
  type: string;
  id: string;
  payload?: { data: string; extensions: { authorization: { Authorization: string } } };
}

/** An endpoint of the live-update protocol that does what a test tells it. */
class Endpoint {
  readonly connections: { address: string; protocols: string; socket: WebSocket }[] = [];
  /** Every message of the client as "type id", in order. */
  readonly heard: string[] = [];
  readonly tokens: string[] = [];
  silenceLimit = 60_000;
  refuse?: object;
  /** Starts of this document are never acknowledged. */
  ignored?: string;
  private readonly server = new WebSocketServer({ port: 0, host: '127.0.0.1' });

  constructor() {
    this.server.on('connection', (socket, { url = '', headers }) => {
      const protocols = headers['sec-websocket-protocol'] ?? '';
      this.connections.push({ address: url, protocols, socket });
      socket.on('message', (text) => this.answer(socket, JSON.parse(String(text)) as Message));
    });
  }

  ready = () => new Promise((resolve) => this.server.once('listening', resolve));

  get address() {
    return `http://127.0.0.1:${(this.server.address() as AddressInfo).port}/graphql`;
  }

  get newest() {
    const connection = this.connections.at(-1);
    if (!connection) throw new Error('Nobody has connected');
    return connection;
  }

  push = (id: string, data: object) =>
    this.newest.socket.send(JSON.stringify({ type: 'data', id, payload: { data } }));

  close = () => {
    this.server.clients.forEach((socket) => socket.terminate());
    this.server.close();
  };

  private answer(socket: WebSocket, { type, id, payload }: Message) {
    this.heard.push(id ? `${type} ${id}` : type);
    const send = (message: object) => socket.send(JSON.stringify(message));
    if (type === 'connection_init') {
      send({ type: 'connection_ack', payload: { connectionTimeoutMs: this.silenceLimit } });
    }
    if (type !== 'start' || !payload) return;
    this.tokens.push(payload.extensions.authorization.Authorization);
    if (this.ignored && payload.data.includes(this.ignored)) return;
    send(this.refuse ? { type: 'error', id, payload: { errors: [this.refuse] } } : { type: 'start_ack', id });
  }
}

let endpoint: Endpoint;
let token: string | undefined;
let live: LiveConnection;
const successorOf = jest.fn<Promise<string | undefined>, [string]>();
const gap = jest.fn();
const next = jest.fn();
const error = jest.fn();
const listen = (name = 'onThing') => live.subscribe(name, { id: 1 }, { next, error, gap });

const until = async (condition: () => unknown) => {
  for (const start = Date.now(); !condition();) {
    if (Date.now() - start > 20_000) throw new Error(`Waited in vain for ${condition}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
};

beforeEach(async () => {
  Object.assign(globalThis, { WebSocket });
  jest.clearAllMocks();
  successorOf.mockReset();
  jest.spyOn(Math, 'random').mockReturnValue(0);
  endpoint = new Endpoint();
  await endpoint.ready();
  token = 'first';
  live = new LiveConnection(endpoint.address, () => token, successorOf);
});

afterEach(() => {
  token = undefined;
  live.renew();
  endpoint.close();
});

test('all streams share one connection, which tells who listens and closes when nobody does', async () => {
  const streams = [listen('onThing'), listen('onOther')];
  await until(() => endpoint.tokens.length === 2);
  expect(endpoint.connections).toHaveLength(1);

  const { address, protocols } = endpoint.newest;
  const header = /^graphql-ws,header-([\w-]+)$/.exec(protocols)?.[1] ?? '';
  expect(address).toBe('/graphql/realtime');
  expect(JSON.parse(Buffer.from(header, 'base64url').toString())).toEqual({
    host: new URL(endpoint.address).host,
    Authorization: 'first',
  });
  expect(endpoint.newest.socket.protocol).toBe('graphql-ws');

  endpoint.push('2', { onOther: { id: 'a' } });
  await until(() => next.mock.calls.length);
  expect(next).toHaveBeenCalledWith({ value: { data: { onOther: { id: 'a' } }, errors: undefined } });

  jest.useFakeTimers();
  streams.forEach((stream) => stream.unsubscribe());
  jest.runAllTimers();
  jest.useRealTimers();
  await until(() => endpoint.newest.socket.readyState === WebSocket.CLOSED);
  expect(endpoint.heard.slice(-2)).toEqual(['stop 1', 'stop 2']);
  expect(gap).not.toHaveBeenCalled();
});

test('a stream that is given up while the cloud still starts it does not stay open there', async () => {
  endpoint.ignored = 'onSlowThing';
  const slow = listen('onSlowThing');
  await until(() => endpoint.heard.includes('start 1'));
  slow.unsubscribe();
  await until(() => endpoint.heard.includes('stop 1'));
  endpoint.newest.socket.send(JSON.stringify({ type: 'start_ack', id: '1' }));
  await until(() => endpoint.heard.filter((message) => message === 'stop 1').length === 2);
});

test.each<[string, number, () => void]>([
  ['a dropped socket', 60_000, () => endpoint.newest.socket.terminate()],
  ['a socket that fell silent', 50, () => {}],
  [
    'a stream that the cloud ended',
    60_000,
    () => endpoint.newest.socket.send('{"type":"complete","id":"1"}'),
  ],
])('%s is replaced; each stream hears of its gap', async (_case, limit, fail) => {
  endpoint.silenceLimit = limit;
  listen('onThing');
  listen('onOther');
  await until(() => endpoint.tokens.length === 2);
  fail();
  endpoint.silenceLimit = 60_000;
  await until(() => gap.mock.calls.length === 2);
  expect(endpoint.heard.slice(-3)).toEqual(['connection_init', 'start 1', 'start 2']);
  endpoint.push('1', { onThing: { id: 'a' } });
  await until(() => next.mock.calls.length);
});

test('a refused stream is reported and not asked for again; the others go on', async () => {
  endpoint.refuse = { errorType: 'ValidationError', message: 'No' };
  listen();
  await until(() => error.mock.calls.length);
  expect(error.mock.calls[0][0].errors).toEqual([{ errorType: 'ValidationError', message: 'No' }]);
  endpoint.refuse = undefined;
  listen();
  await until(() => endpoint.tokens.length === 2);
  live.renew();
  await until(() => gap.mock.calls.length);
  expect(endpoint.heard.slice(-2)).toEqual(['connection_init', 'start 2']);
});

test.each<[string, object[]]>([
  ['whose start nobody acknowledges', []],
  [
    'that met a limit',
    [{ type: 'error', id: '1', payload: { errors: [{ errorType: 'MaxSubscriptionsReachedError' }] } }],
  ],
  [
    'that the cloud had no time for',
    [{ type: 'error', id: '1', payload: { errors: [{ message: 'Execution timed out.' }] } }],
  ],
  [
    'that was one of too many at once',
    [
      {
        type: 'error',
        payload: { errors: { errorType: 'LimitExceededError', message: 'Rate limit exceeded' } },
      },
    ],
  ],
])('a stream %s is started again, and the others go on', (_case, answers) => {
  jest.useFakeTimers();
  const send = jest.fn((_text: string) => undefined);
  const socket = { send, close: jest.fn(), onmessage: (_message: { data: string }) => undefined };
  Object.assign(globalThis, { WebSocket: jest.fn(() => socket) });
  const say = (...messages: object[]) =>
    messages.forEach((message) => socket.onmessage({ data: JSON.stringify(message) }));
  const gapOfOther = jest.fn();
  listen('onThing');
  live.subscribe('onOther', {}, { next, gap: gapOfOther });
  live.renew();

  say({ type: 'connection_ack' }, { type: 'start_ack', id: '2' }, ...answers);
  expect(gapOfOther).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(5_000);
  const heard = send.mock.calls.map(([text]) => JSON.parse(text) as Message);
  expect(heard.slice(-2)).toMatchObject([
    { type: 'stop', id: '1' },
    { type: 'start', id: '3' },
  ]);

  say({ type: 'start_ack', id: '1' }, { type: 'complete', id: '1' });
  expect(gap).not.toHaveBeenCalled();
  say({ type: 'start_ack', id: '3' }, { type: 'data', id: '3', payload: { data: {} } });
  expect([gap, gapOfOther, next].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  jest.useRealTimers();
});

test.each([
  { errorType: 'UnauthorizedException', message: 'Token has expired.' },
  { errorType: 'Unauthorized' },
  { errorType: 'com.example.auth#UnauthorizedException' },
  { errorCode: 401 },
])('a stream refused with %j comes back with the token that follows', async (problem) => {
  endpoint.refuse = problem;
  successorOf.mockImplementation(async () => {
    endpoint.refuse = undefined;
    return (token = 'second');
  });
  listen();
  await until(() => gap.mock.calls.length);
  expect(endpoint.tokens).toEqual(['first', 'second']);
  expect(error).not.toHaveBeenCalled();
});

test('a stream that is refused with the next token too is given up; the others go on', async () => {
  const others = listen('onOther');
  await until(() => endpoint.tokens.length === 1);
  endpoint.refuse = { errorType: 'Unauthorized', message: 'Not for you' };
  successorOf.mockImplementation(async () => (token = 'second'));
  listen();
  await until(() => error.mock.calls.length);
  listen();
  await until(() => error.mock.calls.length === 2);
  expect(endpoint.tokens).toEqual(['first', 'first', 'second', 'second']);
  expect(successorOf.mock.calls).toEqual([['first']]);
  expect(endpoint.connections).toHaveLength(1);
  others.unsubscribe();
});

test('a token that expired while the phone slept is renewed, however short the phone was awake with it', async () => {
  const renewals = ['second', 'third'];
  endpoint.refuse = { errorType: 'Unauthorized' };
  successorOf.mockImplementation(async () => {
    endpoint.refuse = undefined;
    return (token = renewals.shift());
  });
  listen();
  await until(() => gap.mock.calls.length);
  const slept = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 36_000_000);
  endpoint.newest.socket.send(
    JSON.stringify({ type: 'error', id: '2', payload: { errors: [{ errorType: 'Unauthorized' }] } }),
  );
  await until(() => gap.mock.calls.length === 2 || error.mock.calls.length);
  slept.mockRestore();
  expect(endpoint.tokens).toEqual(['first', 'second', 'third']);
});

test('a stream whose sign-in is over waits for the next one', async () => {
  endpoint.refuse = { errorType: 'Unauthorized' };
  successorOf.mockResolvedValue(undefined);
  listen();
  await until(() => successorOf.mock.calls.length);
  endpoint.refuse = undefined;
  token = 'of the next user';
  live.renew();
  await until(() => gap.mock.calls.length);
  expect(error).not.toHaveBeenCalled();
});

test('tries wait longer and longer, up to half a minute, and start over when the phone comes back', () => {
  jest.useFakeTimers();
  const open = jest.fn(() => ({ close: jest.fn() }) as { close: () => void; onclose?: () => void });
  Object.assign(globalThis, { WebSocket: open });
  const waits: number[] = [];
  const fail = () => {
    const before = Date.now();
    open.mock.results.at(-1)?.value.onclose();
    jest.advanceTimersToNextTimer();
    waits.push(Date.now() - before);
  };
  listen();
  for (let tries = 0; tries < 7; tries++) fail();
  live.renew();
  fail();
  expect(waits).toEqual([500, 1000, 2000, 4000, 8000, 15_000, 15_000, 500]);
  jest.useRealTimers();
});

test('a network that cuts every connection after a moment is tried ever less often, until one lasts', () => {
  jest.useFakeTimers();
  const socket = {
    send: jest.fn(),
    close: jest.fn(),
    onmessage: (_message: { data: string }) => undefined,
    onclose: () => undefined,
  };
  Object.assign(globalThis, { WebSocket: jest.fn(() => socket) });
  listen();
  const waitAfter = (lifetime: number) => {
    socket.onmessage({ data: '{"type":"connection_ack"}' });
    socket.onmessage({ data: '{"type":"start_ack","id":"1"}' });
    jest.advanceTimersByTime(lifetime);
    socket.onclose();
    const closedAt = Date.now();
    jest.advanceTimersToNextTimer();
    return Date.now() - closedAt;
  };
  expect([2_000, 2_000, 2_000, 60_000].map(waitAfter)).toEqual([500, 1000, 2000, 500]);
  jest.useRealTimers();
});

test.each([
  [1_000, 0],
  [8_000, 1],
])('a connection that took %i ms leaves %i gap behind what was read meanwhile', (wait, gaps) => {
  jest.useFakeTimers();
  const socket = { send: jest.fn(), close: jest.fn(), onmessage: (_message: { data: string }) => undefined };
  Object.assign(globalThis, { WebSocket: jest.fn(() => socket) });
  listen();
  jest.advanceTimersByTime(wait);
  socket.onmessage({ data: '{"type":"connection_ack"}' });
  socket.onmessage({ data: '{"type":"start_ack","id":"1"}' });
  expect(gap).toHaveBeenCalledTimes(gaps);
  jest.useRealTimers();
});

test('a connection that has died without a sign is given up long before the cloud would do so', () => {
  jest.useFakeTimers();
  const socket = { send: jest.fn(), close: jest.fn(), onmessage: (_message: { data: string }) => undefined };
  const open = jest.fn(() => socket);
  Object.assign(globalThis, { WebSocket: open });
  listen();
  const say = (message: object) => socket.onmessage({ data: JSON.stringify(message) });
  say({ type: 'connection_ack', payload: { connectionTimeoutMs: 300_000 } });
  say({ type: 'start_ack', id: '1' });
  for (let minutes = 0; minutes < 5; minutes++) {
    jest.advanceTimersByTime(60_000);
    say({ type: 'ka' });
  }
  expect(open).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(160_000);
  expect(open).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test('a connection that opens only after it was given up is closed then', () => {
  const sockets: { close: jest.Mock; onopen?: () => void }[] = [];
  const open = jest.fn(() => {
    const socket = { close: jest.fn() };
    sockets.push(socket);
    return socket;
  });
  Object.assign(globalThis, { WebSocket: open });
  listen();
  live.renew();
  const [abandoned, used] = sockets;
  abandoned?.close.mockClear();
  abandoned?.onopen?.();
  expect(abandoned?.close).toHaveBeenCalledTimes(1);
  expect(used?.close).not.toHaveBeenCalled();
});

test('the managed endpoint serves live updates under a host of their own', () => {
  const open = jest.fn((_address: string, _protocols: string[]) => ({ close: jest.fn() }));
  Object.assign(globalThis, { WebSocket: open });
  live = new LiveConnection(
    'https://abc.appsync-api.us-west-2.amazonaws.com/graphql',
    () => token,
    successorOf,
  );
  listen();
  const [address, protocols] = open.mock.calls[0] ?? [];
  const header = protocols?.[1]?.replace('header-', '') ?? '';
  expect(address).toBe('wss://abc.appsync-realtime-api.us-west-2.amazonaws.com/graphql');
  expect(JSON.parse(Buffer.from(header, 'base64url').toString()).host).toBe(
    'abc.appsync-api.us-west-2.amazonaws.com',
  );
});
