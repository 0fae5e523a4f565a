export interface StoredPassword {
  username: string;
  password: string;
}

/** The phone's secure store, as far as the app uses it: one entry. */
export interface CredentialStore {
  read(): Promise<StoredPassword | null>;
  write(username: string, password: string): Promise<void>;
  erase(): Promise<void>;
}
