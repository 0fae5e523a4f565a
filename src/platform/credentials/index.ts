import * as Keychain from 'react-native-keychain';
import type { CredentialStore } from './types';

export const credentials: CredentialStore = {
  async read() {
    const entry = await Keychain.getGenericPassword();
    return entry ? { username: entry.username, password: entry.password } : null;
  },
  async write(username, password) {
    await Keychain.setGenericPassword(username, password);
  },
  async erase() {
    await Keychain.resetGenericPassword();
  },
};
