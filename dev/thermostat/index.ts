import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import { type AddressInfo } from 'node:net';

type DatamapRecord = Record<string, number | string | boolean>;

export interface Thermostat {
  url: string;
  /** The record as the thermostat holds it now. */
  datamap: DatamapRecord;
  /** The home network that it was last told to join; empty texts end its access point. */
  joined?: { ap: string; psk: string };
  behaviour: Behaviour;
  close(): Promise<void>;
}

export interface Behaviour {
  /** Milliseconds before each answer. */
  delay: number;
  /** The thermostat drops each connection without an answer. */
  unreachable: boolean;
  networks: { ap: string; rssi: number; channel: number; secure: boolean; password?: string }[];
}

const usualBehaviour = (): Behaviour => ({
  delay: 0,
  unreachable: false,
  networks: [
    { ap: 'Maple Street 12', rssi: -48, channel: 6, secure: true, password: 'warmhouse' },
    { ap: 'Workshop', rssi: -61, channel: 11, secure: true, password: 'coolhouse' },
    { ap: 'Corner Cafe', rssi: -74, channel: 1, secure: false },
  ],
});

/** A thermostat on its own access point, as the phone meets it: plain HTTP, JSON, one exchange at a time. */
export async function startThermostat(options: {
  port?: number;
  datamap: DatamapRecord;
}): Promise<Thermostat> {
  const server = createServer((request, response) => {
    answer(thermostat, request, response).catch(() => response.destroy());
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(options.port ?? 0, '127.0.0.1', resolve);
  });
  const thermostat: Thermostat = {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    datamap: { ...options.datamap },
    behaviour: usualBehaviour(),
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
  return thermostat;
}

async function answer(thermostat: Thermostat, request: IncomingMessage, response: ServerResponse) {
  const { behaviour } = thermostat;
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-allow-headers', 'content-type, accept');
  if (request.method === 'OPTIONS') return void response.end();
  if (behaviour.unreachable) return void response.destroy();
  if (behaviour.delay) await new Promise((resolve) => setTimeout(resolve, behaviour.delay));

  const url = new URL(request.url ?? '/', 'http://thermostat');
  const send = (status: number, body: unknown) => {
    response.writeHead(status, { 'content-type': 'application/json' });
    response.end(JSON.stringify(body));
  };
  switch (`${request.method} ${url.pathname}`) {
    case 'GET /wifi/ap/scan':
      return send(
        200,
        behaviour.networks.map(({ password: _password, ...network }) => network),
      );
    case 'POST /wifi/ap/connect': {
      const { ap, psk } = (await jsonBody(request)) as { ap: string; psk: string };
      const network = behaviour.networks.find((candidate) => candidate.ap === ap);
      const accepted = ap === '' || (network && (!network.secure || network.password === psk));
      if (!accepted) return send(401, { error: 'The network refused the password' });
      thermostat.joined = { ap, psk };
      return send(200, {});
    }
    case 'GET /datamap': {
      const keys = url.searchParams.get('d')?.split(',');
      return send(200, keys ? pick(thermostat.datamap, keys) : thermostat.datamap);
    }
    case 'POST /datamap': {
      const changes = (await jsonBody(request)) as DatamapRecord;
      const unknown = Object.keys(changes).filter((key) => !(key in thermostat.datamap));
      if (unknown.length) return send(400, { error: `Unknown keys: ${unknown.join(', ')}` });
      Object.assign(thermostat.datamap, changes);
      return send(200, {});
    }
    default:
      return send(404, { error: 'No such address' });
  }
}

const pick = (datamap: DatamapRecord, keys: string[]) =>
  Object.fromEntries(keys.filter((key) => key in datamap).map((key) => [key, datamap[key]]));

async function jsonBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return JSON.parse(Buffer.concat(chunks).toString('utf8'));
}
