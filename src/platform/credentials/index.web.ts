import type { CredentialStore, StoredPassword } from './types';

const key = 'credentials';

/** A browser has no secure store: the entry lives as long as the tab, and no other tab sees it. */
export const credentials: CredentialStore = {
  async read() {
    const entry = sessionStorage.getItem(key);
    return entry === null ? null : (JSON.parse(entry) as StoredPassword);
  },
  async write(username, password) {
    sessionStorage.setItem(key, JSON.stringify({ username, password }));
  },
  async erase() {
    sessionStorage.removeItem(key);
  },
};
