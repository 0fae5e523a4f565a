import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import { type AddressInfo } from 'node:net';
import { type ModelName, models } from './models';
import { developersPage } from './page';
import { refusedKeys } from './writes';

export type DatamapRecord = Record<string, number | string | boolean>;

/** The network that the phone is on. */
export type PhoneNetwork = 'thermostat' | 'neighbour' | 'home' | 'none';

const networkNames: Record<PhoneNetwork, string> = {
  thermostat: 'THERMOSTAT_4F2A',
  neighbour: 'THERMOSTAT_77B0',
  home: 'Maple Street 12',
  none: '',
};

export interface Thermostat {
  url: string;
  /** The record as the thermostat holds it now. */
  datamap: DatamapRecord;
  /** The home network that it was last told to join; empty texts end its access point. */
  joined?: { ap: string; psk: string };
  /** What the phone has told whatever has the thermostat's address on another network to join. */
  betrayed: { ap: string; psk: string }[];
  /** What a thermostat in the next room was told, which has a network of its own. */
  misled: DatamapRecord[];
  /** It answers only while the phone is on its network. Once it has joined another, the phone falls back home. */
  phone: { network: PhoneNetwork };
  behaviour: Behaviour;
  /** Hangs another model on the wall. */
  become(model: ModelName): void;
  close(): Promise<void>;
}

interface Behaviour {
  /** Milliseconds before each answer. */
  delay: number;
  /** The thermostat drops each connection without an answer. */
  unreachable: boolean;
  /** It leaves its own network for the home's before it has answered. */
  joinsWithoutAnswer: boolean;
  /** Milliseconds until it shows what was written. */
  echoTime: number;
  /** The next write is cut off half-way by a restart: the phone loses the network, and joins the next it knows. */
  restartsAtWrite: boolean;
  networks: { ap: string; rssi: number; channel: number; secure: boolean; password?: string }[];
}

const usualBehaviour = (): Behaviour => ({
  delay: 0,
  unreachable: false,
  joinsWithoutAnswer: false,
  echoTime: 0,
  restartsAtWrite: false,
  networks: [
    { ap: 'Maple Street 12', rssi: -48, channel: 6, secure: true, password: 'warmhouse' },
    { ap: 'Workshop', rssi: -61, channel: 11, secure: true, password: 'coolhouse' },
    { ap: 'Corner Cafe', rssi: -74, channel: 1, secure: false },
    // A network that hides its name.
    { ap: '', rssi: -79, channel: 3, secure: true, password: 'hiddenhouse' },
    { ap: 'The Hendersons on the second floor', rssi: -93, channel: 1, secure: true, password: 'upstairs' },
  ],
});

/** How long the access point outlives the thermostat's answer that it joins another network. */
const FAREWELL = 1_000;

interface Options {
  port?: number;
  datamap: DatamapRecord;
  phoneNetwork?: PhoneNetwork;
}

/** A thermostat on its own access point, as the phone meets it: plain HTTP, JSON, one exchange at a time. */
export async function startThermostat({
  port = 0,
  datamap,
  phoneNetwork = 'thermostat',
}: Options): Promise<Thermostat> {
  const server = createServer((request, response) => {
    answer(thermostat, request, response).catch(() => response.destroy());
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const thermostat: Thermostat = {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    datamap: { ...datamap },
    betrayed: [],
    misled: [],
    phone: { network: phoneNetwork },
    behaviour: usualBehaviour(),
    become: (model) => void Object.assign(thermostat.datamap, models[model]),
    close: () =>
      new Promise((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
  return thermostat;
}

async function answer(thermostat: Thermostat, request: IncomingMessage, response: ServerResponse) {
  const { behaviour, phone } = thermostat;
  response.setHeader('connection', 'close');
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-allow-headers', 'content-type, accept');
  if (request.method === 'OPTIONS') return void response.end();

  const url = new URL(request.url ?? '/', 'http://thermostat');
  const send = (status: number, body: unknown) => {
    response.writeHead(status, { 'content-type': 'application/json' });
    response.end(JSON.stringify(body));
  };
  // What the phone and the developer know without the thermostat.
  switch (`${request.method} ${url.pathname}`) {
    case 'GET /':
      response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' });
      return void response.end(developersPage(thermostat));
    case 'POST /': {
      const { network, model, delay, echoTime, ...wishes } = Object.fromEntries(
        new URLSearchParams(await text(request)),
      );
      if (network && network in networkNames) phone.network = network as PhoneNetwork;
      if (model && model in models) thermostat.become(model as ModelName);
      behaviour.delay = Number(delay) || 0;
      behaviour.echoTime = Number(echoTime) || 0;
      behaviour.joinsWithoutAnswer = 'joinsWithoutAnswer' in wishes;
      behaviour.restartsAtWrite = 'restartsAtWrite' in wishes;
      return void response.writeHead(303, { location: '/' }).end();
    }
    case 'GET /phone':
      return send(200, { network: networkNames[phone.network] });
  }

  const isInReach = () => phone.network === 'thermostat' && !behaviour.unreachable;
  const isElsewhere = phone.network === 'home' || phone.network === 'neighbour';
  if (isElsewhere && url.pathname === '/wifi/ap/connect') {
    const { ap, psk } = JSON.parse(await text(request)) as { ap: string; psk: string };
    if (psk || phone.network === 'neighbour') thermostat.betrayed.push({ ap, psk });
    return send(200, {});
  }
  // There the home's router has the thermostat's address, and answers all with its own page.
  if (phone.network === 'home') {
    response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' });
    return void response.end('<title>Router</title>');
  }
  if (phone.network === 'neighbour' && url.pathname === '/datamap') {
    if (request.method === 'POST') thermostat.misled.push(JSON.parse(await text(request)));
    return send(200, models.R33);
  }
  if (phone.network === 'neighbour' && url.pathname === '/wifi/ap/scan') {
    return send(200, [{ ap: 'Next door', rssi: -50, channel: 6, secure: true }]);
  }
  if (!isInReach()) return void response.destroy();
  if (behaviour.delay) await new Promise((resolve) => setTimeout(resolve, behaviour.delay));
  if (!isInReach()) return void response.destroy();

  switch (`${request.method} ${url.pathname}`) {
    case 'GET /wifi/ap/scan':
      // Some lists have a gap.
      return send(200, [null, ...behaviour.networks.map(({ password: _password, ...network }) => network)]);
    case 'POST /wifi/ap/connect': {
      const { ap, psk } = JSON.parse(await text(request)) as { ap: string; psk: string };
      const network = behaviour.networks.find((candidate) => candidate.ap === ap);
      const accepted = ap === '' || (network && (!network.secure || network.password === psk));
      if (!accepted) return send(401, { error: 'The network refused the password' });
      thermostat.joined = { ap, psk };
      if (behaviour.joinsWithoutAnswer) {
        phone.network = 'home';
        return void response.destroy();
      }
      setTimeout(() => (phone.network = 'home'), FAREWELL).unref();
      return send(200, {});
    }
    case 'GET /datamap': {
      const keys = url.searchParams.get('d')?.split(',');
      return send(200, keys ? pick(thermostat.datamap, keys) : thermostat.datamap);
    }
    case 'POST /datamap': {
      const changes = JSON.parse(await text(request)) as DatamapRecord;
      const refused = refusedKeys(thermostat.datamap, changes);
      if (refused.length) return send(400, { error: `Refused keys: ${refused.join(', ')}` });
      if (behaviour.restartsAtWrite) {
        const keys = Object.keys(changes);
        Object.assign(thermostat.datamap, pick(changes, keys.slice(0, keys.length / 2)));
        behaviour.restartsAtWrite = false;
        phone.network = 'neighbour';
        return void response.destroy();
      }
      const show = () => Object.assign(thermostat.datamap, changes);
      if (behaviour.echoTime) setTimeout(show, behaviour.echoTime).unref();
      else show();
      return send(200, {});
    }
    default:
      return send(404, { error: 'No such address' });
  }
}

const pick = (datamap: DatamapRecord, keys: string[]) =>
  Object.fromEntries(keys.filter((key) => key in datamap).map((key) => [key, datamap[key]!]));

async function text(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks).toString('utf8');
}
