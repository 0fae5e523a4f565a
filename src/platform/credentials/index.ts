import * as Keychain from 'react-native-keychain';
import { keyValue } from '../keyValue';
import type { CredentialStore } from './types';

/** Goes when the app is deleted. iOS keeps the entry, and would sign in whoever installs the app next. */
const OWN_ENTRY = 'hasCredentials';

export const credentials: CredentialStore = {
  async read() {
    const [isOwn, entry] = await Promise.all([keyValue.get(OWN_ENTRY), Keychain.getGenericPassword()]);
    return isOwn && entry ? { username: entry.username, password: entry.password } : null;
  },
  async write(username, password) {
    // A full phone may take the entry alone, and is known from an earlier sign-in.
    await keyValue.set(OWN_ENTRY, 'yes').catch(() => undefined);
    await Keychain.setGenericPassword(username, password);
  },
  async erase() {
    await Keychain.resetGenericPassword();
  },
};
