import { credentials as credentialStore } from '@/platform/credentials';
import type { Credentials } from '@/platform/identity';
import { inTurn } from '@/utils/inTurn';
import { expiryOf } from './claims';

const userName = 'tovrelDealer';

/** Counts who has signed in and out: what was begun for an earlier one must not touch the entry any more. */
let owner = 0;

/** The sign-in screen reads as soon as the user is out, and must find what the sign-out leaves, however slow it is. */
const afterOthers = <Result>(work: () => Promise<Result>) => inTurn('credentials', work);

/** A phone that cannot store them still signs in for this run. */
const write = (credentials: Credentials) =>
  credentialStore
    .write(userName, JSON.stringify(credentials))
    .catch(() => console.log("The credentials couldn't be stored"));

const read = () =>
  afterOthers(async () => {
    const entry = await credentialStore.read();
    const credentials: Credentials | null = entry?.password ? JSON.parse(entry.password) : null;
    const expiry = credentials?.idToken ? expiryOf(credentials.idToken) : undefined;
    if (credentials && expiry !== undefined) return { credentials, expiry };
    console.log('No credentials stored');
    await credentialStore.erase();
    return undefined;
  });

/** A reading that nobody has asked for yet. */
let ahead: ReturnType<typeof read> | undefined;

/** The credentials that the next start signs in with. */
export const storedCredentials = {
  /** Phones take their time to open the secure store. */
  readAhead(): void {
    ahead = read();
    // Whoever asks for it hears of a failure.
    ahead.catch(() => undefined);
  },

  read() {
    const reading = ahead ?? read();
    ahead = undefined;
    return reading;
  },

  /** Those of a new sign-in. */
  store(credentials: Credentials): Promise<void> {
    owner += 1;
    ahead = undefined;
    return afterOthers(() => write(credentials));
  },

  /** Gives the way to replace them once they are renewed. It does nothing when somebody has signed in or out by then. */
  replacer() {
    const renewing = owner;
    return async (renewed: Credentials) => {
      if (owner === renewing) await afterOthers(() => write(renewed));
    };
  },

  erase(): Promise<void> {
    owner += 1;
    ahead = undefined;
    return afterOthers(() =>
      credentialStore.erase().catch(() => console.log("The stored credentials couldn't be erased")),
    );
  },
};
