import { requireNativeModule } from 'expo';
import { Platform } from 'react-native';
import { type PermissionStatus, permissions } from '../permissions';
import type { Wifi } from './types';

export type * from './types';

/** In `modules/wifi`. */
interface WifiModule {
  currentName(): Promise<string | null>;
  /** Android only, as are `join` and `hold`. */
  isEnabled(): Promise<boolean>;
  join(name: string, password: string): Promise<boolean>;
  /** From now on, or no longer, the whole app sends its requests over the Wi-Fi. */
  hold(isHeld: boolean): Promise<void>;
  /** iOS only. */
  joinByPrefix(prefix: string, password: string): Promise<'accepted' | 'userDenied'>;
  /** The name counts on iOS, the answer on Android. */
  leave(name?: string): Promise<boolean | void>;
}

const phone = requireNativeModule<WifiModule>('Wifi');

const failure = (code: string) => Object.assign(new Error(code), { code });

/** Both systems keep the name to themselves without the position, and don't say so. */
const reasons: Partial<Record<PermissionStatus, string>> = {
  unavailable: 'locationServicesOff',
  granted: 'couldNotDetectSSID',
};

async function currentName(): Promise<string> {
  const mayAsk = Platform.OS === 'ios' && (await permissions.check('location')) === 'denied';
  if (mayAsk) await permissions.request('location');
  const name = await phone.currentName();
  if (name) return name;
  throw failure(reasons[await permissions.check('location')] ?? 'locationPermissionDenied');
}

let exchangesUnderWay = 0;

export const wifi: Wifi = {
  currentName,
  isEnabled: () => phone.isEnabled(),
  async leave() {
    if (Platform.OS === 'android') return Boolean(await phone.leave());
    // iOS says nothing about when it leaves it.
    await phone.leave(await currentName());
    return false;
  },
  async join(name, password) {
    if (!(await phone.join(name, password))) throw failure('unableToConnect');
  },
  async joinByPrefix(prefix, password) {
    if ((await phone.joinByPrefix(prefix, password)) === 'userDenied') throw failure('userDenied');
    if (!(await phone.currentName())?.startsWith(prefix)) throw failure('unableToConnect');
  },

  async withoutInternet(exchange) {
    // Android would send it over the mobile network.
    if (Platform.OS !== 'android') return exchange();
    exchangesUnderWay += 1;
    try {
      await phone.hold(true);
      return await exchange();
    } finally {
      exchangesUnderWay -= 1;
      if (exchangesUnderWay === 0) await phone.hold(false);
    }
  },
};
