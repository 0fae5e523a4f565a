const STORE = 'files';

function openStore(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('servaline', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function request<Result>(
  mode: IDBTransactionMode,
  ask: (files: IDBObjectStore) => IDBRequest<Result>,
): Promise<Result> {
  const database = await openStore();
  return new Promise((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const asked = ask(transaction.objectStore(STORE));
    transaction.oncomplete = () => {
      database.close();
      resolve(asked.result);
    };
    transaction.onabort = () => reject(transaction.error);
  });
}

/** Files that the browser keeps between visits. They are kept as blobs, which are read and written off the page's thread. */
export const storedFiles = {
  async read(name: string): Promise<Uint8Array | undefined> {
    const file = await request<Blob | undefined>('readonly', (files) => files.get(name));
    return file && new Uint8Array(await file.arrayBuffer());
  },
  async write(name: string, bytes: Uint8Array): Promise<void> {
    await request('readwrite', (files) => files.put(new Blob([bytes as BlobPart]), name));
  },
};
