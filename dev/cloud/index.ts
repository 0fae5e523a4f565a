import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Clock } from './engine/clock';
import { executableSchema, families, freshState } from './engine/families';
import type { Call, Cloud, Route, State } from './engine/family';
import { type Fault, Faults, pause } from './engine/faults';
import { allowBrowsers, bodyOf, credentialsOf, send, sendFailure } from './engine/http';
import { type Credentials, Doorkeeper, InvalidCredentials } from './engine/identity';
import { LiveUpdates } from './engine/live';
import { type Answer, Operations, type Request, problem } from './engine/operations';
import type { User } from './engine/user';
import { addHomes } from './fixtures/homes';

export type { Fault } from './engine/faults';

export interface RunningCloud {
  url: string;
  port: number;
  readonly state: State;
  /** Runs faster, or ahead, for whoever will not wait. */
  readonly clock: Clock;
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
  const operations = new Operations(executableSchema());
  const faults = new Faults();
  const doorkeeper = new Doorkeeper(options.issuer);

  const server = createServer();
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port ?? 0, '127.0.0.1', resolve);
  });
  const { port } = server.address() as AddressInfo;

  const cloud: Cloud = {
    state: freshState(),
    url: `http://127.0.0.1:${port}`,
    clock: new Clock(),
    push: (subscription, record) => void live.push(subscription, record),
  };
  const identify = (credentials: Credentials) => doorkeeper.identify(credentials, cloud.state);
  const live = new LiveUpdates(cloud, operations, faults, identify);

  function run({ query = '', variables }: Partial<Request>, user: User): Promise<Answer> | Answer {
    const operation = operations.read(query);
    if (Array.isArray(operation)) return { data: null, errors: operation };
    const call: Call = Object.create(cloud, { user: { value: user } });
    return operations.run(operation, variables, call);
  }

  const running: RunningCloud = {
    url: cloud.url,
    port,
    clock: cloud.clock,
    get state() {
      return cloud.state;
    },
    get subscriptionCount() {
      return live.count;
    },
    reset: () => {
      faults.clear();
      cloud.clock.clear();
      cloud.state = freshState();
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
      if (!user) throw new Error(`Nobody has the address ${email}`);
      return run({ query, variables: variables as Request['variables'] }, user);
    },
    close: () =>
      new Promise((resolve) => {
        cloud.clock.clear();
        live.close();
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };

  /** The same controls for tests that run in another process. */
  const controls: Record<string, (body: never) => unknown> = {
    '/dev/fault': (fault: Fault) => void running.fault(fault),
    '/dev/clear': () => faults.clear(),
    '/dev/reset': () => running.reset(),
    '/dev/seed': ({ customers }: { customers: number }) => running.seedCustomers(customers),
    '/dev/push': ({ subscription, record }: { subscription: string; record: object }) =>
      running.push(subscription, record),
    '/dev/clock': ({ speed, advance = 0 }: { speed?: number; advance?: number }) => {
      if (speed !== undefined) running.clock.run(speed);
      running.clock.advance(advance);
    },
    '/dev/happen': ({ event, ...details }: { event: string }) => running.happen(event, details),
    '/dev/run': ({ email, query, variables }: { email: string; query: string; variables?: object }) =>
      running.runAs(email, query, variables),
  };

  async function serveGraphql(request: IncomingMessage, response: ServerResponse, body: Partial<Request>) {
    const operation = operations.read(body.query ?? '');
    const met = faults.meet(
      ['delay', 'unreachable', 'lostAnswer', 'partAnswer', 'unauthorized', 'nullData', 'error'],
      Array.isArray(operation) ? [] : operation.names,
    );
    await pause(met.delay);
    if (met.unreachable) return void request.socket.destroy();
    if (met.unauthorized) throw new InvalidCredentials('Token has expired.');
    const user = await identify(credentialsOf(request));
    if (met.nullData) return send(response, 200, { data: null });
    if (met.error) {
      return send(
        response,
        200,
        problem(met.error.message ?? 'Something failed in the cloud.', 'ExecutionError'),
      );
    }
    const answer = await run(body, user);
    if (met.lostAnswer?.message)
      return send(response, 200, problem(met.lostAnswer.message, 'ExecutionTimeout'));
    if (met.partAnswer) {
      return send(response, 200, {
        ...problem('Something failed in the cloud.', 'ExecutionError'),
        ...answer,
      });
    }
    // A browser repeats a request that has no answer at all.
    if (met.lostAnswer) return void response.write(' ', () => request.socket.destroy());
    send(response, 200, answer);
  }

  const routes: NonNullable<(typeof families)[number]['routes']> = Object.assign(
    {},
    ...families.map((each) => each.routes),
  );
  const routeTo = (path: string) =>
    routes[path] ?? Object.entries(routes).find(([at]) => at.endsWith('/') && path.startsWith(at))?.[1];

  async function serve(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { pathname: path, searchParams: query } = new URL(request.url ?? '', cloud.url);
    const body = await bodyOf(request);
    if (path === '/graphql') return serveGraphql(request, response, body as Partial<Request>);
    const control = controls[path];
    if (control) return send(response, 200, (await control(body as never)) ?? {});
    const authenticate = () => identify(credentialsOf(request));
    const answer = await routeTo(path)?.({ query, body, path, cloud, authenticate } as Route);
    send(response, answer ? 200 : 404, answer ?? { message: `Nothing is at ${path}` });
  }

  server.on('request', (request, response) => {
    allowBrowsers(response);
    if (request.method === 'OPTIONS') return response.writeHead(204).end();
    serve(request, response).catch((failure: Error) => sendFailure(response, failure));
  });
  server.on('upgrade', (request, socket, head) => {
    if (request.url?.startsWith('/graphql/realtime')) live.connect(request, socket, head);
    else socket.destroy();
  });
  return running;
}
