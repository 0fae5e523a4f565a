import { getWifiScanResults, type LocalAnswer, type WifiScanEntry } from '../../local/thermostat';
import { attemptThrice } from '../attempts';

const isNetwork = (entry: unknown): entry is WifiScanEntry => typeof entry === 'object' && entry !== null;

/** The networks of an answer; nothing when it holds none. The list may have gaps. */
export function networksOf({ status, json }: LocalAnswer<WifiScanEntry[]>): WifiScanEntry[] | undefined {
  try {
    const answer: unknown = status === 200 ? json() : undefined;
    const networks = Array.isArray(answer) ? answer.filter(isNetwork) : [];
    return networks.length > 0 ? networks : undefined;
  } catch {
    return undefined;
  }
}

/** What the thermostat sees, looked for three times at most. */
export async function scanNetworks(accessPoint?: string): Promise<WifiScanEntry[] | undefined> {
  let networks: WifiScanEntry[] | undefined;
  await attemptThrice(async () => {
    networks = networksOf(await getWifiScanResults(accessPoint));
    return networks !== undefined;
  });
  return networks;
}
