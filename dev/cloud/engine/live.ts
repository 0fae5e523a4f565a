import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { Call, Cloud } from './family';
import { type Fault, type Faults, pause } from './faults';
import type { Credentials } from './identity';
import type { Operations, Problem, Request } from './operations';
import type { User } from './user';

interface Listener {
  request: Request;
  operation: Exclude<ReturnType<Operations['read']>, Problem[]>;
  field: string;
  /** The arguments of the subscription; only records that carry the same values are sent. */
  narrowedBy: Record<string, unknown>;
  call: Call;
  credentials: Credentials;
  send(message: object): void;
}

interface Message {
  type: 'connection_init' | 'start' | 'stop';
  id?: string;
  payload?: { data: string; extensions: { authorization: Record<string, string> } };
}

const KEEP_ALIVE = 60_000;
const CONNECTION_TIMEOUT = 300_000;

const credentialsOf = (header: Record<string, string>): Credentials => ({
  token: header.Authorization,
  apiKey: header['x-api-key'],
});

/** The credentials of a connection come as a second subprotocol: an address is logged on its way. */
const headerOf = ({ headers }: IncomingMessage): string =>
  /\bheader-([\w-]+)/.exec(headers['sec-websocket-protocol'] ?? '')?.[1] ?? '';

const refusal = (failure: unknown) => ({
  errors: [
    {
      errorType: (failure as { errorType?: string }).errorType ?? 'BadRequestException',
      message: (failure as Error).message,
    },
  ],
});

/** The live side of the endpoint: many subscriptions over one websocket. */
export class LiveUpdates {
  private readonly server = new WebSocketServer({
    noServer: true,
    handleProtocols: (protocols) => protocols.has('graphql-ws') && 'graphql-ws',
  });
  private readonly listeners = new Map<WebSocket, Map<string, Listener>>();
  private readonly keepAlive = setInterval(() => {
    for (const socket of this.listeners.keys()) socket.send(JSON.stringify({ type: 'ka' }));
  }, KEEP_ALIVE);

  constructor(
    private readonly cloud: Cloud,
    private readonly operations: Operations,
    private readonly faults: Faults,
    private readonly identify: (credentials: Credentials) => Promise<User>,
  ) {}

  connect(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    if (this.faults.meet(['unreachable']).unreachable) return void socket.destroy();
    this.server.handleUpgrade(request, socket, head, (live) => {
      const header = headerOf(request);
      live.on('error', () => live.terminate());
      live.on('close', () => this.listeners.delete(live));
      live.on('message', (text) => {
        this.receive(live, header, JSON.parse(String(text)) as Message).catch((failure) => {
          live.send(JSON.stringify({ type: 'error', payload: refusal(failure) }));
        });
      });
    });
  }

  async push(field: string, record: object): Promise<void> {
    for (const listeners of this.listeners.values()) {
      for (const [id, listener] of listeners) {
        if (listener.field !== field || !fits(record, listener)) continue;
        const { operation, request, call, credentials, send } = listener;
        try {
          await this.identify(credentials);
          const payload = await this.operations.select(
            operation,
            request.variables,
            { [field]: record },
            call,
          );
          send({ type: 'data', id, payload });
        } catch (failure) {
          // Whoever's token has expired since the start hears so in place of the record.
          listeners.delete(id);
          send({ type: 'error', id, payload: refusal(failure) });
        }
      }
    }
  }

  /** How many subscriptions are open. */
  get count(): number {
    return [...this.listeners.values()].reduce((sum, { size }) => sum + size, 0);
  }

  dropSockets(): void {
    for (const socket of this.listeners.keys()) socket.terminate();
  }

  close(): void {
    clearInterval(this.keepAlive);
    this.server.clients.forEach((socket) => socket.terminate());
    this.server.close();
  }

  private async receive(
    socket: WebSocket,
    header: string,
    { type, id = '', payload }: Message,
  ): Promise<void> {
    const send = (answer: object) => socket.send(JSON.stringify(answer));
    if (type === 'connection_init') {
      try {
        const { unauthorized } = this.faults.meet(['unauthorized'], ['connection']);
        if (unauthorized) throw expired(unauthorized);
        await this.identify(credentialsOf(JSON.parse(Buffer.from(header, 'base64url').toString())));
        this.listeners.set(socket, new Map());
        send({ type: 'connection_ack', payload: { connectionTimeoutMs: CONNECTION_TIMEOUT } });
      } catch (failure) {
        send({ type: 'connection_error', payload: refusal(failure) });
        socket.close();
      }
    }
    if (type === 'stop') {
      this.listeners.get(socket)?.delete(id);
      send({ type: 'complete', id });
    }
    if (type === 'start' && payload) await this.start(socket, id, payload, send);
  }

  private async start(
    socket: WebSocket,
    id: string,
    payload: NonNullable<Message['payload']>,
    send: (answer: object) => void,
  ): Promise<void> {
    const open = this.listeners.get(socket);
    if (!open)
      return send({ type: 'error', id, payload: refusal(new Error('The connection is not initialised.')) });
    const request = JSON.parse(payload.data) as Request;
    const operation = this.operations.read(request.query);
    if (Array.isArray(operation)) return send({ type: 'error', id, payload: { errors: operation } });
    const { delay, error, unauthorized, dropSocket } = this.faults.meet(
      ['delay', 'error', 'unauthorized', 'dropSocket'],
      operation.names,
    );
    await pause(delay);
    try {
      if (unauthorized) throw expired(unauthorized);
      // Whoever starts too many streams at once is not told which of them.
      if (error?.errorType === 'LimitExceededError') {
        return send({
          type: 'error',
          payload: { errors: { errorType: error.errorType, message: 'Slow down.' } },
        });
      }
      if (error) throw failureOf(error, 'Something failed in the cloud.');
      const credentials = credentialsOf(payload.extensions.authorization);
      const user = await this.identify(credentials);
      const call: Call = Object.create(this.cloud, { user: { value: user } });
      const { name, narrowedBy } = this.operations.listen(operation, request.variables, call);
      open.set(id, { request, operation, field: name, narrowedBy, call, credentials, send });
      send({ type: 'start_ack', id });
      if (dropSocket) socket.terminate();
    } catch (failure) {
      send({ type: 'error', id, payload: refusal(failure) });
    }
  }
}

const failureOf = ({ errorType, message }: Fault, usual: string): Error =>
  Object.assign(new Error(message ?? usual), { errorType });

const expired = ({ errorType = 'UnauthorizedException', ...fault }: Fault) =>
  failureOf({ ...fault, errorType }, 'Token has expired.');

/** Nobody hears of another organisation's records, whatever they subscribed to. News belong to none. */
function fits(record: object, { narrowedBy, call }: Listener): boolean {
  const values = record as Record<string, unknown>;
  if ('organization_id' in values && values.organization_id !== call.user.organization_id) return false;
  return Object.entries(narrowedBy).every(([name, value]) => value == null || values[name] === value);
}
