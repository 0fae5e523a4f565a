const STORE = 'files';

function openStore(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('servaline', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

let store: Promise<IDBDatabase> | undefined;

async function within(mode: IDBTransactionMode, act: (files: IDBObjectStore) => void): Promise<void> {
  const database = await (store ??= openStore());
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
    act(transaction.objectStore(STORE));
  });
}

/** Files that the browser keeps between visits, by name. */
export const storedFiles = {
  async readAll(): Promise<Map<string, Uint8Array>> {
    const files = new Map<string, Uint8Array>();
    await within('readonly', (stored) => {
      stored.openCursor().onsuccess = ({ target }) => {
        const cursor = (target as IDBRequest<IDBCursorWithValue | null>).result;
        if (!cursor) return;
        files.set(String(cursor.key), cursor.value as Uint8Array);
        cursor.continue();
      };
    });
    return files;
  },
  write: (name: string, bytes: Uint8Array): Promise<void> =>
    within('readwrite', (stored) => void stored.put(bytes, name)),
};
