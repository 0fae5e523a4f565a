import type { SqlStatement } from './types';

const STORE = 'files';

function openStore(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('servaline', 1);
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
    transaction.commit();
  });
}

/** The changes made to a file since it was written stand beside it, by number. */
const changesOf = (name: string, last = Infinity) => IDBKeyRange.bound([name, 0], [name, last]);

export interface StoredFile {
  bytes: Uint8Array | undefined;
  changes: SqlStatement[][];
  /** The number of the last change. */
  last: number;
}

/** Files that the browser keeps between visits. They are kept as blobs, which are read and written off the page's thread. */
export const storedFiles = {
  async read(name: string): Promise<StoredFile> {
    const [file, changes, keys] = await request(
      'readonly',
      (files) =>
        [
          files.get(name) as IDBRequest<Blob | undefined>,
          files.getAll(changesOf(name)) as IDBRequest<SqlStatement[][]>,
          files.getAllKeys(changesOf(name)),
        ] as const,
    );
    return {
      bytes: file.result && new Uint8Array(await file.result.arrayBuffer()),
      changes: changes.result,
      last: (keys.result.at(-1) as [string, number] | undefined)?.[1] ?? 0,
    };
  },
  async addChange(name: string, number: number, statements: SqlStatement[]): Promise<void> {
    await request('readwrite', (files) => files.put(statements, [name, number]));
  },
  /** Writes a file that holds its changes up to this number. */
  async write(name: string, bytes: Uint8Array, last: number): Promise<void> {
    await request('readwrite', (files) => {
      files.put(new Blob([bytes as BlobPart]), name);
      files.delete(changesOf(name, last));
    });
  },
};
