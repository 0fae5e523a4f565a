import type { SqlValue } from './types';

const STORE = 'files';

function openStore(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('servaline-files', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => {
      request.result.onclose = () => (store = undefined);
      resolve(request.result);
    };
    request.onerror = () => reject(request.error);
  });
}

/** Stays open: what is asked of an open store while the page goes is still done. */
let store: Promise<IDBDatabase> | undefined;

async function request<Result>(
  mode: IDBTransactionMode,
  ask: (files: IDBObjectStore) => Result,
): Promise<Result> {
  store ??= openStore().catch((error: unknown) => {
    store = undefined;
    throw error;
  });
  const transaction = (await store).transaction(STORE, mode);
  return new Promise((resolve, reject) => {
    const asked = ask(transaction.objectStore(STORE));
    transaction.oncomplete = () => resolve(asked);
    transaction.onabort = () => reject(transaction.error);
    // A write must not wait for a page that goes. A read does: Chromium may complete it before its results are there.
    if (mode === 'readwrite') transaction.commit();
  });
}

/** One transaction: each statement with the values that it ran with, time after time. */
export type StoredChange = { sql: string; runs: SqlValue[][] }[];

export interface StoredFile {
  bytes: Uint8Array | undefined;
  changes: StoredChange[];
  /** Those of the changes. */
  keys: IDBValidKey[];
}

/** The changes made to a file since it was written stand beside it, those of all open tabs in their order. */
const changesOf = (name: string) => IDBKeyRange.bound([name], [name, []]);
const tab = Math.random();
let lastChange = 0;

/** Files that the browser keeps between visits. They are kept as blobs, which are read and written off the page's thread. */
export const storedFiles = {
  async hasChanges(name: string): Promise<boolean> {
    return (await request('readonly', (files) => files.count(changesOf(name)))).result > 0;
  },
  async read(name: string): Promise<StoredFile> {
    const [file, changes, keys] = await request(
      'readonly',
      (files) =>
        [
          files.get(name) as IDBRequest<Blob | undefined>,
          files.getAll(changesOf(name)) as IDBRequest<StoredChange[]>,
          files.getAllKeys(changesOf(name)),
        ] as const,
    );
    return {
      bytes: file.result && new Uint8Array(await file.result.arrayBuffer()),
      changes: changes.result,
      keys: keys.result,
    };
  },
  async addChange(name: string, change: StoredChange): Promise<void> {
    lastChange = Math.max(Date.now(), lastChange + 0.001);
    const key = [name, lastChange, tab];
    await request('readwrite', (files) => files.put(change, key));
  },
  /** Writes a file that holds the changes with these keys. */
  async write(name: string, bytes: Uint8Array, keys: IDBValidKey[]): Promise<void> {
    await request('readwrite', (files) => {
      files.put(new Blob([bytes as BlobPart]), name);
      keys.forEach((key) => files.delete(key));
    });
  },
  async remove(name: string): Promise<void> {
    await request('readwrite', (files) => {
      files.delete(name);
      files.delete(changesOf(name));
    });
  },
};
