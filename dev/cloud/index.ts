import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { executableSchema, freshState, loadFamilies } from './engine/families';
import type { Call, Cloud, Route, State } from './engine/family';
import { type Fault, Faults, pause } from './engine/faults';
import { type Credentials, Doorkeeper, InvalidCredentials } from './engine/identity';
import { LiveUpdates } from './engine/live';
import { type Answer, Operations, type Request, problem } from './engine/operations';
import { addHomes } from './fixtures/homes';

export type { Fault } from './engine/faults';
export type { State } from './engine/family';

export interface RunningCloud {
  url: string;
  port: number;
  readonly state: State;
  /** How many live subscriptions are open. */
  readonly subscriptionCount: number;
  /** Everything as it was at the start, and nothing goes wrong any more. */
  reset(): void;
  /** Adds that many customers to the organisation. */
  seedCustomers(count: number): void;
  /** Lets something go wrong; gives the way to end it. */
  fault(fault: Fault): () => void;
  /** Sends a record to the subscriptions that it fits. */
  push(subscription: string, record: object): void;
  /** Something happens out in the world, such as `thermostatOffline`. */
  happen(event: string, details: object): void;
  /** Runs an operation as another user. */
  runAs(email: string, query: string, variables?: object): Promise<Answer>;
  close(): Promise<void>;
}

/** The maker's cloud on this machine: the GraphQL endpoint at /graphql, and the plain addresses beside it. */
export async function startCloud(options: { port?: number; issuer?: string } = {}): Promise<RunningCloud> {
  const families = await loadFamilies();
  const operations = new Operations(executableSchema(families));
  const faults = new Faults();
  const doorkeeper = new Doorkeeper(options.issuer);

  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port ?? 0, '127.0.0.1', resolve);
  });
  const { port } = server.address() as AddressInfo;

  const cloud: Cloud = {
    state: freshState(families),
    url: `http://127.0.0.1:${port}`,
    push: (subscription, record) => void live.push(subscription, record),
  };
  const identify = (credentials: Credentials) => doorkeeper.identify(credentials, cloud.state);
  const live = new LiveUpdates(cloud, operations, faults, identify);

  const running: RunningCloud = {
    url: cloud.url,
    port,
    get state() {
      return cloud.state;
    },
    get subscriptionCount() {
      return live.count;
    },
    reset: () => {
      faults.clear();
      cloud.state = freshState(families);
    },
    seedCustomers: (count) => addHomes(cloud.state, count),
    fault: (fault) => {
      if (fault.kind !== 'dropSocket' || fault.operation) return faults.add(fault);
      live.dropSockets();
      return () => {};
    },
    push: cloud.push,
    happen: (event, details) => {
      const cause = families.map((each) => each.events?.[event]).find(Boolean);
      if (!cause) throw new Error(`Nothing called ${event} can happen`);
      cause(details as never, cloud);
    },
    runAs: async (email, query, variables) => {
      const user = cloud.state.users.where('email', email)[0];
      const operation = operations.read(query);
      if (!user) throw new Error(`Nobody has the address ${email}`);
      if (Array.isArray(operation)) return { data: null, errors: operation };
      return operations.run(operation, variables as Request['variables'], callBy(user));
    },
    close: () =>
      new Promise((resolve) => {
        live.close();
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
  const callBy = (user: Call['user']): Call => Object.create(cloud, { user: { value: user } });

  async function answerGraphql(
    request: IncomingMessage,
    body: unknown,
  ): Promise<{ status: number; answer: Answer } | undefined> {
    const { query = '', variables } = body as Partial<Request>;
    const operation = operations.read(query);
    const names = Array.isArray(operation) ? [] : operation.names;
    const met = faults.meet(['delay', 'unreachable', 'unauthorized', 'nullData', 'error'], names);
    await pause(met.delay);
    if (met.unreachable) return undefined;
    if (met.unauthorized) throw new InvalidCredentials('Token has expired.');
    const user = await identify(credentialsOf(request));
    if (met.nullData) return { status: 200, answer: { data: null } };
    if (met.error) {
      const message = met.error.message ?? 'Something failed in the cloud.';
      return { status: 200, answer: problem(message, 'ExecutionError') };
    }
    if (Array.isArray(operation)) return { status: 200, answer: { data: null, errors: operation } };
    return { status: 200, answer: await operations.run(operation, variables, callBy(user)) };
  }

  const controls: Record<string, (body: never) => unknown> = {
    fault: (fault: Fault) => void running.fault(fault),
    clear: () => faults.clear(),
    reset: () => running.reset(),
    seed: ({ customers }: { customers: number }) => running.seedCustomers(customers),
    push: ({ subscription, record }: { subscription: string; record: object }) =>
      running.push(subscription, record),
    happen: ({ event, ...details }: { event: string }) => running.happen(event, details),
    run: ({ email, query, variables }: { email: string; query: string; variables?: object }) =>
      running.runAs(email, query, variables),
  };

  const routes = Object.assign({}, ...families.map((each) => each.routes)) as Record<
    string,
    (request: Route) => unknown
  >;
  const routeTo = (path: string) =>
    routes[path] ?? Object.entries(routes).find(([at]) => at.endsWith('/') && path.startsWith(at))?.[1];

  async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { pathname, searchParams } = new URL(request.url ?? '', cloud.url);
    const body = await bodyOf(request);
    if (pathname === '/graphql') {
      const result = await answerGraphql(request, body);
      return result ? send(response, result.status, result.answer) : void request.socket.destroy();
    }
    const control = pathname.startsWith('/dev/') && controls[pathname.slice('/dev/'.length)];
    if (control) return send(response, 200, (await control(body as never)) ?? {});
    const route = routeTo(pathname);
    if (!route) return send(response, 404, { message: `Nothing is at ${pathname}` });
    const answer = await route({
      query: searchParams,
      body: body as Record<string, unknown>,
      path: pathname,
      cloud,
      authenticate: () => identify(credentialsOf(request)),
    });
    send(response, answer ? 200 : 404, answer ?? {});
  }

  server.on('request', (request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', '*, Authorization, Content-Type, x-api-key');
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    serve(request, response).catch((failure: Error) => {
      const status = failure instanceof InvalidCredentials ? 401 : 400;
      const errorType = failure instanceof InvalidCredentials ? failure.errorType : 'BadRequestException';
      send(response, status, { errors: [{ errorType, message: failure.message }] });
    });
  });
  server.on('upgrade', (request, socket, head) => {
    if (request.url?.startsWith('/graphql/realtime')) live.connect(request, socket, head);
    else socket.destroy();
  });
  return running;
}

function credentialsOf({ headers }: IncomingMessage): Credentials {
  const apiKey = headers['x-api-key'];
  return { token: headers.authorization, apiKey: Array.isArray(apiKey) ? apiKey[0] : apiKey };
}

async function bodyOf(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return chunks.length ? JSON.parse(Buffer.concat(chunks).toString()) : {};
}

function send(response: ServerResponse, status: number, answer: object): void {
  if ('contentType' in answer && 'content' in answer) {
    response.writeHead(status, { 'content-type': String(answer.contentType) }).end(answer.content);
  } else {
    response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(answer));
  }
}
