import { GraphqlFailure, reportsTimeout } from './failure';
import type { GraphqlObserver, GraphqlProblem, GraphqlSubscription } from './types';

/** How long a new connection may take to be acknowledged. */
const CONNECT_PATIENCE = 15_000;
/** How long the start of a stream may take; each further one of the same stream gets twice the time. */
const START_PATIENCE = 5_000;
/** The cloud speaks every minute. The silence that it allows itself, five minutes, would leave the screens old for as long. */
const LONGEST_SILENCE = 150_000;
const FIRST_RETRY = 1_000;
const LONGEST_RETRY = 30_000;
/** A token that is refused this soon after it was fetched is not to blame: another one would be refused too. */
const FRESH = 60_000;
/** Screens close their streams just before the next one opens its own: the connection waits for that. */
const IDLE_LINGER = 5_000;

interface LiveProblem extends GraphqlProblem {
  errorCode?: number;
}

/** Names come with and without a prefix and an ending, depending on which part of the cloud speaks. */
const isRefusedToken = (errors: LiveProblem[]): boolean =>
  errors.some(
    ({ errorType = '', errorCode }) => errorCode === 401 || /Unauthorized(Exception)?$/.test(errorType),
  );

/** The cloud is too busy now, and may take the same start later. */
const isPassing = (errors: LiveProblem[]): boolean =>
  errors.some(
    (problem) =>
      reportsTimeout(problem) || /LimitExceeded|MaxSubscriptionsReached/.test(problem.errorType ?? ''),
  );

interface Stream {
  id: string;
  operation: string;
  observer: GraphqlObserver<unknown>;
  state: 'waiting' | 'starting' | 'listening';
  startPatience: number;
  startTimer?: ReturnType<typeof setTimeout>;
  /** The token that its start carried. */
  token?: string;
  /** The connection was lost since the last push that surely arrived. */
  missedPushes: boolean;
}

interface ServerMessage {
  type: string;
  id?: string;
  payload?: { connectionTimeoutMs?: number; data?: unknown; errors?: LiveProblem[] | LiveProblem };
}

/** All live streams of the app over one websocket, which is opened for the first and mended while there are any. */
export class LiveConnection {
  private readonly streams = new Map<string, Stream>();
  private readonly host: string;
  private readonly address: string;
  private socket?: WebSocket;
  private acknowledged = false;
  private connectingSince = 0;
  private silenceLimit = CONNECT_PATIENCE;
  private lastId = 0;
  private failedTries = 0;
  private fetched = { token: '', at: -Infinity };
  /** Ends a silent connection, or starts the next try while there is none. */
  private timer?: ReturnType<typeof setTimeout>;
  private linger?: ReturnType<typeof setTimeout>;

  constructor(
    endpoint: string,
    private readonly token: () => string | undefined,
    /** The token that follows a refused one, if there is any. */
    private readonly successorOf: (refused: string) => Promise<string | undefined>,
  ) {
    const { host, address } = liveEndpoint(endpoint);
    this.host = host;
    this.address = address;
  }

  subscribe(document: string, variables: unknown, observer: GraphqlObserver<unknown>): GraphqlSubscription {
    const stream: Stream = {
      id: this.nextId(),
      operation: JSON.stringify({ query: document, variables }),
      observer,
      state: 'waiting',
      startPatience: START_PATIENCE,
      // Subscribed during an outage: what is read now may be old when the stream starts.
      missedPushes: !this.socket && this.timer !== undefined,
    };
    this.streams.set(stream.id, stream);
    clearTimeout(this.linger);
    if (this.acknowledged) this.start(stream);
    else if (!this.socket && !this.timer) this.connect();
    return { unsubscribe: () => this.unsubscribe(stream) };
  }

  /** Connects anew at once: the token changed, the phone woke up or the network came back. */
  renew(): void {
    this.disconnect();
    this.failedTries = 0;
    this.connect();
  }

  private nextId = (): string => String(++this.lastId);

  private unsubscribe(stream: Stream): void {
    if (!this.streams.has(stream.id)) return;
    this.remove(stream);
    if (this.acknowledged && stream.state !== 'waiting') this.send({ type: 'stop', id: stream.id });
    if (this.streams.size > 0) return;
    clearTimeout(this.linger);
    this.linger = setTimeout(() => {
      this.disconnect();
      this.failedTries = 0;
    }, IDLE_LINGER);
  }

  private connect(): void {
    this.timer = undefined;
    const authorization = this.authorization();
    if (this.socket || this.streams.size === 0 || !authorization) return;
    // Not in the address, which servers and proxies log.
    const socket = new WebSocket(this.address, ['graphql-ws', `header-${base64Url(authorization)}`]);
    this.socket = socket;
    this.connectingSince = Date.now();
    this.silenceLimit = CONNECT_PATIENCE;
    this.expectSound();
    socket.onopen = () => this.send({ type: 'connection_init' });
    socket.onmessage = ({ data }) => this.receive(JSON.parse(String(data)) as ServerMessage);
    socket.onerror = () => this.retry();
    socket.onclose = () => this.retry();
  }

  private disconnect(): void {
    clearTimeout(this.linger);
    clearTimeout(this.timer);
    this.timer = undefined;
    const socket = this.socket;
    this.socket = undefined;
    this.acknowledged = false;
    this.streams.forEach((stream) => this.rest(stream));
    if (!socket) return;
    socket.onmessage = socket.onclose = null;
    // Android can close only what is open: one that was still connecting would stay.
    socket.onopen = () => socket.close();
    socket.onerror = () => {};
    socket.close();
  }

  /** Waits longer after each failure, and not in step with the other phones that lost the same cloud. */
  private retry(): void {
    // Some networks cut every connection soon after it was made: each new one makes the screens read all anew.
    if (this.acknowledged && Date.now() - this.connectingSince > LONGEST_RETRY) this.failedTries = 0;
    this.disconnect();
    const longest = Math.min(LONGEST_RETRY, FIRST_RETRY * 2 ** this.failedTries++);
    this.timer = setTimeout(() => this.connect(), longest * (0.5 + Math.random() / 2));
  }

  private expectSound(): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.retry(), this.silenceLimit);
  }

  private receive({ type, id = '', payload }: ServerMessage): void {
    this.expectSound();
    const stream = this.streams.get(id);
    // A problem of the whole connection comes alone, not in a list.
    const errors = [payload?.errors ?? []].flat();
    switch (type) {
      case 'connection_ack':
        this.acknowledged = true;
        this.silenceLimit = Math.min(payload?.connectionTimeoutMs ?? LONGEST_SILENCE, LONGEST_SILENCE);
        this.expectSound();
        this.streams.forEach((waiting) => {
          // What a screen read while the connection was being made may be old by now.
          waiting.missedPushes ||= Date.now() - this.connectingSince > START_PATIENCE;
          this.start(waiting);
        });
        return;
      case 'start_ack':
        if (stream) this.started(stream);
        // Given up before the cloud had started it, which then knew of nothing to stop.
        else this.send({ type: 'stop', id });
        return;
      case 'data':
        stream?.observer.next({ value: { data: payload?.data ?? null, errors: payload?.errors && errors } });
        return;
      case 'error':
        // Starts that came too fast are told so without their names; they are started again when nothing answers them.
        if (stream) this.refuse(stream, errors);
        else if (!id && !isPassing(errors)) this.retry();
        return;
      case 'connection_error':
        this.retry();
        if (isRefusedToken(errors)) void this.connectWithNextToken(this.token()).catch(outOfReach);
        return;
      case 'complete':
        // Our own stop has removed the stream already; one that the cloud ends by itself is asked for again.
        if (stream) this.retry();
    }
  }

  private start(stream: Stream): void {
    const authorization = this.authorization();
    stream.state = 'starting';
    stream.token = authorization?.Authorization;
    this.startLater(stream);
    this.send({
      type: 'start',
      id: stream.id,
      payload: { data: stream.operation, extensions: { authorization } },
    });
  }

  /** Unless the cloud acknowledges it before. */
  private startLater(stream: Stream): void {
    clearTimeout(stream.startTimer);
    stream.startTimer = setTimeout(() => this.startAgain(stream), stream.startPatience);
  }

  private started(stream: Stream): void {
    clearTimeout(stream.startTimer);
    stream.state = 'listening';
    stream.startPatience = START_PATIENCE;
    if (!stream.missedPushes) return;
    stream.missedPushes = false;
    stream.observer.gap?.();
  }

  /** Under a new name: whatever still comes of the first start is not mistaken for the second. */
  private startAgain(stream: Stream): void {
    this.send({ type: 'stop', id: stream.id });
    this.streams.delete(stream.id);
    stream.id = this.nextId();
    this.streams.set(stream.id, stream);
    stream.missedPushes = true;
    stream.startPatience = Math.min(LONGEST_RETRY, stream.startPatience * 2);
    this.start(stream);
  }

  private refuse(stream: Stream, errors: LiveProblem[]): void {
    if (isPassing(errors)) return this.startLater(stream);
    if (isRefusedToken(errors) && stream.token && !this.isFresh(stream.token)) {
      this.rest(stream);
      this.startLater(stream);
      return void this.startWithNextToken(stream, stream.token).catch(outOfReach);
    }
    this.remove(stream);
    stream.observer.error?.(new GraphqlFailure(errors));
  }

  private rest(stream: Stream): void {
    clearTimeout(stream.startTimer);
    stream.state = 'waiting';
    stream.missedPushes = true;
  }

  private remove(stream: Stream): void {
    clearTimeout(stream.startTimer);
    this.streams.delete(stream.id);
  }

  private async startWithNextToken(stream: Stream, refused: string): Promise<void> {
    const next = await this.fetchNextToken(refused);
    if (stream.state !== 'waiting' || !this.streams.has(stream.id) || !this.acknowledged) return;
    // Without a next token the stream waits for the next sign-in.
    this.rest(stream);
    if (next) this.startAgain(stream);
  }

  private async connectWithNextToken(refused?: string): Promise<void> {
    if (!refused || this.isFresh(refused)) return;
    if (await this.fetchNextToken(refused)) this.renew();
    else if (this.token() === refused) this.disconnect();
  }

  private async fetchNextToken(refused: string): Promise<string | undefined> {
    const next = await this.successorOf(refused);
    if (next) this.fetched = { token: next, at: Date.now() };
    return next;
  }

  /** By the clock: the time that `performance` counts stands still while a phone sleeps. */
  private isFresh = (token: string): boolean =>
    token === this.fetched.token && Math.abs(Date.now() - this.fetched.at) < FRESH;

  private authorization(): { host: string; Authorization: string } | undefined {
    const token = this.token();
    return token ? { host: this.host, Authorization: token } : undefined;
  }

  private send(message: object): void {
    this.socket?.send(JSON.stringify(message));
  }
}

/** Whoever was refused tries again by itself, and asks for a token again. */
const outOfReach = () => {};

const base64Url = (record: object): string =>
  btoa(JSON.stringify(record)).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

/** The managed endpoint serves live updates under a host name of their own, any other one beside its path. */
function liveEndpoint(endpoint: string): { host: string; address: string } {
  const { protocol, host, pathname } = new URL(endpoint);
  const managed = host.includes('.appsync-api.');
  const liveHost = host.replace('.appsync-api.', '.appsync-realtime-api.');
  const path = managed ? pathname : `${pathname}/realtime`;
  return { host, address: `${protocol.replace('http', 'ws')}//${liveHost}${path}` };
}
