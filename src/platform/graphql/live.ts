import { GraphqlFailure } from './failure';
import type { GraphqlObserver, GraphqlProblem, GraphqlSubscription } from './types';

/** How long a new connection may take to be acknowledged. */
const CONNECT_PATIENCE = 15_000;
const FIRST_RETRY = 1_000;
const LONGEST_RETRY = 30_000;
/** Screens close their streams just before the next one opens its own: the connection waits for that. */
const IDLE_LINGER = 5_000;

/** A token that is refused now may be replaced by the next sign-in. */
const REFUSED_TOKEN = 'UnauthorizedException';

interface Stream {
  operation: string;
  observer: GraphqlObserver<unknown>;
  state: 'waiting' | 'starting' | 'listening';
  /** The connection was lost since the last push that surely arrived. */
  missedPushes: boolean;
}

interface ServerMessage {
  type: string;
  id?: string;
  payload?: { connectionTimeoutMs?: number; data?: unknown; errors?: GraphqlProblem[] };
}

/** All live streams of the app over one websocket, which is opened for the first and mended while there are any. */
export class LiveConnection {
  private readonly streams = new Map<string, Stream>();
  private readonly host: string;
  private readonly address: string;
  private socket?: WebSocket;
  private acknowledged = false;
  private silenceLimit = CONNECT_PATIENCE;
  private lastId = 0;
  private failedTries = 0;
  /** Ends a silent connection, or starts the next try while there is none. */
  private timer?: ReturnType<typeof setTimeout>;
  private linger?: ReturnType<typeof setTimeout>;

  constructor(
    endpoint: string,
    private readonly token: () => string | undefined,
  ) {
    const { host, address } = liveEndpoint(endpoint);
    this.host = host;
    this.address = address;
  }

  subscribe(document: string, variables: unknown, observer: GraphqlObserver<unknown>): GraphqlSubscription {
    const id = String(++this.lastId);
    const stream: Stream = {
      operation: JSON.stringify({ query: document, variables }),
      observer,
      state: 'waiting',
      // Subscribed during an outage: what is read now may be old when the stream starts.
      missedPushes: !this.socket && this.timer !== undefined,
    };
    this.streams.set(id, stream);
    clearTimeout(this.linger);
    if (this.acknowledged) this.start(id, stream);
    else if (!this.socket && !this.timer) this.connect();
    return { unsubscribe: () => this.unsubscribe(id) };
  }

  /** Connects anew at once: the token changed, the phone woke up or the network came back. */
  renew(): void {
    this.disconnect();
    this.failedTries = 0;
    this.connect();
  }

  private unsubscribe(id: string): void {
    const stream = this.streams.get(id);
    if (!stream) return;
    this.streams.delete(id);
    if (this.acknowledged && stream.state !== 'waiting') this.send({ type: 'stop', id });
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
    const header = encodeURIComponent(btoa(JSON.stringify(authorization)));
    const socket = new WebSocket(`${this.address}?header=${header}&payload=${btoa('{}')}`, 'graphql-ws');
    this.socket = socket;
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
    for (const stream of this.streams.values()) {
      stream.state = 'waiting';
      stream.missedPushes = true;
    }
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onclose = null;
    socket.onerror = () => {};
    socket.close();
  }

  /** Waits longer after each failure, and not in step with the other phones that lost the same cloud. */
  private retry(): void {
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
    switch (type) {
      case 'connection_ack':
        this.acknowledged = true;
        this.silenceLimit = payload?.connectionTimeoutMs ?? this.silenceLimit;
        this.expectSound();
        this.streams.forEach((waiting, waitingId) => this.start(waitingId, waiting));
        return;
      case 'start_ack':
        if (stream) stream.state = 'listening';
        this.failedTries = 0;
        this.reportGaps();
        return;
      case 'data':
        stream?.observer.next({ value: { data: payload?.data ?? null, errors: payload?.errors } });
        return;
      case 'error':
        if (stream) this.refuse(id, stream, payload?.errors ?? []);
        else if (!id) this.retry();
        return;
      case 'connection_error':
        this.retry();
        return;
      case 'complete':
        // Our own stop has removed the stream already; one that the cloud ends by itself is asked for again.
        if (stream) this.retry();
    }
  }

  private start(id: string, stream: Stream): void {
    stream.state = 'starting';
    this.send({
      type: 'start',
      id,
      payload: { data: stream.operation, extensions: { authorization: this.authorization() } },
    });
  }

  private refuse(id: string, stream: Stream, errors: GraphqlProblem[]): void {
    if (errors.some(({ errorType }) => errorType === REFUSED_TOKEN)) {
      stream.state = 'waiting';
      stream.missedPushes = true;
    } else {
      this.streams.delete(id);
      stream.observer.error?.(new GraphqlFailure(errors));
    }
    this.reportGaps();
  }

  /** Only when every stream listens again: what is read then misses nothing. */
  private reportGaps(): void {
    const streams = [...this.streams.values()];
    if (streams.some(({ state }) => state === 'starting')) return;
    for (const stream of streams) {
      if (stream.state !== 'listening' || !stream.missedPushes) continue;
      stream.missedPushes = false;
      stream.observer.gap?.();
    }
  }

  private authorization(): { host: string; Authorization: string } | undefined {
    const token = this.token();
    return token ? { host: this.host, Authorization: token } : undefined;
  }

  private send(message: object): void {
    this.socket?.send(JSON.stringify(message));
  }
}

/** The managed endpoint serves live updates under a host name of their own, any other one beside its path. */
function liveEndpoint(endpoint: string): { host: string; address: string } {
  const { protocol, host, pathname } = new URL(endpoint);
  const managed = host.includes('.appsync-api.');
  const liveHost = host.replace('.appsync-api.', '.appsync-realtime-api.');
  const path = managed ? pathname : `${pathname}/realtime`;
  return { host, address: `${protocol.replace('http', 'ws')}//${liveHost}${path}` };
}
