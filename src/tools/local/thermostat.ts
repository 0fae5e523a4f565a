import { StringConstants } from '@/constants/strings';
import type { Datamap, DatamapKey, PartialDatamap } from '@/datamap';
import { buildSettings } from '@/platform/settings';
import { wifi } from '@/platform/wifi';
import { getWifiSSIDWithoutAlert } from '@/utils/wifi';

const { ResponseStatus, Errors } = StringConstants;

/** One network as the thermostat's scan reports it. */
export interface WifiScanEntry {
  ap: string;
  /** In dBm; some thermostats send it as text. */
  rssi: number | string;
  channel: number;
  secure: boolean;
}

export interface ManualNetworkSettings {
  /** The four addresses count only while it is on. */
  dhcpEnabled: boolean;
  ipAddress: string;
  subnetMask: string;
  gateway: string;
  dnsServer: string;
}

/** Goes with a join that names no network. */
export const apModeNetworkInfo: Readonly<ManualNetworkSettings> = Object.freeze({
  dhcpEnabled: false,
  ipAddress: '',
  subnetMask: '',
  gateway: '',
  dnsServer: '',
});

/** What keeps the phone from the thermostat's access point. */
export const ConnectNetworkAlerts = {
  FailedToScan: 'failedToScan',
  LocationServiceOff: 'locationServicesOff',
  WifiServiceOff: 'wifiServicesOff',
  LocationAccessNotAllowed: 'locationAccessNotAllowed',
  WifiDisconnected: 'wifiDisconnected',
} as const;
export type ConnectNetworkAlerts = (typeof ConnectNetworkAlerts)[keyof typeof ConnectNetworkAlerts];

const PATIENCE = 20_000;
const WRITE_PATIENCE = 10_000;

const headers = {
  Accept: 'application/json',
  'Content-Type': 'application/json',
  // A request on a kept connection that breaks is sent again by the phone itself, on whatever network it is by then.
  Connection: 'close',
};

interface LocalRequest {
  body?: object;
  patience?: number;
  /** Where the request is meant for one thermostat: a phone that loses it may join that of another by itself. */
  accessPoint?: string;
}

async function sendRequest(
  path: string,
  { body, patience = PATIENCE, accessPoint }: LocalRequest,
): Promise<LocalAnswer> {
  // Elsewhere a router may have the thermostat's address, and answer that all went well.
  const isElsewhere = body && (await getWifiSSIDWithoutAlert()).status === ResponseStatus.NotConnected;
  if (isElsewhere || (await isOnOtherNetwork(accessPoint))) throw new Error(Errors.NetworkRequestFailed);
  return wifi.withoutInternet(() => exchange(path, body, patience));
}

/** An answer of any status counts as one. The time runs until its body is read, so the body is read here. */
async function exchange(path: string, body: object | undefined, patience: number): Promise<LocalAnswer> {
  const impatience = new AbortController();
  const timer = setTimeout(() => impatience.abort(), patience);
  try {
    const response = await fetch(`${buildSettings.thermostatAddress}${path}`, {
      method: body ? 'POST' : 'GET',
      headers,
      body: body && JSON.stringify(body),
      signal: impatience.signal,
    });
    const text = await response.text();
    return { status: response.status, json: () => JSON.parse(text) };
  } catch {
    // Phones and browsers word it differently; callers compare this one text.
    throw new Error(Errors.NetworkRequestFailed);
  } finally {
    clearTimeout(timer);
  }
}

export interface LocalAnswer<Body = unknown> {
  status: number;
  /** Fails when the body is not JSON. */
  json(): Body;
}

/** The networks that the thermostat sees. */
export const getWifiScanResults = (accessPoint?: string) =>
  sendRequest('/wifi/ap/scan', { accessPoint }) as Promise<LocalAnswer<WifiScanEntry[]>>;

/** Hands the thermostat the home network; it then leaves its own. */
export function connectToAP(ap: string, psk: string, settings: ManualNetworkSettings, accessPoint?: string) {
  const { dhcpEnabled, ipAddress: ip, subnetMask: mask, gateway: gw, dnsServer: dns } = settings;
  // The thermostat expects `dhcp` to be true just where the addresses are given.
  const body = { ap, psk, ...(dhcpEnabled && { dhcp: true, ip, mask, gw, dns }) };
  return sendRequest('/wifi/ap/connect', { body, accessPoint });
}

/** The whole datamap, or the keys that are asked for. */
export const getItemsFromDataMap = (keys: readonly DatamapKey[] = [], accessPoint?: string) =>
  sendRequest(keys.length ? `/datamap?d=${keys.join(',')}` : '/datamap', { accessPoint }) as Promise<
    LocalAnswer<Partial<Datamap>>
  >;

export interface WriteOutcome {
  status: typeof ResponseStatus.Success | typeof ResponseStatus.Failed;
  message?: string;
}

/** Never fails: a write that did not arrive is an outcome. */
export async function setThermostatProperties(
  changes: PartialDatamap,
  accessPoint?: string,
): Promise<WriteOutcome> {
  try {
    const request = { body: changes, patience: WRITE_PATIENCE, accessPoint };
    const { status } = await sendRequest('/datamap', request);
    return { status: status === 200 ? ResponseStatus.Success : ResponseStatus.Failed };
  } catch (failure) {
    return { status: ResponseStatus.Failed, message: (failure as Error).message };
  }
}

/** Ends the thermostat's access point. */
export const disconnectFromThermostat = async (accessPoint?: string): Promise<void> => {
  await connectToAP('', '', apModeNetworkInfo, accessPoint);
};

/** The name of the network that the phone is on, which each thermostat has for itself; nothing when it can't be told. */
export const joinedNetwork = (): Promise<string | undefined> => wifi.currentName().catch(() => undefined);

/** False also where the phone's network can't be told. */
export async function isOnOtherNetwork(accessPoint: string | undefined): Promise<boolean> {
  const joined = accessPoint && (await joinedNetwork());
  return Boolean(joined) && joined !== accessPoint;
}

/** False also where only the name of the phone's network can't be read: the thermostat may answer all the same. */
export async function isOffAccessPoint(): Promise<boolean> {
  const { status } = await getWifiSSIDWithoutAlert();
  return status === ResponseStatus.NotConnected || status === ResponseStatus.LocationPermissionDenied;
}

export const isApModeConnected = async (): Promise<boolean> =>
  (await getWifiSSIDWithoutAlert()).status === ResponseStatus.Connected;

/** The name of the thermostat's own network that the phone is on; nothing on any other. */
export const joinedAccessPoint = async (): Promise<string | undefined> =>
  (await isApModeConnected()) ? joinedNetwork() : undefined;
