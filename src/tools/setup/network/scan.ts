import { getWifiScanResults, type LocalAnswer, type WifiScanEntry } from '../../local/thermostat';
import { attemptThrice } from '../attempts';

/** The networks of an answer; nothing when it holds none. */
export function networksOf({ status, json }: LocalAnswer<WifiScanEntry[]>): WifiScanEntry[] | undefined {
  try {
    const networks = status === 200 ? json() : [];
    return Array.isArray(networks) && networks.length > 0 ? networks : undefined;
  } catch {
    return undefined;
  }
}

/** What the thermostat sees, looked for three times at most. */
export async function scanNetworks(): Promise<WifiScanEntry[] | undefined> {
  let networks: WifiScanEntry[] | undefined;
  await attemptThrice(async () => {
    networks = networksOf(await getWifiScanResults());
    return networks !== undefined;
  });
  return networks;
}
